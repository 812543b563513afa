import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { pressOnSpace } from '@/platform/input/pressOnSpace';
import { METRICS } from '@/theme/tokens';
import { InputMessage } from '../text/InputMessage';
import { SelectButton } from './SelectButton';

interface Group<Value> {
  options: readonly { label: string; value: Value }[];
  style?: StyleProp<ViewStyle>;
}

interface RadioProps<Value> extends Group<Value> {
  value?: Value | null;
  /** Also for the pill that is chosen already: a second press undoes nothing. */
  onSetValue(value: Value): void;
  textStyle?: StyleProp<TextStyle>;
}

export function SelectButtonRadioGroup<Value>({ value, onSetValue, ...group }: RadioProps<Value>) {
  return <Pills {...group} role="radio" chosen={[value]} onPress={onSetValue} />;
}

interface CheckboxProps<Value> extends Group<Value> {
  /** In the order of choosing. */
  value?: readonly Value[] | null;
  onSetValue(values: Value[]): void;
  error?: string;
}

export function SelectButtonCheckboxGroup<Value>({ options, value, onSetValue, error, style }: CheckboxProps<Value>) {
  const chosen = value ?? [];
  const toggle = (one: Value) =>
    onSetValue(chosen.includes(one) ? chosen.filter((other) => other !== one) : [...chosen, one]);

  return (
    <View style={style}>
      <Pills options={options} role="checkbox" chosen={chosen} onPress={toggle} />
      <InputMessage text={error} size="tiny" style={styles.error} />
    </View>
  );
}

interface PillsProps<Value> extends Group<Value> {
  role: 'radio' | 'checkbox';
  chosen: readonly unknown[];
  onPress(value: Value): void;
  textStyle?: StyleProp<TextStyle>;
}

function Pills<Value>({ options, role, chosen, onPress, style, textStyle }: PillsProps<Value>) {
  return (
    <View role={role === 'radio' ? 'radiogroup' : 'group'} style={[styles.pills, style]}>
      {options.map(({ label, value }) => (
        <SelectButton
          key={String(value)}
          {...pressOnSpace}
          role={role}
          text={label}
          textStyle={textStyle}
          isSelected={chosen.includes(value)}
          onPress={() => onPress(value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', rowGap: METRICS.SPACING_8, columnGap: METRICS.SPACING_4 },
  error: { marginTop: METRICS.SPACING_4 },
});
