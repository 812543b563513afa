import { act, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { renderScreen } from '@test/renderScreen';

jest.useFakeTimers();

test('a member is told that they have no favourites only once the service has said so', async () => {
  let answer = (_: ApiResponse) => {};
  const listClassifieds = () => new Promise<any>((resolve) => (answer = resolve));
  await renderScreen('FAVORITES_CLASSIFIEDS', { clients: { platform: { listClassifieds } } });
  expect(screen.queryByText('Pas encore de favoris')).toBeNull();

  await act(async () => answer({ ok: true, data: [] }));
  expect(screen.getByText('Pas encore de favoris')).toBeOnTheScreen();
});
