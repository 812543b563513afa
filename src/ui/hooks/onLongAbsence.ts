import { AppState } from 'react-native';

const LONG_ABSENCE_MS = 5 * 60_000;

/**
 * For `useSubscriptionWhileFocus`: tells when the member comes back after five minutes or more. What is on screen may have
 * been changed elsewhere since: read it again under what is held, and say nothing of a failure. Lists of others' records
 * don't join, since many phones wake at the same hour.
 */
export function onLongAbsence(listener: () => void) {
  // By the clock: no timer runs while the phone sleeps.
  let leftAt = AppState.currentState === 'active' ? undefined : Date.now();
  return AppState.addEventListener('change', (state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    const isLong = leftAt !== undefined && Date.now() - leftAt >= LONG_ABSENCE_MS;
    leftAt = undefined;
    if (isLong) listener();
  });
}
