/*
 * Turns links about bookings, trips, reviews, tenant files and rental payments into navigation
 * actions. Words from a fixed set pass through `oneOf` or `fromBookingStatusWeb` and ratings
 * through `ratingOf`, while ids, tokens and origins go on as they stand. A missing or unknown
 * status word means 'SENT', but the plain trips link passes no status at all. Where two routes
 * share a screen, `combineRoutes` gives them one handler.
 */
import { ClassifiedUnpublishedReason } from '@/core/classified/ClassifiedUnpublishedReason';
import { TenantFeeStep } from '@/core/classified/TenantFeeStep';
import { oneOf, twoForms } from '@/core/wireEnum';
import {
  navigateToAddBookingReviewScreen,
  navigateToBookingCreationFlowForSpecificBooking,
  navigateToBookingDetail,
  navigateToBookingInvitationWebviewAction,
  navigateToBookingList,
  navigateToTripList,
} from '@/navigation/destinations/bookings';
import {
  navigateToBuyTenantPack,
  NavigateToBuyTenantPackSource,
  navigateToTenantFeePaymentFunnelScreen,
  navigateToTenantFileScreen,
  navigateToUnpublishRentalClassifiedAction,
} from '@/navigation/destinations/longTermRentals';
import { combineRoutes } from './combineRoutes';
import type { RouteHandlers } from './RouteHandler';

/**
 * Reads the leading digits only: "4x" gives 4, while "7" is out of range and gives undefined. A
 * missing text becomes NaN, which fails both comparisons.
 */
function ratingOf(text = '') {
  const rating = parseInt(text, 10);
  return rating >= 1 && rating <= 5 ? rating : undefined;
}

/** The tab of a list of bookings that the status word of a web link names. */
const fromBookingStatusWeb = twoForms(
  { SENT: 'waiting', UPCOMING: 'upcoming', IN_PROGRESS: 'ongoing', FINISHED: 'done', CANCELED: 'canceled' },
  { app: 'SENT' as const },
).normalize;

/** Vacation bookings and long-term rentals. A query value that makes no sense is dropped; the screen opens without. */
export const rentalHandlers = {
  ...combineRoutes(['next__ui__booking__uuid__booking', 'next__ui__booking__uuid__trip'], ({ params, queryValue }) =>
    navigateToBookingDetail({ uuid: params.uuid }, { origin: queryValue('origin') }),
  ),
  next__ui__booking__uuid__informations: ({ params }) => navigateToBookingCreationFlowForSpecificBooking(params.uuid),
  // The origin is fixed here; an `origin` in the link's query is not read.
  next__ui__booking__uuid__payment: ({ params }) =>
    navigateToBookingInvitationWebviewAction('notification', params.uuid),
  ...combineRoutes(
    ['next__ui__booking__your-bookings', 'next__ui__booking__your-bookings__status'],
    ({ params, queryValue }) =>
      navigateToBookingList({ initialStatus: fromBookingStatusWeb(params.status), origin: queryValue('origin') }),
  ),
  'next__ui__booking__your-trips': () => navigateToTripList(),
  'next__ui__booking__your-trips__status': ({ params }) => navigateToTripList(fromBookingStatusWeb(params.status)),
  // Without a booking there is nothing to review, so it returns undefined and the link opens in
  // the web view, as the route map's test expects.
  next__ui__reviews__create({ queryValue }) {
    const bookingId = queryValue('bookingId');
    if (!bookingId) return undefined;
    const trackingParams = { email_type: queryValue('email_type'), source: queryValue('source') };
    return navigateToAddBookingReviewScreen({ bookingId, rating: ratingOf(queryValue('rating')), trackingParams });
  },

  ...combineRoutes(
    ['next__ui__tenant-pack__files__id', 'next__ui__tenant-pack__files__id__public'],
    ({ params, queryValue }) => navigateToTenantFileScreen(params.id, queryValue('shareableToken')),
  ),
  'next__ui__tenant-pack__landing__page': ({ queryValue }) =>
    navigateToBuyTenantPack(oneOf(NavigateToBuyTenantPackSource)(queryValue('source'))),
  // `reason=paused` is passed on, `reason=x` becomes undefined.
  next__ui__rentals__unpublish__classifiedId: ({ params: { classifiedId }, queryValue }) =>
    navigateToUnpublishRentalClassifiedAction({
      classifiedId,
      reason: oneOf(ClassifiedUnpublishedReason)(queryValue('reason')),
    }),
  // Unlike its neighbours, this key doesn't spell out its path, which has the form
  // /ui/rentals/{classifiedId}/booking.
  next__ui__tenant_fee_payment: ({ params, queryValue }) =>
    navigateToTenantFeePaymentFunnelScreen(
      params.classifiedId,
      oneOf(TenantFeeStep)(queryValue('step')),
      queryValue('tenantFeeId'),
      queryValue('memberId'),
    ),
} satisfies RouteHandlers;
