import { call } from 'typed-redux-saga';
import type { IdentityClient } from '@/services/identity/identityApi';
import { needsSecondFactor } from '../../model/needsSecondFactor';
import { refusalOf } from '../../model/refusalOf';
import type { SignInMethod } from '../../model/SignInMethod';
import { getAAL1SessionToken } from './getAAL1SessionToken';
import { getSessionTokenWithTotpToken } from './getSessionTokenWithTotpToken';

/** The token of a whole session: the first factor, and the second where the member has one. */
export function* getKratosSessionToken(identity: IdentityClient, method: SignInMethod) {
  const firstFactorToken = yield* getAAL1SessionToken(identity, method);

  const session = yield* call(identity.whoAmI, { 'X-Session-Token': firstFactorToken });
  if (needsSecondFactor(session)) return yield* getSessionTokenWithTotpToken(identity, firstFactorToken);
  if (!session.ok) throw refusalOf(session);
  return firstFactorToken;
}
