import type { AccountName } from '@sandbox/accounts';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import { ClassifiedRemoveSlice } from '../store/ClassifiedRemoveSlice';
import { ClassifiedDetailsSlice } from '../store/details/ClassifiedDetailsSlice';
import { LegacyClassifiedDetailsSelectors } from '../store/details/LegacyClassifiedDetailSlice';
import { NewClassifiedDetailsSelectors } from '../store/details/NewClassifiedDetailSlice';
import { UserClassifiedsSelectors, UserClassifiedsSlice } from '../store/lists/UserClassifiedsSlice';

const sandbox = withSandbox();
const { actions } = ClassifiedRemoveSlice;
const details = ClassifiedDetailsSlice.actions;
const ownAds = UserClassifiedsSlice.actions;
const classified = keysOfAd('cocotte-en-fonte');
const { vanity } = memberOf('seller');

const unpublish = actions.unpublishClassifiedRequest({ classified });
const remove = actions.deleteClassifiedRequest({ classified });

async function signIn(account: AccountName) {
  const { store, run, until, toasts } = await signedInStore(sandbox, account);
  async function load() {
    await run(ownAds.listRequest({ vanity, page: 1, perPage: 100 }), ownAds.listSuccess);
    await run(details.requestNewClassified(classified), details.newClassifiedSuccess, details.newClassifiedFailure);
  }
  await load();
  return {
    store,
    run,
    until,
    toasts,
    load,
    send: async (request: typeof unpublish | typeof remove) =>
      (await run(request, actions.requestSuccess, actions.requestFailure)).ClassifiedRemove,
    /** In the detail, and in the seller's list. */
    statuses: () =>
      [
        NewClassifiedDetailsSelectors.item(store.getState(), classified.slug),
        UserClassifiedsSelectors.classifieds(store.getState(), vanity).find(({ uuid }) => uuid === classified.uuid),
      ].map((ad) => ad?.publicationStatus),
  };
}

test('an unpublished ad is archived in detail and own list, and gone for the others', async () => {
  const owner = await signIn('seller');
  await owner.run(details.request(classified), details.success);
  expect(await owner.send(unpublish)).toMatchObject({ classified: { publicationStatus: 'unpublished' } });
  expect(owner.statuses()).toEqual(['unpublished', 'unpublished']);
  expect(owner.store.getState().Toast.messages).toMatchObject([{ title: 'Annonce archivée\u00a0!', type: 'success' }]);
  await owner.until(
    (state) => LegacyClassifiedDetailsSelectors.item(state, classified.slug)?.statusDetails?.type === 'unpublished',
  );
  expect((await signIn('member')).statuses()).toEqual([undefined, undefined]);
});

test('a deleted ad leaves detail and list, and its outcome is not taken for the next ad’s', async () => {
  const owner = await signIn('seller');
  owner.store.dispatch(actions.setClassified({ classified }));
  expect(await owner.send(remove)).toMatchObject({ statusType: 'RESOLVED', classified: undefined });
  expect(owner.statuses()).toEqual([undefined, undefined]);
  expect(owner.toasts()).toEqual([]);
  await owner.load();
  expect(owner.statuses()[1]).toBeUndefined();

  owner.store.dispatch(actions.setClassified({ classified: keysOfAd('fauteuil-en-velours') }));
  expect(owner.store.getState().ClassifiedRemove.statusType).toBe('IDLE');
});

test.each([
  ['seller', { abort: true }, 'Problème de connexion Internet. Veuillez réessayer ultérieurement.'],
  ['seller', { status: 400 }, 'Une erreur inconnue est survenue…'],
  ['member', undefined, 'Forbidden'],
] as const)('for the %s with %j both fail with a text, and the ad stays', async (account, fault, error) => {
  const { send, statuses, toasts } = await signIn(account);
  if (fault) await sandbox.fault({ path: '/v2/ads/', ...fault });
  for (const request of [unpublish, remove]) {
    expect(await send(request)).toMatchObject({ statusType: 'REJECTED', error });
  }
  expect(toasts()).toEqual([error]);
  expect(statuses()).toEqual(['published', 'published']);
});
