import { call } from 'typed-redux-saga';
import { addQueryParamsToUrl } from '@/links/addresses/addQueryParamsToUrl';
import { queryOf } from '@/links/addresses/query';
import type { IdentityClient } from '@/services/identity/identityApi';
import { dataOf } from '../../model/dataOf';
import { Refusal } from '../../model/Refusal';
import { PROVIDER_NAMES } from '../../model/SignInMethod';
import { authT } from '../../model/texts';
import { getAppleUserData } from '../providers/getAppleUserData';

/** The phone's own dialog plays Apple's page, and we bring its answer to where that page would have sent it. */
export function* getCodeFromApple(identity: IdentityClient, providerUrl: string) {
  const { state, redirect_uri } = Object.fromEntries(queryOf(providerUrl));
  if (!state || !redirect_uri) throw new Refusal(authT('errors.oidc', { provider: PROVIDER_NAMES.apple }));

  const apple = yield* call(getAppleUserData, { state });
  const name = { firstName: apple.fullName?.givenName, lastName: apple.fullName?.familyName };
  const callbackUrl = addQueryParamsToUrl(redirect_uri, {
    code: apple.authorizationCode,
    id_token: apple.identityToken,
    state: apple.state,
    user: JSON.stringify({ name, email: apple.email }),
  });
  return dataOf(yield* call(identity.oidcCallback, callbackUrl)).code;
}
