import { appleKit } from '@/platform/signIn/signInKits';
import { Refusal } from '../../model/Refusal';
import { loginT } from '../../model/texts';

/** A `state` comes back in the answer, by which the identity server knows its own request. */
export async function getAppleUserData(options: { state?: string } = {}) {
  try {
    return await appleKit.signIn(options);
  } catch (cause) {
    // The kit's own messages are written for developers, and in English.
    throw new Refusal(loginT('appleerror'), { cause });
  }
}
