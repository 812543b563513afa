import { parseISO } from 'date-fns/parseISO';
import { logger } from '@/core/logger';
import { navigateToBookingCreationFlow, navigateToNextStep } from '@/navigation/destinations/bookings';
import { seededBookingUuid } from '@sandbox/bookings/bookings.seed';
import { inDays } from '@sandbox/calendars/calendars';
import { memberUuid } from '@sandbox/members/members';
import { HOUSE } from '@sandbox/reviews/stays';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import { BookingStatusHelper } from '../model/booking/BookingStatus';
import { BookingCreationSlice } from '../store/BookingCreationSlice';
import { BookingSelectors, BookingSlice } from '../store/BookingSlice';
import { BookingInvitesSelectors, BookingInvitesSlice } from '../store/rlx/BookingInvitesSlice';

const sandbox = withSandbox();
const { actions } = BookingCreationSlice;
const invites = BookingInvitesSlice.actions;
const house = keysOfAd(HOUSE).uuid;

const book = (first: number, last: number, origin?: string) =>
  actions.createBookingRequest({ classifiedUuid: house, startedAt: inDays(first), endedAt: inDays(last), origin });
const write = (uuid: string, tenantMessage: string) =>
  actions.updateBookingRequest({ booking: { uuid, status: 'draft', tenantMessage } });
const invite = (first: number, last: number) =>
  invites.createBookingInviteRequest({
    classifiedId: house,
    start: inDays(first),
    end: inDays(last),
    tenantId: memberUuid('member'),
  });

async function withDraft() {
  const guest = await signedInStore(sandbox);
  const state = await guest.run(book(2, 5, 'question_to_host'), actions.setBookingSuccess);
  return { ...guest, draft: state.BookingCreation.booking! };
}

test('a draft is made, filled in and sent, and the host has the request', async () => {
  const { run, draft, actions: heard } = await withDraft();
  expect(draft).toMatchObject({
    status: 'draft',
    endedAt: parseISO(inDays(6)).toISOString(),
    paymentSummary: { total: 988.8 },
  });
  expect(heard.at(-1)).toEqual(navigateToBookingCreationFlow('question_to_host'));

  await run(write(draft.uuid, 'Bonjour !'), actions.setBookingSuccess);
  expect(heard.at(-1)).toEqual(navigateToNextStep({ step: 1 }));
  const [{ body }] = await sandbox.requests(draft.uuid);
  expect(body).toEqual({ uuid: draft.uuid, status: 'draft', tenantMessage: 'Bonjour !' });

  await sandbox.control(`bookings/${draft.uuid}/send`, {});
  const host = await signedInStore(sandbox, 'host');
  const state = await host.run(
    BookingSlice.actions.requestPendingRequests(),
    BookingSlice.actions.pendingRequestSucceed,
  );
  const request = BookingSelectors.pendingBookings(state).find(({ uuid }) => uuid === draft.uuid);
  expect(request).toMatchObject({ tenantMessage: 'Bonjour !', tenantFirstname: 'Camille' });
});

test('taken dates are told, and the draft stays', async () => {
  const { run, draft, toasts, actions: heard } = await withDraft();
  const { BookingCreation } = await run(book(15, 17), actions.setBookingError);
  expect([BookingCreation.booking, toasts()]).toEqual([draft, ['Ces dates ne sont plus disponibles.']]);
  expect(heard.map(({ type }) => type)).not.toContain(navigateToBookingCreationFlow().type);
});

test.each([
  ['an overlong message', 1001, async () => {}, []],
  ['dates that were taken meanwhile', 5, (rival: string) => sandbox.control(`bookings/${rival}/send`, {}), []],
  ['a lost network', 5, () => sandbox.fault({ path: 'bookings', abort: true }), [expect.any(String)]],
])('an update refused for %s gets a toast only where the form can’t show it', async (_, length, prepare, told) => {
  const rival = await withDraft();
  const { run, draft, toasts } = await withDraft();
  await prepare(rival.draft.uuid);
  const { BookingCreation } = await run(write(draft.uuid, 'a'.repeat(length)), actions.setBookingError);
  expect([BookingCreation.booking, toasts()]).toEqual([draft, told]);
});

test('loading empties the flow, and only a 404 is "not found"', async () => {
  const { run, toasts } = await withDraft();
  const load = (bookingUuid: string) => run(actions.getBookingRequest({ bookingUuid }), actions.setBookingError);
  expect((await load('unknown')).BookingCreation).toMatchObject({ booking: undefined, notFoundError: true });
  expect(toasts()).toEqual([]);

  expect((await load(seededBookingUuid('sentByNeighbour'))).BookingCreation.notFoundError).toBeUndefined();
  expect(toasts()).toEqual(['Cette réservation n’est pas la vôtre.']);
});

test('an invitation holds its dates and reaches the member', async () => {
  const host = await signedInStore(sandbox, 'host');
  const held = BookingSelectors.bookings(await host.run(invite(2, 3), BookingSlice.actions.listBookingsSuccess));
  expect(new Set(held.map(({ classified }) => classified?.uuid))).toEqual(new Set([house]));
  const { rlx } = await host.run(invite(3, 4), invites.setBookingInviteError);
  expect(rlx.BookingInvites.createStatus).toBe('REJECTED');
  expect(host.toasts()).toEqual(['Invitation envoyée', 'Ces dates ne sont plus disponibles.']);

  const guest = await signedInStore(sandbox);
  const state = await guest.run(invites.requestPendingBookingInvites(), invites.fetchPendingBookingInvitesSuccess);
  const { uuid } = held.find(BookingStatusHelper.isInvitation)!;
  expect(BookingInvitesSelectors.all(state)).toMatchObject([{ id: uuid, start: inDays(2), end: inDays(4) }]);
  await guest.run(write(uuid, 'Avec plaisir.'), actions.setBookingSuccess);

  jest.spyOn(logger, 'error').mockImplementation();
  await sandbox.fault({ path: 'notifications', status: 503 });
  const failed = await guest.run(invites.requestPendingBookingInvites(), invites.fetchPendingBookingInvitesError);
  expect(BookingInvitesSelectors.status(failed)).toBe('REJECTED');
});

test('an invitation whose answer was lost shows in its conversation, and the next press confirms it', async () => {
  const sent = await signedInStore(sandbox, 'host');
  await sent.run(invite(2, 3), invites.setBookingInviteSuccess);

  const { run, toasts } = await signedInStore(sandbox, 'host');
  await sandbox.fault({ path: 'booking_invite', abort: true, times: 1 });
  const state = await run(invite(2, 3), BookingSlice.actions.listBookingsSuccess);
  expect(BookingSelectors.bookings(state).filter(BookingStatusHelper.isInvitation)).toHaveLength(1);
  await run(invite(2, 3), invites.setBookingInviteSuccess);
  expect(toasts()).toEqual(['Invitation envoyée']);
});
