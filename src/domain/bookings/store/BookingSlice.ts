import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Booking, StayNights } from '../model/booking/Booking';
import type { BookingFilters } from '../model/booking/BookingFilters';
import type { BookingPriceDetails } from '../model/booking/BookingPriceDetails';
import { BookingListStatus } from '../model/booking/BookingStatus';
import { BookingDetailSlice } from './BookingDetailSlice';
import { followDetail, holdAll, holdOne, type HeldBookings } from './heldBookings';

interface Bookings extends HeldBookings {
  priceDetails?: BookingPriceDetails;
  /** Of the host's whole list. `statusType` also follows prices, pending requests and conversations. */
  hostListStatus?: StatusType;
}

const initialState: Bookings = { byId: {}, statusType: 'IDLE' };

const list = request<Bookings>();
const pendingList = request<Bookings>({ clearedBy: ['RESOLVED'] });
const price = request<Bookings>({ clearedBy: ['PENDING'] });

/** What was asked comes back with the answer: several lists load side by side, and the host's is one of them. */
interface Listed {
  filters?: BookingFilters;
}

function markHostList(state: Bookings, { filters }: Listed, status: StatusType) {
  if (filters?.landlordUuid) state.hostListStatus = status;
}

/** The host's bookings, and those of conversations on either side. */
export const BookingSlice = createSlice({
  name: 'Booking',
  initialState,
  reducers: {
    requestPendingRequests: pendingList.pending(),
    pendingRequestSucceed: pendingList.resolved<{ bookings: Booking[] }>(holdAll),
    pendingRequestError(state) {
      state.statusType = 'REJECTED';
    },

    getPriceDetailsRequest: price.pending<StayNights & { classified: { uuid: string } }>(),
    getPriceDetailsSuccess: price.resolved((state, { priceDetails }: { priceDetails: BookingPriceDetails }) => {
      state.priceDetails = priceDetails;
    }),
    getPriceDetailsError(state, { payload }: { payload: Pick<Bookings, 'error'> }) {
      Object.assign(state, { statusType: 'REJECTED', error: payload.error, priceDetails: undefined });
    },
    clearPriceDetails(state) {
      state.priceDetails = undefined;
    },

    listBookingsRequest: list.pending((state, asked: Required<Listed>) => markHostList(state, asked, 'PENDING')),
    listBookingsSuccess: list.resolved((state, answer: Listed & { bookings: Booking[] }) => {
      holdAll(state, answer);
      markHostList(state, answer, 'RESOLVED');
      if (answer.filters?.landlordUuid) state.isWhole = true;
    }),
    listBookingsError(state, action: PayloadAction<Listed & Pick<Bookings, 'error'>>) {
      list.rejected()(state, action);
      markHostList(state, action.payload, 'REJECTED');
    },
    setBooking: holdOne,
  },
  extraReducers: (builder) =>
    void followDetail(builder.addCase(BookingDetailSlice.actions.declineBookingSuccess, holdOne)),
  selectors: {
    ...fieldsOf<Bookings>()('error', 'isWhole', 'priceDetails', 'statusType'),
    hostListStatus: (state: Bookings) => state.hostListStatus ?? 'IDLE',
    isFetching: list.isPending,
    bookings: createSelector([(state: Bookings) => state.byId], (byId) => Object.values(byId)),
  },
});

const { bookings } = BookingSlice.selectors;

const myBookings = createSelector([bookings, CurrentUserSelectors.userUuid], (all, uuid) =>
  all.filter(({ landlord }) => uuid && landlord?.uuid === uuid),
);

export const BookingSelectors = {
  ...BookingSlice.selectors,
  /** Those in which the member is the host. */
  myBookings,
  /** The requests that wait for the member's answer. */
  pendingBookings: createSelector([myBookings], (all) =>
    all.filter(({ status }) => BookingListStatus.SENT.includes(status)),
  ),
  bookingsByConversationId: createSelector([bookings, (_, id: string | undefined) => id], (all, id) =>
    all.filter(({ conversationId }) => id && conversationId === id),
  ),
};
