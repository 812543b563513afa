import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { COLORS, METRICS } from '@/theme/tokens';
import type { DayProps } from '@/ui/calendar/BaseDay';
import { DayCell, type SelectedDays } from '@/ui/calendar/DayCell';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { StyledPopover } from '@/ui/row/StyledPopover';
import { FastText } from '@/ui/text/FastText';
import { refusalOf, type ShownDay } from '../../model/calendar/dayRules';
import { calendarModalT } from '../../texts';

const TOOLTIP_MS = 5000;
const TOOLTIPS = {
  notAllowedNoArrival: 'tooltips.departureOnly',
  notAllowedNoDeparture: 'tooltips.arrivalOnly',
  notAllowedMinNights: 'tooltips.minNights',
} as const;

interface Props extends DayProps, ShownDay {
  currency: string;
  locale: string;
}

/** A day of a rental with its price. One that can't be chosen is struck through, or says why when it is pressed. */
export const BookingDay = memo(function BookingDay(props: Props) {
  const { onPress, currency, locale, selectedStart, selectedEnd, ...day } = props;
  const { date } = day;
  const refusal = refusalOf(day, { selectedStart, selectedEnd });
  const isStruck = refusal === 'notAvailable';
  const tooltip = refusal && !isStruck && calendarModalT(TOOLTIPS[refusal], { count: day.minNights ?? 1 });

  const [isExplaining, setIsExplaining] = useState(false);
  const hideTooltip = () => setIsExplaining(false);
  useTimeout(hideTooltip, isExplaining && TOOLTIP_MS);

  const { bounds, markAhead } = useBoundsAhead(date, { selectedStart, selectedEnd });
  function press() {
    if (refusal) return setIsExplaining(true);
    markAhead();
    requestAnimationFrame(() => onPress(date));
  }

  const isEnd = date === bounds.selectedEnd && date !== bounds.selectedStart;
  const isMarked = !isStruck && (isEnd || date === bounds.selectedStart);
  const price = !isStruck && !isEnd && day.priceNight ? formatIntlPrice(day.priceNight, locale, currency) : null;
  const ink = isStruck ? styles.struck : isMarked ? styles.marked : refusal ? styles.refused : styles.free;

  return (
    <StyledPopover
      isVisible={isExplaining && !!tooltip}
      onRequestClose={hideTooltip}
      popoverStyle={styles.tooltip}
      from={
        <DayCell {...bounds} date={date} isMarked={isMarked} detail={price} disabled={isStruck} onPress={press}>
          <FastText size="small" fontWeight={500} style={[styles.number, ink]}>
            {String(Number(date.slice(-2)))}
          </FastText>
          <FastText size={10} numberOfLines={1} style={[styles.price, ink]}>
            {price ?? ''}
          </FastText>
        </DayCell>
      }
    >
      <FastText size="small" fontWeight={500} style={styles.free}>
        {tooltip || ''}
      </FastText>
    </StyledPopover>
  );
});

/** The new period draws every day again. The pressed one doesn't wait for that: it shows as the bound it will be. */
function useBoundsAhead(date: string, held: SelectedDays) {
  const period = `${held.selectedStart}/${held.selectedEnd}`;
  const [pressedIn, setPressedIn] = useState<string>();
  if (pressedIn && pressedIn !== period) setPressedIn(undefined);

  const { selectedStart: start, selectedEnd: end } = held;
  const ahead = { selectedStart: start && !end && date > start ? start : date, selectedEnd: date };
  return { bounds: pressedIn === period ? ahead : held, markAhead: () => setPressedIn(period) };
}

const styles = StyleSheet.create({
  number: { lineHeight: 20 },
  price: { minHeight: 14, lineHeight: 14 },
  free: { color: COLORS.BLACK },
  refused: { color: COLORS.NEUTRAL_DARK_GRAY },
  marked: { color: COLORS.WHITE },
  struck: { color: COLORS.GREY_3, textDecorationLine: 'line-through' },
  tooltip: {
    paddingVertical: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_12,
    borderWidth: 1,
    borderColor: COLORS.PAPER_4,
    borderRadius: 8,
    boxShadow: SHADOWS.soft,
  },
});
