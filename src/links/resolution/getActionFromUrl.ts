import type { Action } from '@reduxjs/toolkit';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { navigateToSearchClassifiedsAction } from '@/navigation/destinations/search';
import { maskedUrl } from '@/tracking/maskSecrets';
import { decodeAgain } from '../addresses/decodeAgain';
import { queryOf, singleValueOf } from '../addresses/query';
import {
  navigateToAuthenticatedCustomWebviewAction,
  navigateToCustomWebviewAction,
  navigateToLinkedPage,
} from '../destinations/webViews';
import { initialDeeplinkUrl } from '../initialDeeplinkUrl';
import { isQuorvelUrl } from '../isQuorvelUrl';
import { runRouteHandler } from '../routeMap/runRouteHandler';
import { isKnownRoute } from '../routes/isKnownRoute';
import { pathOf } from '../routes/pathOf';
import { withAllowance, type Allowance } from './Allowance';
import { isAccountsLoginUrl, isHttpLink } from './linkKinds';
import { openInBrowser } from './openInBrowser';
import { redirectsAway } from './redirectsAway';
import type { ResolvedAction } from './ResolvedAction';
import { resolveUrl } from './resolveUrl';
import { whenOwnProfilesKnown } from './whenOwnProfilesKnown';

type Resolution = Promise<ResolvedAction | undefined>;

const isLoggedIn = () => CurrentUserSelectors.isLoggedIn(storeAccess.getState());

const withResolvedUrl = (action: Action | undefined, internalResolvedUrl: string) =>
  action && { ...action, internalResolvedUrl };

/** What an own link means without asking the site. */
function plainActionOf(link: string) {
  const query = queryOf(link);
  const notificationIDToDisabled = query.get('disable_notification');

  if (redirectsAway(link)) return openInBrowser(link);
  if (query.get('authenticatedViaRecoveryFlow') && !isLoggedIn()) return openInBrowser(link);
  if (pathOf(link) === '/') return navigateToClassifieds();
  if (query.get('forceWebsite')) return navigateToLinkedPage(link);
  if (notificationIDToDisabled) return navigateToSearchClassifiedsAction({ notificationIDToDisabled });
  return isKnownRoute(link) ? (runRouteHandler(link) ?? navigateToCustomWebviewAction(link)) : undefined;
}

/** For a page that has no screen of its own. */
function showPage(link: string, needsSession: boolean) {
  if (!isQuorvelUrl(link, { includeAccounts: false }) || redirectsAway(link)) return openInBrowser(link);
  return needsSession ? navigateToAuthenticatedCustomWebviewAction(link) : navigateToCustomWebviewAction(link);
}

/** The page that the sign-in page would lead on to. The site encodes it twice. */
function pageBehindLogin(loginUrl: string) {
  const page = singleValueOf(queryOf(loginUrl), 'redirectAfterLogin');
  return page && decodeAgain(page);
}

async function actionAfterRedirects(link: string, allowance: Allowance): Resolution {
  const finalLink = await resolveUrl(link, allowance);
  await whenOwnProfilesKnown(finalLink);
  if (allowance.isVoid) return undefined;

  if (!isAccountsLoginUrl(finalLink)) {
    // A link that has only now reached our site hasn't met its rules yet.
    const hasArrived = !isQuorvelUrl(link) && isQuorvelUrl(finalLink);
    const action = hasArrived ? plainActionOf(finalLink) : runRouteHandler(finalLink);
    return withResolvedUrl(action ?? showPage(finalLink, isLoggedIn()), finalLink);
  }

  const page = pageBehindLogin(finalLink);
  if (page && isHttpLink(page)) {
    if (page !== link && allowance.hopsLeft > 0) return actionOfUrl(page, allowance);
    logger.warn('DeeplinkService: Infinite redirection loop to login page prevented.', maskedUrl(link));
  }
  return withResolvedUrl(showPage(link, true), link);
}

/** People write our addresses without the "s". Who gets the session is decided by the address as it is then. */
function secureOwnLink(link: string) {
  const secured = link.replace(/^http:/i, 'https:');
  return !isQuorvelUrl(link) && isQuorvelUrl(secured) ? secured : link;
}

/** `getActionFromUrl` as one step of a longer resolution. */
export async function actionOfUrl(address: string | undefined, allowance: Allowance): Resolution {
  if (!address || !isHttpLink(address) || allowance.isVoid) return undefined;
  const link = secureOwnLink(address);
  if (isQuorvelUrl(link)) {
    const arrival = whenOwnProfilesKnown(link);
    if (arrival) await arrival;
    return withResolvedUrl(plainActionOf(link), link) ?? actionAfterRedirects(link, allowance);
  }

  // The system had a reason to give this one to us: it may lead to our site.
  const isFromSystem = link === initialDeeplinkUrl.getInitialUrl();
  return isFromSystem ? actionAfterRedirects(link, allowance) : withResolvedUrl(openInBrowser(link), link);
}

/** The one action that opens a web address met inside the application. The caller dispatches it, or doesn't. */
export const getActionFromUrl = (link: string | undefined) =>
  withAllowance((allowance) => actionOfUrl(link, allowance));
