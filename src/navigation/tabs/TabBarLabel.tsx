import { StyleSheet } from 'react-native';
import Animated, { Easing, interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useFocusProgress } from './useFocusProgress';

const AnimatedText = Animated.createAnimatedComponent(Text);
const TINT = { duration: 1800, easing: Easing.elastic(2) };
const TINTS = [COLORS.GREY_3, COLORS.BRAND];

export function TabBarLabel({ focused = false, text }: { focused?: boolean; text: string }) {
  const progress = useFocusProgress(focused, TINT);
  const tint = useAnimatedStyle(() => ({ color: interpolateColor(progress.value, [0, 1], TINTS) }));

  return (
    <AnimatedText
      size="tiny"
      fontWeight={focused ? 700 : 400}
      // As in the systems' own tab bars, which have no room for more.
      allowFontScaling={false}
      numberOfLines={1}
      style={[styles.label, tint]}
    >
      {text}
    </AnimatedText>
  );
}

const styles = StyleSheet.create({ label: { marginTop: METRICS.SPACING_2, textAlign: 'center' } });
