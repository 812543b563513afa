import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { signInAsync } from 'expo-apple-authentication';
import { AccessToken, LoginManager, Settings } from 'react-native-fbsdk-next';
import { device } from '@/platform/device/device';
import { appleKit, configureSignInKits } from '@/platform/signIn/signInKits';
import { getTokenFromProvider } from './getTokenFromProvider';

const google = GoogleSignin.signIn as jest.Mock;
const apple = signInAsync as jest.Mock;
const facebook = LoginManager.logInWithPermissions as jest.Mock;
const facebookToken = AccessToken.getCurrentAccessToken as jest.Mock;

beforeEach(() => {
  jest.clearAllMocks();
  configureSignInKits({ googleClientId: '1', googleIosUrlScheme: 'com.google.1', facebookAppId: '1' });
});

test('the start tells Google’s kit both of its clients, and leaves Facebook’s alone', () => {
  expect(GoogleSignin.configure).toHaveBeenCalledWith({ webClientId: '1', iosClientId: '1.google.com' });
  expect(Settings.setAppID).not.toHaveBeenCalled();
});

test('each kit gives its token, Google’s after forgetting the last account', async () => {
  google.mockResolvedValueOnce({ type: 'success', data: { idToken: 'g' } });
  apple.mockResolvedValueOnce({ identityToken: 'a' });
  facebook.mockRejectedValueOnce(new Error('the dialog failed'));
  facebookToken.mockResolvedValueOnce({ accessToken: 'f' });

  const tokens = await Promise.all((['google', 'apple', 'facebook'] as const).map(getTokenFromProvider));
  expect(tokens).toEqual(['g', 'a', 'f']);
  expect(jest.mocked(GoogleSignin.signOut).mock.invocationCallOrder[0]).toBeLessThan(
    google.mock.invocationCallOrder[0],
  );
});

test.each([
  ['google', 'Google a été annulée', () => google.mockResolvedValueOnce({ type: 'cancelled', data: null })],
  ['google', 'Google est en cours', () => google.mockRejectedValueOnce({ code: 'busy' })],
  ['google', 'Google n’est pas disponible', () => google.mockRejectedValueOnce({ code: 'none' })],
  ['google', 'connexion avec Google', () => google.mockRejectedValueOnce(new Error('other'))],
  ['google', 'connexion avec Google', () => google.mockResolvedValueOnce({ data: { idToken: null } })],
  ['facebook', 'Facebook a été annulée', () => facebook.mockResolvedValueOnce({ isCancelled: true })],
  ['facebook', 'Impossible de se connecter', () => facebookToken.mockRejectedValueOnce(new Error('other'))],
  ['apple', 'connexion avec Apple', () => apple.mockResolvedValueOnce({ identityToken: null })],
  ['apple', 'connexion avec Apple', () => apple.mockRejectedValueOnce(new Error('The user canceled'))],
] as const)('%s fails with "%s"', async (provider, words, arrange) => {
  arrange();
  await expect(getTokenFromProvider(provider)).rejects.toThrow(words);
});

test.each([{}, { googleClientId: '1' }])('an iPhone never calls the kit with %j, which would end it', async (keys) => {
  jest.replaceProperty(device, 'system', 'ios');
  configureSignInKits(keys);
  await expect(getTokenFromProvider('google')).rejects.toThrow('connexion avec Google');
  expect(google).not.toHaveBeenCalled();
});

test('a sign-up gets the name that Apple has told to an earlier sign-in', async () => {
  const fullName = { givenName: 'Zoé', familyName: 'Petit' };
  apple.mockResolvedValueOnce({ user: 'zoe', fullName }).mockResolvedValueOnce({ user: 'zoe', fullName: {} });
  apple.mockResolvedValueOnce({ user: 'max', fullName: {} });
  const answers = [await appleKit.signIn({}), await appleKit.signIn({}), await appleKit.signIn({})];
  expect(answers.map((answer) => answer.fullName)).toEqual([fullName, fullName, null]);
});
