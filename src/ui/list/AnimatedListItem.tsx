import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeInLeft, FadeOut } from 'react-native-reanimated';
import { METRICS } from '@/theme/tokens';

// Without a cap, a row far down a list would stay blank for seconds.
const MAX_STEPS = 10;

interface Props {
  index?: number;
  /** Milliseconds between two rows. */
  delay?: number;
  isImmediate?: boolean;
  entering?: 'FadeInLeft' | 'FadeIn';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Lets the rows of a list come in one after another. */
export function AnimatedListItem({
  index = 0,
  delay = METRICS.ANIMATE_SHORT,
  isImmediate = false,
  entering = 'FadeInLeft',
  ...rest
}: Props) {
  const [enteringAnimation] = useState(() =>
    (entering === 'FadeInLeft' ? FadeInLeft : FadeIn).delay(isImmediate ? 0 : Math.min(index, MAX_STEPS) * delay),
  );
  return <Animated.View {...rest} entering={enteringAnimation} exiting={FadeOut} />;
}
