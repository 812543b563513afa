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
import { followBookingDetail, storeBookings, storeBooking, type StoredBookings } from './storedBookings';

interface Bookings extends StoredBookings {
  priceDetails?: BookingPriceDetails;
  /** Of the host's whole list. `statusType` also follows prices, pending requests and conversations. */
  hostListStatus?: StatusType;
  /** The conversations whose bookings have come. Of any other, "none" is only what is held. */
  readConversationIds: string[];
}

const initialState: Bookings = { byId: {}, statusType: 'IDLE', readConversationIds: [] };

const listRequest = request<Bookings>();
const pendingListRequest = request<Bookings>({ clearedBy: ['RESOLVED'] });
const priceRequest = request<Bookings>({ clearedBy: ['PENDING'] });

/** What was asked comes back with the answer: several lists load side by side, and the host's is one of them. */
interface ListFilters {
  filters?: BookingFilters;
}

function markHostList(state: Bookings, { filters }: ListFilters, status: StatusType) {
  if (filters?.landlordUuid) state.hostListStatus = status;
}

/** The host's bookings, and those of conversations on either side. */
export const BookingSlice = createSlice({
  name: 'Booking',
  initialState,
  reducers: {
    requestPendingRequests: pendingListRequest.pending(),
    pendingRequestSucceed: pendingListRequest.resolved<{ bookings: Booking[] }>(storeBookings),
    pendingRequestError(state) {
      state.statusType = 'REJECTED';
    },

    getPriceDetailsRequest: priceRequest.pending<StayNights & { classified: { uuid: string } }>(),
    getPriceDetailsSuccess: priceRequest.resolved((state, { priceDetails }: { priceDetails: BookingPriceDetails }) => {
      state.priceDetails = priceDetails;
    }),
    getPriceDetailsError(state, { payload }: { payload: Pick<Bookings, 'error'> }) {
      Object.assign(state, { statusType: 'REJECTED', error: payload.error, priceDetails: undefined });
    },
    clearPriceDetails(state) {
      state.priceDetails = undefined;
    },

    listBookingsRequest: listRequest.pending((state, asked: Required<ListFilters>) =>
      markHostList(state, asked, 'PENDING'),
    ),
    listBookingsSuccess: listRequest.resolved((state, answer: ListFilters & { bookings: Booking[] }) => {
      storeBookings(state, answer);
      markHostList(state, answer, 'RESOLVED');
      if (answer.filters?.landlordUuid) state.isWhole = true;
      const conversationIds = [answer.filters?.conversationId ?? []].flat();
      state.readConversationIds = [...new Set([...state.readConversationIds, ...conversationIds])];
    }),
    listBookingsError(state, action: PayloadAction<ListFilters & Pick<Bookings, 'error'>>) {
      listRequest.rejected()(state, action);
      markHostList(state, action.payload, 'REJECTED');
    },
    setBooking: storeBooking,
  },
  extraReducers: (builder) =>
    void followBookingDetail(builder.addCase(BookingDetailSlice.actions.declineBookingSuccess, storeBooking)),
  selectors: {
    ...fieldsOf<Bookings>()('error', 'isWhole', 'priceDetails', 'statusType'),
    hostListStatus: (state: Bookings) => state.hostListStatus ?? 'IDLE',
    isFetching: listRequest.isPending,
    hasReadConversation: (state: Bookings, id: string) => state.readConversationIds.includes(id),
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
