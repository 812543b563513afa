import { memberUuid } from '@sandbox/members/members';
import { contacts } from '@sandbox/tenancy/rentals';
import { recommendationIdOf } from '@sandbox/tenancy/tenantFiles';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { untilAction } from '@test/untilAction';
import { TenantProfileSelectors as selectors, TenantProfileSlice } from '../store/TenantProfileSlice';

const sandbox = withSandbox();
const { actions: file } = TenantProfileSlice;

const camille = { memberToId: memberUuid('member') };
const margaux = { memberToId: memberUuid('english') };
const NOT_READ = 'Une erreur est survenue lors de la récupération du Dossier Locataire de l’utilisateur';

test.each([
  ['no file', {}, true],
  ['an empty answer', { status: 200 }, true],
  ['an outage', { status: 503 }, false],
  ['a lost connection', { abort: true }, false],
])('%s fails the read, and says whether the file is missing', async (_, fault, isMissing) => {
  const { store, until, toasts } = await signedInStore(sandbox);
  await sandbox.fault({ path: 'tenant_profile', ...fault });
  for (const noToast of [true, false]) {
    store.dispatch(file.requestTenantProfile({ ...camille, noToast }));
    await until((state) => selectors.requestTenantProfileStatus(state, camille) === 'REJECTED');
    expect(toasts()).toEqual(noToast ? [] : [NOT_READ]);
  }
  expect(selectors.isTenantProfileMissing(store.getState(), camille)).toBe(isMissing);
});

test('an owner gets a token for a conversation, and with it the file without what is hidden', async () => {
  const { store, until } = await signedInStore(sandbox, 'host');
  const { conversationId } = contacts.find((one) => one.memberUuid === margaux.memberToId)!;
  store.dispatch(file.requestTenantProfileToken({ ...margaux, conversationId }));
  await until((state) => selectors.tenantProfileToken(state, margaux));
  store.dispatch(
    file.requestTenantProfile({ ...margaux, token: selectors.tenantProfileToken(store.getState(), margaux) }),
  );
  store.dispatch(file.requestTenantProfile({ memberToId: memberUuid('host'), noToast: true }));
  await until((state) => selectors.tenantProfileById(state, margaux));

  const { status, recommendations } = selectors.tenantProfileById(store.getState(), margaux)!;
  expect(status).toBe('completed');
  expect(recommendations?.map(({ hiddenAt }) => hiddenAt)).toEqual(Array(4).fill(undefined));
});

test.each([
  [403, []],
  [500, [NOT_READ]],
])('a token refused with %i toasts %j', async (status, told) => {
  const { store, actions, toasts } = await signedInStore(sandbox);
  await sandbox.fault({ path: 'shareable_token', status });
  store.dispatch(file.requestTenantProfileToken({ ...margaux, conversationId: '' }));
  await untilAction(actions, file.requestTenantProfileTokenFailure);
  expect(toasts()).toEqual(told);
});

test('a member makes a file and asks a sponsor, once; the sponsor answers; the member deletes it', async () => {
  const tenant = await signedInStore(sandbox);
  tenant.store.dispatch(file.createTenantProfile());
  await tenant.until((state) => selectors.createTenantProfileStatus(state) === 'RESOLVED');
  const memberTo = memberUuid('host');
  for (const status of ['RESOLVED', 'REJECTED']) {
    tenant.store.dispatch(file.postRecommendationRequest({ memberTo, message: 'Un mot sur moi ?' }));
    await tenant.until((state) => selectors.postRecommendationRequestStatus(state, memberTo) === status);
  }
  expect(tenant.toasts()).toEqual([
    'Demande de recommandation envoyée',
    'Déjà fait\nVous avez déjà sollicité Antoine.',
  ]);

  const id = (await sandbox.mails())[0].link!.split('/').at(-1)!;
  const content = 'Camille est sérieuse, soigneuse et toujours de parole.';
  const sponsor = await signedInStore(sandbox, 'host');
  sponsor.store.dispatch(file.requestRecommendationRequestById({ recommendationRequestId: id }));
  await sponsor.until((state) => selectors.recommendationRequestById(state, id)?.memberFrom?.firstName === 'Camille');
  sponsor.store.dispatch(file.patchRecommendation({ id, content }));
  await sponsor.until((state) => selectors.patchRecommendationStatus(state, id) === 'RESOLVED');

  const { store, until } = await signedInStore(sandbox);
  store.dispatch(file.requestTenantProfile(camille));
  await until((state) => selectors.tenantProfileById(state, camille)?.recommendations?.[0].content === content);
  store.dispatch(file.deleteRecommendation({ recommendationId: id }));
  await until((state) => selectors.deleteRecommendationStatus(state, id) === 'RESOLVED');
  // The toast's timer would outlive the file.
  await until((state) => state.Toast.messages.length === 0);
});

test('the thanks for one recommendation never stand over another, which was refused', async () => {
  const { store, actions, until, toasts } = await signedInStore(sandbox);
  const [accepted, refused] = [recommendationIdOf(memberUuid('professional'), camille.memberToId), 'gone'];
  await sandbox.fault({ path: accepted, delay: 300 });
  for (const id of [accepted, refused]) {
    store.dispatch(file.patchRecommendation({ id, content: 'Sérieuse. '.repeat(6) }));
    // The screen has closed.
    store.dispatch(file.patchRecommendationResetStatus());
  }
  await untilAction(actions, file.patchRecommendationSuccess);
  await until((state) => selectors.patchRecommendationStatus(state, refused) === 'REJECTED');
  expect(selectors.patchRecommendationStatus(store.getState(), accepted)).toBe('IDLE');
  expect(toasts()).toHaveLength(1);
});

test.each([
  ['hidden', 'host', [true], false, true],
  ['shown', 'leakedPassword', [false], false, false],
  ['hidden in vain', 'host', [true], true, false],
  ['shown in vain', 'leakedPassword', [false], true, true],
  ['hidden and shown, both in vain', 'host', [true, false], true, false],
])('a recommendation that is %s changes at once, and ends as the service has it', async (...row) => {
  const [, author, changes, isRefused, endsHidden] = row;
  const { store, actions, until, toasts } = await signedInStore(sandbox, 'english');
  const recommendationId = recommendationIdOf(margaux.memberToId, memberUuid(author));
  const isShownHidden = () =>
    'hiddenAt' in
    selectors.tenantProfileById(store.getState(), margaux)!.recommendations!.find(({ id }) => id === recommendationId)!;
  async function read() {
    store.dispatch(file.requestTenantProfile(margaux));
    await until((state) => !selectors.isTenantProfileLoading(state, margaux));
  }
  await read();
  if (isRefused) await sandbox.fault({ path: 'visibility', status: 500 });

  for (const isHidden of changes) {
    store.dispatch(file.changeRecommendationVisibility({ recommendationId, memberId: margaux.memberToId, isHidden }));
    expect(isShownHidden()).toBe(isHidden);
  }
  await until(() => actions.filter(({ type }) => /Visibility(Success|Failure)/.test(type)).length === changes.length);
  expect(isShownHidden()).toBe(endsHidden);
  expect(toasts()).toHaveLength(isRefused ? 1 : 0);
  await read();
  expect(isShownHidden()).toBe(endsHidden);
});
