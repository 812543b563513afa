/*
 * Edits a numeric range through two text fields, one for each bound. Each keystroke is parsed and
 * merged with the other bound, then reported at once. A field also remembers its raw text, as a
 * half-typed decimal can't be rebuilt from the number.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IntRange } from '@/domain/search/model/filters/ActiveFilters';
import type { IntRangeFilterConfig } from '@/domain/search/model/filters/FilterConfig';
import { TextInput } from '@/forms/text/TextInput';
import { Text } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';

interface Props {
  filterConfig: IntRangeFilterConfig;
  value?: IntRange;
  onChange(range: IntRange): void;
}

/** A minimum and a maximum, in any order. */
export function NumberRange({ filterConfig, value, onChange }: Props) {
  // The new bound overrides the old one and the other is kept. With {min: 10, max: 50}, emptying
  // the maximum gives NaN, which is filtered out and leaves {min: 10}.
  function change(bound: IntRange) {
    // A 0 shows as an empty field: kept, it would narrow the search unseen.
    const bounds = Object.entries({ ...value, ...bound }).filter(([, number]) => number && Number.isFinite(number));
    // With no bound left this reports {}, not undefined.
    onChange(Object.fromEntries(bounds));
  }

  return (
    <View style={styles.row}>
      {(['min', 'max'] as const).map((end) => (
        <Bound
          key={end}
          name={filterConfig.label}
          placeholder={filterConfig[`${end}Label`]}
          unit={filterConfig.unit}
          value={value?.[end]}
          onChange={(number) => change({ [end]: number })}
        />
      ))}
    </View>
  );
}

interface BoundProps {
  name: string;
  placeholder: string;
  unit: string;
  value?: number;
  onChange(value: number): void;
}

function Bound({ name, placeholder, unit, value, onChange }: BoundProps) {
  // "1." is on its way to "1.5": written back as "1", it would become 15. So would "1,5", which counts as 1.
  const [typedText, setTypedText] = useState('');
  // The typed text is shown only while it still parses to `value`: "1." matches 1 and stays. Once
  // the value is changed from outside, the comparison fails and the new number is shown instead.
  const hasDecimals = /^\d+(,|\.\d*)$/.test(typedText) && Number.parseFloat(typedText) === value;

  return (
    <TextInput
      aria-label={`${name}, ${placeholder}`}
      keyboardType="numeric"
      placeholder={placeholder}
      value={hasDecimals ? typedText : String(value || '')}
      onChangeText={(text) => {
        setTypedText(text);
        // Empty or unreadable text becomes NaN, which `change` drops.
        onChange(Number.parseFloat(text));
      }}
      renderRightComponent={({ color }) => !!unit && <Text style={{ color }}>{unit}</Text>}
      style={styles.bound}
    />
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: METRICS.SPACING_24 }, bound: { flex: 1 } });
