import { StyleSheet, View } from 'react-native';
import Animated, { clamp, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { COLORS } from '@/theme/tokens';
import { progressBarT } from './texts';

const TRACK_COLOR = '#d8d8d8';

interface Props {
  /** From 0 to 100. */
  value?: number;
  /** Of the track. */
  primaryColor?: string;
  /** Of the fill. */
  secondaryColor?: string;
}

export function ProgressBar({ value, primaryColor = TRACK_COLOR, secondaryColor = COLORS.BRAND }: Props) {
  // An upload of unknown size divides by zero.
  const percent = clamp(value || 0, 0, 100);
  const fillStyle = useAnimatedStyle(() => ({ transform: [{ scaleX: withTiming(percent / 100) }] }));

  return (
    <View
      accessible
      role="progressbar"
      aria-label={progressBarT('label')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[styles.track, { backgroundColor: primaryColor }]}
    >
      <Animated.View style={[styles.fill, { backgroundColor: secondaryColor }, fillStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 5, overflow: 'hidden' },
  fill: { flex: 1, transformOrigin: 'left' },
});
