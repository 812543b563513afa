import { useEffect } from 'react';
import { useSharedValue, withTiming, type WithTimingConfig } from 'react-native-reanimated';

/** Starts at 0, and runs to 1 while the tab has the focus. */
export function useFocusProgress(isFocused: boolean, timing: WithTimingConfig) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withTiming(isFocused ? 1 : 0, timing)), [progress, isFocused, timing]);
  return progress;
}
