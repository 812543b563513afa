import { addAds, findAd } from '@sandbox/ads/ads';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { amendSeed } from '@sandbox/kit/seeded';
import { places } from '@sandbox/places/places';
import { CHALET, HOUSE } from '@sandbox/reviews/stays';
import { calendarOf, inDays, type Period } from './calendars';

export const CABIN = 'cabane-de-pecheur-sur-le-port';

addAds(() => [
  {
    account: 'host',
    category: 'vacations__rentals',
    // Away from the house, whose marker it would hide at any zoom.
    place: { ...places.biarritz, latitude: 43.4716, longitude: -1.5641 },
    title: 'Cabane de pêcheur sur le port',
    description: 'Une chambre, des volets verts et les bateaux sous la fenêtre. Idéale à deux.',
    price: 110,
    nbPhotos: 4,
    secureBookingActivated: true,
    approvalTime: 48 * 3600,
    attributes: {
      propertyType: 'home',
      residenceType: 'secondary',
      nbBedrooms: 1,
      nbSleepingPlaces: 2,
      nbSquareMeters: 34,
      defaultPrice: 110,
      defaultPriceType: 'day',
      defaultMinNights: 2,
      arrivalTime: '15:00:00',
      departureTime: '11:00:00',
      equipments: ['freeWifi', 'bedding', 'towels'],
    },
  },
]);

/** The first and last nights, in days from today. */
type PeriodRow = [first: number, last: number, rules: Omit<Period, 'first' | 'last'>];

const CLOSED = { isClosed: true };

// prettier-ignore
const SEED: [slug: string, updatedDaysAgo: number, periods: PeriodRow[]][] = [
  [HOUSE, 3, [[10, 14, CLOSED], [24, 37, { discountPercentage: 15 }], [45, 58, { price100: 28_500, minNights: 5 }], [70, 76, CLOSED]]],
  [CHALET, 75, [[0, 400, { changeoverDay: 6 }], [30, 43, CLOSED], [60, 90, { price100: 45_000 }]]],
  [CABIN, 40, [[5, 7, CLOSED], [20, 20, { price100: 8550 }]]],
];

amendSeed(() => {
  for (const [slug, updatedDaysAgo, periods] of SEED) {
    Object.assign(calendarOf(findAd(slug)!), {
      updatedAt: daysAgo(updatedDaysAgo),
      periods: periods.map(([first, last, rules]) => ({ first: inDays(first), last: inDays(last), ...rules })),
    });
  }
});
