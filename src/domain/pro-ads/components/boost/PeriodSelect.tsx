import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ControlledSlider } from '@/ui/slider/ControlledSlider';
import { t } from './texts';

interface Props {
  periods: readonly number[];
  value: number;
  onChange(value: number): void;
}

/** How many boosters to spend, and what they do. */
export function PeriodSelect({ periods, value, onChange }: Props) {
  return (
    <View>
      <Text style={styles.choice}>
        <Text size="h1" fontWeight={600}>
          {value}
        </Text>
        <Text size="h4" fontWeight={600}>{` ${t('boosters.name', { value })}`}</Text>
      </Text>
      <View style={styles.description}>
        <Text style={styles.line}>{t('periods.boost', { value })}</Text>
        {value > 1 && <Text style={styles.line}>{t('periods.duration', { duration: value })}</Text>}
      </View>
      <ControlledSlider
        predefinedValues={periods}
        values={[value]}
        onChanged={([chosen]) => chosen && onChange(chosen)}
        isSnapped
        shouldDisplayValue={false}
        shouldHavePlusSign={false}
        wrappingText={t('boosters.name', { value: 2 })}
        style={styles.slider}
      />
      <View aria-hidden style={styles.ends}>
        <Text style={styles.line}>{periods[0]}</Text>
        <Text style={styles.line}>{periods.at(-1)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { lineHeight: 48, textAlign: 'center', color: COLORS.BLACK },
  description: { minHeight: 40 },
  line: { lineHeight: 20, textAlign: 'center', color: COLORS.BLACK },
  slider: { paddingBottom: 0 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: METRICS.SPACING_24 },
});
