import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid, isIos } from '@/core/flavour';
import { Keyboard } from '@/platform/input/Keyboard';
import { useKeyboard } from '../hooks/useKeyboard';
import { insetsOf } from '../overlay/TargetLayout';
import { useMeasureInHost } from '../overlay/useMeasureInHost';
import { bottomInsets } from './bottomInsets';

/** `bottomInsets` of the view that takes `measureProps`. */
export function useBottomInsets() {
  const [keyboardHeight, setKeyboardHeight] = useState(Keyboard.getHeight);
  useKeyboard(
    ({ endCoordinates }) => setKeyboardHeight(endCoordinates.height),
    () => setKeyboardHeight(0),
    { triggerBeforeAnimation: isIos() },
  );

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
