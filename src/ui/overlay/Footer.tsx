import { useEffect, useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dialogs } from '@/platform/dialogs/dialogs';
import { COLORS, METRICS } from '@/theme/tokens';
import { useStableId } from '../hooks/useStableId';
import { PAGE_COLUMN } from '../layout/PAGE_COLUMN';
import { recordFooterTouch } from './doubleTapGuard';
import { useTargetViewContext } from './TargetViewContext';

const SLIDE_TIMING = { duration: 200 };

export interface FooterProps extends ViewProps {
  isOpen?: boolean;
  /** Lies over the page rather than under it. */
  isAbsolute?: boolean;
  /** Without it the bar is as high as its content. */
  contentHeight?: number;
}

/** The bar of actions at the bottom of a screen. Toasts stay above it while it is open. */
export function Footer({ isOpen = false, isAbsolute = false, contentHeight, style, onLayout, ...rest }: FooterProps) {
  const [id] = useStableId();
  const { pushLayoutFromEdges, removeLayout } = useTargetViewContext();
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, METRICS.SPACING_16);
  const [measuredHeight, setMeasuredHeight] = useState(0);
  const height = contentHeight || measuredHeight;

  useEffect(() => {
    if (!isOpen || !height) return;
    pushLayoutFromEdges(id, { bottom: height });
    return () => removeLayout(id);
  }, [id, isOpen, height, pushLayoutFromEdges, removeLayout]);

  const openness = useDerivedValue(() => withTiming(isOpen ? 1 : 0, SLIDE_TIMING));
  const slideStyle = useAnimatedStyle(() => ({
    height: isAbsolute ? height : height * openness.value,
    transform: [{ translateY: isAbsolute ? height * (1 - openness.value) : 0 }],
    // Shut, it would still cast its shadow.
    opacity: height && openness.value ? 1 : 0,
  }));

  function measure(event: LayoutChangeEvent) {
    const newHeight = event.nativeEvent.layout.height;
    // A browser gives a covered screen no size.
    if (newHeight) setMeasuredHeight(newHeight + 1);
    onLayout?.(event);
  }

  return (
    <Animated.View
      {...(!isOpen && dialogs.unreachableProps)}
      style={[styles.bar, isAbsolute && styles.floating, slideStyle]}
    >
      <View
        {...rest}
        onStartShouldSetResponderCapture={recordFooterTouch}
        onLayout={measure}
        style={[styles.content, { paddingBottom, height: contentHeight || undefined }, style]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 2,
    width: '100%',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
    boxShadow: `0 -2px 12px ${COLORS.BLACK}14`,
  },
  floating: { position: 'absolute', bottom: 0 },
  content: {
    ...PAGE_COLUMN,
    position: 'absolute',
    top: 0,
    paddingTop: METRICS.SPACING_16,
    paddingHorizontal: METRICS.SPACING_24,
  },
});
