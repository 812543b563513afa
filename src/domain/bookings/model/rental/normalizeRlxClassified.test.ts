import type { Classified } from '@/domain/classified/model/records/Classified';
import { DEFAULT_LOCATION } from '@/domain/location/model/mapDefaults';
import {
  normalizeGenericClassifedToRlxClassified,
  normalizeLabelsFromGenericClassifed,
  normalizeNewClassifiedToRlxClassified,
  normalizeRlxClassifiedResponse,
} from './normalizeRlxClassified';

const keys = { uuid: 'ad', slug: 'villa' };

test.each([
  ['the vacation service', normalizeRlxClassifiedResponse({ id: 'ad', slug: 'villa', details: null, location: null })],
  ['a list', normalizeGenericClassifedToRlxClassified(keys)],
  ['the detail', normalizeNewClassifiedToRlxClassified(keys)],
])('an ad of %s with nothing but its keys can be drawn', (_, rental) => {
  expect(rental).toMatchObject({
    id: 'ad',
    description: '',
    photos: [],
    labels: [],
    equipments: [],
    location: { city: '', countryCode: '', zip: '', ...DEFAULT_LOCATION },
    details: { nbSleepingPlaces: 0, nbBedrooms: 0, animals: false, parking: false, registrationNumber: '' },
    owner: { id: '', firstName: '', fullName: '', avatarUrl: '' },
  });
});

test.each<[Partial<Classified>, string[]]>([
  [{ isUrgent: true, advantage: 'discount', hasSuperHost: true }, ['super host', 'discount', 'urgent']],
  [{ advantage: 'none' }, []],
])('%j has the labels %j', (fields, labels) => {
  expect(normalizeLabelsFromGenericClassifed({ ...keys, ...fields })).toEqual(labels);
});

test('a list’s ad is paused whatever its status, and dated in seconds', () => {
  const ad = { ...keys, status: 'published', isBlockedUntilMessagesAnswered: true, displayDate: 86_400 };
  expect(normalizeGenericClassifedToRlxClassified(ad)).toMatchObject({
    status: 'paused',
    isPaused: true,
    details: { displayTime: '1970-01-02T00:00:00.000Z' },
  });
});

test.each([
  [undefined, []],
  [2, ['a', 'b']],
])('a detail that may show %s photos has %j', (nbPhotosToDisplay, shown) => {
  const photos = ['a', 'b', 'c'].map((uri) => ({ uri, key: uri, type: 'image/jpeg' }));
  expect(normalizeNewClassifiedToRlxClassified({ ...keys, photos, nbPhotosToDisplay }).photos).toEqual(shown);
});
