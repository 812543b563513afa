import { StyleSheet } from 'react-native';
import Animated, { Easing, interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useFocusProgress } from './useFocusProgress';

const AnimatedText = Animated.createAnimatedComponent(Text);
const COLOR_TIMING = { duration: 1800, easing: Easing.elastic(2) };
const TAB_COLORS = [COLORS.GREY_3, COLORS.BRAND];

export function TabBarLabel({ focused = false, text }: { focused?: boolean; text: string }) {
  const progress = useFocusProgress(focused, COLOR_TIMING);
  const colorStyle = useAnimatedStyle(() => ({ color: interpolateColor(progress.value, [0, 1], TAB_COLORS) }));

  return (
    <AnimatedText
      size="tiny"
      fontWeight={focused ? 700 : 400}
      // As in the systems' own tab bars, which have no room for more.
      allowFontScaling={false}
      numberOfLines={1}
      style={[styles.label, colorStyle]}
    >
      {text}
    </AnimatedText>
  );
}

const styles = StyleSheet.create({ label: { marginTop: METRICS.SPACING_2, textAlign: 'center' } });
