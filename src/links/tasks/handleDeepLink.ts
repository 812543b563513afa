import type { Action } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { attempt } from '@/core/attempt';
import { logger } from '@/core/logger';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { clearSnapshotRequest } from '@/core/persistence/PersistentSlice';
import { untilReady } from '@/core/session/untilReady';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { isNavigationAction } from '@/navigation/actions';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { NavigationService, NAVIGATOR_NAME } from '@/navigation/NavigationService';
import { clearCookiesAnyway } from '@/platform/web/cookies';
import { maskedUrl } from '@/tracking/maskSecrets';
import { DeeplinkSlice } from '../DeeplinkSlice';
import { initialDeeplinkUrl } from '../initialDeeplinkUrl';
import { openAndroidCustomTab, openUrl } from '../outside/browserActions';
import { dismissSafariView } from '../outside/dismissSafariView';
import { openCustomTab } from '../outside/openCustomTab';
import { getAction } from '../resolution/getAction';
import { isEmailVerificationLink, isHardResetLink, isOauthCallBack, isOauthProviderUrl } from '../resolution/linkKinds';
import { openInBrowser } from '../resolution/openInBrowser';
import type { ResolvedAction } from '../resolution/ResolvedAction';
import { t } from './texts';

const { tryHandleDeepLink, deeplinkSuccess, deeplinkNoNavigation, clearInitialUrl } = DeeplinkSlice.actions;

/**
 * True for the screens that a visitor may open: those of the sign-in flow, and the public web view. No link leads to the
 * landing: a guard has put it in the place of a members' screen.
 */
export const isAuthenticationScreenAction = (action: Action) =>
  isNavigationAction(action) &&
  'routeName' in action &&
  action.routeName !== 'AUTHENTICATION_LANDING' &&
  NavigationService.isScreenInNavigator(NAVIGATOR_NAME.AUTHENTICATION, action.routeName);

function* openScreen(link: string, action: ResolvedAction, isFirstScreen?: boolean) {
  const isLoggedIn = yield* select(CurrentUserSelectors.isLoggedIn);
  const isPublic = isAuthenticationScreenAction(action);
  if (!isLoggedIn && !isPublic) {
    yield* put(ToastSlice.actions.pushError({ message: { text: t('actionsRequiresAuthentication') }, duration: 5000 }));
    yield* put(deeplinkNoNavigation({ link, isPostponed: true }));
    return;
  }

  // The sign-in flow has these screens too: without this, a member would close theirs and find the landing.
  if (isLoggedIn && isPublic && isFirstScreen) yield* put(navigateToClassifieds());
  initialDeeplinkUrl.clear(link);
  yield* put(action);
  yield* put(deeplinkSuccess({ link, action }));
  yield* put(clearInitialUrl());
}

const GMAIL_MS = 60 * 60 * 1000;

/** Anyone can send such a link, and the contacts of their account would be imported: it must end the member's own press. */
function* takeGmailToken() {
  const { gmail, gmailTaken } = yield* select(CurrentUserSelectors.contactSyncTimestamps);
  if (!gmail || gmail === gmailTaken || Date.now() - gmail > GMAIL_MS) return false;
  yield* put(CurrentUserSlice.actions.takeGmailToken());
  return true;
}

/** Any request that isn't named here was dispatched by its route's handler. */
function* actWithoutScreen(link: string, action: Action | undefined) {
  if (isHardResetLink(link)) {
    yield* attempt(clearCookiesAnyway);
    yield* put(clearSnapshotRequest());
  } else if (action && isOauthProviderUrl(link)) {
    if (!(yield* takeGmailToken())) return;
    yield* put(action);
    yield* call(dismissSafariView);
  } else if (isOauthCallBack(link)) {
    yield* call(openCustomTab, link);
  } else if (openUrl.match(action) || openAndroidCustomTab.match(action)) {
    yield* put(action);
  }
}

function* giveUp(link: string, failure: unknown) {
  const maskedLink = isOauthProviderUrl(link) ? 'qvl://google/***' : maskedUrl(link);
  logger.error(`Error: uri: ${maskedLink} cannot be handled. ${failure}`);
  // Only a web address: the system would hand one of our own scheme straight back, for ever.
  const browserAction = openInBrowser(link);
  if (browserAction) yield* put(browserAction);
}

/** Carries out one link, and reports exactly one outcome for it, whatever happens: start-up waits for that. */
export function* handleDeepLink({
  payload: { initialUrl: link, isFirstScreen },
}: ReturnType<typeof tryHandleDeepLink>) {
  // The push that opens the application again comes before its screens.
  if (!isFirstScreen) yield* untilReady();

  const isOnboarding = (yield* select(CurrentUserSelectors.isOnboarded)) === false;
  if (!link || (isOnboarding && !isEmailVerificationLink(link))) {
    yield* put(deeplinkNoNavigation({ link, isPostponed: !!link }));
    return;
  }

  let action: ResolvedAction | undefined;
  try {
    // A provider's sign-in goes on in the tab where it began: they refuse web views.
    if (!isOauthCallBack(link)) action = yield* call(getAction, link);
  } catch (failure) {
    yield* giveUp(link, failure);
  }
  if (action && isNavigationAction(action)) return yield* openScreen(link, action, isFirstScreen);

  initialDeeplinkUrl.clear(link);
  // Whoever waits for the outcome has no reason to wait for a tab as well.
  yield* put(deeplinkNoNavigation({ link }));
  try {
    yield* actWithoutScreen(link, action);
  } catch (failure) {
    yield* giveUp(link, failure);
  }
}
