/*
 * Seeds a question about the mill that still awaits its host, with the conversation it was asked
 * in, and a house for sale that has used up its scouting contacts. The identifiers are exported so
 * that other code can point at these records.
 */
import { addAds, findAd } from '@sandbox/ads/ads';
import { usedOptions } from '@sandbox/ads/paidServices';
import '@sandbox/bookings/bookings.seed';
import { SMALL_RENTALS } from '@sandbox/bookings/rentals.seed';
import { inDays } from '@sandbox/calendars/calendars';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { addRows, amendSeed } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { seedConversation } from '@sandbox/messaging/seedConversation';
import { questions } from './questions';

export const OPEN_QUESTION = uuidOf('question about the mill');

/** A private sale that three professionals have already written about. */
export const SCOUTED_SALE = 'maison-de-bourg-avec-son-atelier';

amendSeed(() => {
  // The conversation comes first because the question borrows its id, its ad and its first
  // participant, who is the asker.
  const { id, adUuid, between } = seedConversation({
    between: ['member', 'host'],
    ad: SMALL_RENTALS.mill,
    flag: 'vacation_question',
    lines: [[0, 0.6, 'Bonjour Antoine, le moulin serait-il libre ces quatre nuits ? Nous serions deux.']],
  });
  // Arrival on day 30 and departure on day 34 make the four nights that the message speaks of.
  const stay = { start: inDays(30), end: inDays(34) };
  questions.push({
    id: OPEN_QUESTION,
    adUuid: adUuid!,
    askerUuid: between[0],
    conversationId: id,
    topic: 'calendar',
    ...stay,
  });
});

addAds(() => [
  {
    account: 'thomas-martin',
    slug: SCOUTED_SALE,
    category: 'realestate__sale',
    place: { city: 'Semur-en-Auxois', zip: '21140', country: 'FR', latitude: 47.4906, longitude: 4.3339 },
    title: 'Maison de bourg avec son atelier',
    description: 'Quatre pièces sur deux niveaux, un atelier sous verrière et un jardin de curé.',
    price: 164000,
    nbPhotos: 3,
    hoursAgo: 483.37,
    attributes: { propertyType: 'home', nbPieces: 4, nbSquareMeters: 110, dpe: 'D', ges: 'C' },
  },
]);

// Three rows reach the limit that the scouting route checks, so a further professional is refused.
// The lookup relies on the ad above being in place when this callback runs.
addRows(usedOptions, () =>
  [18, 12, 5].map((days) => ({
    adUuid: findAd(SCOUTED_SALE)!.uuid,
    type: 'real_estate_scouting',
    createdAt: daysAgo(days),
  })),
);
