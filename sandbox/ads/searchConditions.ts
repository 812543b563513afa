/*
 * Turns the query parameters of a search into tests on an ad. A `Condition` takes the parameter's
 * value, with the whole query beside it, and returns a predicate; what it computes before
 * returning, such as the places found or the words typed, is shared by all the ads tested. Small
 * builders cover choices, bounds and flags, and the table at the end ties them to parameter names.
 */
import type { Query } from '@sandbox/kit/queryOf';
import { slugOf } from '@sandbox/kit/slugOf';
import { findPlace, gazetteer } from '../places/gazetteer';
import { kmBetween } from '../places/lookUp';
import type { Place, Point } from '../places/Place';
import type { Ad } from './Ad';
import type { Condition } from './Condition';
import { canHost, pricesOfStay, stayOf } from './stays';

type Reader = (ad: Ad) => unknown;

/**
 * A parameter may hold one value or several; both come out as a flat array.
 */
const listOf = (value: Query[string]) => [value].flat();

const attribute =
  (name: string): Reader =>
  (ad) =>
    ad.attributes[name];

/** Accents, capitals and plurals aside. */
export const wordsOf = (text: string) =>
  slugOf(text.replace(/œ/gi, 'oe'))
    .split('-')
    .filter(Boolean)
    .map((word) => word.replace(/(?<=...)[sx]$/, ''));

/**
 * Compares as text, because query values are text: an attribute of 3 matches "3". Several values
 * mean any one of them.
 */
const among =
  (read: Reader): Condition =>
  (values) =>
  (ad) =>
    listOf(values).includes(String(read(ad)));

/** The last choice of a list of counts stands for "or more". */
const upTo =
  (last: number, read: Reader): Reader =>
  (ad) =>
    Math.min(Number(read(ad)), last);

// An ad that lacks the value compares as NaN, and so meets no bound.
const atLeast =
  (read: Reader, measure: (value: unknown) => number = Number): Condition =>
  (bound) =>
  (ad) =>
    measure(read(ad)) >= measure(bound);

/**
 * Negating both sides turns "at least" into "at most": 900 under a maximum of 1000 becomes -900 >=
 * -1000. NaN stays NaN, so a missing value still fails.
 */
const atMost = (read: Reader, measure: (value: unknown) => number = Number) =>
  atLeast(read, (value) => -measure(value));

const range = (name: string, read: Reader, measure?: (value: unknown) => number) => ({
  [`min${name}`]: atLeast(read, measure),
  [`max${name}`]: atMost(read, measure),
});

/**
 * Any value but "true", "false" included, lets all ads through rather than asking for the
 * opposite.
 */
const ifTrue =
  (test: (ad: Ad, query: Query) => boolean): Condition =>
  (value, { query }) =>
  (ad) =>
    value !== 'true' || test(ad, query);

/**
 * NaN fails every comparison, so an ad that can't be located meets no coordinate bound.
 */
const NOWHERE = { latitude: NaN, longitude: NaN };

/** An ad that keeps its coordinates to itself is still found in its town. */
const pointOf = (ad: Ad): Point => ad.location ?? gazetteer.find(({ name }) => name === ad.city) ?? NOWHERE;

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

function isWithin(km: number, place: Place, ad: Ad) {
  // A country is matched by its code when the ad has one, and the radius then plays no part.
  if (place.kind === 'country' && ad.location?.countryCode) return ad.location.countryCode === place.country;
  const point = pointOf(ad);
  // A place without a box shrinks to a single point, and the distance is then measured from its
  // centre.
  const [south, north, west, east] = place.box ?? [place.latitude, place.latitude, place.longitude, place.longitude];
  // The nearest point of the box, by coordinates. With a box from 48 to 49 north, an ad at 49.5 is
  // measured from 49, while one inside is its own nearest point, at 0 km, and passes even with no
  // radius.
  const border = { latitude: clamp(point.latitude, south, north), longitude: clamp(point.longitude, west, east) };
  return kmBetween(border, point) <= km;
}

/** Beside an id, the radius counts from the border of the place. */
const inPlaces: Condition = (ids, { query }) => {
  // Ids that lead to no place drop out; if none is left, no ad matches.
  const named = listOf(ids).flatMap((id) => findPlace(id) ?? []);
  return (ad) => named.some((place) => isWithin(Number(query.radius ?? 0), place, ad));
};

const latitude: Reader = (ad) => pointOf(ad).latitude;
const longitude: Reader = (ad) => pointOf(ad).longitude;
const bedrooms: Reader = ({ attributes }) => attributes.nbBedrooms ?? attributes.nbRooms;

/** The filters of a search, by the name of their query parameter. */
export const searchConditions: Record<string, Condition> = {
  // The `__` keeps the match on whole levels: `realestate__sale` also takes
  // `realestate__sale__new`, but not `realestate__sales`.
  category: (id) => (ad) => !id || ad.category === id || ad.category.startsWith(`${id}__`),
  ownerTypes: among((ad) => ad.ownerType.toUpperCase()),
  rootLocales: among((ad) => ad.rootLocale ?? 'fr'),
  imageProvided: ifTrue((ad) => ad.photos.length > 0),
  hasDiscount: ifTrue((ad, query) => (pricesOfStay(ad, stayOf(query)) ?? ad.older)?.initialPrice !== undefined),
  // That of a night, also when a stay is asked for.
  ...range('Price', (ad) => ad.price),

  osmIds: inPlaces,
  googlePlaceIds: inPlaces,
  lat(lat, { query }) {
    const centre = { latitude: Number(lat), longitude: Number(query.lon) };
    // The radius is at least 1 km, so that a search without one still finds ads around the point.
    return (ad) => kmBetween(centre, pointOf(ad)) <= Math.max(Number(query.radius ?? 0), 1);
  },
  latitudeMin: atLeast(latitude),
  latitudeMax: atMost(latitude),
  longitudeMin: atLeast(longitude),
  longitudeMax: atMost(longitude),

  propertyTypes: among(attribute('propertyType')),
  ...range('SquareMeters', attribute('nbSquareMeters')),
  nbPieces: among(upTo(6, attribute('nbPieces'))),
  nbBedrooms: among(upTo(5, bedrooms)),
  dpe: among(attribute('dpe')),
  ges: among(attribute('ges')),

  accommodationTypes: among(attribute('propertyType')),
  minNbBedrooms: atLeast(bedrooms),
  minNbSleeps: atLeast(attribute('nbSleepingPlaces')),
  equipmentsAndServices: (wanted) => (ad) =>
    listOf(wanted).every((one) => (ad.attributes.equipments as string[] | undefined)?.includes(one)),
  availabilityDateFrom(_, { query }) {
    // Needs both dates: without a valid pair there is no stay, and no ad is ruled out.
    const stay = stayOf(query);
    return (ad) => !stay || canHost(ad, stay);
  },

  clothingSizes: among(attribute('size')),
  ...range('Kilometers', attribute('nbKilometers')),
  ...range('Year', attribute('yearOfCirculation')),
  ...range('Ticket', attribute('nbTickets')),
  ...range('EventDate', attribute('eventDate'), (day) => Date.parse(String(day))),

  // Last, since it costs most.
  terms(text) {
    // Both sides go through `wordsOf`, so "Tables" finds "table". All the words typed must occur,
    // in any order, but as whole words: "tab" finds nothing there.
    const typed = wordsOf(String(text));
    return (ad) => {
      const words = wordsOf(`${ad.title} ${ad.description} ${ad.city ?? ''}`);
      return typed.every((word) => words.includes(word));
    };
  },
};
