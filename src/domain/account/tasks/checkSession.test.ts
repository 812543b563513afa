import { setTimeout as sleep } from 'node:timers/promises';
import { waitFor } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { createClients } from '@/services/createClients';
import { identityApi } from '@/services/identity/identityApi';
import { membershipPublicApi } from '@/services/microservices/serviceClients';
import { api } from '@/services/platform/api';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';

const sandbox = withSandbox();
const { logoutRequest, logoutSuccess, setLoggedIn, setSessionToken } = CurrentUserSlice.actions;

const REFUSED = { status: 401, body: { title: 'Non' } };
const looks = async () => (await sandbox.requests('v2/members/camille-durand')).length;

const { getUser } = createClients().platform;
const underWay = new Set<unknown>();
/** The real one, whose calls the test can wait for. */
const watched: typeof getUser = (...args) => {
  const call = getUser(...args);
  underWay.add(call);
  return call;
};
/** Once every look into the session has had its answer, and the store has heard of it. */
async function settled() {
  await sleep(100);
  await Promise.all(underWay);
  await sleep(100);
}
const signedIn = () => signedInStore(sandbox, 'member', { platform: { getUser: watched } });

/** Three services refuse the session, the last of them when the others' answers have long come. */
async function meetRefusals(address: string) {
  await sandbox.fault({ path: 'refused', ...REFUSED });
  await sandbox.fault({ path: 'slow', delay: 200, ...REFUSED });
  await Promise.all([api.get(address), membershipPublicApi.get('/refused'), api.get('v2/slow')]);
  await settled();
}

test.each([
  ['holds: the member stays', undefined, false],
  ['is busy elsewhere: the member stays', { status: 429 }, false],
  ['has ended: the member is led to the sign-in', REFUSED, true],
])('a burst of refusals has the session looked into once. It %s', async (_, answer, isOver) => {
  const { store, actions, toasts } = await signedIn();
  store.dispatch(setLoggedIn());
  const before = await looks();
  if (answer) await sandbox.fault({ path: 'v2/members/camille-durand', ...answer });
  const address = `v2/refused/${answer?.status}`;
  await meetRefusals(address);
  const told = isOver ? [expect.stringMatching(/^(Votre session a expiré|Your session has expired)/)] : [];
  await waitFor(() => expect([actions.some(logoutSuccess.match), toasts()]).toEqual([isOver, told]));
  expect(await looks()).toBe(before + 1);
  expect(actions.filter(logoutRequest.match)).toEqual(isOver ? [logoutRequest({ logoutAPI: false })] : []);
  expect(!!store.getState().currentUser.sessionToken).toBe(!isOver);

  // A later refusal is a new question.
  if (!isOver) await api.get(address).then(settled);
  expect(await looks()).toBe(before + (isOver ? 1 : 2));
});

test('an address that goes on refusing a member whose session holds is believed less; another is a new question', async () => {
  const { store } = await signedIn();
  store.dispatch(setLoggedIn());
  await sandbox.fault({ path: 'always', ...REFUSED });
  const before = await looks();
  for (let times = 0; times < 5; times++) await api.get('v2/always').then(settled);
  expect(await looks()).toBe(before + 2);
  await api.get('v2/always/elsewhere').then(settled);
  expect(await looks()).toBe(before + 3);
});

test('nobody asks for a request with another session, nor for a visitor', async () => {
  const { store } = await signedIn();
  store.dispatch(setLoggedIn());
  const before = await looks();
  await identityApi.whoAmI({ 'X-Session-Token': 'first-factor' });
  await settled();
  expect(await looks()).toBe(before);

  store.dispatch(logoutSuccess());
  store.dispatch(setSessionToken({ sessionToken: 'half-way' }));
  await api.get('v2/members/me/notifications');
  await settled();
  expect(await looks()).toBe(before);
});
