/*
 * Creates bookings and moves them from one state to the next. A draft gets its price when it is
 * built, and takeStep then merges into it whatever the matching entry of STEPS returns. Those
 * parts check nothing; sendDraft and invite put the checks in front of them and tell of the
 * booking afterwards. Records are changed in place, so one that is already in the shared list
 * needs no storing again, while a new draft must be pushed by whoever made it.
 */
import { randomUUID } from 'node:crypto';
import type { Ad } from '@sandbox/ads/Ad';
import { dayAfter, noonOf } from '@sandbox/calendars/calendars';
import { priceOfStay } from '@sandbox/calendars/priceOfStay';
import { daysAgo } from '@sandbox/kit/daysAgo';
import type { Member } from '@sandbox/members/Member';
import { conversationIdOf, demandReachable } from '@sandbox/messaging/conversations';
import { demandFreeNights, demandSendable, type Nights, refusal } from './bookingRules';
import { type Booking, bookings } from './bookings';
import { tellOfBooking } from './tellOfBooking';

const TWO_DAYS = 48 * 3600;

const later = (time: string, seconds: number) => new Date(Date.parse(time) + seconds * 1000).toISOString();

/** Unlike a quote's, a booking's runs end on their last night. */
export function summaryOf(ad: Ad, { startedAt, endedAt }: Nights) {
  // Pricing takes the day of departure, a booking keeps its last night: nights 10 to 12 are priced
  // up to day 13.
  const { runs, amounts } = priceOfStay(ad, startedAt, dayAfter(endedAt));
  // The percentage is in hundredths and relates to the price before the discount: 9000 left after
  // 1000 off gives 1000, which is 10%. A discount of 0 skips the division.
  const amountDetails = runs.map(({ firstNight, lastNight, price100, discount100 }) => ({
    startedAt: noonOf(firstNight),
    endedAt: noonOf(lastNight),
    price100,
    splittable: true,
    discountAmount100: discount100,
    discountPercentage100: discount100 && Math.round((discount100 * 10_000) / (price100 + discount100)),
  }));
  return { ...amounts, amountDetails };
}

/** It is neither checked nor stored. */
export const draftOf = (ad: Ad, tenant: Member, nights: Nights, at = daysAgo(0)): Booking => ({
  uuid: randomUUID(),
  status: 'draft',
  adUuid: ad.uuid,
  landlordUuid: ad.owner.uuid,
  tenantUuid: tenant.uuid,
  ...nights,
  paymentSummary: summaryOf(ad, nights),
  createdAt: at,
  updatedAt: at,
  tenantFirstname: tenant.firstName,
  tenantLastname: tenant.lastName,
  tenantEmail: tenant.email,
  tenantPhoneNumber: tenant.cellphone,
});

const conversationOf = ({ tenantUuid, landlordUuid, adUuid }: Booking) =>
  conversationIdOf([tenantUuid, landlordUuid], adUuid);

type Step = (booking: Booking, at: string, ad?: Ad) => Partial<Booking>;

/** What each step writes, for the endpoints and the seed alike. */
const STEPS = {
  invite: (booking, at) => ({ inviteExpiresAt: later(at, TWO_DAYS), conversationId: conversationOf(booking) }),
  // The host has the ad's approvalTime in seconds to answer, or two days when there is none or no
  // ad was passed.
  send: (booking, at, ad) => ({
    status: 'sent',
    sentAt: at,
    expiredAt: later(at, ad?.approvalTime ?? TWO_DAYS),
    payLandlordAt: noonOf(dayAfter(booking.startedAt)),
    conversationId: conversationOf(booking),
  }),
  approve: (_, at) => ({ status: 'approved', approvedAt: at }),
  // Replaces the payout time that the send step had planned for noon on the day after arrival.
  pay: (_, at) => ({ status: 'paid', paidAt: at, payLandlordAt: at }),
  cancel: (_, at) => ({ status: 'canceled', canceledAt: at }),
  decline: (_, at) => ({ status: 'declined', declinedAt: at }),
} satisfies Record<string, Step>;

export type StepName = keyof typeof STEPS;

/** Checks nothing. */
export const takeStep = (booking: Booking, step: StepName, at = daysAgo(0), ad?: Ad): Booking =>
  Object.assign(booking, STEPS[step](booking, at, ad), { updatedAt: at });

/** The guest has paid: the host gets the request, and its nights are taken. Throws the refusal otherwise. */
export function sendDraft(booking: Booking) {
  // Both demands come before the step, so a refusal leaves the draft as it was.
  const ad = demandSendable(booking);
  demandReachable(booking.tenantUuid, booking.landlordUuid);
  tellOfBooking(takeStep(booking, 'send', daysAgo(0), ad));
  return booking;
}

/** Holds free nights for a member for two days. The host may waive their own minimum stay. */
export function invite(ad: Ad, tenant: Member, nights: Nights) {
  if (tenant.uuid === ad.owner.uuid) throw refusal(422, 'Vous ne pouvez pas vous inviter vous-même.');
  demandFreeNights(ad, nights);
  // The status stays "draft"; it is the unexpired inviteExpiresAt that makes takerOf count these
  // nights as taken.
  const booking = takeStep(draftOf(ad, tenant, nights), 'invite');
  bookings.push(booking);
  tellOfBooking(booking);
  return booking;
}
