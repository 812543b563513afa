/*
 * Lets a period be picked in a bottom sheet, opened from two read-out fields or from a custom
 * input. The days being picked live in a local draft, apart from the reported value, and the
 * calendar and the reset link change only that draft. The validate button closes the sheet and
 * reports the draft.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FilterInputProps } from '@/domain/search/components/inputs/FilterInputProps';
import { TextInput } from '@/forms/text/TextInput';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import type { Period } from '@/ui/calendar/Period';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { useModal } from '@/ui/sheet/useModal';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { PeriodPicker, shortDate } from './PeriodPicker';
import { calendarT as t } from './texts';

interface Props extends FilterInputProps<Period> {
  /** Of its two fields. */
  placeholders?: { start: string; end: string };
  visibleRangeInMonths?: number;
  'aria-label'?: string;
  /**
   * Lets a parent open or close the sheet without going through the fields.
   */
  ref?: Ref<Pick<SheetHandle, 'open' | 'close'>>;
}

/** A period picked in a sheet. Only its button reports: a sheet that is pulled down keeps the days for its next opening. */
export function CalendarV2Input(props: Props) {
  const { value, onChange, renderInputComponent, placeholders, visibleRangeInMonths, ref } = props;
  const { isVisible, open, handleClose: close } = useModal();
  useImperativeHandle(ref, () => ({ open, close }), [open, close]);

  // The draft of the sheet. The fields outside go on showing `value` until the draft is validated.
  const [period, setPeriod] = useState<Period>(value ?? {});
  // Times are compared instead of Date objects, so that equal days in new objects don't throw away
  // a draft in progress.
  useUpdate(() => setPeriod(value ?? {}), [value?.start?.getTime(), value?.end?.getTime()]);

  function validate() {
    close();
    // One bound is enough to be reported: a start alone goes out as it is. After a reset the draft
    // is {}, which goes out as undefined, so clearing takes effect only through this button.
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
        <PeriodPicker value={period} onChange={setPeriod} visibleRangeInMonths={visibleRangeInMonths}>
          <FullWidthButton text={t('validate')} onPress={validate} />
        </PeriodPicker>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: METRICS.SPACING_24 },
  half: { flex: 1 },
  reset: { alignSelf: 'flex-end', paddingVertical: METRICS.SPACING_16, paddingHorizontal: METRICS.SPACING_24 },
  resetText: { color: COLORS.BRAND },
});
