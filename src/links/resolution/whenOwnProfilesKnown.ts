import { v4 as uuid } from 'uuid';
import { ReduxActionObserverService } from '@/core/actionObserver/ReduxActionObserverService';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { proProfileHandlers } from '../routeMap/proProfileHandlers';
import { findMarkedRoute } from '../routes/findMarkedRoute';
import { isSchemeLink } from './linkKinds';

// The first screen waits for the link, and the list may have been refused.
const MAX_WAIT_MS = 3000;

const OWN_PROFILE_BY_SCHEME = /^qvl:\/\/m\/me\/pro\b/i;

function dependsOnOwnProfiles(link: string) {
  if (isSchemeLink(link)) return OWN_PROFILE_BY_SCHEME.test(link);
  const route = findMarkedRoute(link);
  if (route?.id === 'next__ui__profiles__profileId') return route.params.profileId === 'me';
  return !!route && route.id in proProfileHandlers;
}

/**
 * The member's professional profiles are asked for at sign-in, just as a link that starts the application is read.
 * Without them it would take the owner for a visitor. Gives what to wait for, if anything.
 */
export function whenOwnProfilesKnown(link: string) {
  const state = storeAccess.getState();
  const areDue = CurrentUserSelectors.isLoggedIn(state) && !CurrentUserSelectors.currentUserProProfileUuidList(state);
  if (!areDue || !dependsOnOwnProfiles(link)) return undefined;

  return new Promise<void>((resolve) => {
    const timer = setTimeout(end, MAX_WAIT_MS);
    const watch = ReduxActionObserverService.subscribe(uuid(), CurrentUserSlice.actions.setProProfileUuidList, end);
    function end() {
      clearTimeout(timer);
      watch.remove();
      resolve();
    }
  });
}
