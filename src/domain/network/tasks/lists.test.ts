/*
 * Loads each list of the network feature from the sandbox and checks paging, filtering and the
 * words shown when an answer fails. Most tests sign in, dispatch a request and wait on the state
 * or on a closing action. Faults placed on the sandbox replace single answers, so that a test can
 * go from a failure to a normal load in the same store. The search and single-relation tests at
 * the end cover answers that are not lists.
 */
import type { Action } from '@reduxjs/toolkit';
import { logger } from '@/core/logger';
import type { Paged } from '@/core/paging';
import type { RootState } from '@/core/storeAccess';
import { memberOf, memberUuid } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { MemberRelationSlice } from '../store/MemberRelationSlice';
import { PendingRefereesSlice } from '../store/PendingRefereesSlice';
import { PendingReferrerSlice } from '../store/PendingReferrerSlice';
import { PendingSponsorshipsSelectors, PendingSponsorshipsSlice } from '../store/PendingSponsorshipsSlice';
import { PotentialSponsorsSelectors, PotentialSponsorsSlice } from '../store/PotentialSponsorsSlice';
import { ReferralRequestStatsSlice } from '../store/ReferralRequestStatsSlice';
import { SearchMemberRelationsSlice } from '../store/SearchMemberRelationsSlice';
import { SentMotivatedRequestsSlice } from '../store/SentMotivatedRequestsSlice';
import { SuggesredRefereesSelectors, SuggestedRefereesSlice } from '../store/SuggestedRefereesSlice';

const sandbox = withSandbox();
const { requestPendingSponsorships } = PendingSponsorshipsSlice.actions;
const { requestMemberRelation, memberRelationSuccess, memberRelationFailure } = MemberRelationSlice.actions;
const search = SearchMemberRelationsSlice.actions;

const OFFLINE = 'Problème de connexion Internet. Veuillez réessayer ultérieurement.';
const UNKNOWN = 'Une erreur inconnue est survenue…';

type PageOf = (page: number) => Action;
/**
 * Asks for 10, since the member has 12 received requests and two pages are needed; the other two
 * lists pass 20 with 25 entries without asking for a size.
 */
const received: PageOf = (page) => requestPendingSponsorships({ page, itemsPerPage: 10 });
const suggested: PageOf = (page) => SuggestedRefereesSlice.actions.requestSuggestedReferees({ page });
const possible: PageOf = (page) => PotentialSponsorsSlice.actions.requestPotentialSponsors({ page });

test.each([
  ['received requests', 'member', received, PendingSponsorshipsSelectors.paged, 10, 12],
  ['suggestions', 'member', suggested, SuggesredRefereesSelectors.paged, 20, 25],
  ['possible sponsors', 'pending', possible, PotentialSponsorsSelectors.paged, 20, 25],
] as const)(
  '%s come page by page, and a page that failed can be asked for again',
  async (_, account, pageOf, paged, size, all) => {
    const { store, until } = await signedInStore(sandbox, account);
    const list = (): Paged<unknown> => paged(store.getState());
    // Loads one page and returns the length, whether more follows, and the status of the next
    // page.
    async function load(page: number) {
      store.dispatch(pageOf(page));
      // Checked before any answer: page 1 sets the main status to pending, a later page only
      // nextStatus, so the rows on screen can stay.
      expect([list().status === 'PENDING', list().nextStatus === 'PENDING']).toEqual([page === 1, page > 1]);
      await until(() => list().status !== 'PENDING' && list().nextStatus !== 'PENDING');
      return [list().items?.length, list().hasNext, list().nextStatus];
    }

    expect(await load(1)).toEqual([size, true, 'RESOLVED']);
    await sandbox.fault({ path: '/api/', abort: true, times: 1 });
    // The lost page leaves the rows of page 1 and hasNext as they were, which is what makes a
    // second try possible.
    expect(await load(2)).toEqual([size, true, 'REJECTED']);
    expect(await load(2)).toEqual([all, false, 'RESOLVED']);
    // Asking for page 1 again replaces the rows instead of adding to them: 12 go back to 10, or 25
    // to 20.
    expect(await load(1)).toEqual([size, true, 'RESOLVED']);
  },
);

test('received requests are those that go out from me, and no page size is sent unasked', async () => {
  const { run } = await signedInStore(sandbox);
  await run(requestPendingSponsorships(), PendingSponsorshipsSlice.actions.pendingSponsorshipsSuccess);
  const [{ query }] = await sandbox.requests('relations');
  expect(query).toMatchObject({ memberId: memberOf('member').uuid, status: 'PENDING', direction: 'OUT' });
  // The default size is known to the store only; the query shows what was really asked.
  expect(query).not.toHaveProperty('itemsPerPage');
});

