import type { UnknownAction } from '@reduxjs/toolkit';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { RootState } from '@/core/storeAccess';
import type { AccountName } from '@sandbox/accounts';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { heldOperation, ok } from '@test/network';
import { signedInStore } from '@test/signedInStore';
import { startStore } from '@test/startStore';
import { classified } from '../feature';
import { ClassifiedCreationSlice } from '../store/creation/ClassifiedCreationSlice';
import { FavoriteClassifiedsSlice } from '../store/FavoriteClassifiedsSlice';
import { MemberAdsSelectors, MemberAdsSlice } from '../store/lists/MemberAdsSlice';
import { savedClassifiedSelectors, SavedClassifiedSlice } from '../store/lists/SavedClassifiedSlice';
import { UserClassifiedsSelectors, UserClassifiedsSlice } from '../store/lists/UserClassifiedsSlice';

const sandbox = withSandbox();
afterEach(() => jest.restoreAllMocks());

const path = '/v2/ads';
const { listRequest } = UserClassifiedsSlice.actions;
const { requestMemberAds } = MemberAdsSlice.actions;
const seller = memberOf('seller');
const host = memberOf('host');

describe.each([
  {
    name: 'saved ads',
    request: (page: number) => SavedClassifiedSlice.actions.request({ page }),
    paged: savedClassifiedSelectors.paged,
    belongs: { isStarred: true },
  },
  {
    name: 'a member’s ads',
    request: (page: number) => listRequest({ vanity: seller.vanity, page }),
    paged: (state: RootState) => UserClassifiedsSelectors.paged(state, seller.vanity),
    belongs: { user: { vanity: seller.vanity } },
  },
])('$name', ({ request, paged, belongs }) => {
  async function open() {
    const { store, until, toasts } = await signedInStore(sandbox);
    async function load(page: number) {
      store.dispatch(request(page));
      await until((state) => paged(state).status !== 'PENDING' && paged(state).nextStatus !== 'PENDING');
      return paged(store.getState());
    }
    return { load, toasts };
  }

  test('come by ten under the time of page 1, and a refresh takes a new one', async () => {
    const { load } = await open();
    const start = Date.now();
    const now = jest.spyOn(Date, 'now').mockReturnValue(start);
    expect(await load(1)).toMatchObject({ hasNext: true, items: Array(10).fill(belongs) });

    now.mockReturnValue(start + 300_000);
    const { items = [] } = await load(2);
    expect(items.length).toBeGreaterThan(10);
    expect(new Set(items.map(({ uuid }) => uuid)).size).toBe(items.length);
    expect((await load(1)).items).toHaveLength(10);

    const anchor = Math.floor(start / 1000) - 60;
    const sent = (await sandbox.requests(path)).map(({ query }) => query.dateTo);
    expect(sent).toEqual([`@${anchor}`, `@${anchor}`, `@${anchor + 300}`]);
  });

  test('stay when a later page fails, which can be asked for again', async () => {
    const { load, toasts } = await open();
    const { items } = await load(1);
    await sandbox.fault({ path, status: 500, times: 1 });
    expect(await load(2)).toMatchObject({ items, nextStatus: 'REJECTED', hasNext: true });
    expect(toasts()).toEqual([]);
    expect(await load(2)).toMatchObject({ nextStatus: 'RESOLVED' });
  });

  test.each([
    [{ status: 403, body: { message: 'Accès refusé.' } }, 'Accès refusé.', 0],
    [{ status: 200 }, 'Une erreur inconnue est survenue…', 0],
    [{ body: { not: 'a list' } }, 'Une erreur inconnue est survenue…', 1],
  ])('fail with a text on %j', async (fault, error, nbReports) => {
    const reported = jest.spyOn(logger, 'error').mockImplementation();
    const { load } = await open();
    await sandbox.fault({ path, ...fault });
    expect(await load(1)).toMatchObject({ status: 'REJECTED', error });
    expect(reported).toHaveBeenCalledTimes(nbReports);
  });
});

test('favourites taken off between two pages make no other go missing', async () => {
  const { store, until } = await signedInStore(sandbox);
  const paged = () => savedClassifiedSelectors.paged(store.getState());
  async function load(page: number) {
    store.dispatch(SavedClassifiedSlice.actions.request({ page }));
    await until(() => paged().status === 'RESOLVED' && paged().nextStatus === 'RESOLVED');
  }
  async function readOn() {
    for (let page = 2; paged().hasNext; page++) await load(page);
    return paged().items!.map(({ slug }) => slug);
  }
  await load(1);
  const all = await readOn();

  await load(1);
  for (const { slug, uuid } of paged().items!.slice(0, 2)) {
    store.dispatch(FavoriteClassifiedsSlice.actions.requestRemoveFavorite({ slug, uuid }));
    store.dispatch(SavedClassifiedSlice.actions.remove({ slug }));
  }
  await until((state) => !state.savedClassifieds.hiddenSlugs.length);
  expect(await readOn()).toEqual(all.slice(2));
});

