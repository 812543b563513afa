import { device } from '../device/device';
import { playedPhone } from '../playedPhone';
import type * as phone from './signInKits';

// The kits are native, and throw as soon as a browser imports them: here there is nothing to configure or to leave.
export const configureSignInKits: typeof phone.configureSignInKits = () => {};
export const signOutOfSignInKits: typeof phone.signOutOfSignInKits = async () => {};

const getProviderAnswer = () => playedPhone().providerAnswer;

/** As the sandbox reads it: without an address it stands for the first account. */
function tokenOf(provider: string) {
  const providerAnswer = getProviderAnswer();
  if (typeof providerAnswer === 'string') throw new Error(`${provider}: ${providerAnswer}`);
  return `${provider}:${providerAnswer?.email ?? ''}`;
}

export const googleKit: typeof phone.googleKit = {
  hasPlayServices: async () => playedPhone().hasPlayServices ?? true,
  async signIn() {
    if (getProviderAnswer() === 'cancel') return 'cancelled';
    return getProviderAnswer() === 'failure' ? 'failed' : { idToken: tokenOf('google') };
  },
};

export const facebookKit: typeof phone.facebookKit = {
  logIn: async () => ({ isCancelled: getProviderAnswer() === 'cancel' }),
  getAccessToken: async () => ({ accessToken: tokenOf('facebook'), userID: '1' }),
};

export const appleKit: typeof phone.appleKit = {
  isSupported: () => device.system === 'ios',
  async signIn({ state = null }) {
    const token = tokenOf('apple');
    return { authorizationCode: token, identityToken: token, state, fullName: null, email: null };
  },
};
