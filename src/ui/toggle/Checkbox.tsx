import { memo, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { pressOnSpace } from '@/platform/input/pressOnSpace';
import { IconCheckActive, IconCheckInactive } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { RipplePressable } from '../touch/RipplePressable';

interface Props {
  isActive?: boolean;
  /** Without it the box only shows its state, and a press goes to what holds it. */
  onPress?(isActive: boolean): void;
  label?: string;
  /** Drawn after `label`. */
  labelComponent?: ReactNode;
  /** For a box whose caption stands outside it. */
  'aria-label'?: string;
  hasError?: boolean;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
}

export const Checkbox = memo(function Checkbox(props: Props) {
  const { isActive = false, onPress, label, labelComponent, hasError, iconSize = 22, style } = props;
  const Icon = isActive ? IconCheckActive : IconCheckInactive;
  const emptyColor = hasError ? COLORS.ERROR : COLORS.GREY_2;

  return (
    <RipplePressable
      {...pressOnSpace}
      role="checkbox"
      aria-label={props['aria-label']}
      aria-checked={isActive}
      aria-invalid={hasError && !isActive}
      disabled={!onPress}
      hitSlop={METRICS.SPACING_16}
      onPress={() => onPress?.(!isActive)}
      style={[styles.row, style]}
    >
      <Icon size={iconSize} color={isActive ? COLORS.BRAND : emptyColor} />
      {!!label && <Text style={styles.label}>{label}</Text>}
      {labelComponent}
    </RipplePressable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, marginHorizontal: METRICS.SPACING_8, color: COLORS.BLACK },
});
