import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import type { Period } from '@/ui/calendar/Period';
import { IncrementalNumberInput } from '@/ui/input/IncrementalNumberInput';
import { PeriodPicker } from '../components/inputs/PeriodPicker';
import { t } from './texts';

interface CalendarProps {
  value?: Period;
  /** With whatever is chosen: a period, an arrival alone, or nothing. */
  onChange(period: Period | undefined): void;
  onSkip(): void;
}

export function ModalCalendarV2({ value, onChange, onSkip }: CalendarProps) {
  const [period, setPeriod] = useState(value);
  return (
    <PeriodPicker value={period} onChange={setPeriod} visibleRangeInMonths={12}>
      <AnswerButtons text={t('pages.next')} onPress={() => onChange(period)} onSkip={onSkip} />
    </PeriodPicker>
  );
}

/** Reports nothing when the member skips it. */
export function CounterInput({ value, onChange }: { value: number; onChange(count: number | undefined): void }) {
  const [count, setCount] = useState(value);
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, METRICS.SPACING_16);
  return (
    <View style={[styles.counter, { paddingBottom }]}>
      <IncrementalNumberInput
        value={count}
        min={0}
        label={t('pages.travelers.countLabel', { count })}
        onChange={(next) => setCount(next ?? count)}
      />
      <AnswerButtons text={t('pages.validate')} onPress={() => onChange(count)} onSkip={() => onChange(undefined)} />
    </View>
  );
}

function AnswerButtons({ text, onPress, onSkip }: { text: string; onPress(): void; onSkip(): void }) {
  return (
    <View style={styles.buttons}>
      <Button type="secondary" text={t('pages.bypass')} onPress={() => onSkip()} style={styles.skip} />
      <Button text={text} onPress={() => onPress()} style={styles.main} />
    </View>
  );
}

const styles = StyleSheet.create({
  counter: { flex: 1, justifyContent: 'space-between', paddingHorizontal: METRICS.SPACING_24 },
  buttons: { flexDirection: 'row', gap: METRICS.SPACING_12 },
  // On a narrow phone a third of the row would break its word in two.
  skip: { flex: 1, minWidth: 96 },
  main: { flex: 2 },
});
