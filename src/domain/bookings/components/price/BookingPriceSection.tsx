/*
 * Draws the price of a booking in two blocks, what the stay costs and then the payment. Constant
 * tables map the side, and for the payment also the status, to a list of row components; the
 * section picks the lists, works out the shared props once and hands them to each row. Rows are
 * added or reordered in the tables alone, and a row may still decide to draw nothing. The status
 * used for the rows and the title is the effective one, in which an invitation that has run out
 * counts as expired.
 */
import type { ComponentType } from 'react';
import { fromHundredths } from '@/core/hundredths';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { METRICS } from '@/theme/tokens';
import { useNow } from '@/ui/hooks/useNow';
import { Column } from '@/ui/layout/Column';
import { Section } from '@/ui/screen/Section';
import { BookingStatusHelper, type BookingStatus } from '../../model/booking/BookingStatus';
import { useBookingContext, useBookingSide } from '../BookingContext';
import {
  Balance,
  BalanceNote,
  Deposit,
  DepositTotal,
  Detail,
  Discount,
  Fees,
  Receipt,
  TotalPrice,
  TotalPriceLandlord,
  type PriceActions,
  type PriceRowProps,
} from './priceRows';
import { bookingPriceT } from './texts';
import { useAmountFormat } from './useAmountFormat';

type RowsBySide = Record<PriceRowProps['side'], ComponentType<PriceRowProps>[]>;

/**
 * The landlord gets no Fees row because TotalPriceLandlord has already taken the fees off; the
 * tenant's total includes them, so they are listed before it.
 */
const STAY_ROWS: RowsBySide = {
  landlord: [Detail, Discount, TotalPriceLandlord],
  tenant: [Detail, Discount, Fees, TotalPrice],
};

const REQUESTED_PAYMENT = { landlord: [Deposit, Balance, BalanceNote], tenant: [DepositTotal, Balance, BalanceNote] };
const ACCEPTED_PAYMENT = { ...REQUESTED_PAYMENT, tenant: [...REQUESTED_PAYMENT.tenant, Receipt] };
/**
 * The empty landlord list still counts as a payment, since an empty array is truthy: the section
 * keeps its stay rows and leaves out only the second block.
 */
const REFUSED_PAYMENT = { landlord: [], tenant: [DepositTotal, Balance] };

const PAYMENT_ROWS: Record<BookingStatus, RowsBySide> = {
  draft: REQUESTED_PAYMENT,
  sent: REQUESTED_PAYMENT,
  approvedUpcoming: ACCEPTED_PAYMENT,
  approvedInProgress: ACCEPTED_PAYMENT,
  approvedFinished: ACCEPTED_PAYMENT,
  paidUpcoming: ACCEPTED_PAYMENT,
  paidInProgress: ACCEPTED_PAYMENT,
  paidFinished: ACCEPTED_PAYMENT,
  canceled: { landlord: [Deposit], tenant: [DepositTotal, Balance, Receipt] },
  declined: REFUSED_PAYMENT,
  expired: REFUSED_PAYMENT,
};

interface Props extends PriceActions {
  hasSeparator?: boolean;
  /** In place of the status's own. */
  title?: string;
}

/** What the stay of the context's booking costs, then who has paid what, as the signed-in member's side reads it. */
export function BookingPriceStatusSection({ hasSeparator, title, ...actions }: Props) {
  const contextBooking = useBookingContext().booking;
  const now = useNow();
  // Nothing is due any more for an invitation whose time has run out.
  const booking =
    contextBooking && BookingStatusHelper.isExpiredInvitation(contextBooking, now)
      ? { ...contextBooking, status: 'expired' as const }
      : contextBooking;
  // Until the side is known, the booking is read as a tenant would read it.
  const side = useBookingSide(booking) ?? 'tenant';
  const format = useAmountFormat(booking?.classified?.currency);
  const showsDiscount = useFeatureFlag(NewFeaturesEnum.RLX__BOOKING_DISCOUNT)?.isUsed;
  const price = booking?.paymentSummary;
  const payment = booking && PAYMENT_ROWS[booking.status]?.[side];
  // A booking that is still loading, has no price summary or has a status without an entry in the
  // table draws nothing.
  if (!price || !payment) return null;

  // A missing or negative discount becomes 0, which makes Discount draw no row and TotalPrice
  // strike nothing through.
  const discount = showsDiscount ? Math.max(fromHundredths(price.totalDiscountAmount100 ?? 0), 0) : 0;
  const renderRows = (rows: RowsBySide[typeof side]) => (
    <Column gap={METRICS.SPACING_8}>
      {rows.map((PriceLine, index) => (
        <PriceLine key={index} {...actions} {...{ booking, price, discount, side, format }} />
      ))}
    </Column>
  );

  return (
    <Section title={title ?? bookingPriceT(`${side}.title.${booking.status}`)} hasSeparator={hasSeparator}>
      <Column gap={METRICS.SPACING_32}>
        {renderRows(STAY_ROWS[side])}
        {payment.length > 0 && renderRows(payment)}
      </Column>
    </Section>
  );
}

/** The same, titled for the request that leads to the payment. */
export function BookingPriceSectionDraft(props: Props) {
  // The title comes before the spread, so a caller's own title wins. A title passed as undefined
  // also replaces it, and the section then falls back to the title of the status.
  return <BookingPriceStatusSection title={bookingPriceT('landlord.title.draft')} {...props} />;
}
