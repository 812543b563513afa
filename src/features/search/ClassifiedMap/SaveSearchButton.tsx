import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconBell } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { RipplePressable } from '@/ui/touch/RipplePressable';

const BELL_SIZE = 20;
const { SPACING_8, SPACING_16, SPACING_24, SPACING_32, ANIMATE_MEDIUM: duration } = METRICS;
const CLOSED_WIDTH = BELL_SIZE + 2 * SPACING_16;

interface Props {
  text: string;
  /** Closed, it is a bell at the right edge. */
  isOpen: boolean;
  isWaiting: boolean;
  onPress(): void;
}

export function SaveSearchButton({ text, isOpen, isWaiting, onPress }: Props) {
  const [width, setWidth] = useState(0);
  const centred = (useWindowDimensions().width - width) / 2;
  const { bottom } = useSafeAreaInsets();
  const riseProgress = useDerivedValue(() => (width ? withDelay(duration, withTiming(1, { duration })) : 0));
  const openProgress = useDerivedValue(() => withTiming(isOpen ? 1 : 0, { duration }));

  const positionStyle = useAnimatedStyle(() => ({
    opacity: riseProgress.get(),
    right: SPACING_24 + openProgress.get() * (centred - SPACING_24),
    transform: [{ translateY: (1 - riseProgress.get()) * SPACING_32 }],
  }));
  const labelStyle = useAnimatedStyle(() =>
    width ? { width: openProgress.get() * (width - CLOSED_WIDTH), opacity: openProgress.get() } : {},
  );

  return (
    <Animated.View
      // Rounded up, and a little more: a label short of a fraction would end in an ellipsis.
      onLayout={({ nativeEvent: { layout } }) => setWidth((known) => known || Math.ceil(layout.width) + 1)}
      style={[styles.button, { bottom: Math.max(SPACING_32, bottom + SPACING_8) }, positionStyle]}
    >
      <RipplePressable aria-label={text} onPress={() => onPress()} style={styles.surface}>
        {isWaiting ? (
          <ActivityIndicator size={BELL_SIZE} color={COLORS.BLACK} />
        ) : (
          <IconBell size={BELL_SIZE} color={COLORS.BLACK} />
        )}
        <Animated.View style={[styles.window, labelStyle]}>
          <Text
            numberOfLines={1}
            size={14}
            fontWeight={700}
            style={[styles.label, !!width && { width: width - CLOSED_WIDTH - SPACING_8 }]}
          >
            {text}
          </Text>
        </Animated.View>
      </RipplePressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', borderRadius: METRICS.GRID_8, backgroundColor: COLORS.GREY_1, boxShadow: SHADOWS[2] },
  surface: { minHeight: METRICS.GRID_40, flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACING_16 },
  window: { overflow: 'hidden' },
  label: { marginLeft: SPACING_8, color: COLORS.BLACK },
});
