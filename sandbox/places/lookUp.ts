import { slugOf } from '@sandbox/kit/slugOf';
import type { Place, Point } from './Place';

/** Farther than this from every place is the open sea. */
const REACH_KM = 400;

const wordsOf = (text: string) => slugOf(text).split('-');

export const countryName = (code: string, language = 'fr') =>
  new Intl.DisplayNames(language.startsWith('en') ? 'en' : 'fr', { type: 'region' }).of(code) ?? code;

/** Only countries are translated. */
export const nameOf = (place: Place, language?: string) =>
  place.kind === 'country' ? countryName(place.country, language) : place.name;

/** On a flat map, which is near enough within a country. */
export function kmBetween(from: Point, to: Point) {
  const narrowing = Math.cos(((from.latitude + to.latitude) * Math.PI) / 360);
  return 111.2 * Math.hypot(to.latitude - from.latitude, (to.longitude - from.longitude) * narrowing);
}

/** Whether a point lies in the box of a place. */
export function holds({ box }: Place, { latitude, longitude }: Point) {
  if (!box) return false;
  const [south, north, west, east] = box;
  return latitude >= south && latitude <= north && longitude >= west && longitude <= east;
}

/**
 * Each typed word begins a word of the address, and the first one a word of the place's own name or postcode: "lyo"
 * finds Lyon, not its streets. A house is found by its whole number and more.
 */
export function matching(places: readonly Place[], text = '') {
  const typed = wordsOf(text);
  if (!typed[0]) return [];
  const begins = (words: string[]) => (start: string) => words.some((word) => word.startsWith(start));

  return places.filter((place) => {
    if (place.number && (typed[0] !== place.number || typed.length === 1)) return false;
    const own = wordsOf(`${place.name} ${nameOf(place, 'en')} ${place.street ? '' : (place.zip ?? '')}`);
    if (!begins(own)(typed[0])) return false;
    const around = [place.zip, place.city, place.department, place.state, countryName(place.country)];
    return typed.every(begins([...own, ...wordsOf(around.join(' '))]));
  });
}

/** Of those that hold the point, or else of all, the one whose centre is nearest. */
export function nearest(places: readonly Place[], point: Point) {
  const holding = places.filter((place) => holds(place, point));
  const [found] = (holding.length ? holding : places.filter((place) => kmBetween(place, point) < REACH_KM))
    .map((place) => ({ place, km: kmBetween(place, point) }))
    .sort((a, b) => a.km - b.km);
  return found?.place as Place | undefined;
}
