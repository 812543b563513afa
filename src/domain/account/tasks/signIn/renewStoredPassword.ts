import { call } from 'typed-redux-saga';
import type { IdentityClient } from '@/services/identity/identityApi';
import { BiometricService } from '../../model/BiometricService';
import { isSameAddress } from '../../model/isSameAddress';

function* addressesOfSession(identity: IdentityClient) {
  const answer = yield* call(() => identity.whoAmI());
  return (answer.ok && answer.data?.identity?.traits?.emails) || [];
}

/**
 * Has a finger or a face send the password that the member has just used or chosen, or theirs would fail from now on.
 * What is stored for someone else stays: they may share the phone.
 */
export function* renewStoredPassword(identity: IdentityClient, password: string, typedAddress?: string) {
  const stored = yield* call(BiometricService.getCredentials);
  if (!stored || stored.password === password) return;
  const { username } = stored;
  const isTheirs =
    isSameAddress(username, typedAddress) ||
    (yield* addressesOfSession(identity)).some((address) => isSameAddress(username, address));
  if (isTheirs) yield* call(BiometricService.setCredentials, username, password);
}
