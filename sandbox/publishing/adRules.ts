/*
 * Checks an ad against the rules for its fields and attributes, and refuses it with every fault
 * found. Each rule is stored under the path it reports and returns a violation or something falsy;
 * attributeViolations adds pairs of the same shape for what depends on the category. Then checkAd
 * drops the falsy ones, narrows to the fields asked for, and throws a single 422 problem if
 * anything is left.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { Ad } from '@sandbox/ads/Ad';
import { isDay } from '@sandbox/kit/isDay';
import { problem, type Violations } from '@sandbox/kit/problem';
import { findPlace } from '@sandbox/places/gazetteer';

/**
 * The first call fixes the violation's type and the second its text, so different messages can
 * share a type, as the two uses of blank do.
 */
const refusal = (id: string) => (text: string) => ({ text, type: `urn:uuid:${id}` });
const tooShort = refusal('9ff3fdc4-b214-49db-8718-39c315e33d45');
const tooLong = refusal('d94b19cc-114f-4f44-9cc4-4138e80a87b9');
const tooHigh = refusal('2d28afcb-e32e-45fb-a815-01c431a86a69');
const blank = refusal('c1051bb4-d103-4f74-8988-acbcafc7fdc3');
const noSuchChoice = refusal('8e179f1b-97aa-4560-a02f-2a8b42e49df7');
const badPhone = refusal('ca23f4ca-38f4-4325-9bcc-eb570a4abe7f');
const badFormat = refusal('de1e3db3-5ed4-4941-aae4-59f3667cc3a3');

const MISSING = blank('Ce champ est obligatoire.');
const MAX_PRICE = 50_000_000;

const PROPERTY = ['propertyType', 'nbSquareMeters'];
const STAY = ['nbBedrooms', 'nbSleepingPlaces'];

/** The attributes that an offer must have. */
const REQUIRED_ATTRIBUTES = new Map(
  Object.entries({
    realestate__sale: PROPERTY,
    realestate__rent: PROPERTY,
    realestate__share: ['nbSquareMeters'],
    vacations__rentals: [...STAY, 'defaultPrice', 'propertyType', 'residenceType'],
    vacations__guest_rooms: STAY,
    vehicles__cars: ['nbKilometers', 'yearOfCirculation'],
    vehicles__bikes: ['nbKilometers', 'yearOfCirculation'],
    vehicles__boats: ['yearOfCirculation'],
    service__car_sharing: ['nbPlaces'],
    clothing__children: ['size'],
    clothing__women: ['size'],
    clothing__men: ['size'],
    event__tickets: ['nbTickets'],
    event__travel: ['nbTickets', 'eventDate'],
    event__private_sales: ['eventDate'],
  }),
);

/**
 * Anchored at both ends, so a category must match whole; the last alternative takes in any that
 * ends in __new.
 */
const PRICE_OPTIONAL = /^(job|service__one_time|event__private_sales|event__tickets|vacations__rentals|.*__new$)/;

const isOffer = ({ type }: Ad) => type === 'offering';

/** By a violation's path. Each gives the refusal, if there is one. */
const rules: Record<string, (ad: Ad) => Violations[string] | false | undefined> = {
  category: ({ category }) =>
    !Object.values<string>(CategoryEnum).includes(category) && noSuchChoice('Cette catégorie n’existe pas.'),
  type: ({ type }) => !type && MISSING,
  title({ title }) {
    // Blankness is tested first, so ten spaces count as a missing title and not as one that is
    // long enough. Lengths of 10 and 110 both pass.
    if (!title.trim()) return MISSING;
    if (title.length < 10) return tooShort('Le titre doit contenir 10 caractères minimum.');
    if (title.length > 110) return tooLong('Le titre doit contenir 110 caractères maximum.');
    return /\S@\S|https?:/.test(title) && 'Le titre ne peut contenir ni adresse e-mail ni lien.';
  },
  price(ad) {
    // Only undefined counts as absent, so a price of 0 is accepted. Ads that are not offers never
    // need one.
    if (ad.price === undefined) return isOffer(ad) && !PRICE_OPTIONAL.test(ad.category) && MISSING;
    return ad.price > MAX_PRICE && tooHigh('Ce prix est trop élevé.');
  },
  // A French number has nine digits after +33, the first not 0: +33612345678 passes, +330612345678
  // does not. The lookahead stops such a number from slipping through as a foreign one.
  phoneNumber: ({ phoneNumber }) =>
    !!phoneNumber && !/^\+(33[1-9]\d{8}|(?!33)[1-9]\d{7,14})$/.test(phoneNumber) && badPhone('Invalid phone number.'),
  location: ({ location }) => !location && MISSING,
  'location.placeId'(ad) {
    // A seeded address names no place, and passes.
    const place = findPlace(ad.location?.osmId);
    const isStay = isOffer(ad) && ad.category.startsWith('vacations__');
    return isStay && place && !place.street && blank('Indiquez la rue de votre location.');
  },
};

function attributeViolations(ad: Ad) {
  const { attributes } = ad;
  // The fallback to an empty list is needed because false and undefined cannot be spread. A
  // dpeDate makes both dpe and ges mandatory, in any category and also for ads that are not
  // offers.
  const required = [
    ...((isOffer(ad) && REQUIRED_ATTRIBUTES.get(ad.category)) || []),
    ...(attributes.dpeDate ? ['dpe', 'ges'] : []),
  ];
  // Absent dates are left out here, so a path is reported either as missing or as badly formed,
  // never both. Object.fromEntries would keep only the last of two.
  const days = ['birthday', 'eventDate', 'rentalAvailabilityDate'].filter((name) => attributes[name] != null);
  return [
    ...required.map((name) => [`attributes.${name}`, attributes[name] == null && MISSING] as const),
    ...days
      .filter((name) => !isDay(attributes[name]))
      .map((name) => [`attributes.${name}`, badFormat('Invalid date.')] as const),
  ];
}

/** Throws the violations of the ad: of all its fields, or of those named. */
export function checkAd(ad: Ad, fields?: string[]) {
  // A name matches any part of a path: location selects location and location.placeId, attributes
  // selects all attributes, and dpe selects attributes.dpe. An empty list selects nothing, so the
  // ad then passes.
  const found = [...Object.entries(rules).map(([path, rule]) => [path, rule(ad)] as const), ...attributeViolations(ad)]
    .filter(([, violation]) => violation)
    .filter(([path]) => !fields || path.split('.').some((name) => fields.includes(name)));
  if (!found.length) return;
  throw problem(422, 'Certains champs ne sont pas valides.', { violations: Object.fromEntries(found) as Violations });
}
