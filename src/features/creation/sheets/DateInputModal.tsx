import { StyleSheet } from 'react-native';
import { MaterialDateInput } from '@/forms/date/MaterialDateInput';
import { readDatePartsWithShortYear, type DateParts } from '@/forms/rules/DateParts';
import { METRICS } from '@/theme/tokens';
import type { EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { CheckedSheet } from './CheckedSheet';
import { SheetForm } from './SheetForm';

interface Props extends EditSheetProps {
  value?: DateParts | null;
  /** With two digits for the day and the month and four for the year, or nothing for an emptied date. */
  onChange(date: DateParts | undefined): void;
}

const NO_DATE: DateParts = { day: '', month: '', year: '' };

const dateIfAny = (date: DateParts) => (date.day || date.month || date.year ? date : undefined);
const twoDigits = (part: string) => part && part.padStart(2, '0');

/** The parts are stored joined by hyphens, and must then read as an ISO day. */
function completeDate(date: DateParts): DateParts {
  const year = readDatePartsWithShortYear(date)?.getFullYear() ?? date.year;
  return { day: twoDigits(date.day), month: twoDigits(date.month), year: String(year) };
}

export function DateInputModal({ title, icon, ref, value, onChange }: Props) {
  return (
    <CheckedSheet
      ref={ref}
      title={title}
      icon={icon}
      value={value ?? NO_DATE}
      valueToCheck={dateIfAny}
      onConfirm={(date) => onChange(dateIfAny(completeDate(date)))}
    >
      {(entry) => (
        <SheetForm onConfirm={entry.confirm}>
          <MaterialDateInput
            hasAutoFocus
            textInputProps={{ autoCorrect: false, returnKeyType: 'next' }}
            value={entry.value}
            hasError={entry.hasError}
            errorMessage={entry.errorMessage}
            onChange={entry.change}
            onBlur={entry.check}
            style={styles.date}
          />
        </SheetForm>
      )}
    </CheckedSheet>
  );
}

// With room for the message, so that the button doesn't move under the finger.
const styles = StyleSheet.create({ date: { minHeight: 96, marginTop: METRICS.SPACING_16 } });
