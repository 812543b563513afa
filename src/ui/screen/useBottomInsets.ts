import { useRef, useState, useSyncExternalStore } from 'react';
import type { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '@/core/flavour';
import { Keyboard } from '@/platform/input/Keyboard';
import { insetsOf } from '../overlay/TargetLayout';
import { useMeasureInHost } from '../overlay/useMeasureInHost';
import { bottomInsets } from './bottomInsets';

/** `bottomInsets` of the view that takes `measureProps`. */
export function useBottomInsets() {
  const keyboardHeight = useSyncExternalStore(Keyboard.onHeight, Keyboard.getHeight);
  const ref = useRef<View>(null);
  const measure = useMeasureInHost(ref);
  const [gapBelow, setGapBelow] = useState(0);
  const onLayout = () => measure((layout) => setGapBelow(insetsOf(layout).bottom));

  const { bottom: inset } = useSafeAreaInsets();
  return {
    ...bottomInsets({ keyboardHeight, inset, gapBelow, isAndroid: isAndroid() }),
    measureProps: { ref, onLayout },
  };
}
