/*
 * Shows the status of a booking as a coloured tag. stageOf reduces the many statuses to six
 * stages, and the stage and the side together name the theme, such as BOOKING_TENANT_APPROVED.
 */
import { Tag, type TagProps } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { BookingStatusHelper, type BookingStatus } from '../../model/booking/BookingStatus';

/**
 * Taken out of the helper and called on their own, so these functions must not depend on `this`.
 */
const { isFinished, isUpcoming, isInProgress } = BookingStatusHelper;

function stageOf(status?: BookingStatus) {
  if (isFinished(status)) return 'FINISHED';
  if (isUpcoming(status) || isInProgress(status)) return 'APPROVED';
  if (status === 'canceled') return 'CANCELED';
  if (status === 'expired') return 'EXPIRED';
  // A draft and a missing status end up as SENT too.
  return status === 'declined' ? 'DECLINED' : 'SENT';
}

interface Props extends Omit<TagProps, 'tagTheme'> {
  bookingStatus?: BookingStatus;
  isMyClassified?: boolean;
}

export function BookingTags({ bookingStatus, isMyClassified = false, ...rest }: Props) {
  const side = isMyClassified ? 'LANDLORD' : 'TENANT';
  return <Tag {...rest} tagTheme={TAG_THEMES[`BOOKING_${side}_${stageOf(bookingStatus)}`]} />;
}
