import type { BookingResponse } from './Booking';
import { isCurrentBookingsFilter, toBookingFiltersResponse, type BookingFilters } from './BookingFilters';
import { normalizeBooking, toBookingResponse } from './normalizeBooking';

// Late in the evening, when Greenwich is already in the 11th.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 6, 10, 23) }));
afterEach(() => jest.useRealTimers());

const read = (fields: object) => normalizeBooking({ uuid: 'b', status: 'sent', ...fields } as BookingResponse);

test.each([
  ['approved', '2024-07-11', '2024-07-13', 'approvedUpcoming'],
  ['approved', '2024-07-10', '2024-07-13', 'approvedInProgress'],
  // A moment of the 10th, whatever its text says; then the 11th itself, which the service's clock begins on the 10th.
  ['approved', new Date(2024, 6, 10, 22).toISOString(), '2024-07-13', 'approvedInProgress'],
  ['approved', '2024-07-11T00:00:00+00:00', '2024-07-13T00:00:00+00:00', 'approvedUpcoming'],
  ['approved', '2024-07-05', '2024-07-09', 'approvedInProgress'],
  ['approved', '2024-07-05', '2024-07-08', 'approvedFinished'],
  ['paid', '2024-07-11', '2024-07-13', 'paidUpcoming'],
  ['expired', '2024-07-11', '2024-07-13', 'expired'],
  ['paid', 'soon', 'later', 'draft'],
  ['paid', null, null, 'draft'],
])('%s, with nights from %s to %s, is %s', (status, startedAt, endedAt, expected) => {
  expect(read({ status, startedAt, endedAt }).status).toBe(expected);
});

test.each([
  [{}, 'sent'],
  [{ approvedAt: 'a' }, 'approvedUpcoming'],
  [{ approvedAt: 'a', paidAt: 'b' }, 'paidUpcoming'],
  [{ approvedAt: 'a', paidAt: 'b', declinedAt: 'c' }, 'declined'],
  [{ approvedAt: 'a', declinedAt: 'c', canceledAt: 'd' }, 'canceled'],
])('a booking of an unheard-of status that has taken the steps %j is %s', (steps, expected) => {
  const stay = { startedAt: '2024-07-11', endedAt: '2024-07-13' };
  expect(['unknown', 'on_hold'].map((status) => read({ ...stay, ...steps, status }).status)).toEqual([
    expected,
    expected,
  ]);
});

test.each([
  ['2024-07-10', new Date(2024, 6, 11)],
  // That night has 25 hours.
  ['2024-11-03', new Date(2024, 10, 4)],
  // By the service's clock, both are another day somewhere.
  ['2024-12-31T00:00:00+01:00', new Date(2025, 0, 1)],
  ['2024-12-31T12:00:00+00:00', new Date(2025, 0, 1)],
])('after the night of %s the guest leaves the next day', (endedAt, departure) => {
  expect(read({ endedAt }).endedAt).toBe(departure.toISOString());
});

test.each([
  ['price_error', 'price_error', 'price_error'],
  ['no_trust', 'default', undefined],
  ['default', undefined, undefined],
  [null, undefined, undefined],
])('the reason %s is read as %s and written as %s', (declineType, held, written) => {
  const booking = read({ declineType });
  expect([booking.declineType, toBookingResponse(booking).declineType]).toEqual([held, written]);
});

test('a price is held in units, less its discounts, and goes back as it came, without ad or parties', () => {
  const run = { startedAt: 'a', endedAt: 'b', discountAmount100: 1000, discountPercentage100: 1111 };
  const rates = { depositPercentage: 30, feesPercentage: 3, totalDiscountAmount100: 2000 };
  const paymentSummary = {
    ...rates,
    amountDetails: [{ ...run, price100: 8029, splittable: true }],
    totalAmount100: 16_540,
    feesAmount100: 482,
    depositAmount100: 4817,
    depositTotalAmount100: 5299,
    balanceAmount100: 11_241,
  };
  const booking = read({ paymentSummary, classified: { uuid: 'ad' }, landlord: { uuid: 'host' } });

  expect(booking.paymentSummary).toEqual({
    ...rates,
    amountDetails: [{ ...run, price: 80.29, isSplittable: true, isAvailable: true }],
    total: 165.4,
    fees: 4.82,
    deposit: 48.17,
    depositTotal: 52.99,
    balance: 112.41,
  });
  expect(toBookingResponse(booking)).toEqual({ uuid: 'b', status: 'sent', paymentSummary });
});

test.each<[BookingFilters, object]>([
  [{ conversationId: ['a', 'b'] }, { status: [], conversationId: ['a', 'b'] }],
  [
    { status: ['approvedInProgress', 'approvedUpcoming'] },
    { status: ['approved'], 'startedAt[strictly_after]': '2024-07-10' },
  ],
  [
    { status: ['paidInProgress'] },
    { status: ['paid'], 'startedAt[before]': '2024-07-10', 'endedAt[after]': '2024-07-09' },
  ],
  [
    { status: ['approvedFinished', 'paidFinished'] },
    { status: ['approved', 'paid'], 'endedAt[strictly_before]': '2024-07-09' },
  ],
])('the filter %j is asked as %j', (filters, query) => {
  expect(toBookingFiltersResponse(filters)).toEqual(query);
});

test.each<[BookingFilters, boolean]>([
  [{}, true],
  [{ status: ['draft', 'sent'], landlordUuid: ['host'], uuid: 'b' }, true],
  [{ landlordUuid: 'host-2' }, false],
  [{ classifiedUuid: undefined }, false],
  [{ status: ['sent'], uuid: 'c' }, false],
])('a held booking matches %j: %s', (filters, expected) => {
  expect(isCurrentBookingsFilter(read({ landlord: { uuid: 'host' } }), filters)).toBe(expected);
});
