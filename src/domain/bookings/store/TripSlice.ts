import { createSelector, createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { Booking } from '../model/booking/Booking';
import type { BookingFilters } from '../model/booking/BookingFilters';
import { followDetail, holdAll, holdOne, type HeldBookings } from './heldBookings';

const initialState: HeldBookings = { byId: {}, statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<HeldBookings>();

/** The bookings in which the member is the guest. */
export const TripSlice = createSlice({
  name: 'Trips',
  initialState,
  reducers: {
    listTripsRequest: pending<{ filters: BookingFilters }>(),
    listTripsSuccess: resolved((state, answer: { bookings: Booking[] }) => {
      holdAll(state, answer);
      state.isWhole = true;
    }),
    listTripsError: rejected(),
    setTrip: holdOne,
  },
  extraReducers: (builder) => void followDetail(builder),
  selectors: {
    ...fieldsOf<HeldBookings>()('error', 'isWhole', 'statusType'),
    isFetching: isPending,
    trips: createSelector([(state: HeldBookings) => state.byId], (byId) => Object.values(byId)),
  },
});

export const TripSelectors = TripSlice.selectors;
