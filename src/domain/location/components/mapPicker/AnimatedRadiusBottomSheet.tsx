import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dialogs } from '@/platform/dialogs/dialogs';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { ControlledSlider, type ControlledSliderProps } from '@/ui/slider/ControlledSlider';
import { RipplePressable } from '@/ui/touch/RipplePressable';

export const RADIUS_SHEET_HEIGHT = 134;

interface Props extends ControlledSliderProps {
  isVisible: boolean;
  duration?: number;
  /** How far the children are lifted above the shown sheet, and above the screen's edge while it is hidden. */
  marginMin?: number;
  marginMax?: number;
  radiusText?: string;
  resetRadiusText?: string;
  resetRadiusAction?(): void;
  /** Rides on the sheet, and stays in sight without it. */
  children?: ReactNode;
}

/** The radius slider, which slides up from the lower edge of the map. */
export function AnimatedRadiusBottomSheet(props: Props) {
  const { isVisible, duration = 200, marginMin = 8, marginMax = 24, children, ...rest } = props;
  const { radiusText, resetRadiusText, resetRadiusAction, ...slider } = rest;
  const { bottom: inset } = useSafeAreaInsets();
  const hasReset = !!resetRadiusAction && !!resetRadiusText;
  const minHeight = RADIUS_SHEET_HEIGHT + (hasReset ? METRICS.SCALED.SPACING_32 : 0) + inset;
  // Large type makes it taller.
  const [height, setHeight] = useState(minHeight);

  const hideProgress = useDerivedValue(() => withTiming(isVisible ? 0 : 1, { duration, easing: Easing.linear }));
  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateY: hideProgress.value * height }] }));
  const liftStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -interpolate(hideProgress.value, [0, 1], [marginMin, marginMax + inset]) }],
  }));

  return (
    <Animated.View pointerEvents="box-none" style={slideStyle}>
      <Animated.View pointerEvents="box-none" style={liftStyle}>
        {children}
      </Animated.View>
      <View
        {...(!isVisible && dialogs.unreachableProps)}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || minHeight)}
        style={[styles.sheet, { minHeight, paddingBottom: inset }]}
      >
        <ControlledSlider {...slider} wrappingText={radiusText} />
        {hasReset && (
          <RipplePressable onPress={() => resetRadiusAction()} style={styles.reset}>
            <Text size="small" fontWeight={600} style={styles.resetText}>
              {resetRadiusText}
            </Text>
          </RipplePressable>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    ...PAGE_COLUMN,
    justifyContent: 'center',
    paddingTop: METRICS.SPACING_12,
    borderTopLeftRadius: METRICS.GRID_16,
    borderTopRightRadius: METRICS.GRID_16,
    backgroundColor: COLORS.WHITE,
    boxShadow: SHADOWS.soft,
  },
  reset: { alignSelf: 'center', padding: METRICS.SPACING_12 },
  resetText: { lineHeight: 20, textAlign: 'center', color: COLORS.BRAND },
});
