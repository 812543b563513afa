import { useEffect, useRef } from 'react';

const SETTLING_MS = 500;

/** For a section's `onLayout`: acts once it lies still. Those above load at their own pace, and push it down. */
export function useWhenLayoutSettles(act: () => void, isNeeded: boolean | undefined) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return () => {
    clearTimeout(timer.current);
    if (isNeeded) timer.current = setTimeout(act, SETTLING_MS);
  };
}
