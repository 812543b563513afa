/*
 * Fills the shared list with stays whose dates are counted from today, so that they keep their
 * place around the present. Each row is built with the same draft and step functions as the
 * endpoints use, but without their rules, so the rows themselves must be plausible and must not
 * overlap on a rental. Fields given in a row are written last and win over what the steps wrote.
 * Once the rows exist, the bookings that have a conversation are told of in the order of their
 * creation.
 */
import { findAd } from '@sandbox/ads/ads';
import { inDays } from '@sandbox/calendars/calendars';
import { CABIN } from '@sandbox/calendars/calendars.seed';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { addRows, amendSeed } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { findMember, memberUuid } from '@sandbox/members/members';
import { conversationIdOf } from '@sandbox/messaging/conversations';
import { markRead } from '@sandbox/messaging/seedConversation';
import { CHALET, HOUSE } from '@sandbox/reviews/stays';
import { type Booking, bookings, bookingUuid } from './bookings';
import { draftOf, type StepName, takeStep } from './bookingSteps';
import { COTTAGE, SMALL_RENTALS, VILLA } from './rentals.seed';
import { tellOfBooking } from './tellOfBooking';

/** The arrival is in days from today; each step, in their order, was taken so many days ago. */
type Row = [
  ad: string,
  arrival: number,
  nbNights: number,
  steps: Partial<Record<'create' | StepName, number>>,
  fields?: Partial<Booking> & { guest?: string },
];

/** A stay that was booked a month ahead, and paid to the host the day after the arrival. */
const stayed = (ad: string, arrival: number, nbNights: number, guest?: string): Row => [
  ad,
  arrival,
  nbNights,
  { send: 31 - arrival, approve: 30.5 - arrival, pay: -1 - arrival },
  { guest },
];

// The member's, unless a guest is named. All are the host's.
// prettier-ignore
const SEED = {
  invitation: [VILLA, 40, 5, { invite: 0.75 }],
  laterInvitation: [COTTAGE, 50, 3, { invite: 0.1 }],
  draft: [CABIN, 19, 3, { create: 0.1 }],
  olderDraft: [VILLA, 120, 4, { create: 6 }],
  sent: [HOUSE, 35, 5, { send: 0.2 }, { tenantMessage: 'Bonjour Antoine, nous serions quatre, dont deux enfants. Pourrions-nous arriver vers 19 h ?' }],
  sentEarlier: [COTTAGE, 60, 3, { send: 2.6 }],
  approvedUpcoming: [HOUSE, 17, 4, { send: 21, approve: 20.5 }, { tenantMessage: 'Nous avons hâte de revenir !' }],
  approvedFarAhead: [VILLA, 90, 7, { send: 5, approve: 4 }],
  paidUpcoming: [COTTAGE, 12, 3, { send: 45, approve: 44, pay: 2 }],
  approvedInProgress: [COTTAGE, 0, 3, { send: 18, approve: 17.5 }],
  paidInProgress: stayed(VILLA, -3, 7),
  overduePayout: [CABIN, -22, 4, { send: 60, approve: 59 }],
  unreviewed: stayed(HOUSE, -7, 4),
  reviewedByTenant: stayed(CHALET, -10, 7),
  reviewedByBoth: stayed(HOUSE, -14, 4),
  tooOld: stayed(CHALET, -47, 7),
  canceledEarly: [HOUSE, 80, 5, { send: 15, approve: 14, cancel: 2 }],
  canceledLate: [CABIN, 9, 3, { send: 30, approve: 29.5, cancel: 1 }],
  declinedWithWords: [VILLA, 25, 4, { send: 4, decline: 3.5 }, { declineType: 'other', declineReason: 'La piscine sera en travaux cette semaine-là.' }],
  declinedUnoffered: [CABIN, 33, 2, { send: 9, decline: 8 }, { declineType: 'vacation_not_match_tenant' }],
  declinedForDates: [HOUSE, 11, 3, { send: 13, decline: 12.5 }, { declineType: 'calendar_not_up_to_date' }],
  expired: [HOUSE, 62, 4, { send: 8 }, { status: 'expired' }],
  expiredAlone: [SMALL_RENTALS.barn, 100, 3, { send: 14 }, { status: 'expired' }],
  upcomingAlone: [SMALL_RENTALS.lodge, 110, 3, { send: 16, approve: 15.5 }],
  expiredInvitationAlone: [SMALL_RENTALS.dovecote, 130, 4, { invite: 12 }],
  withoutAdOrPrice: [HOUSE, -700, 7, { send: 760, approve: 759, pay: 699 }, { adUuid: uuidOf('ad of long ago'), paymentSummary: undefined }],

  expiredInvitation: [CABIN, 44, 3, { invite: 3 }, { guest: 'english' }],
  sentByNeighbour: [VILLA, 70, 7, { send: 1 }, { guest: 'yasmine-benali', tenantMessage: 'Bonjour, la piscine est-elle clôturée ? Notre dernier a trois ans.' }],
  approvedForNeighbour: [CABIN, 26, 3, { send: 10, approve: 9.8 }, { guest: 'thomas-martin' }],
  canceledByNeighbour: [VILLA, 55, 3, { send: 7, cancel: 6.5 }, { guest: 'marc-dubois' }],
} satisfies Record<string, Row>;

