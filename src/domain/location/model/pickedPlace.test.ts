/*
 * Checks, for places of each provider, whether a radius can be added around them and how they read
 * in the list of recent places.
 */
import { googlePlace, qvlPlace } from '@test/places';
import type { LocationValue } from './LocationValue';
import { nameWithPostcode, takesRadius } from './pickedPlace';

// One area type among Google's is enough to refuse a radius, while "political" alone refuses
// nothing. A place without kinds takes none, and neither does a local one, whatever it is.
test.each<[string, LocationValue, boolean]>([
  ['a village', qvlPlace('', { type: 'village' }), true],
  ['an island', qvlPlace('', { type: 'island' }), true],
  ['a region', qvlPlace('', { type: 'state' }), false],
  ['a street', qvlPlace('', { type: 'street' }), false],
  ['a place of no kind', qvlPlace('', { type: undefined }), false],
  ['Google’s town', googlePlace('', { types: ['locality', 'political'] }), true],
  ['Google’s department', googlePlace('', { types: ['administrative_area_level_2', 'political'] }), false],
  ['Google’s place without kinds', googlePlace('', {}), false],
  ['a member’s address', { ...qvlPlace(''), provider: 'local', rawInfos: undefined }, false],
])('whether %s takes a radius', (_, place, expected) => expect(takesRadius(place)).toBe(expected));

const postcode = { short_name: '69003', types: ['postal_code'] };
const locality = { short_name: 'Lyon', types: ['locality'] };

// The locality steps in only when the name is the postcode itself: "69003" becomes "Lyon", or
// stays when no locality is known. "Part-Dieu" differs from the postcode and is kept, although a
// locality is there.
test.each([
  ['Lyon (69006)', qvlPlace('Lyon', { address: { postCode: '69006' } })],
  ['Bretagne', qvlPlace('Bretagne')],
  ['Lyon (69003)', googlePlace('69003', { address_components: [postcode, locality] })],
  ['69003 (69003)', googlePlace('69003', { address_components: [postcode] })],
  ['Part-Dieu (69003)', googlePlace('Part-Dieu', { address_components: [postcode, locality] })],
])('a recent place reads "%s"', (expected, place) => expect(nameWithPostcode(place)).toBe(expected));
