/*
 * Sums up in one coloured line where a booking stands: the dates of a draft's stay, the time left
 * to answer a request, or the day it was accepted, declined or canceled. lineOf chooses the text
 * and says whether it is bad news, and the component turns that into a colour. It returns nothing
 * when the date it needs is missing, and then no line is drawn.
 */
import { formatLongDate } from '@/i18n/dates/formatDate';
import { formatRemainingTime } from '@/i18n/dates/relativeTime';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { useNow } from '@/ui/hooks/useNow';
import type { Booking } from '../../model/booking/Booking';
import { BookingStatusHelper } from '../../model/booking/BookingStatus';
import { useBookingContext } from '../BookingContext';
import { t } from './texts';

/** Only the dash may end a line, never the middle of a date. */
const stayOf = ({ startedAt, endedAt }: Booking) =>
  [startedAt, endedAt].map((day) => formatLongDate(day).replaceAll(' ', '\u00a0')).join(' - ');

function lineOf(booking: Booking, side: 'landlord' | 'tenant', now: number) {
  const { status, expiredAt } = booking;
  // All that isn't an acceptance counts as wrong and is shown in the error colour.
  const datedLine = (key: 'acceptedAt' | 'canceledAt' | 'declinedAt', date?: string) =>
    date ? { text: t(`${side}.${key}`, { date: formatLongDate(date) }), isWrong: key !== 'acceptedAt' } : undefined;

  switch (status) {
    case 'draft':
      if (BookingStatusHelper.isExpiredInvitation(booking, now)) {
        // The assertion relies on isExpiredInvitation holding only for a booking that has this
        // date.
        return { text: t('inviteExpiredAt', { date: formatLongDate(booking.inviteExpiresAt!) }), isWrong: true };
      }
      return { text: stayOf(booking), isWrong: false };
    case 'sent':
      // The service may take a moment to expire a request whose time has run out.
      if (!expiredAt || Date.parse(expiredAt) <= now) return datedLine('canceledAt', expiredAt);
      // From here on the deadline lies strictly after now; a request whose deadline is exactly now
      // has already been given the canceled line.
      return { text: t(`${side}.expiredAt`, { time: formatRemainingTime(expiredAt, now) }), isWrong: false };
    case 'canceled':
    case 'expired':
      // Both statuses share the wording of a cancellation. A request that ran out without a
      // cancellation date shows its deadline instead.
      return datedLine('canceledAt', booking.canceledAt ?? expiredAt);
    case 'declined':
      return datedLine('declinedAt', booking.declinedAt);
    default:
      // The statuses left are the approved and paid ones, which show the day of approval whatever
      // the phase of the stay.
      return datedLine('acceptedAt', booking.approvedAt);
  }
}

/** Where the context's booking stands in time, in one line. */
export function BookingDates({ isMyClassified, style, ...text }: TextProps & { isMyClassified?: boolean }) {
  const { booking } = useBookingContext();
  const now = useNow();
  const line = booking && lineOf(booking, isMyClassified ? 'landlord' : 'tenant', now);
  if (!line) return null;
  return (
    <Text {...text} style={[{ color: line.isWrong ? COLORS.ERROR : COLORS.BRAND }, style]}>
      {line.text}
    </Text>
  );
}
