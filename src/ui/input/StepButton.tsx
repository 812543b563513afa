import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackgroundRippleColor } from '../touch/BackgroundRippleColor';
import { RipplePressable } from '../touch/RipplePressable';
import { stepperT as t } from './texts';

const SIZE = METRICS.GRID_36;

// The touch area never reaches towards the number, which may be a field.
const SIGNS = {
  '-': { name: 'decrease', hitSlop: { top: SIZE, bottom: SIZE, left: SIZE } },
  '+': { name: 'increase', hitSlop: { top: SIZE, bottom: SIZE, right: SIZE } },
} as const;

interface Props {
  sign: keyof typeof SIGNS;
  isDisabled: boolean;
  onPress(): void;
}

export function StepButton({ sign, isDisabled, onPress }: Props) {
  return (
    <RipplePressable
      aria-label={t(SIGNS[sign].name)}
      disabled={isDisabled}
      hitSlop={SIGNS[sign].hitSlop}
      backgroundRippleColor={BackgroundRippleColor.WHITE}
      android_ripple={{ borderless: true, radius: SIZE / 2 }}
      onPress={onPress}
      style={[styles.button, isDisabled && styles.disabled]}
    >
      <Text size={30} allowFontScaling={false} style={styles.sign}>
        {sign}
      </Text>
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: COLORS.GREY_1 },
  disabled: { opacity: 0.5 },
  // The font draws its signs below the middle of the line.
  sign: { top: -3, lineHeight: SIZE, color: COLORS.BLACK, textAlign: 'center', includeFontPadding: false },
});
