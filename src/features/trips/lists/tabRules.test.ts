/*
 * Pins down how bookings are split into tabs, ordered within them, and which tab opens first, for
 * a host and for a guest. The selectors are called through `resultFunc`, which takes the list of
 * bookings directly, so no store is needed. One table of bookings serves the order and landing
 * tests; a second, smaller set checks when a draft disappears behind a request for the same stay.
 * Expiry depends on the current time, so the clock is set before each test.
 */
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { mostRelevantBookingTab, mostRelevantTripTab, selectBookingsByStatus, selectTripsByStatus } from './tabRules';

/**
 * Takes a single digit: 10 would give `2024-07-010`, which is no ISO date.
 */
const day = (n: number) => `2024-07-0${n}`;
// With 1 July as today, a deadline of 30 June has passed and one of 2 July is still open.
beforeEach(() => jest.useFakeTimers({ now: new Date(day(1)) }));

/**
 * Each key becomes the `uuid`, so that expectations can be read as names. Dates are set against
 * each other on purpose: `canceledFirst` expires after `canceledLast`, so sorting by the wrong
 * field would swap them.
 */
const BOOKINGS = Object.entries({
  invitedLongAgo: { status: 'draft', inviteExpiresAt: '2024-05-01' },
  invitedInVain: { status: 'draft', inviteExpiresAt: '2024-06-30' },
  invitedLong: { status: 'draft', inviteExpiresAt: day(3) },
  invitedShort: { status: 'draft', inviteExpiresAt: day(2) },
  oldDraft: { status: 'draft', createdAt: day(1) },
  newDraft: { status: 'draft', createdAt: day(2) },
  // An invitation keeps its deadline once it is taken up.
  sentLast: { status: 'sent', sentAt: day(2), expiredAt: day(5), inviteExpiresAt: day(3) },
  sentFirst: { status: 'sent', sentAt: day(1), expiredAt: day(4) },
  far: { status: 'approvedUpcoming', startedAt: day(9) },
  near: { status: 'paidUpcoming', startedAt: day(8) },
  justBegun: { status: 'approvedInProgress', startedAt: day(2) },
  wellUnderWay: { status: 'paidInProgress', startedAt: day(1) },
  endedFirst: { status: 'paidFinished', startedAt: day(2), endedAt: day(3) },
  endedLast: { status: 'approvedFinished', startedAt: day(1), endedAt: day(4) },
  expired: { status: 'expired', expiredAt: day(1) },
  canceledFirst: { status: 'canceled', canceledAt: day(1), expiredAt: day(3) },
  canceledLast: { status: 'canceled', canceledAt: day(2), expiredAt: day(2) },
  declinedFirst: { status: 'declined', declinedAt: day(1), expiredAt: day(5) },
  declinedLast: { status: 'declined', declinedAt: day(2), expiredAt: day(4) },
}).map(([uuid, fields]) => ({ uuid, ...fields }) as unknown as Booking);

/**
 * Joins the uuids of a tab in their order, so a wrong order fails as well as a wrong tab.
 */
const namesIn = (tabs: Record<string, Booking[]>) =>
  Object.fromEntries(Object.entries(tabs).map(([tab, held]) => [tab, held.map(({ uuid }) => uuid).join(' ')]));

test('both lists order the answered bookings alike, and the others each in its own way', () => {
  // In CANCELED, a cancellation and a refusal share neither of their own dates and fall back to
  // `expiredAt`: `declinedLast` (5 minus 1, the 4th) comes before `canceledFirst` (the 3rd), and
  // `expired` (the 1st) ends the list.
  const answered = {
    UPCOMING: 'near far',
    IN_PROGRESS: 'wellUnderWay justBegun',
    FINISHED: 'endedLast endedFirst',
    CANCELED: 'declinedLast declinedFirst canceledLast canceledFirst expired',
  };
  // Hosts have no DRAFT tab, so the two plain drafts must appear nowhere. SENT starts with the
  // request that expires first.
  expect(namesIn(selectBookingsByStatus.resultFunc(BOOKINGS))).toEqual({
    INVITE: 'invitedLong invitedShort invitedInVain invitedLongAgo',
    SENT: 'sentFirst sentLast',
    ...answered,
  });
  // Open invitations come by nearest deadline, then the expired ones by latest. No draft is
  // superseded here, as these bookings have no rental.
  expect(namesIn(selectTripsByStatus.resultFunc(BOOKINGS))).toEqual({
    INVITE: 'invitedShort invitedLong invitedInVain invitedLongAgo',
    DRAFT: 'newDraft oldDraft',
    SENT: 'sentLast sentFirst',
    ...answered,
  });
});

