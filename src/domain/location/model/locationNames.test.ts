/*
 * Pins down how a place is titled, subtitled and displayed for each kind and for addresses with
 * gaps, and how a department's name leads to its code. `placeOf` supplies a name and a display
 * name of its own, so a row shows which of them survives.
 */
import { getDepartmentCode } from './departments';
import { formatLocation, getLocationHistorySubtitle, getLocationHistoryTitle } from './locationNames';
import type { PlaceInfos } from './PlaceInfos';

const full = { city: 'Brest', state: 'Bretagne', country: 'France', postCode: '29200' };
const placeOf = (fields: Partial<PlaceInfos>) => ({
  latitude: 1,
  longitude: 1,
  name: 'X',
  displayName: 'sent',
  ...fields,
});

// The subtitle goes by the kind as sent, the display name by the corrected one: a village has the
// subtitle of any other kind, yet is displayed as a city, with its postcode in brackets. A street
// has no rule of its own and keeps the display name that was sent.
test.each([
  ['country', full, 'X', 'France'],
  ['country', undefined, 'X', 'X'],
  ['state', full, 'France', 'X, France'],
  ['administrative', full, 'Bretagne, France', 'X, Bretagne, France'],
  ['administrative', undefined, undefined, 'X'],
  ['suburb', full, 'Brest', '29200 (Brest)'],
  ['suburb', { state: 'Bretagne' }, 'Bretagne', 'X (Bretagne)'],
  ['suburb', { postCode: '29200' }, undefined, '29200'],
  ['village', full, 'Bretagne, France', 'X, Bretagne, France (29200)'],
  ['island', { country: 'France' }, 'France', 'X, France'],
  ['city', { state: 'Bretagne' }, 'Bretagne', 'X, Bretagne'],
  ['street', full, 'Bretagne, France', 'sent'],
])('a %s in %j has the subtitle %j and is displayed as %j', (type, address, subtitle, displayName) => {
  const place = placeOf({ type, address });
  expect([getLocationHistorySubtitle(place), formatLocation(place).displayName]).toEqual([subtitle, displayName]);
});

// An empty village is skipped and the town comes before the city, hence "Guipavas". An empty name
// still counts as a name; only an undefined one gives way to the display name.
test.each([
  [{ type: 'suburb', address: full, extra: { address: { suburb: 'Recouvrance' } } }, '29200'],
  [{ extra: { address: { name: 'Mairie', city: 'Brest', town: 'Guipavas', village: '' } } }, 'Guipavas'],
  [{ extra: {} }, 'X'],
  [{ name: '' }, ''],
  [{ name: undefined }, 'sent'],
])('the title of %j is %j', (fields, title) => {
  expect(getLocationHistoryTitle(placeOf(fields))).toBe(title);
});

test('a place without a name is called after its city', () => {
  expect(formatLocation(placeOf({ name: '', type: 'town', address: full }))).toMatchObject({
    name: 'Brest',
    type: 'city',
    displayName: 'Brest, Bretagne, France (29200)',
  });
});

// Accents count. "constructor" is a property that plain objects inherit, and must not pass for a
// department.
test.each([
  ['Ain', '01'],
  ['Corse-du-Sud', '2A'],
  ["Côte-d'Or", '21'],
  ['Mayotte', '976'],
  ['Finistere', undefined],
  ['constructor', undefined],
])('the department %s has the code %s', (name, code) => {
  expect(getDepartmentCode(name)).toBe(code);
});
