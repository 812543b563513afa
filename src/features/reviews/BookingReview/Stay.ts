import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import type { User } from '@/core/member/User';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { ReviewCategory, ReviewMemberType } from '@/domain/reviews/model/Review';

const DAYS_TO_REVIEW = 30;

/** A booking, as one of its two parties sees it. */
export interface Stay {
  booking: Booking;
  role: ReviewMemberType;
  reviewedUser?: User;
}

export const stayOf = (booking: Booking, memberUuid?: string): Stay =>
  memberUuid === booking.tenant?.uuid
    ? { booking, role: ReviewMemberType.TENANT, reviewedUser: booking.landlord }
    : { booking, role: ReviewMemberType.OWNER, reviewedUser: booking.tenant };

/** Why this member can't review this booking; none when they can. */
export function refusalsOf({ endedAt, tenant, landlord }: Booking, memberUuid?: string) {
  const isTooLate = differenceInCalendarDays(new Date(), parseISO(endedAt)) > DAYS_TO_REVIEW;
  const isParty = !!memberUuid && [tenant?.uuid, landlord?.uuid].includes(memberUuid);
  return [isTooLate && ('tooLateToReview' as const), !isParty && ('notYourBooking' as const)].filter((one) => !!one);
}

/** What every event about the review of a stay carries. */
export const STAY_TRACKING = { review_category: ReviewCategory.BOOKING };
