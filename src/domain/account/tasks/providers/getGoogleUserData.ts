import { googleKit } from '@/platform/signIn/signInKits';
import { Refusal } from '../../model/Refusal';
import { loginT } from '../../model/texts';

const TEXT_KEYS = {
  cancelled: 'googlelogincanceled',
  inProgress: 'googleloginprogress',
  noPlayServices: 'googleloginnotavailable',
  failed: 'googleerror',
} as const;

export async function getGoogleUserData() {
  const answer = await googleKit.signIn();
  if (typeof answer === 'string') throw new Refusal(loginT(TEXT_KEYS[answer]));
  return answer;
}
