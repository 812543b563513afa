/*
 * Shows in a bottom sheet how the price of the searched stay adds up. `Breakdown` takes the dates
 * from the search in the store, queries the price for them and picks between nothing, rows, a
 * failure with retry, and a skeleton. `Rows` then turns the summary's hundredths into formatted
 * lines: one for each priced period, a discount if there is one, then fees and total. The currency
 * travels beside the summary as a prop.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fromHundredths } from '@/core/hundredths';
import { dayOf } from '@/core/stayDays';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { PaymentSummaryResponse } from '@/domain/classified/model/details/StayPrice';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { useGetPriceDetailsQuery } from '@/services/vacation/vacationApi';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { BottomSheet, type BottomSheetProps } from '@/ui/sheet/BottomSheet';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { priceDetailsT as t } from '../texts';
import { selectSearchedStay } from './selectSearchedStay';
import { useFormatPrice } from './useFormatPrice';

/**
 * One bone is drawn per entry; the numbers serve only as keys.
 */
const BARS = [0, 1, 2, 3];

interface RentalKey {
  classifiedId: string;
  /** That of the rental: the summary tells none. */
  currency?: string;
}

/** How the vacation service comes to the total of the searched stay. Nothing is asked while the sheet is closed. */
export function PriceDetailsModal({ classifiedId, currency, ...sheet }: RentalKey & BottomSheetProps) {
  // The sheet itself keeps clear of the system's bar.
  const paddingBottom = Math.max(METRICS.SPACING_32 - useSafeAreaInsets().bottom, 0);
  return (
    <BottomSheet aria-label={t('title')} {...sheet}>
      <Text role="heading" fontWeight={600} style={styles.title}>
        {t('title')}
      </Text>
      <View style={{ paddingBottom }}>
        <Breakdown classifiedId={classifiedId} currency={currency} />
      </View>
    </BottomSheet>
  );
}

function Breakdown({ classifiedId, currency }: RentalKey) {
  const stay = useTypedSelector(selectSearchedStay);
  // Falsy without a full stay or an id, and the query is then skipped. The stay's `nights` are
  // left out, since the request takes only the two days.
  const priceQuery = stay && classifiedId && { classifiedId, startingAt: stay.startingAt, endingAt: stay.endingAt };
  // `currentData` is empty as soon as the arguments change, whereas `data` would keep showing the
  // price of the previous stay until the new one arrives.
  const { currentData: summary, isFetching, refetch } = useGetPriceDetailsQuery(priceQuery || skipToken);

  if (!priceQuery) return null;
  // Tested before `isFetching`, so rows already held for this stay remain during a refetch. With
  // no summary, an idle query means failure, and a retry brings the skeleton back.
  if (summary) return <Rows {...summary} currency={currency} />;
  if (!isFetching) return <LoadFailure onRetry={refetch} />;
  return (
    <Skeleton style={styles.rows}>
      {BARS.map((bar) => (
        <Bone key={bar} />
      ))}
    </Skeleton>
  );
}

function Rows({ currency, ...summary }: PaymentSummaryResponse & Pick<RentalKey, 'currency'>) {
  const { amountDetails, totalDiscountAmount100, feesAmount100, totalAmount100 } = summary;
  const { formatRounded } = useFormatPrice();
  // An absent amount counts as zero, so the fees and total rows are drawn even when the summary
  // lacks them.
  const formatHundredths = (hundredths?: number) => formatRounded(fromHundredths(hundredths ?? 0), currency);
  const discount = totalDiscountAmount100 ?? 0;

  return (
    <View style={styles.rows}>
      {amountDetails?.map(({ startedAt, endedAt, priceNight100, discountAmount100 }) => {
        // The discount is added back to the night, as it has a row of its own below. With 9000 and
        // a discount of 1000, the night counts as 10000, and three nights as 30000.
        const night = (priceNight100 ?? 0) + (discountAmount100 ?? 0);
        const [arrival, departure] = [startedAt, endedAt].map((day) => toLocalDate(dayOf(day ?? '')));
        const nights = differenceInCalendarDays(departure, arrival);
        // A period whose dates are missing or unreadable gives no number of nights and is left
        // out, rather than shown as NaN.
        if (Number.isNaN(nights)) return null;
        const label = t('pricePerNight', { price: formatHundredths(night), nights });
        // The amount is rounded after the multiplication, so it may differ from the rounded night
        // times the nights: 10050 over three nights gives 30150, shown as 302, though the label
        // reads 101.
        return <Row key={startedAt} label={label} amount={formatHundredths(night * nights)} />;
      })}
      {discount > 0 && <Row label={t('discountLabel')} amount={formatHundredths(-discount)} color={COLORS.INFO} />}
      <Row label={t('feesLabel')} amount={formatHundredths(feesAmount100)} />
      <Row label={t('totalLabel')} amount={formatHundredths(totalAmount100)} fontWeight={700} />
    </View>
  );
}

type RowProps = { label: string; amount: string; color?: string } & Pick<TextProps, 'fontWeight'>;

/**
 * `accessible` joins label and amount into one stop for a screen reader. A long label shrinks and
 * wraps, leaving the amount its room.
 */
function Row({ label, amount, color = COLORS.BLACK, fontWeight }: RowProps) {
  return (
    <View accessible testID="price_row" style={styles.row}>
      <Text size="small" fontWeight={fontWeight} style={styles.label}>
        {label}
      </Text>
      <Text size="small" fontWeight={fontWeight} style={{ color }}>
        {amount}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: METRICS.SPACING_24, marginHorizontal: METRICS.SPACING_24, color: COLORS.BLACK },
  rows: { gap: METRICS.SPACING_12, marginTop: METRICS.SPACING_24, marginHorizontal: METRICS.SPACING_24 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: METRICS.SPACING_16 },
  label: { flexShrink: 1, color: COLORS.BLACK },
});