// Finished and expired bookings never choose the tab, hence the defaults in the first row. In the
// last row the waiting request rules out DRAFT, and UPCOMING precedes SENT for a guest.
test.each([
  ['endedLast expired', 'SENT', 'INVITE'],
  ['sentLast justBegun', 'SENT', 'IN_PROGRESS'],
  ['invitedLong justBegun', 'IN_PROGRESS', 'IN_PROGRESS'],
  ['invitedLong near oldDraft', 'INVITE', 'INVITE'],
  ['invitedInVain near', 'UPCOMING', 'UPCOMING'],
  ['oldDraft near', 'UPCOMING', 'DRAFT'],
  ['oldDraft sentLast', 'SENT', 'SENT'],
  ['oldDraft sentLast near', 'SENT', 'UPCOMING'],
])('with %s, a host lands on %s and a guest on %s', (names, hostTab, guestTab) => {
  const held = BOOKINGS.filter(({ uuid }) => names.split(' ').includes(uuid));
  expect(mostRelevantBookingTab(selectBookingsByStatus.resultFunc(held))).toBe(hostTab);
  expect(mostRelevantTripTab(selectTripsByStatus.resultFunc(held))).toBe(guestTab);
});

/**
 * The days are compared in local time, so a plain day and a full moment can match.
 */
const STAY = { startedAt: '2024-08-03', endedAt: '2024-08-06T22:00:00.000Z', classified: { uuid: 'ad' } };
/**
 * This is 08:00 UTC, five minutes before the request's `sentAt`. Compared as texts, `10:00` would
 * wrongly seem later than `08:05`.
 */
const DRAFT = { uuid: 'draft', status: 'draft', createdAt: '2024-07-02T10:00:00+02:00', ...STAY };
const REQUEST = { uuid: 'request', status: 'approvedUpcoming', sentAt: '2024-07-02T08:05:00.000Z', ...STAY };
// The last column counts the drafts left. It is 2 where the request is itself turned into a draft,
// which must then stay as well.
test.each([
  ['goes once the same stay was asked for', {}, {}, 0],
  ['goes, whatever became of that request', {}, { status: 'canceled' }, 0],
  ['goes, where either day comes as a moment', { startedAt: new Date(2024, 7, 3, 15).toISOString() }, {}, 0],
  ['stays when it was made after the request', { createdAt: '2024-07-02T10:06:00+02:00' }, {}, 1],
  [
    'stays when it came back itself',
    { sentAt: '2024-07-02T10:05:00+02:00' },
    { status: 'draft', sentAt: undefined },
    2,
  ],
  ['stays when the other was never sent', {}, { status: 'draft', sentAt: undefined }, 2],
  ['stays when nobody knows since when it is there', { createdAt: undefined }, {}, 1],
  ['stays for another departure', {}, { endedAt: '2024-08-07T22:00:00.000Z' }, 1],
  ['stays for another rental', {}, { classified: { uuid: 'other' } }, 1],
  ['stays when both have lost their rental', { classified: undefined }, { classified: undefined }, 1],
])('a draft %s', (_, draft, request, nbDrafts) => {
  // The invitation has the draft's stay and creation time, yet must survive: only bookings of the
  // DRAFT tab can be superseded.
  const trips = [
    { ...DRAFT, ...draft },
    { ...REQUEST, ...request },
    { ...DRAFT, uuid: 'invitation', inviteExpiresAt: day(3) },
  ] as unknown as Booking[];
  const { DRAFT: drafts, INVITE: invitations } = selectTripsByStatus.resultFunc(trips);
  expect([drafts.length, invitations.length]).toEqual([nbDrafts, 1]);
});
