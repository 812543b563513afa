import { onForeground } from './onForeground';

const A_MINUTE = 60_000;

/** For what hangs on the clock. No timer runs while the phone sleeps, so each return counts too. Gives its own end. */
export function onEachMinute(listener: () => void) {
  const timer = setInterval(listener, A_MINUTE);
  const returns = onForeground(listener);
  return () => {
    clearInterval(timer);
    returns.remove();
  };
}
