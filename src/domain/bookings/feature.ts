/*
 * Assembles the bookings feature for the app: its state, the tasks that answer its actions, what
 * is kept between sessions and the number on its tab. Components only dispatch request actions;
 * the bindings tie each of them to a task and settle what happens when the same request comes
 * again before the first has finished. The key functions above the feature decide which requests
 * count as the same.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { every, latest, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { BookingCreationSlice } from './store/BookingCreationSlice';
import { BookingDetailSlice } from './store/BookingDetailSlice';
import { BookingRulesSeenSlice } from './store/BookingRulesSeenSlice';
import { BookingSelectors, BookingSlice } from './store/BookingSlice';
import { AskQuestionSlice } from './store/rlx/AskQuestionSlice';
import { BookingInvitesSlice, inviteKeyOf } from './store/rlx/BookingInvitesSlice';
import { ClassifiedsSlice } from './store/rlx/ClassifiedsSlice';
import { EquipmentsSlice } from './store/rlx/EquipmentsSlice';
import { TripSlice } from './store/TripSlice';
import { createBookingInvite, fetchPendingBookingInvites, requestDraft } from './tasks/bookingCreationTasks';
import { approveBooking, cancelBooking, declineBooking, getBooking } from './tasks/bookingDetailTasks';
import { fetchPendingBookingRequest, getPriceDetails, listBookings, listTrips } from './tasks/bookingListTasks';
import { readStaysInFront } from './tasks/readStaysInFront';
import { getClassified, getEquipments } from './tasks/rentalTasks';

const creation = BookingCreationSlice.actions;
const detail = BookingDetailSlice.actions;
const list = BookingSlice.actions;
const invites = BookingInvitesSlice.actions;

/**
 * These keys are the names of the branches under `rlx` in the state, mixed capitals included, so
 * renaming one moves the state away from whatever reads it there.
 */
const rlxReducer = combineReducers({
  AskQuestion: AskQuestionSlice.reducer,
  BookingInvites: BookingInvitesSlice.reducer,
  Equipments: EquipmentsSlice.reducer,
  classifieds: ClassifiedsSlice.reducer,
});

/**
 * The payload of these requests is itself the key, so loading one classified doesn't displace the
 * loading of another.
 */
const perAd = ({ payload }: { payload: string }) => payload;
/**
 * Approving, canceling and declining are kept apart by booking: a repeated request replaces only
 * the one for the same uuid.
 */
const perBooking = ({ payload }: { payload: { booking: { uuid: string } } }) => payload.booking.uuid;
/**
 * Uses the key function of the slice itself, so that the binding and the slice agree on which
 * invitations are the same.
 */
const perInvite = ({ payload }: ReturnType<typeof invites.createBookingInviteRequest>) => inviteKeyOf(payload);

/**
 * The four creation actions share a single binding, so clearing the booking also supersedes a
 * draft request that is still under way. Bookings and trips are listed with `every` instead, where
 * a new request doesn't displace an earlier one.
 */
export const bookings = feature({
  slices: [
    BookingCreationSlice,
    BookingDetailSlice,
    BookingSlice,
    TripSlice,
    BookingRulesSeenSlice,
    { name: 'rlx', reducer: rlxReducer },
  ],
  bindings: [
    // The detail and the flow each hold one booking: only the last that was asked for may arrive.
    latest(detail.getBookingRequest, getBooking, 'platform'),
    latestFor(detail.approveBookingRequest, perBooking, approveBooking, 'platform'),
    latestFor(detail.cancelBookingRequest, perBooking, cancelBooking, 'platform'),
    latestFor(detail.declineBookingRequest, perBooking, declineBooking, 'platform'),

    latest(
      [creation.createBookingRequest, creation.getBookingRequest, creation.updateBookingRequest, creation.clearBooking],
      requestDraft,
      'platform',
    ),
    latestFor(invites.createBookingInviteRequest, perInvite, createBookingInvite, 'platform'),
    latest(invites.requestPendingBookingInvites, fetchPendingBookingInvites, 'platform'),

    latest(list.requestPendingRequests, fetchPendingBookingRequest, 'platform'),
    every(list.listBookingsRequest, listBookings, 'platform'),
    latest(list.getPriceDetailsRequest, getPriceDetails, 'platform'),
    every(TripSlice.actions.listTripsRequest, listTrips, 'platform'),

    latestFor(ClassifiedsSlice.actions.getClassified, perAd, getClassified, 'platform'),
    latestFor(EquipmentsSlice.actions.fetchEquipments, perAd, getEquipments, 'platform'),
  ],
  // The `void` drops whatever onLongAbsence returns, so the hook yields nothing. Below it, the
  // stored list is accepted only as a list of texts, and the tab's number is the count of pending
  // bookings, derived from the state and not stored.
  afterFirstScreen: () => void onLongAbsence(readStaysInFront),
  persisted: { bookingRulesSeenByUserVanity: field(BookingRulesSeenSlice, 'userVanities', is.listOf(is.text)) },
  tabBar: { nbPendingBookings: (state) => BookingSelectors.pendingBookings(state).length },
});
