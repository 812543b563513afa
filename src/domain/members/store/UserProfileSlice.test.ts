/*
 * Runs chains of actions through the profile reducer and looks at the entries that remain. The
 * first tests follow the use count that decides when an entry is dropped. The others check how
 * records are merged, and how pages of sponsors and of common friends replace or extend each
 * other.
 */
import type { Action } from '@reduxjs/toolkit';
import type { User } from '@/core/member/User';
import { UserProfileSlice } from './UserProfileSlice';

const { actions, reducer } = UserProfileSlice;

/**
 * Each call starts from the empty initial state, so no test sees the entries of another.
 */
const after = (...all: Action[]) => all.reduce(reducer, UserProfileSlice.getInitialState());
const member = (vanity: string, fields?: Partial<User>) => ({ vanity, ...fields }) as User;
const open = (vanity: string) => actions.requestUserProfile({ vanity });
const close = (vanity: string) => actions.clearUserProfile({ vanity });
/**
 * Takes the count to 1 and back to 0, which leaves the entry held but unused.
 */
const visit = (vanity: string) => [open(vanity), close(vanity)];

// Each closing takes 1 from the unused entries. After visits to a, b, c and d, a has gone 0, -1,
// -2 and is dropped at the next step. An entry in use keeps its count while others close. Closing
// x, which has no entry, creates none but still ages a.
test.each<[string, Action[], object]>([
  ['is dropped at the third closing after its own', [...'abcd'].flatMap(visit), { b: -2, c: -1, d: 0 }],
  [
    'stays while one of two screens shows it',
    [open('a'), ...[...'abcde'].flatMap(visit)],
    { a: 1, c: -2, d: -1, e: 0 },
  ],
  [
    'is used again from 1',
    [...[...'abc'].flatMap(visit), actions.addProfileUsage({ vanity: 'a' })],
    { a: 1, b: -1, c: 0 },
  ],
  [
    'that was never counted ages too',
    [actions.initUserProfile({ user: member('a') }), close('a'), close('x')],
    { a: -2 },
  ],
])('an entry %s', (_, steps, counts) => {
  const entries = Object.entries(after(...steps));
  expect(Object.fromEntries(entries.map(([key, { refCount }]) => [key, refCount]))).toEqual(counts);
});

test('a record is merged over the held one, and outlasts a failure', () => {
  const { a } = after(
    actions.userProfileSuccess({ user: member('a', { isPriorityTenant: true, city: 'Lyon' }) }),
    actions.userProfileSuccess({ user: member('a', { city: 'Lille' }) }),
    open('a'),
    actions.userProfileFailure({ vanity: 'a', error: 'Non' }),
  );
  // The second answer had no `isPriorityTenant`, so the first one's stays, while `city` is
  // overwritten. The failure changes the status and leaves the item.
  expect(a.user).toEqual({
    isFetching: false,
    statusType: 'error',
    statusText: 'Non',
    item: { vanity: 'a', isPriorityTenant: true, city: 'Lille' },
  });
});

const page = (number: number) => ({ vanity: 'a', pagination: { page: number, perPage: 1 } });
const [x, y] = [member('x'), member('y')];

test('later pages of sponsors follow the first, which starts afresh', () => {
  // Page 1 has been answered and page 2 is under way.
  const loading = [actions.sponsorsSuccess({ ...page(1), sponsors: [x] }), actions.requestSponsors(page(2))];
  const sponsorsAfter = (...more: Action[]) => after(...loading, ...more).a.sponsors;

  // A further page is flagged by `isFetchingNext`, so the list already shown doesn't count as
  // loading.
  expect(sponsorsAfter()).toMatchObject({ items: [x], isFetching: false, isFetchingNext: true, statusType: undefined });
  expect(sponsorsAfter(actions.sponsorsSuccess({ ...page(2), sponsors: [y] }))).toMatchObject({
    items: [x, y],
    isFetchingNext: false,
  });
  expect(sponsorsAfter(actions.sponsorsFailure({ vanity: 'a', error: 'Non' }))).toMatchObject({
    items: [x],
    isFetchingNext: false,
  });
  // Asking for page 1 empties the list at once, without waiting for the answer.
  expect(sponsorsAfter(actions.requestSponsors(page(1)))).toMatchObject({ items: [], isFetching: true, page: 1 });
});

test('common friends stay until their first page is answered again', () => {
  const loading = [
    actions.commonFriendsSuccess({ ...page(1), commonFriends: [x] }),
    actions.requestCommonFriends(page(1)),
  ];
  // Unlike sponsors, these aren't emptied by the request: x stays until y replaces it.
  expect(after(...loading).a.commonFriends).toMatchObject({ items: [x], isFetching: true });
  expect(
    after(...loading, actions.commonFriendsSuccess({ ...page(1), commonFriends: [y] })).a.commonFriends?.items,
  ).toEqual([y]);
});
