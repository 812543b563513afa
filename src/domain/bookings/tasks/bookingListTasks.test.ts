import { logger } from '@/core/logger';
import { seededBookingUuid } from '@sandbox/bookings/bookings.seed';
import { COTTAGE } from '@sandbox/bookings/rentals.seed';
import { inDays } from '@sandbox/calendars/calendars';
import { memberUuid } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import { bookings as feature } from '../feature';
import { BookingListStatus, BookingStatus } from '../model/booking/BookingStatus';
import { BookingSelectors, BookingSlice } from '../store/BookingSlice';
import { TripSelectors, TripSlice } from '../store/TripSlice';

const sandbox = withSandbox();
const { actions } = BookingSlice;
const { listTripsRequest, listTripsSuccess, listTripsError } = TripSlice.actions;
const allTrips = listTripsRequest({ filters: { tenantUuid: memberUuid('member') } });

test('the trips load over several pages, in every status, one without ad or price among them', async () => {
  await sandbox.control('bookings', { count: 40 });
  const { run } = await signedInStore(sandbox);
  const trips = TripSelectors.trips(await run(allTrips, listTripsSuccess));

  expect(trips.length).toBeGreaterThan(60);
  expect(new Set(trips.map(({ status }) => status))).toEqual(new Set(Object.values(BookingStatus)));
  const bare = trips.filter(({ classified, paymentSummary }) => !classified && !paymentSummary);
  expect(bare.map(({ uuid }) => uuid)).toEqual([seededBookingUuid('withoutAdOrPrice')]);
});

test('lists load side by side, and the service’s bounds agree with the application’s statuses', async () => {
  const { store, actions: heard, until, run } = await signedInStore(sandbox, 'host');
  const tabs = [BookingListStatus.UPCOMING, BookingListStatus.IN_PROGRESS, BookingListStatus.FINISHED];
  for (const status of tabs) store.dispatch(actions.listBookingsRequest({ filters: { status } }));
  const answers = () => heard.filter(actions.listBookingsSuccess.match).map(({ payload }) => payload.bookings);
  await until(() => answers().length === tabs.length);
  const statuses = answers().map((list) => [...new Set(list.map(({ status }) => status))].sort());
  expect(statuses).toEqual(expect.arrayContaining(tabs));

  const before = BookingSelectors.myBookings(store.getState());
  const all = BookingSelectors.myBookings(
    await run(actions.listBookingsRequest({ filters: {} }), actions.listBookingsSuccess),
  );
  expect(all.filter(({ status }) => tabs.flat().includes(status))).toHaveLength(before.length);
});

test('only the requests that wait for the member’s own answer light the dot', async () => {
  const host = await signedInStore(sandbox, 'host');
  const hosted = await host.run(actions.requestPendingRequests(), actions.pendingRequestSucceed);
  expect(feature.tabBar!.nbPendingBookings!(hosted)).toBe(3);

  const { conversationId } = hosted.Booking.byId[seededBookingUuid('sent')];
  const guest = await signedInStore(sandbox);
  const filters = { conversationId: [conversationId!, 'another'] };
  const state = await guest.run(actions.listBookingsRequest({ filters }), actions.listBookingsSuccess);
  const held = BookingSelectors.bookingsByConversationId(state, conversationId);
  expect(held).toEqual(BookingSelectors.bookings(state));
  expect(held.map(({ status }) => status)).toContain('sent');
  expect(feature.tabBar!.nbPendingBookings!(state)).toBe(0);
});

test('a failed list keeps what is held and shows no toast', async () => {
  const log = jest.spyOn(logger, 'error').mockImplementation();
  const { run, toasts } = await signedInStore(sandbox);
  const held = TripSelectors.trips(await run(allTrips, listTripsSuccess));
  await sandbox.fault({ path: 'bookings', status: 403, body: { detail: 'Non.' } });
  await run(allTrips, listTripsError);
  const state = await run(actions.requestPendingRequests(), actions.pendingRequestError);

  expect(TripSelectors.trips(state)).toBe(held);
  expect([state.Trips.statusType, state.Booking.statusType, toasts()]).toEqual(['REJECTED', 'REJECTED', []]);
  expect(log).toHaveBeenCalledWith('Non.');
});

test.each([
  [{ status: 422, body: { title: 'Trop long.' } }, /^Trop long/],
  [{ status: 200, body: [] }, /erreur/],
])('a price is computed, and dropped when the next one fails (%j)', async (fault, text) => {
  const { run, toasts } = await signedInStore(sandbox);
  const request = actions.getPriceDetailsRequest({
    classified: keysOfAd(COTTAGE),
    startedAt: inDays(5),
    endedAt: inDays(7),
  });
  const priced = await run(request, actions.getPriceDetailsSuccess);
  expect(BookingSelectors.priceDetails(priced)).toMatchObject({ total: 264.2, amountDetails: [{ price: 85.5 }] });

  await sandbox.fault({ path: 'compute_payment_summaries', ...fault });
  expect(BookingSelectors.priceDetails(await run(request, actions.getPriceDetailsError))).toBeUndefined();
  expect(toasts()).toEqual([expect.stringMatching(text)]);
});
