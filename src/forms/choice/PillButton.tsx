import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { IconCross } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { t } from '@/ui/toggle/texts';
import { TrackedTouchableOpacity, type TrackedTouchableOpacityProps } from '@/ui/touch/TrackedTouchableOpacity';

const CROSS = 14;

interface Props extends Omit<TrackedTouchableOpacityProps, 'children' | 'disabled'> {
  text: string;
  isActive?: boolean;
  /** The cross still works. */
  isDisabled?: boolean;
  /** Shows the cross. */
  deleteAction?(): void;
  textStyle?: StyleProp<TextStyle>;
}

export function PillButton({ text, isActive = true, isDisabled, deleteAction, style, textStyle, ...rest }: Props) {
  const color = isActive ? COLORS.WHITE : COLORS.BRAND;

  return (
    <View style={[styles.pill, isActive && styles.active, style]}>
      <TrackedTouchableOpacity
        // A phone reads the first state, a browser the second.
        accessibilityState={{ selected: isActive }}
        aria-pressed={isActive}
        {...rest}
        disabled={isDisabled}
        style={[styles.surface, deleteAction && styles.withCross]}
      >
        <Text fontWeight={600} style={[styles.text, { color }, textStyle]}>
          {text}
        </Text>
      </TrackedTouchableOpacity>
      {/* Over the button, not in it: a screen reader doesn't reach a button inside a button. */}
      {deleteAction && (
        <TrackedTouchableOpacity
          aria-label={t('remove', { text })}
          hitSlop={17}
          onPress={() => deleteAction()}
          style={styles.cross}
        >
          <IconCross size={CROSS} color={color} />
        </TrackedTouchableOpacity>
      )}
    </View>
  );
}

const { SPACING_8, SPACING_12, SPACING_16 } = METRICS.SCALED;

const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    justifyContent: 'center',
    marginVertical: SPACING_16,
    marginRight: SPACING_12,
    borderRadius: 50,
    backgroundColor: COLORS.WHITE,
  },
  active: { backgroundColor: COLORS.BRAND },
  surface: { paddingVertical: SPACING_12, paddingHorizontal: SPACING_16, borderRadius: 50 },
  withCross: { paddingRight: SPACING_8 + CROSS + SPACING_16 },
  text: { textAlign: 'center' },
  cross: { position: 'absolute', right: SPACING_16 },
});
