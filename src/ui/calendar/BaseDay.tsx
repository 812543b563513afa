import { COLORS } from '@/theme/tokens';
import { FastText } from '../text/FastText';
import { DayCell, type SelectedDays } from './DayCell';
import { todayKey } from './Period';

export interface DayProps extends SelectedDays {
  /** A day key. */
  date: string;
  onPress(date: string): void;
}

/** A day that can be chosen unless it is past. */
export function BaseDay({ date, onPress, ...selected }: DayProps) {
  const isPast = date < todayKey();
  const isEdge = date === selected.selectedStart || date === selected.selectedEnd;
  const color = isEdge ? COLORS.WHITE : COLORS.BLACK;

  return (
    <DayCell {...selected} date={date} isMarked={isEdge} disabled={isPast} onPress={() => onPress(date)}>
      <FastText size="small" style={{ color: isPast ? COLORS.GREY_3 : color }}>
        {String(Number(date.slice(-2)))}
      </FastText>
    </DayCell>
  );
}
