import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hasLargeLetters } from '@/theme/Text';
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
      <Button
        type="secondary"
        text={t('pages.bypass')}
        onPress={() => onSkip()}
        // Large letters need more than its share.
        style={!hasLargeLetters() && styles.skip}
      />
      <Button text={text} onPress={() => onPress()} style={styles.main} />
    </View>
  );
}

const SKIP_WIDTH = 96;

const styles = StyleSheet.create({
  counter: { flex: 1, justifyContent: 'space-between', paddingHorizontal: METRICS.SPACING_24 },
  buttons: { flexDirection: 'row', gap: METRICS.SPACING_12 },
  // A third of the row, but on a narrow phone that would break its word in two. Not by `flex` and `minWidth`: a phone would
  // add the share to it.
  skip: { flexGrow: 1, flexBasis: SKIP_WIDTH },
  main: { flexGrow: 2, flexShrink: 1, flexBasis: 2 * SKIP_WIDTH },
});
