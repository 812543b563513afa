import { feature } from '@/core/feature';

const bookingTab = () => import('./BookingList/BookingTabView');
const tripTab = () => import('./TripList/TripTabView');

export const tripsFeature = feature({
  hosts: {
    BOOKING_LIST: () => import('./BookingList/BookingListScreen'),
    TRIP_LIST: () => import('./TripList/TripListScreen'),
  },
  screens: {
    BOOKING_DETAIL: () => import('./BookingDetail/BookingDetailScreen'),
    BOOKING_INVITATION_WEBVIEW_SCREEN: () => import('./InvitationPayment/BookingInvitationWebviewScreen'),
    RLX_CHANGE_CALENDAR_DEFAULT_SCREEN: () => import('./CalendarDefaults/ChangeCalenderDefaultScreen'),

    BOOKING_LIST_INVITE: bookingTab,
    BOOKING_LIST_SENT: bookingTab,
    BOOKING_LIST_UPCOMING: bookingTab,
    BOOKING_LIST_IN_PROGRESS: bookingTab,
    BOOKING_LIST_FINISHED: bookingTab,
    BOOKING_LIST_CANCELED: bookingTab,

    TRIP_LIST_INVITE: tripTab,
    TRIP_LIST_DRAFT: tripTab,
    TRIP_LIST_SENT: tripTab,
    TRIP_LIST_UPCOMING: tripTab,
    TRIP_LIST_IN_PROGRESS: tripTab,
    TRIP_LIST_FINISHED: tripTab,
    TRIP_LIST_CANCELED: tripTab,
  },
});
