import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { haptics } from '@/platform/input/haptics';
import { pressOnSpace } from '@/platform/input/pressOnSpace';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

interface Props extends Pick<TextProps, 'size' | 'fontWeight'> {
  text?: string;
  /** For a circle whose caption stands outside it. */
  'aria-label'?: string;
  isSelected?: boolean;
  onChange?(isSelected: boolean): void;
  style?: StyleProp<ViewStyle>;
}

export function RadioButton({ text, isSelected = false, onChange, size, fontWeight, style, ...props }: Props) {
  function press() {
    onChange?.(!isSelected);
    haptics.trigger('soft');
  }

  return (
    <TrackedTouchableOpacity
      {...pressOnSpace}
      role="radio"
      aria-label={props['aria-label']}
      aria-checked={isSelected}
      hitSlop={METRICS.SPACING_12}
      onPress={press}
      style={[styles.row, style]}
    >
      <View style={[styles.circle, isSelected && styles.selectedCircle]}>
        {isSelected && <View style={styles.dot} />}
      </View>
      {!!text && (
        <Text size={size} fontWeight={fontWeight} style={styles.text}>
          {text}
        </Text>
      )}
    </TrackedTouchableOpacity>
  );
}

const { GRID_4, GRID_8, GRID_20 } = METRICS;

const styles = StyleSheet.create({
  row: { minHeight: METRICS.SPACING_24, flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  circle: {
    width: GRID_20,
    height: GRID_20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 9,
    borderColor: COLORS.GREY_2,
  },
  selectedCircle: { borderColor: COLORS.BRAND },
  dot: { width: GRID_8, height: GRID_8, borderRadius: GRID_4, backgroundColor: COLORS.BRAND },
  text: { flex: 1, color: COLORS.BLACK },
});
