import { facebookKit } from '@/platform/signIn/signInKits';
import { Refusal } from '../../model/Refusal';
import { loginT } from '../../model/texts';

const PERMISSIONS = ['public_profile', 'email', 'user_friends'];

export async function getFacebookUserData() {
  // When the dialog fails, the kit may still hold the token of an earlier one.
  const result = await facebookKit.logIn(PERMISSIONS).catch(() => undefined);
  if (result?.isCancelled) throw new Refusal(loginT('facebooklogincanceled'));

  const token = await facebookKit.getAccessToken().catch(() => undefined);
  if (!token) throw new Refusal(loginT('facebooknouserdata'));
  return token;
}
