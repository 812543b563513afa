import type { GooglePlace } from '@/domain/location/model/Google';
import type { LocationValue } from '@/domain/location/model/LocationValue';
import { googlePlace, qvlPlace } from '@test/places';
import { getFilterValue } from './getFilterValue';

const postcode = (parts: Record<string, string>, types = ['postal_code']) =>
  googlePlace('69006 Lyon, France', {
    types,
    address_components: Object.entries(parts).map(([type, short_name]) => ({ types: [type], short_name })),
  } as GooglePlace);

test.each<[LocationValue, number, string | undefined]>([
  [qvlPlace('Lyon 6e', { address: { city: 'lyon' } }), 0, 'Lyon'],
  [qvlPlace('pays basque'), 10, 'Pays Basque - 10 km'],
  [qvlPlace('Lyon', { address: { city: '' } }), 10, undefined],
  [qvlPlace('A'.repeat(50)), 5, `${'A'.repeat(45)}... - 5 km`],
  [postcode({ locality: 'Lyon', postal_code: '69006' }), 0, 'Lyon (69006)'],
  [postcode({ postal_code: '69006' }), 0, '69006'],
  [postcode({ locality: 'Lyon' }), 0, '69006 Lyon, France'],
  [postcode({ locality: 'Lyon', postal_code: '69006' }, ['locality']), 0, '69006 Lyon, France'],
])('place %#', (locationValue, radius, text) => {
  expect(getFilterValue({ locationValue, radius })).toBe(text);
});
