import { isRecord } from '@/core/isRecord';
import { logger } from '@/core/logger';

const MESSAGE_TYPE = 'onUserInfoReceived';

/** Has a page of the site post the user whom it takes its visitor for. */
export const POST_USER_INFO = `window.ReactNativeWebView.postMessage(JSON.stringify({ type: '${MESSAGE_TYPE}', user: window.user })); true;`;

function parseMessage(message: string): unknown {
  try {
    return JSON.parse(message);
  } catch {
    // Without the error, which quotes a text that may hold a token.
    logger.warn('The impersonation page sent a message that is not JSON');
    return undefined;
  }
}

/** The application token of this member, if the message holds it. */
export function appTokenIn(message: string, vanity: string) {
  const posted = message && parseMessage(message);
  const user = isRecord(posted) && posted.type === MESSAGE_TYPE && posted.user;
  return isRecord(user) && user.appVanity === vanity && typeof user.appToken === 'string' ? user.appToken : undefined;
}
