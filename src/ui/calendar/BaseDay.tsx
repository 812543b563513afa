import { memo } from 'react';
import { COLORS } from '@/theme/tokens';
import { FastText } from '../text/FastText';
import { DayCell, type PlaceInPeriod } from './DayCell';
import { todayKey } from './Period';

export interface DayProps extends PlaceInPeriod {
  /** A day key. */
  date: string;
  onPress(date: string): void;
}

/** A day that can be chosen unless it is past. */
export const BaseDay = memo(function BaseDay({ date, onPress, ...place }: DayProps) {
  const isPast = date < todayKey();
  const isEdge = place.isStart || place.isEnd;
  const color = isEdge ? COLORS.WHITE : COLORS.BLACK;

  return (
    <DayCell {...place} date={date} isMarked={isEdge} disabled={isPast} onPress={() => onPress(date)}>
      <FastText size="small" style={{ color: isPast ? COLORS.GREY_3 : color }}>
        {String(Number(date.slice(-2)))}
      </FastText>
    </DayCell>
  );
});
