import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/forms/text/TextInput';
import { formatDate } from '@/i18n/dates/formatDate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { CalendarV2 } from '@/ui/calendar/CalendarV2';
import type { Period } from '@/ui/calendar/Period';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { Footer } from '@/ui/overlay/Footer';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { SheetListScrollView } from '@/ui/sheet/SheetListScrollView';
import { useModal } from '@/ui/sheet/useModal';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import type { FilterInputProps } from './FilterInputProps';
import { calendarT as t } from './texts';

const shortDate = (day?: Date) => (day ? formatDate(day, 'P') : '');

interface Props extends FilterInputProps<Period> {
  /** Of its two fields. */
  placeholders?: { start: string; end: string };
  visibleRangeInMonths?: number;
  'aria-label'?: string;
  ref?: Ref<Pick<SheetHandle, 'open' | 'close'>>;
}

/** A period picked in a sheet. Only its button reports: a sheet that is pulled down keeps the days for its next opening. */
export function CalendarV2Input(props: Props) {
  const { value, onChange, renderInputComponent, placeholders, visibleRangeInMonths, ref } = props;
  const { isVisible, open, handleClose: close } = useModal();
  useImperativeHandle(ref, () => ({ open, close }), [open, close]);

  const [period, setPeriod] = useState<Period>(value ?? {});
  useUpdate(() => setPeriod(value ?? {}), [value?.start?.getTime(), value?.end?.getTime()]);

  function validate() {
    close();
    onChange(period.start || period.end ? period : undefined);
  }

  return (
    <>
      {renderInputComponent ? (
        renderInputComponent(value, open)
      ) : (
        <View style={styles.pair}>
          {(['start', 'end'] as const).map((end) => (
            <TextInput
              key={end}
              value={shortDate(value?.[end])}
              placeholder={placeholders?.[end]}
              onPress={open}
              style={styles.half}
            />
          ))}
        </View>
      )}
      <BottomSheet isVisible={isVisible} onClose={close} aria-label={props['aria-label']}>
        <TrackedTouchableOpacity onPress={() => setPeriod({})} style={styles.reset}>
          <Text size={16} fontWeight={600} style={styles.resetText}>
            {t('reset')}
          </Text>
        </TrackedTouchableOpacity>
        <CalendarV2
          value={period}
          onChange={setPeriod}
          visibleRangeInMonths={visibleRangeInMonths}
          renderScrollComponent={SheetListScrollView}
          contentContainerStyle={styles.months}
        />
        <Footer isOpen style={styles.footer}>
          <View style={styles.pair}>
            <ChosenDay caption={t('startDate')} day={period.start} />
            <ChosenDay caption={t('endDate')} day={period.end} />
          </View>
          <FullWidthButton text={t('validate')} onPress={validate} />
        </Footer>
      </BottomSheet>
    </>
  );
}

function ChosenDay({ caption, day }: { caption: string; day?: Date }) {
  return (
    <View accessible style={styles.half}>
      <Text size={16} fontWeight={600} style={styles.line}>
        {caption}
      </Text>
      <Text size={16} style={styles.line}>
        {shortDate(day) || '-'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: METRICS.SPACING_24 },
  half: { flex: 1 },
  reset: { alignSelf: 'flex-end', paddingVertical: METRICS.SPACING_16, paddingHorizontal: METRICS.SPACING_24 },
  resetText: { color: COLORS.BRAND },
  months: { paddingHorizontal: METRICS.SPACING_20 },
  footer: { minHeight: 164, justifyContent: 'space-around', gap: METRICS.SPACING_12 },
  line: { lineHeight: 24, color: COLORS.BLACK },
});
