import { authSession } from '@/platform/signIn/authSession';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';

const FIREFOX = 'org.mozilla.firefox';
const CAUSE = '[MEM-1296] - Firefox is being used as default browser, which might cause errors during oauth workflow';

/** Only a note for whoever looks into failed sign-ins: it never fails. */
export async function trackOAuthPossibleError() {
  const browsers = await authSession.getBrowsers().catch(() => undefined);
  if (browsers?.defaultBrowserPackage === FIREFOX) trackQvlEvent('general - login error', { cause: CAUSE });
}
