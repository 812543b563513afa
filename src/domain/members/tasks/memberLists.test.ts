/*
 * Loads sponsors, sponsees and common friends through a signed-in store and reads them back from
 * the profile entry of the member they belong to. The first test checks that pages add up and that
 * lists of two members load together; the second feeds odd answers to the sponsors' request and
 * checks what is kept.
 */
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { LIST_REQUESTS, UserProfileSlice } from '../store/UserProfileSlice';

const sandbox = withSandbox();
const { requestSponsors, sponsorsSuccess, sponsorsFailure } = UserProfileSlice.actions;
const [sophie, antoine] = [memberOf('professional').vanity, memberOf('host').vanity];
const page = (number: number, perPage = 10) => ({ page: number, perPage });

test.each([
  ['sponsors', sophie],
  ['sponsees', antoine],
  ['commonFriends', 'charlotte-marquet'],
] as const)('%s come page by page, and another member’s list cancels none', async (name, vanity) => {
  const { store, until } = await signedInStore(sandbox);
  const list = (key = vanity as string) => store.getState().userProfile[key]?.[name];

  // Both requests leave before either is answered, so a worker that kept only the latest request
  // would lose the first list.
  store.dispatch(LIST_REQUESTS[name]({ vanity, pagination: page(1, 3) }));
  store.dispatch(LIST_REQUESTS[name]({ vanity: 'marc-dubois', pagination: page(1) }));
  await until(() => list()?.statusType && list('marc-dubois')?.statusType);
  expect(list()).toMatchObject({ statusType: 'success', page: 1, nextPage: 2, items: { length: 3 } });
  // With more than six results, a second page of three is sure to be full, which the count of six
  // below needs.
  expect(list()?.nbResults).toBeGreaterThan(6);
  expect(list('marc-dubois')).toMatchObject({ statusType: 'success', nextPage: 1, lastPage: 1 });

  store.dispatch(LIST_REQUESTS[name]({ vanity, pagination: page(2, 3) }));
  await until(() => list()?.statusType);
  // The set counts distinct members: 3 from the first page and 3 from the second make 6. A second
  // page that replaced the first, or repeated it, would give 3.
  expect(new Set(list()?.items?.map((user) => user.vanity)).size).toBe(6);
});

// Without paging headers the number of results falls back to the length of the list, here 1. A
// missing body is an empty list, while a body of another shape is an error.
test.each([
  [
    'no paging headers',
    { body: [{ vanity: 'a', referrer: true }] },
    { items: [{ isMySponsor: true }], nbResults: 1, nextPage: 1 },
  ],
  ['no body', { status: 200 }, { items: [], nbResults: 0, statusType: 'success' }],
  [
    'a body that is no list',
    { body: '<html>' },
    { statusType: 'error', statusText: 'Une erreur inconnue est survenue…' },
  ],
  [
    'a refusal',
    { status: 403, body: { message: 'Accès refusé.' } },
    { isFetching: false, statusText: 'Accès refusé.' },
  ],
])('an answer with %s', async (_, fault, expected) => {
  await sandbox.fault({ path: '/referrers', ...fault });
  const { run } = await signedInStore(sandbox);
  const state = await run(requestSponsors({ vanity: sophie, pagination: page(1) }), sponsorsSuccess, sponsorsFailure);
  expect(state.userProfile[sophie].sponsors).toMatchObject(expected);
});
