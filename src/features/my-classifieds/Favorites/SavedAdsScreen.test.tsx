import { act, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { FavoriteClassifiedsSlice } from '@/domain/classified/store/FavoriteClassifiedsSlice';
import { renderScreen } from '@test/renderScreen';

jest.useFakeTimers();
const { successAddFavoriteClassifieds, successRemoveFavoriteClassifiedsReducer } = FavoriteClassifiedsSlice.actions;

test('a member is told that they have no favourites only once the service has said so', async () => {
  let answer = (_: ApiResponse) => {};
  const listClassifieds = () => new Promise<any>((resolve) => (answer = resolve));
  await renderScreen('FAVORITES_CLASSIFIEDS', { clients: { platform: { listClassifieds } } });
  expect(screen.queryByText('Pas encore de favoris')).toBeNull();

  await act(async () => answer({ ok: true, data: [] }));
  expect(screen.getByText('Pas encore de favoris')).toBeOnTheScreen();
});

test('a heart that is pressed on another screen changes the list', async () => {
  const [chair, lamp] = ['Chaise', 'Lampe'].map((title) => ({ slug: title, uuid: title, title }));
  const kept = [chair];
  const listClassifieds = jest.fn(async () => ({ ok: true, data: [...kept] }) as any);
  const { dispatch } = await renderScreen('FAVORITES_CLASSIFIEDS', { clients: { platform: { listClassifieds } } });
  expect(screen.getByText('Chaise')).toBeOnTheScreen();

  await dispatch(successRemoveFavoriteClassifiedsReducer(chair));
  expect(screen.getByText('Pas encore de favoris')).toBeOnTheScreen();

  kept[0] = lamp;
  await dispatch(successAddFavoriteClassifieds(lamp));
  expect(screen.getByText('Lampe')).toBeOnTheScreen();
  expect(listClassifieds).toHaveBeenCalledTimes(2);
});
