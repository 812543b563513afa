import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { clearCookies, holdCookies } from '@/platform/web/cookies';
import { cookieStore } from '@/platform/web/cookieStore';
import { getAuthCookies } from '@/services/platform/getAuthCookies';
import { buildQvlURL } from '../addresses/buildQvlURL';
import { pathWithQueryOf } from '../addresses/pathWithQueryOf';
import { isQuorvelUrl } from '../isQuorvelUrl';
import type { Allowance } from './Allowance';
import { followRedirects } from './followRedirects';

/** Where the site sends this member from that link. A link of any environment is asked of the one in use. */
export async function resolveUrl(link: string, allowance: Allowance) {
  const state = storeAccess.getState();
  const isOwn = isQuorvelUrl(link, { includeAccounts: false });
  const Authorization = isOwn && DevConfigSelectors.authorizationHeader(state);

  const release = holdCookies();
  try {
    if (CurrentUserSelectors.hasCredentials(state)) {
      await getAuthCookies(allowance.signal);
      await cookieStore.flush().catch((error) => logger.warn('The cookies were not written through', error));
    }
    const first = isOwn ? buildQvlURL(pathWithQueryOf(link)) : link;
    return (await followRedirects(first, allowance, Authorization ? { Authorization } : {})).url;
  } finally {
    // Asked under our own hold, so that it happens when the last link or web view lets go.
    await clearCookies();
    await release();
  }
}
