import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { centsIfAny, formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { COLORS, METRICS } from '@/theme/tokens';
import type { DayProps } from '@/ui/calendar/BaseDay';
import { DayCell, type PlaceInPeriod } from '@/ui/calendar/DayCell';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { StyledPopover } from '@/ui/row/StyledPopover';
import { FastText } from '@/ui/text/FastText';
import type { DayRefusal, ShownDay } from '../../model/calendar/dayRules';
import { calendarModalT } from '../../texts';

const TOOLTIP_MS = 5000;
const PRICE_SIZE = 10;
const PRICE_WIDTH = 88;
const TOOLTIPS = {
  notAllowedNoArrival: 'tooltips.departureOnly',
  notAllowedNoDeparture: 'tooltips.arrivalOnly',
  notAllowedMinNights: 'tooltips.minNights',
} as const;

interface Props extends DayProps, Pick<ShownDay, 'priceNight' | 'minNights'> {
  refusal?: DayRefusal;
  /** Its place in the period that a press on it makes. */
  placeAhead(date: string): PlaceInPeriod;
  currency: string;
  locale: string;
}

/** A day of a rental with its price. One that can't be chosen is struck through, or says why when it is pressed. */
export const BookingDay = memo(function BookingDay(props: Props) {
  const { date, refusal, priceNight, minNights, onPress, placeAhead, currency, locale, ...currentPlace } = props;
  const isStruck = refusal === 'notAvailable';
  const tooltip = refusal && !isStruck && calendarModalT(TOOLTIPS[refusal], { count: minNights ?? 1 });

  const [isExplaining, setIsExplaining] = useState(false);
  const hideTooltip = () => setIsExplaining(false);
  useTimeout(hideTooltip, isExplaining && TOOLTIP_MS);

  const { place, markAhead } = usePlaceAhead(currentPlace, () => placeAhead(date));
  function press() {
    if (refusal) return setIsExplaining(true);
    markAhead();
    requestAnimationFrame(() => onPress(date));
  }

  const isDeparture = place.isEnd && !place.isStart;
  const isMarked = !isStruck && (place.isStart || place.isEnd);
  const price =
    !isStruck && !isDeparture && priceNight
      ? formatIntlPrice(priceNight, locale, currency, centsIfAny(priceNight))
      : null;
  const textStyle = isStruck ? styles.struck : isMarked ? styles.marked : refusal ? styles.refused : styles.free;

  return (
    <StyledPopover
      isVisible={isExplaining && !!tooltip}
      onRequestClose={hideTooltip}
      popoverStyle={styles.tooltip}
      from={
        <DayCell {...place} date={date} isMarked={isMarked} detail={price} disabled={isStruck} onPress={press}>
          <FastText size="small" fontWeight={500} style={[styles.number, textStyle]}>
            {String(Number(date.slice(-2)))}
          </FastText>
          <FastText size={priceSizeOf(price)} numberOfLines={1} style={[styles.price, textStyle]}>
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

/** Cut short, "185,50 CHF" would lose its currency. */
const priceSizeOf = (price: string | null) => Math.min(PRICE_SIZE, Math.floor(PRICE_WIDTH / (price?.length || 1)));

/** The pressed day doesn't wait for the new period, which concerns many others: it shows at once as it will be. */
function usePlaceAhead(currentPlace: PlaceInPeriod, placeAhead: () => PlaceInPeriod) {
  const placeKey = `${currentPlace.isStart}/${currentPlace.isEnd}/${currentPlace.isInPeriod}`;
  const [ahead, setAhead] = useState<{ placeKey: string; place: PlaceInPeriod }>();
  if (ahead && ahead.placeKey !== placeKey) setAhead(undefined);

  return {
    place: ahead?.placeKey === placeKey ? ahead.place : currentPlace,
    markAhead: () => setAhead({ placeKey, place: placeAhead() }),
  };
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
