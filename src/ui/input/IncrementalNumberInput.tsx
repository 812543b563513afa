import { StyleSheet, View } from 'react-native';
import { announce } from '@/platform/input/announce';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FIGURES_FONT, FiguresInput } from './FiguresInput';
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

const FONT_SIZE = 80;
/** In a lower one an iPhone would draw the number too high. */
const LINE_HEIGHT = 100;

function readNumber(text: string) {
  const digits = /^\s*(\d+)/.exec(text)?.[1];
  return digits ? Number(digits) : undefined;
}

export function IncrementalNumberInput(props: IncrementalNumberInputProps) {
  const { value, onChange, min, max = Infinity, label, enabledKeyboardInput, placeholder } = props;
  const hasValue = value != null;
  const digits = hasValue ? String(value) : '';

  function changeBy(difference: number) {
    const next = hasValue ? value + difference : min;
    if (next !== undefined) announce(String(next));
    onChange(next);
  }

  return (
    <View role="group" aria-label={label} style={styles.wrapper}>
      <View style={styles.row}>
        <StepButton sign="-" isDisabled={!hasValue || value <= (min ?? -Infinity)} onPress={() => changeBy(-1)} />
        {enabledKeyboardInput ? (
          <FiguresInput
            aria-label={label || t('number')}
            fontSize={FONT_SIZE}
            value={digits}
            placeholder={placeholder}
            onChangeText={(text) => onChange(readNumber(text))}
          />
        ) : (
          <Text aria-live="polite" allowFontScaling={false} style={[FIGURES_FONT, styles.plain]}>
            {digits}
          </Text>
        )}
        <StepButton sign="+" isDisabled={hasValue && value >= max} onPress={() => changeBy(1)} />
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
  plain: {
    minWidth: METRICS.GRID_48,
    minHeight: LINE_HEIGHT,
    marginVertical: (FONT_SIZE - LINE_HEIGHT) / 2,
    fontSize: FONT_SIZE,
    lineHeight: LINE_HEIGHT,
  },
  label: { marginTop: METRICS.SPACING_8, color: COLORS.BLACK, textAlign: 'center' },
  hidden: { opacity: 0 },
});
