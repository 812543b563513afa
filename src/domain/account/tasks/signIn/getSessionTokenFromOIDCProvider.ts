import { call, select } from 'typed-redux-saga';
import type { ApiResponse } from '@/core/ApiResponse';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { addQueryParamsToUrl } from '@/links/addresses/addQueryParamsToUrl';
import type { IdentityClient } from '@/services/identity/identityApi';
import { dataOf } from '../../model/dataOf';
import { flowIdOf } from '../../model/flowIdOf';
import { Refusal } from '../../model/Refusal';
import { sessionTokenOf } from '../../model/sessionTokenOf';
import { PROVIDER_NAMES, type Provider } from '../../model/SignInMethod';
import { authT } from '../../model/texts';
import { getCodeFromApple } from './getCodeFromApple';
import { BROWSER_RETURN_ADDRESS, getCodeFromBrowser } from './getCodeFromBrowser';

/** Apple's way has no browser that could lead back to us: it ends on a page that tells the code. */
function* getReturnAddress(provider: Provider) {
  if (provider !== 'apple') return BROWSER_RETURN_ADDRESS;
  const address = new URL(yield* select(DevConfigSelectors.authenticationUrl));
  address.pathname = 'extract_apple';
  return address.href;
}

const redirectionOf = (answer: ApiResponse) =>
  !answer.ok && answer.data?.error?.code === 422 ? answer.data.redirect_browser_to : undefined;

/** The first codes of the pages that visitors have opened since one last led back: the latest comes first. */
let codesOfOpenPages: string[] = [];

/** After a logout, a page of the member's own must let nobody else in. */
export const forgetOpenPages = () => void (codesOfOpenPages = []);

/**
 * Android keeps a page that was left for a password or a code, and shows it again in place of the next one, even another
 * provider's. What it leads back with then belongs to an earlier flow, and is refused with the code of this one.
 */
function* exchange(identity: IdentityClient, [init_code, ...formerCodes]: string[], return_to_code: string) {
  const answer = yield* call(() => identity.oidcTokenExchange({ init_code, return_to_code }));
  if (answer.problem !== 'CLIENT_ERROR') return answer;
  for (const formerCode of formerCodes) {
    const former = yield* call(() => identity.oidcTokenExchange({ init_code: formerCode, return_to_code }));
    if (former.problem !== 'CLIENT_ERROR') return former;
  }
  return answer;
}

/** The server gives one code as the flow opens and another once the provider agrees: the two together buy a session. */
export function* getSessionTokenFromOIDCProvider(identity: IdentityClient, provider: Provider) {
  const query = {
    refresh: true,
    return_session_token_exchange_code: true,
    return_to: yield* getReturnAddress(provider),
  };
  const flow = dataOf(yield* call(() => identity.login(query)));

  const answer = yield* call(() => identity.loginAction({ flow: flowIdOf(flow) }, { method: 'oidc', provider }));
  const redirection = redirectionOf(answer);
  if (!redirection) return sessionTokenOf(answer);

  // A member who confirms who they are must not get the session of someone who signed in on an earlier page.
  const isVisitor = !(yield* select(CurrentUserSelectors.hasCredentials));
  const initCodes = [flow.session_token_exchange_code!, ...(isVisitor ? codesOfOpenPages : [])];
  if (isVisitor) codesOfOpenPages = initCodes;

  // Or the provider would let in whoever used it last, without a question.
  const providerUrl = addQueryParamsToUrl(redirection, { prompt: 'login' });
  const code = yield* provider === 'apple'
    ? getCodeFromApple(identity, providerUrl)
    : getCodeFromBrowser(provider, providerUrl);
  codesOfOpenPages = [];
  if (!code) throw new Refusal(authT('errors.oidc_noQVLAccount', { provider: PROVIDER_NAMES[provider] }));
  return sessionTokenOf(yield* exchange(identity, initCodes, code));
}
