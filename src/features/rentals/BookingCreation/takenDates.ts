import type { Problem } from '@/core/ApiResponse';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { computeError } from '@/domain/classified/model/violations/computeError';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';

/** Its nights are taken now: this action has the ad's calendar fetched again when it is next needed. */
export const clearPeriodsAction = ({ classified: ad }: Booking) =>
  ad?.slug ? ClassifiedDetailsSlice.actions.classifiedPeriodsClear({ slug: ad.slug, uuid: ad.uuid }) : undefined;

export const areDatesTaken = (error?: Problem) =>
  !!error?.violations?.some(({ type }) => computeError(type) === 'PERIOD_NO_MORE_AVAILABLE');
