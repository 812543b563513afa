import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { AccessToken, LoginManager, Settings } from 'react-native-fbsdk-next';
import { device } from '../device/device';

export interface GoogleUserData {
  idToken: string | null;
}
export type GoogleRefusal = 'cancelled' | 'inProgress' | 'noPlayServices' | 'failed';

export interface FacebookAccessToken {
  accessToken: string;
  userID: string;
}

/** Apple tells the name and the address only the first time. */
export interface AppleUserData {
  authorizationCode: string | null;
  identityToken: string | null;
  state: string | null;
  fullName: { givenName: string | null; familyName: string | null } | null;
  email: string | null;
}

/** By account: a sign-in that finds no member may have used up the one time. The sign-up that follows still needs them. */
const toldNames = new Map<string, AppleUserData['fullName']>();

let facebookId = '';
let isGoogleConfigured = false;

export function configureSignInKits({ googleClientId = '', googleIosUrlScheme = '', facebookAppId = '' }) {
  // An iPhone has a client id of its own, which its scheme spells backwards. Firebase's file needn't hold it.
  const iosClientId = googleIosUrlScheme.split('.').reverse().join('.');
  // In a build without Google's keys the kit of iOS fails here. That of Android can't even sign out without this.
  isGoogleConfigured = device.system === 'android' || !!(googleClientId && iosClientId);
  if (isGoogleConfigured) GoogleSignin.configure({ webClientId: googleClientId, iosClientId });
  // Facebook's kit stays untouched at the start: on Android its first use waits for Google's services and Facebook's
  // application.
  facebookId = facebookAppId;
}

/**
 * Otherwise the next person to choose Facebook or Google on this phone would be let in as the last one, whom the kits
 * remember from one start to the next.
 */
export async function signOutOfSignInKits() {
  const facebook = async () => facebookId && LoginManager.logOut();
  await Promise.all([facebook(), GoogleSignin.signOut()]);
}

function googleRefusalOf(error: unknown): GoogleRefusal {
  const refusals: Record<string, GoogleRefusal> = {
    [statusCodes.SIGN_IN_CANCELLED]: 'cancelled',
    [statusCodes.IN_PROGRESS]: 'inProgress',
    [statusCodes.PLAY_SERVICES_NOT_AVAILABLE]: 'noPlayServices',
  };
  return refusals[(error as { code: string }).code] ?? 'failed';
}

export const googleKit = {
  /** Without them it may fail rather than say no. */
  hasPlayServices: () => GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: false }),
  /** Always lets the person choose among their accounts. */
  async signIn(): Promise<GoogleUserData | GoogleRefusal> {
    // Without its keys, the kit of iOS would end the whole application.
    if (!isGoogleConfigured) return 'failed';
    try {
      await GoogleSignin.signOut();
      return (await GoogleSignin.signIn()).data ?? 'cancelled';
    } catch (error) {
      return googleRefusalOf(error);
    }
  },
};

export const facebookKit = {
  async logIn(permissions: string[]): Promise<{ isCancelled: boolean }> {
    if (!facebookId) throw new Error('This build has no Facebook application id');
    Settings.setAppID(facebookId);
    // The kit doesn't start by itself: Facebook hears nothing of those who never choose it.
    Settings.initializeSDK();
    return LoginManager.logInWithPermissions(permissions);
  },
  /** A plain record, which the store can hold. */
  async getAccessToken(): Promise<FacebookAccessToken | undefined> {
    const token = facebookId && (await AccessToken.getCurrentAccessToken());
    return token ? { accessToken: token.accessToken, userID: token.userID } : undefined;
  },
};

export const appleKit = {
  isSupported: () => device.system === 'ios',
  /** Fails when the person cancels. */
  async signIn(options: { state?: string }): Promise<AppleUserData> {
    const requestedScopes = [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL];
    const answer = await signInAsync({ ...options, requestedScopes });
    if (answer.fullName?.givenName || answer.fullName?.familyName) toldNames.set(answer.user, answer.fullName);
    return { ...answer, fullName: toldNames.get(answer.user) ?? null };
  },
};
