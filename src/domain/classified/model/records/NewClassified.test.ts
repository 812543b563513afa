/*
 * Checks the conversions between the service's form of an ad, the flat record of the app and the
 * older record of cards. One full sample, `wire`, is read, written back and turned into a card, so
 * the three directions are held to the same values. Smaller tables cover empty, null and unknown
 * input. Together they fix what may get lost on a round trip and what may not.
 */
import type { AttributesResponse } from '../attributes/ClassifiedAttributes';
import type { ClassifiedForm, NewClassifiedResponse } from './NewClassified';
import { normalizeNewClassifiedResponse as normalize } from './normalizeNewClassifiedResponse';
import { toClassified } from './toClassified';
import { toNewClassifiedResponse } from './toNewClassifiedResponse';

/**
 * Passing through JSON drops the fields that are undefined, so the tests compare the body as the
 * service would receive it.
 */
const sent = (ad: ClassifiedForm) => JSON.parse(JSON.stringify(toNewClassifiedResponse(ad)));

// `Required`: an attribute that is added to the type has to make this trip too.
// prettier-ignore
const attributes: Required<Omit<AttributesResponse, 'defaultMinNights'>> = {
  nbPieces: 4, nbRooms: 3, nbBedrooms: 2, nbSquareMeters: 98.5, dpe: 'C', ges: 'B', dpeDate: '>30-06-2021',
  feeSchedule: '', openToAgencyCalls: false, openToRoomates: true, rentalCharge: 0, rentalContractType: 'sublease',
  rentalAvailabilityDate: '2030-09-01', isInvestorEligible: true, realEstateCompany: { name: 'Bâtir' },
  listings: [{ typeLabel: 'T2', price: '210000', currency: 'EUR', squareMeter: 44 }], nbSleepingPlaces: 6,
  arrivalTime: '16:00:00', departureTime: '10:00:00', defaultPrice: 120, defaultPriceType: 'day',
  registrationNumber: '52749', birthday: '2001-02-03', eventDate: '2030-06-21', nbChildren: 2, nbGuests: 80,
  nbPlaces: 3, nbTickets: 2, nbKilometers: 86000, yearOfCirculation: 2018, purchaseYear: 2021, size: '38',
  brellanNetworkNotificationEnabled: false, businessSector: 'energy', contractType: 'seasonal', educationLevel: 'bac',
  minimumExperience: 'one_to_two_years', workingTimeType: 'part_time', propertyType: 'studio',
  residenceType: 'secondary', equipments: ['garden', 'bedding'], furnished: false,
};

/**
 * Values such as `rentalCharge: 0`, `furnished: false` and the empty `feeSchedule` are there on
 * purpose for the round trip: a mapper that tested for truthiness would drop them.
 */
const wire: NewClassifiedResponse = {
  uuid: 'u',
  slug: 's',
  profileId: 'p',
  description: ' Calme. ',
  attributes,
  advantage: null,
  price: 2558,
  currency: 'CHF',
  photos: ['a.jpg', 'b.jpg'],
  city: 'Lyon',
  zip: '69006',
  location: {
    address: '69006 Lyon',
    latitude: 45.7,
    longitude: 4.8,
    osmId: 1725834287,
    placeId: 'g',
    countryCode: 'FR',
  },
  displayDate: '2023-11-14T15:16:03+01:00',
  tenantPack: { startDate: '2023-11-14T00:00:00+00:00', endDate: '2023-11-16T00:00:00+00:00' },
  ownerType: 'pro',
  status: 'waiting_for_payment',
  publicationStatus: { type: 'pending', context: { removedReason: 'subscriptionQuotaReached' } },
  moderationStatus: { type: 'approved' },
  paymentStatus: { type: 'unpaid' },
  visibility: ['public', 'members'],
  anonymous: false,
  favorite: true,
  phoneNumberHidden: true,
  pro: true,
  secureBookingActivated: false,
  smsNotificationEnabled: true,
  urgent: false,
};

