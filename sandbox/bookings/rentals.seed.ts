import { addAds, findAd } from '@sandbox/ads/ads';
import { calendarOf, inDays } from '@sandbox/calendars/calendars';
import { amendSeed } from '@sandbox/kit/seeded';

export const VILLA = 'villa-de-bois-entre-bassin-et-ocean';
export const COTTAGE = 'bergerie-au-bout-du-chemin';
export const PAUSED = 'longere-pres-des-marais-salants';

/** A member has one conversation about an ad, and its card tells of the latest booking: each card needs its rental. */
export const SMALL_RENTALS = {
  mill: 'moulin-au-fil-de-la-dronne',
  barn: 'grange-face-aux-volcans',
  lodge: 'loge-de-vigne-sur-le-coteau',
  dovecote: 'pigeonnier-du-causse',
};

const rental = {
  account: 'host',
  category: 'vacations__rentals',
  secureBookingActivated: true,
  approvalTime: 72 * 3600,
} as const;

const stay = (propertyType: string, nbBedrooms: number, price: number, more: object = {}) => ({
  price,
  attributes: {
    propertyType,
    nbBedrooms,
    nbSleepingPlaces: nbBedrooms * 2,
    defaultPrice: price,
    defaultPriceType: 'day',
    defaultMinNights: 2,
    ...more,
  },
});

const town = (city: string, zip: string, latitude: number, longitude: number) => ({
  city,
  zip,
  country: 'FR',
  latitude,
  longitude,
});

const AMENITIES = ['freeWifi', 'swimmingPool', 'garden', 'balcony', 'airConditioning', 'washingMachine', 'dryer'];
const SERVICES = ['petsAllowed', 'bedding', 'towels', 'cleaning', 'pmrAccess', 'freeParking'];

// One has all that a rental's screen can show, one the least, and one is paused.
addAds(() => [
  {
    ...rental,
    ...stay('villa', 4, 320, {
      residenceType: 'secondary',
      nbSquareMeters: 180,
      arrivalTime: '16:30:00',
      departureTime: '10:00:00',
      registrationNumber: '33236000412KD',
      equipments: [...AMENITIES, ...SERVICES],
    }),
    slug: VILLA,
    place: town('Lège-Cap-Ferret', '33970', 44.6412, -1.2486),
    title: 'Villa de bois entre bassin et océan',
    description: [
      'Une maison de plain-pied sous les pins, à dix minutes à vélo de la plage et du marché. Le séjour s’ouvre tout entier sur la terrasse et sa piscine chauffée.',
      'Quatre chambres, dont deux avec leur salle d’eau ; un dortoir fait le bonheur des enfants. La cuisine a de quoi recevoir dix personnes, plancha comprise.',
      'Six vélos vous attendent sous l’auvent, et nous laissons volontiers l’adresse de notre ostréiculteur.',
    ].join('\n\n'),
    nbPhotos: 8,
    hasSuperHost: true,
    urgent: true,
    advantage: 'exclusivity',
    older: { initialPrice: 400 },
  },
  {
    ...rental,
    ...stay('cottage', 1, 85),
    slug: COTTAGE,
    place: town('Florac', '48400', 44.3241, 3.5931),
    location: undefined,
    title: 'Bergerie au bout du chemin',
    description: 'Une pièce voûtée, un poêle et le silence.',
    nbPhotos: 0,
  },
  {
    ...rental,
    ...stay('home', 3, 145, { residenceType: 'primary', equipments: ['garden', 'freeWifi', 'freeParking'] }),
    slug: PAUSED,
    place: town('Guérande', '44350', 47.3281, -2.4292),
    title: 'Longère près des marais salants',
    description: 'Toit de chaume, grand jardin et la mer à un quart d’heure.',
    nbPhotos: 3,
    isBlockedUntilMessagesAnswered: true,
  },
]);

// prettier-ignore
const SMALL = [
  [SMALL_RENTALS.mill, 'Moulin au fil de la Dronne', 'Deux chambres au-dessus du bief, et une barque.', town('Brantôme', '24310', 45.3647, 0.6489), 130],
  [SMALL_RENTALS.barn, 'Grange face aux volcans', 'De la pierre, du bois, et les sentiers à la porte.', town('Salers', '15140', 45.1381, 2.4947), 105],
  [SMALL_RENTALS.lodge, 'Loge de vigne sur le coteau', 'Une petite maison de tuffeau au milieu des rangs.', town('Chinon', '37500', 47.1672, 0.2428), 95],
  [SMALL_RENTALS.dovecote, 'Pigeonnier du causse', 'Une pièce par étage, et le ciel le plus noir de France.', town('Gramat', '46500', 44.7797, 1.7231), 120],
] as const;

addAds(() =>
  SMALL.map(([slug, title, description, place, price], index) => ({
    ...rental,
    ...stay('home', 2, price),
    slug,
    title,
    description,
    place,
    nbPhotos: 3,
    hoursAgo: 961.37 + 25 * index,
  })),
);

amendSeed(() => calendarOf(findAd(COTTAGE)!).periods.push({ first: inDays(0), last: inDays(90), price100: 8550 }));
