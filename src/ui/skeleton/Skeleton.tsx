import { useEffect } from 'react';
import { View, type DimensionValue, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withRepeat, withTiming } from 'react-native-reanimated';
import { COLORS, METRICS } from '@/theme/tokens';
import { t } from '../list/texts';

export const BONE_COLOR = COLORS.GREY_1;

const FADE_IN = { duration: METRICS.ANIMATE_MEDIUM };
const PULSE = { duration: 800 };

/** Stands in for content that loads: it fades in, then all its bones pulse as one. `gap` lies between its children. */
export function Skeleton({ gap, style, ...rest }: ViewProps & { gap?: number }) {
  const fadeInOpacity = useSharedValue(0);
  const pulseOpacity = useSharedValue(1);
  useEffect(() => {
    fadeInOpacity.set(withTiming(1, FADE_IN));
    // For a member who wants no motion, a pulse stays at its start: that must be in sight.
    pulseOpacity.set(withDelay(FADE_IN.duration, withRepeat(withTiming(0.5, PULSE), -1, true)));
  }, [fadeInOpacity, pulseOpacity]);
  const pulsingStyle = useAnimatedStyle(() => ({ opacity: fadeInOpacity.get() * pulseOpacity.get() }));

  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={t('loading')}
      testID="skeleton"
      {...rest}
      style={[{ gap }, style, pulsingStyle]}
    />
  );
}

interface BoneProps {
  width?: DimensionValue;
  height?: number;
  radius?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** One grey shape of a `Skeleton`: a line of text unless told otherwise. */
export function Bone({ width = '100%', height = 16, radius = 4, color = BONE_COLOR, style }: BoneProps) {
  return <View style={[{ width, height, borderRadius: radius, backgroundColor: color }, style]} />;
}
