/*
 * Turns partial rows into full ad rows, and registers three members with a trade or an association
 * who own some of them. `listed` settles the town first, because the slug, the photo count and the
 * owner are derived from it. These draws go through `pick` with a key made of the ad's own words,
 * so reordering the rows of a table changes none of them.
 */
import { idOf } from '@sandbox/kit/idOf';
import { slugOf } from '@sandbox/kit/slugOf';
import type { AdRow } from '../../ads/adSeed';
import { addMembers, neighbours } from '../../members/members';
import { places } from '../../places/places';

export type Town = typeof places.paris;

export const town = (city: string, zip: string, latitude: number, longitude: number): Town => ({
  city,
  zip,
  country: 'FR',
  latitude,
  longitude,
});

/** Where most ads are. */
const CITIES = [places.paris, places.lyon, places.bordeaux, places.nantes, places.lille, places.versailles];

/** Always the same choice for one `key`. */
export const pick = <Choice>(key: string, choices: readonly Choice[]) => choices[idOf(key) % choices.length];

/** To two figures, as people price things. */
export const rounded = (price: number) => Number(price.toPrecision(price < 10 ? 1 : 2));

const sponsors = ['pierre-martel', 'pauline-masson', 'maryse-colin'];
const settled = { badge: 'CONFIRMED', signedUpAt: '2019-04-02T09:00:00+00:00', sponsors } as const;

// prettier-ignore
addMembers(() => [
  { ...settled, ...places.paris, firstName: 'Béatrice', lastName: 'Vidal', gender: 'female', birthdate: '1974-05-21', category: 'PRO', description: 'Agente immobilière depuis vingt ans.' },
  { ...settled, ...places.lille, firstName: 'Damien', lastName: 'Perrot', gender: 'male', birthdate: '1979-02-08', category: 'PRO', description: 'Garagiste, je révise tout ce que je vends.' },
  { ...settled, ...places.nantes, firstName: 'Odile', lastName: 'Besson', gender: 'female', birthdate: '1961-10-30', category: 'ASSO', description: 'Je préside une association de quartier.' },
]);

/**
 * None of these three members is `INDIVIDUAL`, so `neighbourIn` passes them over: an ad is theirs
 * only where its row names the account.
 */
export const BY_AGENCY = { account: 'beatrice-vidal' };
export const BY_GARAGE = { account: 'damien-perrot' };
export const BY_ASSOCIATION = { account: 'odile-besson', ownerType: 'asso' } as const;

/**
 * A town without a verified individual borrows one from another town. With no such member at all,
 * `pick` finds nothing and `.vanity` throws, so the members have to be there before the ads are
 * built.
 */
function neighbourIn({ city }: Town, key: string) {
  const individuals = neighbours().filter((one) => one.verifiedAt && one.city && one.category === 'INDIVIDUAL');
  const locals = individuals.filter((one) => one.city === city);
  return pick(`owner ${key}`, locals.length > 0 ? locals : individuals).vanity;
}

export type Listing = Omit<AdRow, 'account' | 'place' | 'nbPhotos'> &
  Partial<Pick<AdRow, 'account' | 'nbPhotos'>> & { place?: Town };

/** Fills in what a table leaves open: a city, a neighbour who lives there, a few photos. */
export function listed(row: Listing): AdRow {
  const place = row.place ?? pick(`city ${row.title}`, CITIES);
  const slug = slugOf(`${row.title} ${place.city}`);
  // Repeats are weights: four of the twelve slots hold 2, and one holds 0.
  const nbPhotos = pick(`photos ${slug}`, [0, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 4]);
  // What `row` gives beats the defaults, even `nbPhotos: 0`. `place` comes last, so that an
  // undefined one in the row can't erase the town.
  return { account: neighbourIn(place, slug), slug, nbPhotos, ...row, place };
}
