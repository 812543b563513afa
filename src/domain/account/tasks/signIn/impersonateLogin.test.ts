import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { LoginSlice } from '../../store/LoginSlice';

jest.mock('@/app/startUp/afterUserConnected', () => ({ *afterUserConnected() {} }));
jest.mock('@/flags/getFeatureFlag', () => ({ *getFeatureFlag() {} }));

const sandbox = withSandbox();
const { clearCredentials, setLoggedIn } = CurrentUserSlice.actions;
const { vanity, credentials } = memberOf('member');

async function impersonate(appToken = credentials.appToken!) {
  const { run, toasts } = await signedInStore(sandbox, 'admin');
  const request = LoginSlice.actions.requestImpersonateLogin({ vanity, appToken, uniqueDeviceId: 'borrowed' });
  return { ...(await run(request, setLoggedIn, clearCredentials)), toasts };
}

test('when no session is given for it, the member stays signed in by the token and the borrowed device', async () => {
  await sandbox.fault({ path: 'accounts_session', status: 500 });
  const { currentUser } = await impersonate();
  expect(currentUser).toMatchObject({
    isLoggedIn: true,
    item: { vanity },
    appToken: credentials.appToken,
    sessionToken: undefined,
  });
  expect((await sandbox.requests('accounts_session'))[0].headers).toMatchObject({
    appvanity: vanity,
    uniquedeviceid: 'borrowed',
  });
});

test('a refused token leaves nobody signed in, says why, and gives the device its own id back', async () => {
  const { currentUser, Login, toasts } = await impersonate('stale');
  expect(currentUser.isLoggedIn).toBe(false);
  expect(currentUser.sessionToken).toBeUndefined();
  expect(Login).toMatchObject({ statusType: 'REJECTED', error: 'Veuillez vous connecter.' });
  expect(toasts()).toEqual([Login.error]);
  expect(QvlDeviceInfo.getUniqueDeviceId()).not.toBe('borrowed');
});
