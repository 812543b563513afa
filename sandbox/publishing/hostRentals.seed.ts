/*
 * Seeds the `host` account with rentals, and one guest room, in different states: draft,
 * unpublished though paid for, unpaid and in moderation. Each row is built by spreading shared
 * parts, and what comes later in a row wins over what came before.
 */
import { addAds, findAd } from '@sandbox/ads/ads';
import type { AdRow } from '@sandbox/ads/adSeed';
import { amendSeed } from '@sandbox/kit/seeded';
import { STATES } from '@sandbox/members/seller.seed';
import { HOUSE } from '@sandbox/reviews/stays';

/**
 * Carries the words of the title "Bastide au milieu des lavandes" below, so a change of that title
 * concerns this constant too.
 */
export const UNPAID_RENTAL = 'bastide-au-milieu-des-lavandes';

/**
 * Spread first in each row, so that a row can still replace a value, as the guest room does with
 * its category.
 */
const rental = { account: 'host', category: 'vacations__rentals', nbPhotos: 3 } as const;

/**
 * Two sleeping places go with each bedroom: the villa's 3 bedrooms give 6. The price is written
 * twice because an edition reads `attributes.defaultPrice` before the price of the body.
 */
const stay = (propertyType: string, nbBedrooms: number, price: number) => ({
  price,
  attributes: {
    propertyType,
    residenceType: 'secondary',
    nbBedrooms,
    nbSleepingPlaces: nbBedrooms * 2,
    defaultPrice: price,
    defaultPriceType: 'day',
    defaultMinNights: 2,
    equipments: ['freeWifi', 'bedding'],
  },
});

/**
 * The three statuses go together: they are the ones that a draft made through the API starts with.
 */
const draft: Partial<AdRow> = {
  status: 'draft',
  publicationStatus: { type: 'draft' },
  moderationStatus: { type: 'pending' },
  nbVisits: 0,
};

// Each opens otherwise in the creation flow. The published one without online booking is the chalet of the main seed.
addAds(() => [
  {
    ...rental,
    ...draft,
    ...stay('apartment', 1, 95),
    place: 'bordeaux',
    title: 'Pied-à-terre aux Chartrons',
    description: 'Une chambre sous les toits, à deux rues des quais et du marché.',
  },
  {
    ...rental,
    ...draft,
    ...stay('villa', 3, 290),
    place: 'biarritz',
    title: 'Villa basque sous les pins',
    description: 'Trois chambres, une terrasse à l’ombre et le golf au bout du chemin.',
    mustHaveSecureBooking: true,
    secureBookingActivated: true,
  },
  {
    ...rental,
    ...stay('chalet', 2, 160),
    place: 'megeve',
    title: 'Mazot rénové face aux alpages',
    description: 'Tout en vieux bois, avec son poêle et les sentiers devant la porte.',
    status: 'unpublished',
    publicationStatus: { type: 'unpublished' },
    paymentStatus: { type: 'paid' },
  },
  {
    ...rental,
    ...STATES.unpaid,
    ...stay('home', 3, 210),
    place: { city: 'Valensole', zip: '04210', country: 'FR', latitude: 43.8376, longitude: 5.9838 },
    title: 'Bastide au milieu des lavandes',
    description: 'Des murs épais, une treille pour déjeuner et le plateau à perte de vue.',
  },
  {
    ...rental,
    ...STATES.inModeration,
    ...stay('apartment', 1, 80),
    place: { city: 'La Rochelle', zip: '17000', country: 'FR', latitude: 46.1581, longitude: -1.1522 },
    title: 'Studio sur le vieux port',
    description: 'Deux fenêtres sur les tours, et les bateaux pour Ré au pied de l’immeuble.',
    paymentStatus: { type: 'paid' },
  },
  {
    ...rental,
    ...STATES.unpaid,
    category: 'vacations__guest_rooms',
    place: { city: 'Valensole', zip: '04210', country: 'FR', latitude: 43.8376, longitude: 5.9838 },
    title: 'Chambre au-dessus du moulin',
    description: 'Une entrée à part, le bruit de l’eau et le petit déjeuner sous la treille.',
    price: 90,
    attributes: { propertyType: 'home', nbBedrooms: 1, nbSleepingPlaces: 2, equipments: ['bedding'] },
  },
]);

// The assertion expects the ad of `HOUSE` to be seeded by the time this runs. If it were missing,
// the assignment would throw.
amendSeed(() => (findAd(HOUSE)!.nbMessages = 9));
