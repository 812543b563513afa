import { formatDate } from '@/i18n/dates/formatDate';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import type { Booking } from '../../model/booking/Booking';
import { depositCaseOf, payoutDayOf } from '../../model/price/priceRules';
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
  const date = formatDate(isMyClassified ? payoutDayOf(booking) : (booking.approvedAt ?? booking.startedAt), 'P');
  const text = depositT(`${isMyClassified ? 'landlord' : 'tenant'}.${depositCaseOf(booking)}`, { date });
  return <NoticeSheet {...sheet} title={depositT('title')} text={text} />;
}
