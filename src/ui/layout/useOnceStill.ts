import { useEffect, useRef } from 'react';

const SETTLING_MS = 500;

/** For a section's `onLayout`: acts once it lies still. Those above load at their own pace, and push it down. */
export function useOnceStill(act: () => void, isWanted: boolean | undefined) {
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  return () => {
    clearTimeout(settling.current);
    if (isWanted) settling.current = setTimeout(act, SETTLING_MS);
  };
}
