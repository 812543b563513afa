import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/theme/tokens';
import { toBoxShadow } from '@/ui/layout/SHADOWS';
import { APPROXIMATIVE_HEADER_HEIGHT_VALUE } from '../tabs/homeLayout';

/** The scroll, beyond the collapse, over which the shadow comes in. */
const SHADOW_DISTANCE = 100;

interface Props {
  contentOffsetY: SharedValue<number>;
  /** What stays in sight of its lower end. */
  minimumHeight: SharedValue<number>;
  /** Of the content, without the top inset. */
  onLayout(event: LayoutChangeEvent): void;
  children: ReactNode;
}

/** Lies over a list, and scrolls away with it down to its minimum height. */
export function AnimatedHeader({ contentOffsetY, minimumHeight, onLayout, children }: Props) {
  const { top } = useSafeAreaInsets();
  const height = useSharedValue(APPROXIMATIVE_HEADER_HEIGHT_VALUE);

  const shiftStyle = useAnimatedStyle(() => {
    const travel = height.get() - minimumHeight.get();
    return { transform: [{ translateY: -Math.min(Math.max(contentOffsetY.get(), 0), travel) }] };
  });
  const shadowStyle = useAnimatedStyle(() => {
    const beyond = contentOffsetY.get() - (height.get() - minimumHeight.get());
    return { opacity: Math.min(Math.max(beyond / SHADOW_DISTANCE, 0), 1) };
  });

  function measure(event: LayoutChangeEvent) {
    // A covered screen measures 0 in a browser.
    if (!event.nativeEvent.layout.height) return;
    height.set(event.nativeEvent.layout.height);
    onLayout(event);
  }

  return (
    <Animated.View testID="home-header" style={[styles.frame, { paddingTop: top }, shiftStyle]}>
      <Animated.View testID="home-header-shadow" pointerEvents="none" style={[styles.shadow, shadowStyle]} />
      <View onLayout={measure}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: COLORS.WHITE },
  shadow: {
    position: 'absolute',
    inset: 0,
    boxShadow: toBoxShadow({ distance: 8, startColor: `${COLORS.BLACK}1a`, offset: [0, 4] }),
  },
});