/**
 * These have no name for tests to use. Their uuid comes from the rental and the arrival, so that
 * pair must be unique. The stays at the house adjoin without overlapping: the one from day -36
 * ends on night -30, and the next runs from -29 to -16.
 */
const PAST_GUESTS = [
  stayed(HOUSE, -29, 14, 'elise-fournier'),
  stayed(HOUSE, -36, 7, 'marc-dubois'),
  stayed(VILLA, -58, 7, 'charlotte-marquet'),
  stayed(HOUSE, -84, 7, 'yasmine-benali'),
  stayed(CABIN, -101, 2, 'julien-marty'),
  stayed(CHALET, -139, 7, 'thomas-martin'),
  stayed(HOUSE, -409, 7, 'pierre-martel'),
  stayed(CHALET, -629, 7, 'claire-marchand'),
];

/**
 * SEED is checked with "satisfies", which keeps its literal keys, so a misspelt name fails to
 * compile.
 */
export type BookingName = keyof typeof SEED;

export const seededBookingUuid: (name: BookingName) => string = bookingUuid;

function seedBooking(name: string, [slug, arrival, nbNights, steps, { guest = 'member', ...fields } = {}]: Row) {
  const ad = findAd(slug)!;
  // The arrival night counts: 5 nights from day 40 end on night 44.
  const nights = { startedAt: inDays(arrival), endedAt: inDays(arrival + nbNights - 1) };
  // The booking was created at its earliest step, which is the largest number of days ago: send 21
  // and approve 20.5 give 21. "create" serves only this purpose, for drafts on which no step was
  // taken.
  const booking = draftOf(ad, findMember(memberUuid(guest))!, nights, daysAgo(Math.max(...Object.values(steps))));
  // Steps run in the order in which the row lists them, and each overwrites the status and
  // updatedAt of the one before. The ad goes along for its approvalTime.
  for (const [step, days] of Object.entries(steps)) {
    if (step !== 'create') takeStep(booking, step as StepName, daysAgo(days), ad);
  }
  // Comes after the steps, so that a row can set "expired", for which there is no step, or remove
  // the price. The uuid made from the name replaces the random one, and is how seededBookingUuid
  // leads to this booking.
  const { tenantUuid, landlordUuid, adUuid } = Object.assign(booking, fields, { uuid: bookingUuid(name) });
  // The steps worked out the id before the row's fields could replace adUuid, so it is made anew.
  // A booking that has none, such as a plain draft, stays without.
  booking.conversationId &&= conversationIdOf([tenantUuid, landlordUuid], adUuid);
  return booking;
}

addRows(bookings, () => [
  ...Object.entries<Row>(SEED).map(([name, row]) => seedBooking(name, row)),
  ...PAST_GUESTS.map((row) => seedBooking(`${row[0]} ${row[1]}`, row)),
]);

amendSeed(() => {
  // Bookings without a conversation are those the host doesn't know of. The filter also makes a
  // new array, so the sort below leaves the shared list in its order.
  const told = bookings.filter(({ conversationId }) => conversationId);
  for (const booking of told.sort((a, b) => a.createdAt.localeCompare(b.createdAt))) {
    // The number passed on below is 2 for a waiting request with a message, 1 for one without, and
    // 0 for any other booking.
    const conversation = tellOfBooking(booking, booking.createdAt);
    // The host has yet to read the requests that wait for him.
    markRead(conversation, booking.status === 'sent' ? 1 + Number(!!booking.tenantMessage) : 0);
  }
});
