import { useEffect, useRef, useState } from 'react';
import { useSharedValue, withTiming, type WithTimingConfig } from 'react-native-reanimated';

/** Starts at 0, and runs to 1 while the tab has the focus. */
export function useFocusProgress(isFocused: boolean, timing: WithTimingConfig) {
  const progress = useSharedValue(0);
  const hadFocus = useRef(false);
  useEffect(() => {
    // A tab that opens without the focus would run from 0 to 0, for nearly two seconds of a member's start.
    if (hadFocus.current !== isFocused) progress.set(withTiming(isFocused ? 1 : 0, timing));
    hadFocus.current = isFocused;
  }, [progress, isFocused, timing]);
  return progress;
}

/** Whether the tab has been in front. Until then it has nothing to animate: a start does without that work. */
export function useHasHadFocus(isFocused: boolean) {
  const [hasHadFocus, setHasHadFocus] = useState(isFocused);
  if (isFocused && !hasHadFocus) setHasHadFocus(true);
  return hasHadFocus;
}
