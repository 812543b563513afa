import { call, spawn } from 'typed-redux-saga';
import { isAndroid } from '@/core/flavour';
import { logger } from '@/core/logger';
import { queryOf } from '@/links/addresses/query';
import { authSession } from '@/platform/signIn/authSession';
import { Refusal } from '../../model/Refusal';
import { PROVIDER_NAMES, type Provider } from '../../model/SignInMethod';
import { authT } from '../../model/texts';
import { trackOAuthPossibleError } from './trackOAuthPossibleError';

export const BROWSER_RETURN_ADDRESS = 'qvl://oidc_complete';
const RETURN_ADDRESS_START = 'qvl://oidc';
const CHROME = 'com.android.chrome';

/** Not every browser of Android finds its way back to the application. */
async function getPreferredBrowser() {
  const browsers = await authSession.getBrowsers().catch(() => undefined);
  return browsers?.servicePackages.includes(CHROME) ? CHROME : undefined;
}

async function openSignInPage(url: string) {
  const browserPackage = isAndroid() ? await getPreferredBrowser() : undefined;
  try {
    return await authSession.open(url, RETURN_ADDRESS_START, { browserPackage });
  } catch (error) {
    logger.warn('The provider’s page could not be shown', error);
    return undefined;
  }
}

/** Shows the provider's page. It leads back without a code when the account there is no member's. */
export function* getCodeFromBrowser(provider: Provider, providerUrl: string) {
  if (isAndroid()) yield* spawn(trackOAuthPossibleError);
  const returnUrl = yield* call(openSignInPage, providerUrl);
  if (!returnUrl) throw new Refusal(authT('errors.oidc', { provider: PROVIDER_NAMES[provider] }));
  return queryOf(returnUrl).get('code');
}
