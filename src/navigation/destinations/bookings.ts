import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import { Member, PendingMember } from '../guards';
import type { RouteName } from '../RouteName';
import type { RouteParams } from '../RouteParams';

/** A link knows a booking's uuid alone: its screen loads the rest. */
export type OpenedBooking = Refined<'Booking', { uuid: string }>;

/** A list has one tab a status, whose route is named after both. */
type StatusOf<List extends string, Tab = RouteName> = Tab extends `${List}_${infer Status}` ? Status : never;

declare module '../RouteParams' {
  interface RouteParams {
    BOOKING_LIST: { initialStatus?: StatusOf<'BOOKING_LIST'>; isDefaultStripeModalVisible?: boolean; origin?: string };
    TRIP_LIST: { initialStatus?: StatusOf<'TRIP_LIST'> };
    BOOKING_DETAIL: { initialBooking: OpenedBooking; origin?: string };
    BOOKING_CREATION_FLOW: { step: number; origin?: string; bookingUuid?: string };
    BOOKING_INVITATION_WEBVIEW_SCREEN: { bookingUUID?: string; origin?: string; conversationId?: string };
    ADD_BOOKING_REVIEW_SCREEN: {
      bookingId: string;
      /** From 1 to 5. */
      rating?: number;
      trackingParams?: { email_type?: string; source?: string };
    };
  }
}

export const navigateToBookingList = destination('BOOKING_LIST', {
  params: ({
    initialStatus = 'SENT',
    isDefaultStripeModalVisible = false,
    origin,
  }: RouteParams['BOOKING_LIST'] = {}) => ({ initialStatus, isDefaultStripeModalVisible, origin }),
  guard: PendingMember,
});

export const navigateToTripList = destination('TRIP_LIST', {
  params: (initialStatus?: StatusOf<'TRIP_LIST'>) => ({ initialStatus }),
  guard: PendingMember,
});

export const navigateToBookingDetail = destination('BOOKING_DETAIL', {
  by: 'navigateOver',
  params: (initialBooking: OpenedBooking, { origin }: { origin?: string } = {}) => ({ initialBooking, origin }),
  guard: PendingMember,
});

/** Pushes: a booking that is looked up while writing lies on what is being written. */
export const navigateToBookingDetailAction = destination('BOOKING_DETAIL', {
  by: 'push',
  params: (initialBooking: OpenedBooking) => ({ initialBooking }),
  guard: PendingMember,
});

export const navigateToBookingCreationFlow = destination('BOOKING_CREATION_FLOW', {
  params: (origin?: string) => ({ step: 0, origin, bookingUuid: undefined }),
});

export const navigateToBookingCreationFlowForSpecificBooking = destination('BOOKING_CREATION_FLOW', {
  params: (bookingUuid: string) => ({ step: 0, origin: undefined, bookingUuid }),
});

export const navigateToNextStep = destination('BOOKING_CREATION_FLOW', {
  by: 'push',
  params: ({ step }: { step: number }) => ({ step }),
});

export const navigateToBookingInvitationWebviewAction = destination('BOOKING_INVITATION_WEBVIEW_SCREEN', {
  key: ({ bookingUUID }) => bookingUUID,
  params: (origin?: string, bookingUUID?: string, conversationId?: string) => ({ bookingUUID, origin, conversationId }),
  guard: Member,
});

export const navigateToAddBookingReviewScreen = destination('ADD_BOOKING_REVIEW_SCREEN', {
  key: ({ bookingId }) => bookingId,
  params: ({ bookingId, rating, trackingParams }: RouteParams['ADD_BOOKING_REVIEW_SCREEN']) => ({
    bookingId,
    rating,
    trackingParams,
  }),
});

export const navigateToStripeAccountStatusScreen = destination('STRIPE_ACCOUNT_STATUS_SCREEN', {
  guard: PendingMember,
});
