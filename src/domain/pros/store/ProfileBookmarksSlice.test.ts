/*
 * Runs sequences of actions through the reducer alone and compares the list left at the end.
 * Requests show their effect before the answer, so the cases turn on what an answer, a refusal or
 * a reload does to that early change.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { ProfileBookmark } from '../model/ProfileBookmark';
import { ProfileBookmarksSlice } from './ProfileBookmarksSlice';

const { actions, reducer } = ProfileBookmarksSlice;

/**
 * With no title or names, these pass for placeholders in the slice: one that a later list lacked
 * would be kept.
 */
const [a, b, c] = ['a', 'b', 'c'].map((id) => ({ id, profile: { profileId: `of ${id}` } }) as ProfileBookmark);
const placeholder = { id: expect.any(String), profile: expect.objectContaining({ profileId: 'of c', title: '' }) };

const listed = actions.getProfileBookmarksSuccess({ items: [a, b] });
const add = actions.createProfileBookmarkRequest({ profileId: 'of c' });
const added = actions.createProfileBookmarkSuccess({ profileBookmarkItem: c });
const remove = actions.removeProfileBookmarkRequest({ profileBookmark: a });
const notRemoved = actions.removeProfileBookmarkFailure({ profileBookmark: a });

// In the case of a second addition, `a` goes, a placeholder for its profile comes after `b`, and
// the refusal puts `a` back at that position instead of adding a third entry.
test.each<[string, UnknownAction[], object[]]>([
  ['an addition shows at once', [add], [a, b, placeholder]],
  ['the answer takes its place', [add, added], [a, b, c]],
  ['also when a list that knows nothing of it came first', [add, listed, added], [a, b, c]],
  ['a refused addition goes', [add, actions.createProfileBookmarkFailure({ profileId: 'of c' })], [a, b]],
  ['an answer without its placeholder adds nothing', [added], [a, b]],
  ['a removal shows at once', [remove], [b]],
  ['a refused removal comes back last', [remove, notRemoved], [b, a]],
  ['in the place of a second addition', [remove, actions.createProfileBookmarkRequest(a.profile), notRemoved], [b, a]],
  ['and only once, after a reload', [remove, listed, notRemoved], [a, b]],
])('%s', (_, steps, items) => {
  expect(steps.reduce(reducer, reducer(undefined, listed)).items).toEqual(items);
});
