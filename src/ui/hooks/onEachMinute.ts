import { onForeground } from './onForeground';

const MINUTE_MS = 60_000;

/** For what hangs on the clock. No timer runs while the phone sleeps, so each return counts too. Gives its own end. */
export function onEachMinute(listener: () => void) {
  const timer = setInterval(listener, MINUTE_MS);
  const foregroundSubscription = onForeground(listener);
  return () => {
    clearInterval(timer);
    foregroundSubscription.remove();
  };
}
