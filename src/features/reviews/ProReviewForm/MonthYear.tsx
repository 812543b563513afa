import { addYears } from 'date-fns/addYears';
import { isSameMonth } from 'date-fns/isSameMonth';
import { setMonth } from 'date-fns/setMonth';
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/forms/text/TextInput';
import { formatDate } from '@/i18n/dates/formatDate';
import { Keyboard } from '@/platform/input/Keyboard';
import { IconArrowBottom, IconArrowLeft, IconArrowRight } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { useModal } from '@/ui/sheet/useModal';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { monthYearT as t } from './texts';

const YEARS_BACK = 9;
const MONTHS = Array.from({ length: 12 }, (_, month) => month);

const CELLS = {
  SELECTED: { backgroundColor: COLORS.SUCCESS_LIGHT, borderColor: COLORS.BRAND, color: COLORS.BRAND },
  AVAILABLE: { backgroundColor: COLORS.WHITE, borderColor: COLORS.GREY_2, color: COLORS.BLACK },
  UNAVAILABLE: { backgroundColor: COLORS.GREY_1, borderColor: COLORS.GREY_1, color: COLORS.GREY_3 },
};
type CellStatus = keyof typeof CELLS;

const monthAndYear = (date: Date) => formatDate(date, 'MMMM yyyy');

function statusOf(month: number, selection: Date, now: Date): CellStatus {
  if (month === selection.getMonth()) return 'SELECTED';
  return month > now.getMonth() && selection.getFullYear() >= now.getFullYear() ? 'UNAVAILABLE' : 'AVAILABLE';
}

interface CellProps {
  value: number;
  name: string;
  status: CellStatus;
  onPress(month: number): void;
}

const MonthCell = memo(function MonthCell({ value, name, status, onPress }: CellProps) {
  const { color, ...surface } = CELLS[status];
  return (
    <RipplePressable
      role="radio"
      aria-checked={status === 'SELECTED'}
      disabled={status === 'UNAVAILABLE'}
      onPress={() => onPress(value)}
      style={[styles.cell, surface]}
    >
      <Text fontWeight={600} style={{ color }}>
        {name}
      </Text>
    </RipplePressable>
  );
});

function YearSelect({ value, thisYear, onChange }: { value: number; thisYear: number; onChange(year: number): void }) {
  const renderArrow = (Icon: typeof IconArrowLeft, label: string, to: number, isActive: boolean) => (
    <RipplePressable aria-label={label} disabled={!isActive} onPress={() => onChange(to)} style={styles.arrow}>
      <Icon size={16} color={isActive ? COLORS.BLACK : COLORS.TRANSPARENT} />
    </RipplePressable>
  );
  return (
    <View style={styles.years}>
      {renderArrow(IconArrowLeft, t('previousYear'), value - 1, value > thisYear - YEARS_BACK)}
      <Text fontWeight={700} style={styles.text}>
        {value}
      </Text>
      {renderArrow(IconArrowRight, t('nextYear'), value + 1, value < thisYear)}
    </View>
  );
}

interface MonthProps {
  /** An ISO date and time, of which only the month and the year are shown and chosen. */
  value: string;
  onChange(value: string): void;
}

/** A selection that wasn't confirmed is still there at the next opening. */
function MonthYearSelect({
  value,
  onChange,
  isVisible,
  onClose,
}: MonthProps & { isVisible: boolean; onClose(): void }) {
  const [selection, setSelection] = useState(() => new Date(value));
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setSelection(new Date(value));
  }
  const chooseMonth = useCallback((month: number) => setSelection((date) => setMonth(date, month)), []);
  const year = selection.getFullYear();
  const [now] = useState(() => new Date());

  function confirm() {
    // The day that rides along may lie ahead in the present month, which the form would then refuse.
    onChange((isSameMonth(selection, now) && selection > now ? now : selection).toISOString());
    onClose();
  }

  return (
    <BottomSheetModal isVisible={isVisible} onClose={onClose} aria-label={monthAndYear(selection)}>
      <View style={styles.sheet}>
        <Text role="heading" size={28} fontWeight={600} style={[styles.text, styles.title]}>
          {monthAndYear(selection)}
        </Text>
        <YearSelect
          value={year}
          thisYear={now.getFullYear()}
          onChange={(chosen) => setSelection(addYears(selection, chosen - year))}
        />
        <View role="radiogroup" style={styles.grid}>
          {MONTHS.map((month) => (
            <MonthCell
              key={month}
              value={month}
              name={formatDate(new Date(year, month), 'MMM')}
              status={statusOf(month, selection, now)}
              onPress={chooseMonth}
            />
          ))}
        </View>
        <FullWidthButton text={t('confirm')} onPress={confirm} />
      </View>
    </BottomSheetModal>
  );
}

/** A field for a month of the last ten years. */
export function MonthYear({ label, value, onChange, errorText }: MonthProps & { label: string; errorText?: string }) {
  const { isVisible, open, handleClose } = useModal();
  return (
    <>
      <TextInput
        label={label}
        value={monthAndYear(new Date(value))}
        hasError={!!errorText}
        errorText={errorText}
        keepsMessageRoom
        renderRightComponent={({ color }) => <IconArrowBottom size={12} color={color} />}
        onPress={() => {
          Keyboard.dismiss();
          open();
        }}
      />
      <MonthYearSelect value={value} onChange={onChange} isVisible={isVisible} onClose={handleClose} />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: METRICS.SPACING_16, padding: METRICS.SPACING_24 },
  text: { color: COLORS.BLACK },
  title: { lineHeight: 36, textAlign: 'center' },
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { width: METRICS.GRID_44, height: METRICS.GRID_44, alignItems: 'center', justifyContent: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.SPACING_8, marginBottom: METRICS.SPACING_8 },
  cell: {
    flexBasis: '30%',
    flexGrow: 1,
    minHeight: METRICS.GRID_48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
});
