import { act, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { FavoriteClassifiedsSlice } from '@/domain/classified/store/FavoriteClassifiedsSlice';
import { renderScreen } from '@test/renderScreen';

jest.useFakeTimers();
const { successRemoveFavoriteClassifiedsReducer } = FavoriteClassifiedsSlice.actions;

test('a member is told that they have no favourites only once the service has said so', async () => {
  let answer = (_: ApiResponse) => {};
  const listClassifieds = () => new Promise<any>((resolve) => (answer = resolve));
  await renderScreen('FAVORITES_CLASSIFIEDS', { clients: { platform: { listClassifieds } } });
  expect(screen.queryByText('Pas encore de favoris')).toBeNull();

  await act(async () => answer({ ok: true, data: [] }));
  expect(screen.getByText('Pas encore de favoris')).toBeOnTheScreen();
});

test('an ad whose heart is taken away on another screen leaves the list', async () => {
  const chair = { slug: 'chaise', uuid: 'chaise', title: 'Chaise' };
  const listClassifieds = async () => ({ ok: true, data: [chair] }) as any;
  const { dispatch } = await renderScreen('FAVORITES_CLASSIFIEDS', { clients: { platform: { listClassifieds } } });
  expect(screen.getByText('Chaise')).toBeOnTheScreen();

  await dispatch(successRemoveFavoriteClassifiedsReducer(chair));
  expect(screen.getByText('Pas encore de favoris')).toBeOnTheScreen();
});