test.each<[AccountName, string[]]>([
  ['seller', ['draft', 'pending', 'published', 'unpublished']],
  ['member', ['published']],
])('in the seller’s list the %s finds ads that are %j', async (account, statuses) => {
  const { store, until } = await signedInStore(sandbox, account);
  classified.requestsAfterSignIn?.({ vanity: seller.vanity } as User).forEach(store.dispatch);
  await until((state) => UserClassifiedsSelectors.classifieds(state, seller.vanity).length);

  const { items = [], nbResults } = UserClassifiedsSelectors.classifiedItems(store.getState(), seller.vanity)!;
  expect([...new Set(items.map((ad) => ad.publicationStatus))].sort()).toEqual(statuses);
  expect(items.map((ad) => ad.statusDetails?.type)).not.toContain('deleted');
  expect(items).toHaveLength(nbResults!);
});

test('their author finds ads that are younger than the phone’s clock', async () => {
  const { store, until } = await signedInStore(sandbox, 'seller');
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2020-01-01'));
  for (const { vanity } of [seller, host]) store.dispatch(listRequest({ vanity, page: 1 }));
  now.mockRestore();
  await until((state) => UserClassifiedsSelectors.paged(state, seller.vanity).status === 'RESOLVED');
  await until((state) => UserClassifiedsSelectors.paged(state, host.vanity).status === 'RESOLVED');
  const nbAds = (vanity: string) => UserClassifiedsSelectors.classifieds(store.getState(), vanity).length;
  expect([seller.vanity, host.vanity].map(nbAds)).toEqual([10, 0]);
});

test.each<[string, UnknownAction]>([
  [
    'a save',
    UserClassifiedsSlice.actions.updateClassified({ vanity: seller.vanity, classified: { uuid: 'a', title: 'Neuf' } }),
  ],
  ['a payment', ClassifiedCreationSlice.actions.markPastDraft({ uuid: 'a' })],
])('a list that was asked for before %s is read again', async (_, change) => {
  const listClassifieds = heldOperation();
  const { store } = startStore({ clients: { platform: { listClassifieds } } });
  const { vanity } = seller;
  store.dispatch(CurrentUserSlice.actions.updateProfile({ vanity }));
  store.dispatch(listRequest({ vanity, page: 1 }));
  store.dispatch(change);
  for (const title of ['Vieux', 'Neuf']) await listClassifieds.answer(ok([{ uuid: 'a', slug: 'a', title }]));
  expect(UserClassifiedsSelectors.classifieds(store.getState(), vanity)).toMatchObject([{ title: 'Neuf' }]);
});

test('a request about one member leaves that about another running', async () => {
  const { store, until } = await signedInStore(sandbox);
  for (const { vanity, uuid } of [seller, host]) {
    store.dispatch(listRequest({ vanity, page: 1 }));
    store.dispatch(requestMemberAds({ memberId: uuid }));
  }
  for (const { vanity, uuid: memberId } of [seller, host]) {
    await until((state) => UserClassifiedsSelectors.classifieds(state, vanity).length);
    await until((state) => MemberAdsSelectors.memberAds(state, { memberId }));
    const { items, nbResults } = UserClassifiedsSelectors.classifiedItems(store.getState(), vanity)!;
    expect(store.getState().MemberAds[memberId]).toEqual({
      status: 'RESOLVED',
      ads: items?.slice(0, 3),
      total: nbResults,
    });
  }
});

test('a count without its header is that of the ads, and outlives a failure', async () => {
  const { store, until } = await signedInStore(sandbox);
  const memberId = host.uuid;
  await sandbox.fault({ path, body: [{ uuid: '1', slug: 'chalet' }], times: 1 });
  await sandbox.fault({ path, status: 403, body: { message: 'Accès refusé.' } });

  for (const status of ['RESOLVED', 'REJECTED']) {
    store.dispatch(requestMemberAds({ memberId }));
    await until((state) => MemberAdsSelectors.requestMemberAdsStatus(state, { memberId }) === status);
    expect(MemberAdsSelectors.totalMemberAds(store.getState(), { memberId })).toBe(1);
  }
});
