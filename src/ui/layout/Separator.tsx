import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS, METRICS } from '@/theme/tokens';

/** A thin rule between two blocks. It runs across the page's side margins. */
export function Separator({ color = COLORS.GREY_1, style }: { color?: string; style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.rule, { backgroundColor: color }, style]} />;
}

const { SPACING_24 } = METRICS.SCALED;

const styles = StyleSheet.create({
  rule: { alignSelf: 'stretch', height: 1, marginVertical: SPACING_24, marginHorizontal: -SPACING_24 },
});
