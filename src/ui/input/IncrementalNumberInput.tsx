import { StyleSheet, TextInput, View } from 'react-native';
import { getFontWeight } from '@/theme/getFontWeight';
import { Text } from '@/theme/Text';
import { COLORS, DEFAULT_FONT, METRICS } from '@/theme/tokens';
import { StepButton } from './StepButton';
import { stepperT as t } from './texts';

export interface IncrementalNumberInputProps {
  value?: number | null;
  onChange(value: number | undefined): void;
  /** They hold the buttons, not what is typed. "+" gives `min` when there is no number yet. */
  min?: number;
  max?: number;
  /** Under the number, while there is one. */
  label?: string;
  enabledKeyboardInput?: boolean;
  placeholder?: string;
}

function readNumber(text: string) {
  const digits = /^\s*(\d+)/.exec(text)?.[1];
  return digits ? Number(digits) : undefined;
}

export function IncrementalNumberInput(props: IncrementalNumberInputProps) {
  const { value, onChange, min, max = Infinity, label, enabledKeyboardInput, placeholder } = props;
  const hasValue = value != null;
  const digits = hasValue ? String(value) : '';

  return (
    <View role="group" aria-label={label} style={styles.wrapper}>
      <View style={styles.row}>
        <StepButton
          sign="-"
          isDisabled={!hasValue || value <= (min ?? -Infinity)}
          onPress={() => onChange(hasValue ? value - 1 : min)}
        />
        {enabledKeyboardInput ? (
          <View style={styles.numberBlock}>
            {/* Gives the field the width of its content, which it doesn't take by itself in a browser. */}
            <Text aria-hidden numberOfLines={1} allowFontScaling={false} style={[styles.number, styles.hidden]}>
              {digits || placeholder || '0'}
            </Text>
            <TextInput
              aria-label={label || t('number')}
              autoFocus
              caretHidden
              allowFontScaling={false}
              keyboardType="number-pad"
              value={digits}
              placeholder={placeholder}
              placeholderTextColor={COLORS.GREY_3}
              onChangeText={(text) => onChange(readNumber(text))}
              style={[styles.number, styles.field]}
            />
          </View>
        ) : (
          <Text aria-live="polite" allowFontScaling={false} style={[styles.number, styles.plain]}>
            {digits}
          </Text>
        )}
        <StepButton
          sign="+"
          isDisabled={hasValue && value >= max}
          onPress={() => onChange(hasValue ? value + 1 : min)}
        />
      </View>
      {/* It keeps its place, so that nothing moves when the first value comes. */}
      <Text aria-hidden={!hasValue} style={[styles.label, !hasValue && styles.hidden]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { justifyContent: 'center', padding: METRICS.SPACING_16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: METRICS.GRID_16 },
  number: {
    color: COLORS.BLACK,
    fontFamily: getFontWeight(600, DEFAULT_FONT),
    fontSize: 80,
    fontVariant: ['tabular-nums'],
    letterSpacing: 0.1,
    textAlign: 'center',
    includeFontPadding: false,
  },
  plain: { minWidth: METRICS.GRID_48, minHeight: 80, lineHeight: 80 },
  numberBlock: { flexShrink: 1, paddingHorizontal: METRICS.SPACING_2 },
  field: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    left: 0,
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  label: { marginTop: METRICS.SPACING_8, color: COLORS.BLACK, textAlign: 'center' },
  hidden: { opacity: 0 },
});
