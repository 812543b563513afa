import { Refusal } from '../../model/Refusal';
import type { Provider } from '../../model/SignInMethod';
import { loginT } from '../../model/texts';
import { getAppleUserData } from './getAppleUserData';
import { getFacebookUserData } from './getFacebookUserData';
import { getGoogleUserData } from './getGoogleUserData';

function refuse(text: string): never {
  throw new Refusal(text);
}

/** The proof, from the provider's own kit, that the person holds an account there. */
export async function getTokenFromProvider(provider: Provider) {
  switch (provider) {
    case 'google':
      return (await getGoogleUserData()).idToken || refuse(loginT('googleerror'));
    case 'facebook':
      return (await getFacebookUserData()).accessToken;
    case 'apple':
      return (await getAppleUserData()).identityToken || refuse(loginT('appleerror'));
    default:
      throw new Error('Unknown provider');
  }
}
