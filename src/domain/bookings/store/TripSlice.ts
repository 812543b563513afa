import { createSelector, createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { Booking } from '../model/booking/Booking';
import type { BookingFilters } from '../model/booking/BookingFilters';
import { followBookingDetail, storeBookings, storeBooking, type StoredBookings } from './storedBookings';

const initialState: StoredBookings = { byId: {}, statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<StoredBookings>();

/** The bookings in which the member is the guest. */
export const TripSlice = createSlice({
  name: 'Trips',
  initialState,
  reducers: {
    listTripsRequest: pending<{ filters: BookingFilters }>(),
    listTripsSuccess: resolved((state, answer: { bookings: Booking[] }) => {
      storeBookings(state, answer);
      state.isWhole = true;
    }),
    listTripsError: rejected(),
    setTrip: storeBooking,
  },
  extraReducers: (builder) => void followBookingDetail(builder),
  selectors: {
    ...fieldsOf<StoredBookings>()('error', 'isWhole', 'statusType'),
    isFetching: isPending,
    trips: createSelector([(state: StoredBookings) => state.byId], (byId) => Object.values(byId)),
  },
});

export const TripSelectors = TripSlice.selectors;
