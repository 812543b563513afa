/*
 * Holds the saved searches that the sandbox starts with, and the shape they share with those added
 * later. Each seed is made from a name, an alert state and its filters, and the same filters give
 * both the path of the results page and the stored parameters, so the two can't disagree.
 */
import { seeded } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { memberUuid } from '../members/members';
import { findPlace } from '../places/gazetteer';
import { places } from '../places/places';

export interface SavedSearch {
  uuid: string;
  ownerUuid: string;
  name: string;
  path: string;
  /** The parameters of the search, beside what only the clients read. */
  search: Record<string, unknown> & {
    ui?: { isNotificationAllowed?: boolean; location?: { id?: string | number }; radius?: number };
  };
  notificationEnabled: boolean;
}

/**
 * One value sets two flags, which rules out a seed whose alert is on although it isn't allowed.
 */
type Alert = 'on' | 'off' | 'notAllowed';

function ofMember(name: string, alert: Alert, filters: object, ui: object = { location: {} }): SavedSearch {
  // The filters may replace the type, but rootLocales comes last and can't be replaced.
  const query = { type: 'offering', ...filters, rootLocales: ['en', 'fr'] };
  // The uuid is computed from the name alone, so each seed needs its own name. In the path a list
  // becomes one value joined by commas: [2, 3] is written as nbPieces=2%2C3.
  return {
    uuid: uuidOf(`saved search ${name}`),
    ownerUuid: memberUuid('member'),
    name,
    path: `/ui/results?${new URLSearchParams(Object.entries(query).map(([key, value]) => [key, String(value)]))}`,
    search: { ui: { isNotificationAllowed: alert !== 'notAllowed', ...ui }, ...query },
    notificationEnabled: alert === 'on',
  };
}

const seen = ({ city, latitude, longitude }: typeof places.lyon) => ({ name: city, lat: latitude, lon: longitude });

/**
 * The id is a number here, while the osmIds filter of the same search holds it as text.
 */
const LYON = { id: 1003, ...seen(places.lyon), type: 'city', radius: 7, display_name: 'Rhône, France' };
const NANTES = { id: findPlace(1005)?.googleId, ...seen(places.nantes), radius: 7, display_name: 'France' };
const BASQUE_COAST = { latitudeMin: '43.33', latitudeMax: '43.55', longitudeMin: '-1.8', longitudeMax: '-1.45' };

/** Oldest first. */
export const savedSearches = seeded(() => [
  ofMember('Toutes les offres', 'notAllowed', {}, { location: { id: 0 } }),
  ofMember('Vacances au Pays basque', 'on', { category: 'vacations__rentals', minNbSleeps: 4, ...BASQUE_COAST }),
  ofMember(
    'Fauteuil près de Nantes',
    'off',
    { googlePlaceIds: [NANTES.id], radius: 10, category: 'home__furniture', terms: 'fauteuil' },
    { location: NANTES, radius: 10 },
  ),
  ofMember(
    'Appartement à Lyon',
    'on',
    { osmIds: ['1003'], category: 'realestate__rent', maxPrice: 1500, propertyTypes: ['apartment'], nbPieces: [2, 3] },
    { location: LYON, radius: 0 },
  ),
]);
