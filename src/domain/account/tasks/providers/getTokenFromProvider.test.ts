import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { signInAsync } from 'expo-apple-authentication';
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';
import { configureSignInKits } from '@/platform/signIn/signInKits';
import { getTokenFromProvider } from './getTokenFromProvider';

const google = GoogleSignin.signIn as jest.Mock;
const apple = signInAsync as jest.Mock;
const facebook = LoginManager.logInWithPermissions as jest.Mock;
const facebookToken = AccessToken.getCurrentAccessToken as jest.Mock;

beforeEach(() => {
  jest.clearAllMocks();
  configureSignInKits({ googleClientId: '1', facebookAppId: '1' });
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

test('an iPhone’s build without Google’s keys never calls the kit, which would end the application', async () => {
  configureSignInKits({});
  await expect(getTokenFromProvider('google')).rejects.toThrow('connexion avec Google');
  expect(google).not.toHaveBeenCalled();
});
