import type { Action } from '@reduxjs/toolkit';
import { all, put, take } from 'typed-redux-saga';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { DeeplinkSlice } from '../DeeplinkSlice';
import { initialDeeplinkUrl } from '../initialDeeplinkUrl';
import { extractUtmParamsFromUrl } from './extractUtmParamsFromUrl';

const { tryHandleDeepLink, deeplinkSuccess, deeplinkNoNavigation } = DeeplinkSlice.actions;

type Outcome = ReturnType<typeof deeplinkSuccess | typeof deeplinkNoNavigation>;

/** Has a link from the system carried out, and waits for that link's own outcome. True when it opened a screen. */
export function* offerLink(link: string, isFirstScreen = false) {
  const isItsOutcome = (action: Action) =>
    (deeplinkSuccess.match(action) || deeplinkNoNavigation.match(action)) && action.payload.link === link;

  // Listening begins before the request: a link may be refused at once.
  const { outcome } = yield* all({
    outcome: take<Outcome>(isItsOutcome),
    request: put(tryHandleDeepLink({ initialUrl: link, isFirstScreen })),
  });

  if (deeplinkSuccess.match(outcome)) {
    trackQvlEvent('external link clicked', extractUtmParamsFromUrl(outcome.payload.action.internalResolvedUrl));
    return true;
  }
  // The last link that has to wait is the one that the member wants: it takes the place of an earlier one.
  if (outcome.payload.isPostponed) {
    initialDeeplinkUrl.clear();
    initialDeeplinkUrl.setInitialUrl(link);
  }
  return false;
}
