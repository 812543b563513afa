/*
 * Drives the bookmarks screen with store actions and presses, and checks what it says after each.
 * The steps build on one another: nothing loaded, a failure, a retry, an empty list, then a new
 * bookmark.
 */
import { screen } from '@testing-library/react-native';
import { ProfileBookmarksSlice } from '@/domain/pros/store/ProfileBookmarksSlice';
import { openProScreen } from '@test/openProScreen';

const bookmarks = ProfileBookmarksSlice.actions;

test('“no favourites” is said only of a list that has come, and a bookmark shows once it has a name', async () => {
  const { dispatch, press, sent } = await openProScreen('PRO_PROFILE_BOOKMARKS_SCREEN');
  const saysEmpty = () => !!screen.queryByText('Pas encore de favoris');
  expect(saysEmpty()).toBe(false);
  await dispatch(bookmarks.getProfileBookmarksFailure({}));
  expect(saysEmpty()).toBe(false);
  await press('Réessayer');
  // One request comes from opening the screen, the other from the retry.
  expect(sent(bookmarks.getProfileBookmarksRequest)).toEqual([{ memberId: 'me' }, { memberId: 'me' }]);
  await dispatch(bookmarks.getProfileBookmarksSuccess({ items: [] }));
  expect(saysEmpty()).toBe(true);

  await dispatch(bookmarks.createProfileBookmarkRequest({ profileId: 'p' }));
  // The request carries only the profile's id; the name needed for a card comes with the success.
  expect(screen.queryByTestId('pro_p')).toBeNull();
  const profile = { profileId: 'p', firstName: 'Marc', lastName: 'Dubois', title: 'Plomberie' };
  await dispatch(bookmarks.createProfileBookmarkSuccess({ profileBookmarkItem: { id: 'b', profile } }));
  expect(screen.getByText('Marc Dubois')).toBeOnTheScreen();
});
