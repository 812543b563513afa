/*
 * Answers the booking endpoints, and two control routes that create or advance bookings for a
 * scenario. A handler finds the member and the booking first, then applies the rules, and only
 * then changes the shared record in place, so a refusal leaves nothing half done. Looking a
 * booking up also marks overdue requests as expired, which is why the status checks come after the
 * lookup. Answers are built from the changed record, in the form meant for the member who asked.
 */
import type { Context } from 'hono';
import type { AccountName } from '@sandbox/accounts';
import { findAd } from '@sandbox/ads/ads';
import { canHost } from '@sandbox/ads/stays';
import { calendarOf, dayAfter, inDays } from '@sandbox/calendars/calendars';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { paged } from '@sandbox/kit/paged';
import { listOf } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { askedMember, memberOf } from '@sandbox/members/members';
import { HOUSE } from '@sandbox/reviews/stays';
import {
  askedBooking,
  bookableRental,
  demandFreeNights,
  demandSendable,
  isKnownTo,
  type Nights,
  nightsOf,
  refusal,
} from './bookingRules';
import { type Booking, bookings, currentBookings, findBooking, isAccepted } from './bookings';
import { draftOf, invite, sendDraft, summaryOf, takeStep } from './bookingSteps';
import { toWireBooking } from './toWireBooking';

const LONGEST_MESSAGE = 1000;

/**
 * What a guest may change on a draft. Anything else in the body, such as a status or an amount, is
 * ignored.
 */
const GUEST_FIELDS = [
  'tenantFirstname',
  'tenantLastname',
  'tenantEmail',
  'tenantPhoneNumber',
  'tenantMessage',
] as const;

const DECLINE_TYPES = [
  'calendar_not_up_to_date',
  'booked_on_other_platform',
  'min_night_rule_error',
  'only_saturday_to_saturday',
  'price_error',
  'booking_outside_qvl',
  'other',
  'vacation_not_match_tenant',
  'tenant_not_match_rental_rules',
  'no_trust',
];

/** By query parameter, the field that must be among its values. */
const FILTERS = {
  status: 'status',
  landlordUuid: 'landlordUuid',
  tenantUuid: 'tenantUuid',
  classifiedUuid: 'adUuid',
  conversationId: 'conversationId',
} as const;

/**
 * Days are "yyyy-MM-dd", so comparing texts compares dates. The plain names include the bound
 * itself: before 2030-07-10 keeps a stay on 2030-07-10, strictly_before drops it.
 */
const BOUNDS: Record<string, (day: string, bound: string) => boolean> = {
  before: (day, bound) => day <= bound,
  after: (day, bound) => day >= bound,
  strictly_before: (day, bound) => day < bound,
  strictly_after: (day, bound) => day > bound,
};

/**
 * All filters and bounds must hold at once. A parameter for which listOf gives no list lets every
 * booking through.
 */
const matches = (c: Context, booking: Booking) =>
  Object.entries(FILTERS).every(([name, field]) => listOf(c, name)?.includes(booking[field] ?? '') ?? true) &&
  (['startedAt', 'endedAt'] as const).every((field) =>
    Object.entries(BOUNDS).every(([name, holds]) => {
      // The bounds are written like startedAt[after]=2030-07-10, and one that is left out
      // restricts nothing.
      const bound = c.req.query(`${field}[${name}]`);
      return !bound || holds(booking[field], bound);
    }),
  );

function partyTo(c: Context) {
  const member = signedIn(c);
  const booking = askedBooking(c.req.param('uuid'), member);
  return {
    booking,
    isHost: member.uuid === booking.landlordUuid,
    // A function, so that the booking is turned into its wire form after the handler has changed
    // it.
    answer: () => c.json(toWireBooking(booking, member)),
  };
}

/**
 * The order decides the answer: a stranger is refused by partyTo, the guest gets 403, and the host
 * gets 409 for anything but a waiting request. One that ran out of time has already become
 * "expired" in the lookup.
 */
function hostOfRequest(c: Context) {
  const party = partyTo(c);
  if (!party.isHost) throw refusal(403, 'Seul le propriétaire peut répondre à une demande.');
  if (party.booking.status !== 'sent') throw refusal(409, 'Cette demande n’attend plus de réponse.');
  return party;
}

