import { useEffect } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useEffectEvent } from '@/core/useEffectEvent';
import { COLORS, METRICS } from '@/theme/tokens';

const KNOB_SIZE = METRICS.GRID_16;
const COLOR_RANGE = [COLORS.GREY_3, COLORS.BRAND];

interface Props {
  value: boolean;
  /** How long the knob and the colour take to follow a new value; 0 is at once. */
  slideMs?: number;
  fadeMs?: number;
  style?: StyleProp<ViewStyle>;
}

function useProgress(value: boolean, duration: number) {
  const progress = useSharedValue(Number(value));
  const moveTo = useEffectEvent((target: number) => progress.set(duration ? withTiming(target, { duration }) : target));
  useEffect(() => moveTo(Number(value)), [value]);
  return progress;
}

/** The drawing of every switch. The touchable around it has the role, the state and the press. */
export function SwitchTrack({ value, slideMs = METRICS.ANIMATE_MEDIUM, fadeMs = slideMs, style }: Props) {
  const slideProgress = useProgress(value, slideMs);
  const fadeProgress = useProgress(value, fadeMs);
  const colorStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(fadeProgress.get(), [0, 1], COLOR_RANGE),
  }));
  const shiftStyle = useAnimatedStyle(() => ({ transform: [{ translateX: slideProgress.get() * KNOB_SIZE }] }));

  return (
    // On Android, a faded knob would melt into the track otherwise.
    <Animated.View needsOffscreenAlphaCompositing style={[styles.track, style, colorStyle]}>
      <Animated.View style={[styles.knob, shiftStyle]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: { width: METRICS.GRID_36, height: METRICS.GRID_20, padding: METRICS.SPACING_2, borderRadius: 12 },
  knob: { width: KNOB_SIZE, height: KNOB_SIZE, borderRadius: KNOB_SIZE, backgroundColor: COLORS.WHITE },
});
