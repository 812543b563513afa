import { formatDate } from '@/i18n/dates/formatDate';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import type { Booking } from '../../model/booking/Booking';
import { depositCaseOf, payoutCaseOf, payoutDayOf } from '../../model/price/priceRules';
import { depositT } from './texts';

interface Props {
  booking: Booking;
  isMyClassified: boolean;
  isVisible: boolean;
  onClose(): void;
}

/** What becomes of the amount that is paid in advance. */
export function BottomSheetDeposit({ booking, isMyClassified, ...sheet }: Props) {
  // The guest is debited when the host accepts.
  const text = isMyClassified
    ? depositT(`landlord.${payoutCaseOf(booking)}`, { date: formatDate(payoutDayOf(booking), 'P') })
    : depositT(`tenant.${depositCaseOf(booking)}`, { date: formatDate(booking.approvedAt ?? booking.startedAt, 'P') });
  return <NoticeSheet {...sheet} title={depositT('title')} text={text} />;
}
