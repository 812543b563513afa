import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TrackedPressable, type TrackedPressableProps } from '@/ui/touch/TrackedPressable';

interface Props extends Omit<TrackedPressableProps, 'children'> {
  text: string;
  /** Leave it out on a pill that only opens something: a screen reader then speaks no state. */
  isSelected?: boolean;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
}

/** An outlined pill: one choice among several, or what opens a list of them. */
export function SelectButton({ text, isSelected, numberOfLines, style, textStyle, ...rest }: Props) {
  const state = rest.role
    ? { 'aria-checked': !!isSelected }
    : { 'aria-pressed': isSelected, accessibilityState: { selected: isSelected } };

  return (
    <TrackedPressable
      {...state}
      android_ripple={{ foreground: true }}
      hitSlop={METRICS.SPACING_2}
      {...rest}
      style={[styles.pill, { borderColor: isSelected ? COLORS.BRAND : COLORS.GREY_2 }, style]}
    >
      <Text
        size="tiny"
        fontWeight={600}
        numberOfLines={numberOfLines}
        style={[{ color: isSelected ? COLORS.BRAND : COLORS.BLACK }, textStyle]}
      >
        {text}
      </Text>
    </TrackedPressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: METRICS.GRID_40,
    paddingVertical: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_16,
    borderWidth: 1,
    borderRadius: METRICS.GRID_20,
    backgroundColor: COLORS.WHITE,
    // Keeps Android's ripple within the round ends.
    overflow: 'hidden',
  },
});
