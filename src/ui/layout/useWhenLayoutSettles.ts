import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';

const SETTLING_MS = 500;

/** For a section's `onLayout`: acts once it lies still. Those above load at their own pace, and push it down. */
export function useWhenLayoutSettles(act: () => void, isNeeded: boolean | undefined) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function waitAnew() {
    clearTimeout(timer.current);
    if (isNeeded) timer.current = setTimeout(act, SETTLING_MS);
  }

  // An open page that is asked for the section again may not change its layout.
  const begin = useEffectEvent(waitAnew);
  useEffect(() => {
    begin();
    return () => clearTimeout(timer.current);
  }, [isNeeded]);

  return waitAnew;
}
