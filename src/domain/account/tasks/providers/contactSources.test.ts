import { facebookKit } from '@/platform/signIn/signInKits';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { GoogleConnectSlice } from '../../store/GoogleConnectSlice';
import { OauthFacebookSlice } from '../../store/OauthFacebookSlice';

// A linked account starts it again, and its socket would outlive the file.
jest.mock('@/app/startUp/afterUserConnected', () => ({ *afterUserConnected() {} }));

const sandbox = withSandbox();

test.each([
  [false, 'facebook:', 'RESOLVED', undefined, expect.any(String)],
  [false, 'forged', 'REJECTED', 'Le jeton du fournisseur est refusé.', undefined],
  [true, 'facebook:', 'REJECTED', 'La connexion via Facebook a été annulée', undefined],
])('Facebook, cancelled: %p, with "%s": %s', async (isCancelled, accessToken, statusType, statusText, facebookId) => {
  jest.spyOn(facebookKit, 'logIn').mockResolvedValue({ isCancelled });
  jest.spyOn(facebookKit, 'getAccessToken').mockResolvedValue({ accessToken, userID: '1' });
  const { store, until, toasts } = await signedInStore(sandbox);
  store.dispatch(OauthFacebookSlice.actions.requestConnect());
  await until(({ OauthFacebook }) => OauthFacebook.statusType !== 'PENDING');

  const { OauthFacebook, currentUser } = store.getState();
  expect(OauthFacebook).toMatchObject({ statusType, statusText });
  expect([currentUser.item?.facebookId, toasts()]).toEqual([facebookId, []]);
});

test.each([
  ['google:', undefined, { statusType: 'RESOLVED' }],
  ['forged', undefined, { statusType: 'REJECTED', error: 'Le jeton du fournisseur est refusé.' }],
  ['google:', { status: 200 }, { statusType: 'REJECTED', error: 'Une erreur inconnue est survenue…' }],
])('Google’s token "%s" with the fault %j ends as %j', async (token, fault, state) => {
  if (fault) await sandbox.fault({ path: 'import/google', ...fault });
  const { store, until } = await signedInStore(sandbox);
  store.dispatch(GoogleConnectSlice.actions.request(token));
  await until(({ GoogleConnect }) => GoogleConnect.statusType !== 'PENDING');
  expect(store.getState().GoogleConnect).toEqual(state);
});
