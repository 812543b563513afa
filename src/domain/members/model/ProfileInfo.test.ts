/*
 * Checks `normalizeProfileInfo` through a table: each row adds some fields to a common summary and
 * names what they should become.
 */
import { normalizeProfileInfo, type ProfileInfoResponse } from './ProfileInfo';

const standing = { sponsorsCount: 3, yearOfRegistration: 2019, isProfileVerified: true };
const awa = { id: 'a', firstName: 'Awa', lastName: 'Diallo' };

// prettier-ignore
test.each<[string, Partial<ProfileInfoResponse>, object]>([
  ['unknown labels', { booking: { labels: ['SUPERHOST', 'constructor', 'SUPERHOST'] } }, { tags: ['SUPERHOST', 'SUPERHOST'] }],
  ['a rating', { reviews: { averageRating100: 437, totalCount: 3 } }, { reviews: { total: 3, averageRating: 4.37 } }],
  ['reviews without a rating', { reviews: { averageRating100: null, totalCount: 2 } }, {}],
  ['nobody in common', { commonRelations: { totalItemsCount: 0 } }, { commonRelations: { items: [], total: 0 } }],
  [
    'friends, one without a picture of their own',
    { commonRelations: { totalItemsCount: 7, nextPageToken: 'n', commonRelationMembers: [{ ...awa, gender: 'female', pictureUrl: 'p' }, { ...awa, pictureUrl: 'p', isDefaultPicture: true }] } },
    { commonRelations: { total: 7, nextPageToken: 'n', items: [{ ...awa, gender: 'female', pictureUrl: 'p' }, { ...awa, gender: 'male' }] } },
  ],
])('a summary with %s', (_, fields, expected) => {
  // The row's expectation is spread last, so its `tags` replace the empty default. `toEqual`
  // ignores properties that are undefined, which lets the row without a rating expect `{}`:
  // `reviews` is then present but undefined.
  expect(normalizeProfileInfo({ ...standing, ...fields })).toEqual({ ...standing, tags: [], ...expected });
});
