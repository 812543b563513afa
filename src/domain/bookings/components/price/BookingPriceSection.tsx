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

const STAY: RowsBySide = {
  landlord: [Detail, Discount, TotalPriceLandlord],
  tenant: [Detail, Discount, Fees, TotalPrice],
};

const ASKED = { landlord: [Deposit, Balance, BalanceNote], tenant: [DepositTotal, Balance, BalanceNote] };
const ACCEPTED = { ...ASKED, tenant: [...ASKED.tenant, Receipt] };
const NEVER_ACCEPTED = { landlord: [], tenant: [DepositTotal, Balance] };

const PAYMENT: Record<BookingStatus, RowsBySide> = {
  draft: ASKED,
  sent: ASKED,
  approvedUpcoming: ACCEPTED,
  approvedInProgress: ACCEPTED,
  approvedFinished: ACCEPTED,
  paidUpcoming: ACCEPTED,
  paidInProgress: ACCEPTED,
  paidFinished: ACCEPTED,
  canceled: { landlord: [Deposit], tenant: [DepositTotal, Balance, Receipt] },
  declined: NEVER_ACCEPTED,
  expired: NEVER_ACCEPTED,
};

interface Props extends PriceActions {
  hasSeparator?: boolean;
  /** In place of the status's own. */
  title?: string;
}

/** What the stay of the context's booking costs, then who has paid what, as the signed-in member's side reads it. */
export function BookingPriceStatusSection({ hasSeparator, title, ...actions }: Props) {
  const held = useBookingContext().booking;
  const now = useNow();
  // Nothing is due any more for an invitation whose time has run out.
  const booking =
    held && BookingStatusHelper.isExpiredInvitation(held, now) ? { ...held, status: 'expired' as const } : held;
  const side = useBookingSide(booking) ?? 'tenant';
  const format = useAmountFormat(booking?.classified?.currency);
  const showsDiscount = useFeatureFlag(NewFeaturesEnum.RLX__BOOKING_DISCOUNT)?.isUsed;
  const price = booking?.paymentSummary;
  const payment = booking && PAYMENT[booking.status]?.[side];
  if (!price || !payment) return null;

  const discount = showsDiscount ? Math.max(fromHundredths(price.totalDiscountAmount100 ?? 0), 0) : 0;
  const draw = (rows: RowsBySide[typeof side]) => (
    <Column gap={METRICS.SPACING_8}>
      {rows.map((PriceLine, index) => (
        <PriceLine key={index} {...actions} {...{ booking, price, discount, side, format }} />
      ))}
    </Column>
  );

  return (
    <Section title={title ?? bookingPriceT(`${side}.title.${booking.status}`)} hasSeparator={hasSeparator}>
      <Column gap={METRICS.SPACING_32}>
        {draw(STAY[side])}
        {payment.length > 0 && draw(payment)}
      </Column>
    </Section>
  );
}

/** The same, titled for the request that leads to the payment. */
export function BookingPriceSectionDraft(props: Props) {
  return <BookingPriceStatusSection title={bookingPriceT('landlord.title.draft')} {...props} />;
}
