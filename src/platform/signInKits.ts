import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { Settings } from 'react-native-fbsdk-next';

export function configureSignInKits({ googleClientId = '', facebookAppId = '' }) {
  GoogleSignin.configure({ webClientId: googleClientId });
  // The kit throws on an empty id, and a build without Facebook must still start.
  if (facebookAppId) Settings.setAppID(facebookAppId);
}
