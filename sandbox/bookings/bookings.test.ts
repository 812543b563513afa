/*
 * Checks the booking rules from outside, by signing in as an account and calling the endpoints,
 * and in places by reading the shared list directly. The cases name seeded bookings and count days
 * from today, so moving a row of the seed can change what is expected here. Several cases change
 * the same waiting request, so each test relies on starting from a fresh seed.
 */
import type { CalendarDayResponse } from '@/domain/classified/model/details/CalendarDay';
import type { AccountName } from '@sandbox/accounts';
import { findAd } from '@sandbox/ads/ads';
import { dayAfter, dayOf, inDays } from '@sandbox/calendars/calendars';
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { CHALET, HOUSE } from '@sandbox/reviews/stays';
import { bookings, isAccepted, isOpenInvitation, takerOf } from './bookings';
import { type BookingName, seededBookingUuid } from './bookings.seed';
import { PAUSED, VILLA } from './rentals.seed';

const { sandbox, call } = testedSandbox();

const as = async (account: AccountName, path: string, body?: object) =>
  call(path, { token: await sandbox.signIn(account), body });
const pathOf = (name: BookingName) => `/api/v2/bookings/${seededBookingUuid(name)}`;
/**
 * The body defaults to an empty object, so a step that needs no data still sends one.
 */
const act = (account: AccountName, name: BookingName, step: string, body = {}) =>
  as(account, `${pathOf(name)}/${step}`, body);
const happen = (name: BookingName, event: string) =>
  sandbox.control(`bookings/${seededBookingUuid(name)}/${event}`, {});

test('no two seeded stays share a night, and none lies on a closed one', () => {
  // Only the bookings that hold their nights are compared; drafts, declined and cancelled ones may
  // share dates.
  for (const booking of bookings.filter((one) => isAccepted(one) || isOpenInvitation(one) || one.status === 'sent')) {
    for (let night = booking.startedAt; night <= booking.endedAt; night = dayAfter(night)) {
      // takerOf gives the first holder it finds, so when two stays overlap, the later one in the
      // list meets the other here and fails.
      expect(takerOf(booking.adUuid, night)).toBe(booking);
      // Nights already past are not checked against the calendar.
      if (night >= inDays(0)) expect(dayOf(findAd(booking.adUuid)!, night).isOpen).toBe(true);
    }
  }
});

/**
 * Returns a function, so that the request is made inside the test and not while the table is being
 * built.
 */
const declined = (markPeriodAsUnavailable: boolean) => () =>
  act('host', 'sent', 'decline', { declineType: 'calendar_not_up_to_date', markPeriodAsUnavailable });

// Each row gives a change, the booking it is made to, and how its nights must look afterwards. The
// untouched draft shows that a draft alone takes nothing.
test.each<[string, BookingName, () => Promise<unknown>, string]>([
  ['approved', 'sent', () => act('host', 'sent', 'approve'), 'unavailable'],
  ['declined', 'sent', declined(false), 'available'],
  ['declined and closed', 'sent', declined(true), 'unavailable'],
  ['cancelled', 'approvedUpcoming', () => act('member', 'approvedUpcoming', 'cancel'), 'available'],
  ['expired', 'sent', () => happen('sent', 'expire'), 'available'],
  ['expired', 'invitation', () => happen('invitation', 'expire'), 'available'],
  ['left alone', 'draft', async () => {}, 'available'],
  ['sent', 'draft', () => happen('draft', 'send'), 'unavailable'],
])('once %s, the nights of "%s" follow', async (_, name, change, availability) => {
  await change();
  const { classified, startedAt, endedAt } = (await as('member', pathOf(name))).data;
  // Asks for one day more than the nights, to have the day of departure in the list as well.
  const path = `/vacation/public/classified/${classified.uuid}/calendar_periods?startingAt=${startedAt}&endingAt=${dayAfter(endedAt)}`;
  // The first of them may stay open, for others to leave.
  const days: string[] = (await as('member', path)).data.days.map((day: CalendarDayResponse) =>
    day.isArrivalAllowed ? day.availability : 'unavailable',
  );
  // pop runs first and takes the departure day off, so the set holds the nights alone. For nights
  // 35 to 39, day 40 must be available and the five others must agree on one value; a mixture
  // would make the array longer and fail.
  expect([days.pop(), ...new Set(days)]).toEqual(['available', availability]);
});

test('an expired request can’t be approved', async () => {
  await happen('sent', 'expire');
  // The lookup turns the overdue request into an expired one before its status is checked, hence
  // 409.
  expect((await act('host', 'sent', 'approve')).status).toBe(409);
  expect((await as('host', pathOf('sent'))).data.status).toBe('expired');
});

// A draft is unknown to the host and gives 403, whereas an invitation is known to him but isn't
// waiting for an answer, which gives 409. The decline lacks its type, and the paid stay has
// already begun.
test.each<[AccountName, BookingName, string, number]>([
  ['member', 'sent', 'approve', 403],
  ['english', 'sent', 'cancel', 403],
  ['host', 'draft', 'approve', 403],
  ['host', 'invitation', 'approve', 409],
  ['host', 'sent', 'decline', 422],
  ['member', 'paidInProgress', 'cancel', 409],
  ['member', 'sent', 'cancel', 200],
])('the %s on "%s": %s is answered %i', async (account, name, step, status) => {
  expect((await act(account, name, step)).status).toBe(status);
});

// Nights 21 to 23 at the house are free because approvedUpcoming holds 17 to 20. Night 44 at the
// villa is the last one of the open invitation that starts on 40.
test.each<[AccountName, string, number, number, number]>([
  ['member', HOUSE, 2, 3, 422],
  ['member', HOUSE, 8, 10, 422],
  ['member', HOUSE, -1, 3, 422],
  ['member', HOUSE, 21, 23, 201],
  ['host', HOUSE, 21, 23, 403],
  ['pending', HOUSE, 21, 23, 403],
  ['member', CHALET, 100, 106, 422],
  ['member', PAUSED, 21, 23, 409],
  ['english', VILLA, 44, 46, 422],
])('the %s books %s from night %i to %i: %i', async (account, slug, first, last, status) => {
  const stay = { classifiedUuid: findAd(slug)!.uuid, startedAt: inDays(first), endedAt: inDays(last) };
  expect((await as(account, '/api/v2/bookings', stay)).status).toBe(status);
});

// Bookings unknown to the member are left out before the filters count, so the answer is an empty
// list and not a refusal.
test('nobody lists another’s bookings', async () => {
  const { landlordUuid } = bookings[0];
  expect((await as('empty', `/api/v2/bookings?landlordUuid=${landlordUuid}`)).data).toEqual([]);
});

test('the seeded reminders wait until they are switched on', async () => {
  const read = async () => [
    (await as('member', '/vacation/public/booking_invite_tenant_notifications')).data.length,
    (await as('host', '/vacation/public/should_see_summer_2024_discount_promotion_entry_points')).data.data,
  ];
  expect(await read()).toEqual([0, null]);
  await sandbox.control('booking-reminders', { seededInvitations: true, summerDiscount: true });
  expect(await read()).toEqual([2, expect.objectContaining({ classifiedId: findAd(HOUSE)!.uuid })]);
});
