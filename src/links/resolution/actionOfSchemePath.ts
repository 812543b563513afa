/*
 * Turns a link of the application's own scheme into an action by matching its path, without the
 * query, against a table of patterns in the order they are written. Only when none matches is the
 * `url` parameter read: a page of our site goes to a web view, another one to the browser.
 */
import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { navigateToClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { navigateToImpersonateUserAction, navigateToUserProfileAction } from '@/navigation/destinations/members';
import { queryOf, singleValueOf, splitAtQuery } from '../addresses/query';
import { navigateToLinkedPage } from '../destinations/webViews';
import { isQuorvelUrl } from '../isQuorvelUrl';
import { logPushToken } from '../linkRequests';
import { openProProfile } from '../routeMap/proProfileHandlers';
import { matchPath, type PathParams } from '../routes/matchPath';
import { allowsDeveloperLinks } from './linkKinds';
import { openInBrowser } from './openInBrowser';
import { redirectsAway } from './redirectsAway';

function isAdministrator() {
  const state = storeAccess.getState();
  return CurrentUserSelectors.isLoggedIn(state) && CurrentUserSelectors.isAdmin(state);
}

/**
 * The second argument is the link's `tabTitle`, which serves as the title of a post but as the
 * first name of a member.
 */
const handlers: Record<string, (params: PathParams, title?: string) => Action | undefined> = {
  'm/{proProfileId}/pro': ({ proProfileId }) => openProProfile(proProfileId),
  'post/{slug}': ({ slug }, title) => navigateToClassifiedDetailAction({ slug, title }),
  posts: () => navigateToClassifieds(),
  'm/{vanity}/impersonate': ({ vanity }) => (isAdministrator() ? navigateToImpersonateUserAction(vanity) : undefined),
  'm/{vanity}': ({ vanity }, firstName) => navigateToUserProfileAction({ vanity, firstName }),
  m: () => navigateToClassifieds(),
  // The work is done by the dispatch itself, so the caller gets no action to open.
  infos() {
    if (allowsDeveloperLinks()) storeAccess.dispatch(logPushToken());
    return undefined;
  },
};

/** The same page on the ".com" site. */
const forceDotCom = (link: string) => link.replace(/^(https?:\/\/[^/?#]*)\.fr(?=(:\d+)?([/?#]|$))/i, '$1.com');

/**
 * For an own page the ".com" form is tried first, and the address as given is kept if that form
 * isn't ours. The browser gets the original address, not the ".com" one.
 */
function showPage(url: string, title?: string) {
  const page = isQuorvelUrl(url) && [forceDotCom(url), url].find((address) => isQuorvelUrl(address));
  return page && !redirectsAway(page) ? navigateToLinkedPage(page, title) : openInBrowser(url);
}

/** The action of a "qvl://" link that wraps no other link. Such a link has no host: its path begins after the slashes. */
export function actionOfSchemePath(link: string) {
  const rest = /^\w+:\/\/(.+)/.exec(link)?.[1];
  if (!rest) return navigateToClassifieds();

  const query = queryOf(link);
  const title = singleValueOf(query, 'tabTitle');
  for (const [pattern, handle] of Object.entries(handlers)) {
    const params = matchPath(pattern, splitAtQuery(rest).base);
    // A match ends the search even when its handler gives nothing, so a refused impersonation
    // never falls through to the `url` parameter.
    if (params) return handle(params, title);
  }
  const url = singleValueOf(query, 'url');
  return url ? showPage(url, title) : undefined;
}
