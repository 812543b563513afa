import { StyleSheet } from 'react-native';
import Animated, { Easing, interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useFocusProgress, useHasHadFocus } from './useFocusProgress';

const AnimatedText = Animated.createAnimatedComponent(Text);
const COLOR_TIMING = { duration: 1800, easing: Easing.elastic(2) };
const TAB_COLORS = [COLORS.GREY_3, COLORS.BRAND];

interface Props {
  focused?: boolean;
  text: string;
}

export function TabBarLabel({ focused = false, text }: Props) {
  const Label = useHasHadFocus(focused) ? AnimatedLabel : StillLabel;
  return <Label focused={focused} text={text} />;
}

const textProps = (focused?: boolean) =>
  ({
    size: 'tiny',
    fontWeight: focused ? 700 : 400,
    // As in the systems' own tab bars, which have no room for more.
    allowFontScaling: false,
    numberOfLines: 1,
  }) as const;

const StillLabel = ({ text }: Props) => (
  <Text {...textProps()} style={styles.label}>
    {text}
  </Text>
);

function AnimatedLabel({ focused = false, text }: Props) {
  const progress = useFocusProgress(focused, COLOR_TIMING);
  const colorStyle = useAnimatedStyle(() => ({ color: interpolateColor(progress.value, [0, 1], TAB_COLORS) }));
  return (
    <AnimatedText {...textProps(focused)} style={[styles.label, colorStyle]}>
      {text}
    </AnimatedText>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: METRICS.SPACING_2, color: COLORS.GREY_3, textAlign: 'center' },
});
