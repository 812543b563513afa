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

let isFacebookConfigured = false;
let isGoogleConfigured = false;

export function configureSignInKits({ googleClientId = '', facebookAppId = '' }) {
  // In a build without Google's keys the kit of iOS fails here. That of Android can't even sign out without this.
  isGoogleConfigured = !!googleClientId || device.system === 'android';
  if (isGoogleConfigured) GoogleSignin.configure({ webClientId: googleClientId });
  // The kit throws on an empty id, and a build without Facebook must still start.
  isFacebookConfigured = !!facebookAppId;
  if (isFacebookConfigured) Settings.setAppID(facebookAppId);
}

/** Otherwise the next person to choose Facebook or Google on this phone would be let in as the last one. */
export async function signOutOfSignInKits() {
  const facebook = async () => isFacebookConfigured && LoginManager.logOut();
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
    if (!isFacebookConfigured) throw new Error('This build has no Facebook application id');
    // The kit doesn't start by itself: Facebook hears nothing of those who never choose it.
    Settings.initializeSDK();
    return LoginManager.logInWithPermissions(permissions);
  },
  /** A plain record, which the store can hold. */
  async getAccessToken(): Promise<FacebookAccessToken | undefined> {
    const token = isFacebookConfigured && (await AccessToken.getCurrentAccessToken());
    return token ? { accessToken: token.accessToken, userID: token.userID } : undefined;
  },
};

export const appleKit = {
  isSupported: () => device.system === 'ios',
  /** Fails when the person cancels. */
  signIn: (options: { state?: string }): Promise<AppleUserData> =>
    signInAsync({ ...options, requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL] }),
};
