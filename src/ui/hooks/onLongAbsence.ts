import { AppState } from 'react-native';
import { v4 as uuid } from 'uuid';
import { ReduxActionObserverService } from '@/core/actionObserver/ReduxActionObserverService';
import { FRESH_MS } from '@/core/FRESH_MS';
import { storeAccess } from '@/core/storeAccess';
import { NetworkSelectors, NetworkSlice } from '@/services/connectivity/NetworkSlice';

/** At once, or when the network is back: whatever is asked for before says nothing of its failure, and isn't asked again. */
function onceOnline(listener: () => void) {
  if (NetworkSelectors.isActive(storeAccess.getState())) return void listener();
  const wait = ReduxActionObserverService.subscribe(uuid(), NetworkSlice.actions.setNetworkStatus, () => {
    if (!NetworkSelectors.isActive(storeAccess.getState())) return;
    wait.remove();
    listener();
  });
  return wait;
}

/**
 * For `useSubscriptionWhileFocus`: tells when the member comes back after five minutes or more. What is on screen may have
 * been changed elsewhere since: read it again under what is held, and say nothing of a failure. Lists of others' records
 * don't join, since many phones wake at the same hour. Another `minimum` is for what can't wait.
 */
export function onLongAbsence(listener: () => void, minimum = FRESH_MS) {
  // By the clock: no timer runs while the phone sleeps.
  let leftAt = AppState.currentState === 'active' ? undefined : Date.now();
  let wait: ReturnType<typeof onceOnline>;
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    const isLong = leftAt !== undefined && Date.now() - leftAt >= minimum;
    leftAt = undefined;
    if (!isLong) return;
    wait?.remove();
    wait = onceOnline(listener);
  });
  return {
    remove() {
      wait?.remove();
      subscription.remove();
    },
  };
}
