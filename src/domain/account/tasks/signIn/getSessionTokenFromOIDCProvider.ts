import { call, select } from 'typed-redux-saga';
import type { ApiResponse } from '@/core/ApiResponse';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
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

  // Or the provider would let in whoever used it last, without a question.
  const providerUrl = addQueryParamsToUrl(redirection, { prompt: 'login' });
  const code = yield* provider === 'apple'
    ? getCodeFromApple(identity, providerUrl)
    : getCodeFromBrowser(provider, providerUrl);
  if (!code) throw new Refusal(authT('errors.oidc_noQVLAccount', { provider: PROVIDER_NAMES[provider] }));

  const codes = { init_code: flow.session_token_exchange_code!, return_to_code: code };
  return sessionTokenOf(yield* call(() => identity.oidcTokenExchange(codes)));
}
