import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { identityApi } from '@/services/identity/identityApi';
import { membershipPublicApi } from '@/services/microservices/serviceClients';
import { api } from '@/services/platform/api';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';

const sandbox = withSandbox();
const { logoutRequest, logoutSuccess, setLoggedIn, setSessionToken } = CurrentUserSlice.actions;

const REFUSED = { status: 401, body: { title: 'Non' } };
const looks = async () => (await sandbox.requests('v2/members/camille-durand')).length;
const settled = () => new Promise((resolve) => setTimeout(resolve, 300));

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
  const { store, actions, toasts } = await signedInStore(sandbox);
  store.dispatch(setLoggedIn());
  const before = await looks();
  if (answer) await sandbox.fault({ path: 'v2/members/camille-durand', ...answer });
  const address = `v2/refused/${answer?.status}`;
  await meetRefusals(address);
  expect([await looks(), actions.some(logoutSuccess.match)]).toEqual([before + 1, isOver]);
  expect(actions.filter(logoutRequest.match)).toEqual(isOver ? [logoutRequest({ logoutAPI: false })] : []);
  expect(!!store.getState().currentUser.sessionToken).toBe(!isOver);
  expect(toasts()).toEqual(isOver ? [expect.stringMatching(/^(Votre session a expiré|Your session has expired)/)] : []);

  // A later refusal is a new question.
  if (!isOver) await api.get(address).then(settled);
  expect(await looks()).toBe(before + (isOver ? 1 : 2));
});

test('an address that goes on refusing a member whose session holds is believed less; another is a new question', async () => {
  const { store } = await signedInStore(sandbox);
  store.dispatch(setLoggedIn());
  await sandbox.fault({ path: 'always', ...REFUSED });
  const before = await looks();
  for (let times = 0; times < 5; times++) await api.get('v2/always').then(settled);
  expect(await looks()).toBe(before + 2);
  await api.get('v2/always/elsewhere').then(settled);
  expect(await looks()).toBe(before + 3);
});

test('nobody asks for a request with another session, nor for a visitor', async () => {
  const { store } = await signedInStore(sandbox);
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
