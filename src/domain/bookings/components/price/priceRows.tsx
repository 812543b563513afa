/*
 * Provides the rows from which BookingPriceStatusSection composes its two blocks. They share one
 * set of props, so a row can stand in any of the section's lists, and each reads just what it
 * needs. Amounts come from the price, words from the translations keyed by side, row and status or
 * case, and PriceRow draws the lines that have a title and an amount. Discount alone holds state,
 * the visibility of its sheet; other explanations open through the callbacks that the section
 * passes on.
 */
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatDate } from '@/i18n/dates/formatDate';
import { openOrTell } from '@/links/outside/openOrTell';
import { IconDownload } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import type { Booking } from '../../model/booking/Booking';
import type { BookingPriceDetails } from '../../model/booking/BookingPriceDetails';
import { BookingStatusHelper } from '../../model/booking/BookingStatus';
import { cancellationOf, depositCaseOf, getDetail, payoutCaseOf, payoutDayOf } from '../../model/price/priceRules';
import { DiscountDetailsModal } from './DiscountDetailsModal';
import { PriceRow } from './PriceRow';
import { bookingPriceT as t, priceRowT } from './texts';
import type { AmountFormat } from './useAmountFormat';

export interface PriceActions {
  onOpenDepositInformations(): void;
  onOpenFeesInformations(): void;
}

/** What a section hands to each of its rows. */
export interface PriceRowProps extends PriceActions {
  booking: Booking;
  price: BookingPriceDetails;
  /** Zero while special offers are switched off. */
  discount: number;
  side: 'landlord' | 'tenant';
  format: AmountFormat;
}

export function Detail({ price: { amountDetails }, discount, format }: PriceRowProps) {
  const hasDiscountRow = discount > 0;
  // getDetail is told whether a Discount row follows, so that flag is a dependency of the memo.
  // The exact discount is not: going from 20 to 30 leaves the lines as they are.
  const lines = useMemo(() => getDetail(amountDetails, hasDiscountRow), [amountDetails, hasDiscountRow]);
  // Three nights at 80 make one line, 80 x 3 nights, with 240 as its amount. The price serves as
  // the key, so getDetail must return no more than one line for each price.
  return lines.map(({ price, count }) => (
    <PriceRow key={price} title={`${format(price)} x ${priceRowT('day', { count })}`} amount={format(price * count)} />
  ));
}

export function Discount({ price, discount, format }: PriceRowProps) {
  const [isVisible, setIsVisible] = useState(false);
  // Must stay below useState, as hooks have to run in the same order on each render, also when the
  // discount drops to zero.
  if (!discount) return null;
  // The discount is held as a positive number and negated only for display: 25 reads as minus 25.
  return (
    <>
      <PriceRow title={t('discount.title')} amount={format(-discount)} isOffer onPress={() => setIsVisible(true)} />
      <DiscountDetailsModal
        amountDetails={price.amountDetails}
        format={format}
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
      />
    </>
  );
}

export function Fees({ price, format, onOpenFeesInformations }: PriceRowProps) {
  return <PriceRow title={t('fees.title')} amount={format(price.fees)} onPress={onOpenFeesInformations} />;
}

export function TotalPrice({ price: { total }, discount, format }: PriceRowProps) {
  // The total already has the discount taken off, so adding it back gives the former price: with a
  // total of 200 and a discount of 25, 225 is struck through before 200.
  const formerAmount = discount ? format(total + discount) : undefined;
  return <PriceRow look="total" title={t('tenant.totalPrice')} formerAmount={formerAmount} amount={format(total)} />;
}

/**
 * What the tenant pays less the service fees: a total of 200 with 30 of fees reads 170 for the
 * host.
 */
export function TotalPriceLandlord({ price, format }: PriceRowProps) {
  return <PriceRow look="total" title={t('landlord.totalPriceLandlord')} amount={format(price.total - price.fees)} />;
}

export function DepositTotal({ booking, price, format, onOpenDepositInformations: explain }: PriceRowProps) {
  // A draft keeps its button here, unlike in the landlord's Deposit row.
  const hasExplanation = booking.status !== 'sent' && booking.status !== 'expired';
  // The case is finer than the status: it tells an early cancellation from a late one and from one
  // that came before the host's answer, and each has its own title.
  const depositCase = depositCaseOf(booking);
  return (
    <PriceRow
      look="deposit"
      title={t(`tenant.depositTotal.${depositCase}`)}
      // The service fees are never refunded.
      amount={format(depositCase === 'canceledEarly' ? price.deposit : price.depositTotal)}
      onInformation={hasExplanation ? () => explain() : undefined}
    />
  );
}

export function Deposit({ booking, price, format, onOpenDepositInformations: explain }: PriceRowProps) {
  // One date serves all the titles: the day of the cancellation for a canceled booking, as in
  // "Refunded on", and otherwise the day of the payout, as in "Transfer due on". Titles without
  // {date} ignore it.
  const date = formatDate(booking.status === 'canceled' ? cancellationOf(booking) : payoutDayOf(booking), 'P');
  const hasExplanation = !['draft', 'sent', 'expired'].includes(booking.status);
  // The arrow function around the callback keeps the press event from being passed on to it.
  return (
    <PriceRow
      look="deposit"
      title={t(`landlord.deposit.${payoutCaseOf(booking)}`, { date })}
      amount={format(price.deposit)}
      onInformation={hasExplanation ? () => explain() : undefined}
    />
  );
}

export function Balance({ booking: { status }, price, side, format }: PriceRowProps) {
  // For the statuses that isWrong picks out, the row stays but reads zero, because the balance of
  // the price summary is no longer to be paid.
  const amount = BookingStatusHelper.isWrong(status) ? 0 : price.balance;
  return <PriceRow title={t(`${side}.balance.${status}`)} amount={format(amount)} />;
}

export function BalanceNote({ side }: PriceRowProps) {
  return (
    <Text size="tiny" style={styles.note}>
      {t(`${side}.balanceInformations`)}
    </Text>
  );
}

export function Receipt({ booking: { receiptUrl } }: PriceRowProps) {
  // The tables can list this row for accepted and canceled stays alike, since it disappears when
  // the booking has no receipt.
  if (!receiptUrl) return null;
  return (
    <TrackedTouchableOpacity
      role="link"
      hitSlop={METRICS.SPACING_12}
      onPress={() => openOrTell(receiptUrl)}
      style={styles.receipt}
    >
      <IconDownload size={16} color={COLORS.BRAND} />
      <Text fontWeight={600} style={styles.receiptText}>
        {t('tenant.receipt')}
      </Text>
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  note: { lineHeight: 18, color: COLORS.NEUTRAL_DARK_GRAY },
  receipt: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8, marginTop: METRICS.SPACING_24 },
  receiptText: { lineHeight: 24, color: COLORS.BRAND },
});
