import { AppState } from 'react-native';

/** For `useSubscriptionWhileFocus`: tells each time the member comes back from another application. */
export function onForeground(listener: () => void) {
  let lastState = AppState.currentState;
  return AppState.addEventListener('change', (state) => {
    if (state === 'active' && lastState !== 'active') listener();
    lastState = state;
  });
}
