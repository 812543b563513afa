import { call } from 'typed-redux-saga';
import type { IdentityClient } from '@/services/identity/identityApi';
import { dataOf } from '../../model/dataOf';
import { flowIdOf } from '../../model/flowIdOf';
import { sessionTokenOf } from '../../model/sessionTokenOf';
import type { SignInMethod } from '../../model/SignInMethod';
import { getSessionTokenFromOIDCProvider } from './getSessionTokenFromOIDCProvider';

/** The token that a password or a provider earns alone. */
export function* getAAL1SessionToken(identity: IdentityClient, method: SignInMethod) {
  if ('provider' in method) return yield* getSessionTokenFromOIDCProvider(identity, method.provider);

  const flow = flowIdOf(dataOf(yield* call(() => identity.login({ refresh: true }))));
  const form = { method: 'password', identifier: method.email, password: method.password } as const;
  return sessionTokenOf(yield* call(() => identity.loginAction({ flow }, form)));
}
