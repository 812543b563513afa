import { AppState, type AppStateStatus } from 'react-native';
import { eventChannel } from 'redux-saga';

/** Each new state of the application. Unbuffered: a state that nobody waits for is dropped. */
export const appStateSagaEventEmitter = () =>
  eventChannel<AppStateStatus>((emit) => {
    const subscription = AppState.addEventListener('change', emit);
    // A browser without the visibility API hands back no subscription.
    return () => subscription?.remove();
  });
