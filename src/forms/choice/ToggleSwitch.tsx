import {
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { haptics } from '@/platform/input/haptics';
import { pressOnSpace } from '@/platform/input/pressOnSpace';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { SwitchTrack } from '@/ui/toggle/SwitchTrack';

const HIT_SLOP = { top: 14, bottom: 14, left: 6, right: 6 };

interface Props extends Omit<PressableProps, 'children' | 'style' | 'onPress'> {
  value?: boolean;
  onToggle(value: boolean): void;
  label?: string;
  /** After the label, in parentheses. */
  sideLabel?: string;
  labelPosition?: 'left' | 'right';
  labelNumberOfLines?: number;
  sideLabelNumberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A switch whose whole row takes the press. */
export function ToggleSwitch({
  value = false,
  onToggle,
  label,
  sideLabel,
  labelPosition = 'left',
  labelNumberOfLines = 1,
  sideLabelNumberOfLines = 1,
  disabled = false,
  style,
  labelStyle,
  ...rest
}: Props) {
  function toggle() {
    haptics.trigger('impactLight');
    onToggle(!value);
  }

  return (
    <Pressable
      {...pressOnSpace}
      role="switch"
      aria-checked={value}
      hitSlop={HIT_SLOP}
      {...rest}
      disabled={disabled}
      onPress={toggle}
      style={[styles.row, labelPosition !== 'left' && styles.reversed, style]}
    >
      {!!(label || sideLabel) && (
        <View style={styles.labels}>
          {!!label && (
            <Text numberOfLines={labelNumberOfLines} style={[styles.label, labelStyle, disabled && styles.grey]}>
              {label}
            </Text>
          )}
          {!!sideLabel && (
            <Text numberOfLines={sideLabelNumberOfLines} style={[styles.label, styles.grey]}>{`(${sideLabel})`}</Text>
          )}
        </View>
      )}
      <SwitchTrack value={value} style={disabled && styles.disabled} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.GRID_8 },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  labels: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: METRICS.GRID_8 },
  label: { lineHeight: 24, color: COLORS.BLACK },
  grey: { color: COLORS.GREY_3 },
  disabled: { opacity: 0.5 },
});