export default sandboxModule(({ api, control }) => {
  api.get('/v2/bookings', (c) => {
    const member = signedIn(c);
    const found = currentBookings().filter((booking) => isKnownTo(booking, member) && matches(c, booking));
    return paged(c, found, 30, (booking) => toWireBooking(booking, member));
  });

  // Must be registered before the route with :uuid, which would otherwise take
  // "compute_payment_summaries" for a booking's uuid.
  api.get('/v2/bookings/compute_payment_summaries', (c) => {
    signedIn(c);
    const { classifiedUuid, startedAt, endedAt } = c.req.query();
    return c.json([summaryOf(bookableRental(classifiedUuid), nightsOf(startedAt, endedAt))]);
  });

  api.get('/v2/bookings/:uuid', (c) => partyTo(c).answer());

  api.post('/v2/bookings', async (c) => {
    const guest = signedIn(c);
    const { classifiedUuid, startedAt, endedAt } = await bodyOf<Nights & { classifiedUuid: string }>(c);
    const ad = bookableRental(classifiedUuid);
    const nights = nightsOf(startedAt, endedAt);
    if (!guest.verifiedAt) throw refusal(403, 'Trouvez vos parrains pour pouvoir réserver.');
    if (guest.uuid === ad.owner.uuid) throw refusal(403, 'Vous ne pouvez pas réserver votre propre location.');
    demandFreeNights(ad, nights);
    // canHost wants the departure, hence the day after the last night.
    if (!canHost(ad, { arrival: nights.startedAt, departure: dayAfter(nights.endedAt) })) {
      throw refusal(422, 'Ce séjour ne respecte pas la durée minimum ou les jours d’arrivée de la location.');
    }

    const booking = draftOf(ad, guest, nights);
    // A plain draft takes no nights, so several guests may have one for the same dates. That is
    // why demandSendable looks for free nights again when one of them pays.
    bookings.push(booking);
    return c.json(toWireBooking(booking, guest), 201);
  });

  api.put('/v2/bookings/:uuid', async (c) => {
    const sent = await bodyOf<Booking>(c);
    // The booking is looked up after the body has been awaited. From here on nothing is awaited,
    // so no other request can change it between the checks and the writes.
    const { booking, isHost, answer } = partyTo(c);
    if (isHost) throw refusal(403, 'Seul le voyageur peut modifier sa demande.');
    demandSendable(booking);
    if ((sent.tenantMessage?.length ?? 0) > LONGEST_MESSAGE) {
      const tenantMessage = `Votre message ne doit pas dépasser ${LONGEST_MESSAGE} caractères.`;
      throw refusal(422, tenantMessage, { tenantMessage });
    }

    // A field sent as null is cleared, one that is absent from the body keeps its value.
    for (const field of GUEST_FIELDS) if (field in sent) booking[field] = sent[field] ?? undefined;
    booking.updatedAt = daysAgo(0);
    return answer();
  });

  api.post('/v2/bookings/:uuid/approve', (c) => {
    const { booking, answer } = hostOfRequest(c);
    takeStep(booking, 'approve');
    return answer();
  });

  api.post('/v2/bookings/:uuid/decline', async (c) => {
    const sent = await bodyOf<Booking & { markPeriodAsUnavailable: boolean }>(c);
    const { declineType = '', declineReason, markPeriodAsUnavailable } = sent;
    const { booking, answer } = hostOfRequest(c);
    // Comes before the step, so that a missing or unknown reason leaves the request waiting.
    if (!DECLINE_TYPES.includes(declineType)) throw refusal(422, 'Choisissez un motif de refus.');

    Object.assign(takeStep(booking, 'decline'), { declineType, declineReason });
    if (markPeriodAsUnavailable) {
      // Declining frees the nights, since takerOf passes over declined bookings. The closed period
      // keeps them from being booked again.
      const calendar = calendarOf(findAd(booking.adUuid)!);
      calendar.periods.push({ first: booking.startedAt, last: booking.endedAt, isClosed: true });
      calendar.updatedAt = daysAgo(0);
    }
    return answer();
  });

  api.post('/v2/bookings/:uuid/cancel', (c) => {
    const { booking, isHost, answer } = partyTo(c);
    // Either party may cancel an accepted stay until the day before it starts; on the day of
    // arrival it is too late. A request still waiting can be withdrawn by its guest only, as the
    // host declines instead.
    const isAhead = isAccepted(booking) && booking.startedAt > inDays(0);
    const isOwnRequest = booking.status === 'sent' && !isHost;
    if (!isAhead && !isOwnRequest) throw refusal(409, 'Cette réservation ne peut pas être annulée.');
    takeStep(booking, 'cancel');
    return answer();
  });

  api.post('/v2/booking_invite', async (c) => {
    const host = signedIn(c);
    const sent = await bodyOf<Record<'classifiedId' | 'start' | 'end' | 'tenantId', string>>(c);
    const ad = bookableRental(sent.classifiedId);
    if (ad.owner.uuid !== host.uuid) throw refusal(403, 'Cette location n’est pas la vôtre.');
    const { uuid } = invite(ad, askedMember(sent.tenantId), nightsOf(sent.start, sent.end));
    return c.json({ ...sent, id: uuid }, 201);
  });

  control.post('/bookings', async (c) => {
    const { account = 'member', count = 1 } = await bodyOf<{ account: AccountName; count: number }>(c);
    // The host can't be the guest of his own house, so another member takes his place.
    const guest = memberOf(account === 'host' ? 'english' : account);
    for (let made = 0; made < count; made++) {
      // One week each, long before the seeded stays.
      const daysBack = 800 + bookings.length * 7;
      // Each push makes the list longer, which moves the next stay a week further back. With 40
      // bookings the nights run from day -1080 to -1074, and the next stay from -1087 to -1081, so
      // they never overlap.
      const nights = { startedAt: inDays(-daysBack), endedAt: inDays(6 - daysBack) };
      const at = daysAgo(daysBack + 30);
      const booking = draftOf(findAd(HOUSE)!, guest, nights, at);
      for (const step of ['send', 'approve', 'pay'] as const) takeStep(booking, step, at);
      bookings.push(booking);
    }
    return c.body(null, 204);
  });

  control.post('/bookings/:uuid/:event{send|expire}', (c) => {
    const booking = findBooking(c.req.param('uuid'));
    if (!booking) throw refusal(404, 'Cette réservation n’existe pas.');
    // Expiring sets the limit to now, which already counts as past. A request then turns "expired"
    // at the next lookup, while an invitation stays a draft that no longer holds its nights.
    if (c.req.param('event') === 'send') sendDraft(booking);
    else booking[booking.status === 'draft' ? 'inviteExpiresAt' : 'expiredAt'] = daysAgo(0);
    return c.body(null, 204);
  });
});