describe('reading an ad', () => {
  test('lifts, renames and converts, and keeps nothing under the service’s names', () => {
    const ad = normalize(wire);
    // The numeric `osmId` becomes a text id, the number 2558 a text amount paired with its
    // currency, and city and postal code move from the ad into its location.
    expect(ad).toMatchObject({
      profileId: 'p',
      nbPieces: 4,
      isFurnished: false,
      advantage: 'none',
      price: { price: '2558', currency: 'CHF' },
      photos: [{ uri: 'a.jpg', type: 'image/jpeg' }, { uri: 'b.jpg' }],
      location: {
        provider: 'qvl',
        id: '1725834287',
        name: '69006 Lyon',
        city: 'Lyon',
        postalCode: '69006',
        countryCode: 'FR',
      },
      ownerType: 'PRO',
      publicationStatus: 'pending',
      visibility: 'ALL_BUT_NETWORK',
      isFavorite: true,
      isAnonymous: false,
      isPhoneNumberHidden: true,
      isTenantPackActive: true,
    });
    // Looks at the keys, since one left behind with an undefined value counts as well. The pattern
    // is anchored at both ends, so `isFavorite` and its like do not match.
    expect(
      Object.keys(ad).filter((name) => /^(attributes|furnished|favorite|pro|urgent|anonymous)$/.test(name)),
    ).toEqual([]);
    // Two photos read twice must give four keys. Keys made from the addresses of the pictures
    // would give two.
    expect(new Set([...ad.photos!, ...normalize(wire).photos!].map(({ key }) => key)).size).toBe(4);
  });

  // Each row lacks something the reader insists on: a latitude of 0 does not count as a
  // coordinate, `PRO` is not the service's spelling of an owner type, and a price without a
  // currency is no price.
  test.each<NewClassifiedResponse>([
    {},
    { location: [], photos: null, attributes: null, visibility: null, paymentStatus: null },
    { location: { address: 'Nulle part', latitude: 0, longitude: 4 } },
    { status: 'unknown', ownerType: 'PRO', advantage: 'none', moderationStatus: { type: 'unknown' } },
    { price: 12 },
  ])('makes nothing of %j', (ad) => {
    // `toEqual` passes over keys that hold undefined, and the reader writes many of them.
    // `isTenantPackActive` remains because it is turned into a boolean.
    expect(normalize(ad)).toEqual({ isTenantPackActive: false });
  });

  test('a price of 0 is no price; a place id is enough for a location', () => {
    // The currency stays although the price goes. Without an `osmId` the location's id is an empty
    // text, and the place id is found in `rawInfos`.
    const ad = normalize({ price: 0, currency: 'EUR', location: { placeId: 'g' } });
    expect(ad).not.toHaveProperty('price');
    expect(ad).toMatchObject({ currency: 'EUR', location: { id: '', rawInfos: { placeId: 'g' } } });
  });

  // Different lists can share one visibility: an empty list reads as `ALL_BUT_NETWORK`, as does
  // the public and members pair of `wire`. The visibility alone could not tell which list was
  // served.
  test.each([
    [['friends', 'members', 'public'], 'PUBLIC'],
    [['members', 'friends'], 'ONLY_NETWORK'],
    [[], 'ALL_BUT_NETWORK'],
  ] as const)('the audiences %j are %s, also after a trip to the service', (audiences, visibility) => {
    const ad = normalize({ visibility: [...audiences] });
    // An ad whose visibility was not touched must return the very list it came with, in the same
    // order.
    expect([ad.visibility, sent(ad).visibility]).toEqual([visibility, audiences]);
    // Once the visibility is changed, the list that was served must no longer be sent. Sorting
    // leaves the order of the new list open.
    expect(sent({ ...ad, visibility: 'PUBLIC' }).visibility.toSorted()).toEqual(['friends', 'members', 'public']);
    // A form that never came from the service has no `servedAudiences`, so its visibility has to
    // survive the trip by itself.
    expect(normalize(sent({ visibility })).visibility).toBe(visibility);
  });
});

describe('writing an ad', () => {
  test('gives the service back what it sent', () => {
    // The overrides are the accepted differences: the location shrinks to address and coordinates,
    // the publication status loses its context, and the minimum stay and the tenant pack flag are
    // added. Everything else, such as the spaces around the description, returns as it was.
    expect(sent(normalize(wire))).toEqual({
      ...wire,
      location: { address: '69006 Lyon', latitude: 45.7, longitude: 4.8 },
      publicationStatus: { type: 'pending' },
      defaultMinimumNights: 1,
      isTenantPackActive: true,
    });
  });

  // The currency typed with the price wins over the ad's own, which is used when the pair is
  // empty. A typed price of 0 is sent, although a served 0 is not read as a price. In a list, an
  // unknown value is left out and the known ones stay; a single unknown value becomes `unknown`.
  test.each<[ClassifiedForm, object]>([
    [{}, {}],
    [{ description: ' \n' }, {}],
    [{ description: null, price: null, location: null, photos: null, businessSector: null, status: null }, {}],
    [
      { price: { price: '12.50', currency: 'GBP' }, currency: 'EUR' },
      { price: 12.5, currency: 'GBP' },
    ],
    [{ price: { price: '', currency: '' }, currency: 'EUR' }, { currency: 'EUR' }],
    [{ price: { price: '0', currency: 'EUR' } }, { price: 0, currency: 'EUR' }],
    [
      { status: 'lost', paymentStatus: 'lost', propertyType: 'igloo', equipments: ['garden', 'sauna'] } as never,
      {
        status: 'unknown',
        paymentStatus: { type: 'unknown' },
        attributes: { propertyType: 'unknown', equipments: ['garden'] },
      },
    ],
  ])('%j is sent as %j', (form, body) => {
    // `attributes` is expected in the body even when the form fills in none; a row that names its
    // own replaces the empty one.
    expect(sent(form)).toEqual({ attributes: {}, ...body });
  });
});

test('a card gets numbers for the price and the dates, and the pictures as images', () => {
  // 15:16:03 at +01:00 is 14:16:03 UTC, hence 1699971363: the offset must be honoured. The pack's
  // start is midnight UTC, 1699920000, and its end two days or 172800 seconds later. `agencyOK` is
  // false because `openToAgencyCalls` is.
  expect(toClassified(normalize(wire))).toMatchObject({
    price: 2558,
    currency: 'CHF',
    agencyOK: false,
    displayDate: 1699971363,
    tenantPack: { startDate: 1699920000, endDate: 1700092800 },
    address: '69006 Lyon',
    latitude: 45.7,
    thumbnail: 'a.jpg',
    nbImages: 2,
    images: [
      { id: 0, mini: 'a.jpg' },
      { id: 1, original: 'b.jpg' },
    ],
    nbPieces: 4,
  });
  // Without the attribute, calls from agencies count as accepted. A missing tenant pack still
  // gives a pair of zeros, while an empty photo list gives no thumbnail, images or count.
  expect(toClassified({ uuid: 'u', slug: 's', photos: [] })).toEqual({
    uuid: 'u',
    slug: 's',
    agencyOK: true,
    tenantPack: { startDate: 0, endDate: 0 },
  });
});