test('a request from an account that is gone is left out, and hides none of the next pages', async () => {
  const { run } = await signedInStore(sandbox);
  const load = (page: number) =>
    run(
      requestPendingSponsorships({ page, itemsPerPage: 3 }),
      PendingSponsorshipsSlice.actions.pendingSponsorshipsSuccess,
    );
  // Three rows come back, so others holds two.
  const [first, ...others] = (await load(1)).PendingSponsorships.pendingSponsorships;

  // Three entries are sent, of which one is empty, one has lost its member and one can be shown.
  await sandbox.fault({
    path: 'relations',
    body: [null, { ...first, relatedMember: null }, ...others.slice(1)],
    times: 1,
  });
  const { pendingSponsorships, isLastPage } = (await load(1)).PendingSponsorships;
  // One row is left, yet the page is not the last, because three entries were sent for a size of
  // three.
  expect([pendingSponsorships, isLastPage]).toEqual([others.slice(1), false]);
  // The second page adds its three rows to the one that was kept.
  expect((await load(2)).PendingSponsorships.pendingSponsorships).toHaveLength(4);

  const gone = { ...first, relatedMember: null };
  // Three entries without a member fill the page of three, so the task asks again with six. The
  // next fault answers that call with six entries, three of which can be shown.
  await sandbox.fault({ path: 'relations', body: [gone, gone, gone], times: 1 });
  await sandbox.fault({ path: 'relations', body: [gone, gone, gone, first, ...others], times: 1 });
  const beyond = (await load(1)).PendingSponsorships;
  expect([beyond.pendingSponsorships, beyond.isLastPage]).toEqual([[first, ...others], false]);
  // The size is compared as text, as it stands in the recorded query.
  expect((await sandbox.requests('relations')).at(-1)?.query).toMatchObject({ itemsPerPage: '6' });
});

test.each<[keyof RootState, Action, string]>([
  ['PendingSponsorships', received(1), 'detail'],
  ['suggestedMembers', suggested(1), 'detail'],
  ['PotentialSponsors', possible(1), 'message'],
  ['PendingReferees', PendingRefereesSlice.actions.requestPendingReferees(), 'message'],
  ['PendingReferrers', PendingReferrerSlice.actions.requestPendingReferrers(), 'message'],
  ['SentMotivatedRequests', SentMotivatedRequestsSlice.actions.requestSentMotivatedRequests(), 'detail'],
  ['ReferralRequestStats', ReferralRequestStatsSlice.actions.requestReferralRequestStats(), 'detail'],
  ['MemberRelation', requestMemberRelation({ relatedMemberId: 'x' }), 'detail'],
  ['SearchMemberRelations', search.request({ terms: 'mar' }), 'message'],
])('%s has words for a refusal, a lost connection, an empty answer and a foreign page', async (key, request, field) => {
  const { store, until } = await signedInStore(sandbox);
  // Slices keep their text under statusText or error. Relations are held per member, here under
  // the id x used in the request.
  type Held = { statusType: string; statusText?: string; error?: string; x?: Held };
  function held() {
    const state = store.getState()[key] as Held;
    return state.x ?? state;
  }
  // Each field holds its own name, so the text that ends up in the state tells which one was read.
  const refusal = { status: 403, body: { detail: 'detail', message: 'message' } };
  const texts = [];
  // In turn: a refusal, a broken connection, a success without a body, and a page of markup such
  // as a Wi-Fi portal sends.
  for (const fault of [refusal, { abort: true }, { status: 200 }, { body: '<p>Wi-Fi</p>' }]) {
    await sandbox.fault({ path: '/api/', times: 1, ...fault });
    store.dispatch(request);
    // Works for each round only because a new request takes the slice out of REJECTED; otherwise
    // the former text would be read again.
    await until(() => held().statusType === 'REJECTED');
    texts.push(held().statusText ?? held().error);
  }
  expect(texts).toEqual([field, OFFLINE, UNKNOWN, UNKNOWN]);
});

test('a relation that is gone keeps its status code, and one that was declined says so', async () => {
  const { run } = await signedInStore(sandbox);
  async function load(key: string) {
    const relatedMemberId = memberUuid(key);
    const request = requestMemberRelation({ relatedMemberId });
    // Relations are stored by member id, so the result is looked up under the id that was asked
    // for.
    return (await run(request, memberRelationSuccess, memberRelationFailure)).MemberRelation[relatedMemberId];
  }

  expect(await load('nobody')).toMatchObject({ statusType: 'REJECTED', errorCode: 404 });
  expect(await load('martial-lemoine')).toMatchObject({
    statusType: 'RESOLVED',
    memberRelation: { outward: { status: 'REFUSED' }, inward: { status: 'OTHER' } },
  });
});

test('a search tells "nobody" from a failure, and a slow earlier answer is dropped', async () => {
  const { store, run, until } = await signedInStore(sandbox);
  // Waits for either ending, so a failed search can be examined as well as a good one.
  const find = async (terms: string) =>
    (await run(search.request({ terms }), search.requestSuccess, search.requestFailure)).SearchMemberRelations;

  expect(await find('zzz')).toMatchObject({ hasNoMemberFound: true, nbResults: 0 });
  // Only the next answer is held back for 300 ms; the search after it is answered at once.
  await sandbox.fault({ path: 'relations', delay: 300, times: 1 });
  store.dispatch(search.request({ terms: 'mar' }));
  // The slow search must have reached the sandbox, as the second request after the one for zzz, or
  // the delay could fall on the wrong search.
  while ((await sandbox.requests('relations')).length < 2);
  const awa = { hasNoMemberFound: false, members: [{ fullName: 'Awa Diallo', isMySponsee: true }] };
  expect(await find('awa dia')).toMatchObject(awa);
  // Waits until the slow request has its status, so that the check after it runs with the late
  // answer already sent.
  while (!(await sandbox.requests('relations'))[1].status);

  const reported = jest.spyOn(logger, 'error').mockImplementation(() => {});
  await sandbox.fault({ path: 'relations', body: [{ relatedMember: {} }] });
  // The members found before are still there, although the status is now REJECTED: the late answer
  // did not replace them, and neither did the failure.
  expect(await find('mar')).toMatchObject({ ...awa, statusType: 'REJECTED' });
  // The entry without usable member data is also reported to the logger, possibly after the state
  // has changed.
  await until(() => reported.mock.calls.length);
});
