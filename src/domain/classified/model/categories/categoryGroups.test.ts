/*
 * Pins the limits of the category groups: 'vacations', 'realestate' and 'job' themselves get 3
 * pictures, and 'job' isn't a sub-category of its own.
 */
import { getFreeTierPicturesCount, isJobSubCategory } from './categoryGroups';

test.each([
  ['vacations__guest_rooms', 30, false],
  ['vacations', 3, false],
  ['realestate__sale__new', 10, false],
  ['realestate', 3, false],
  ['job', 3, false],
  ['job__exchange', 3, true],
  [undefined, 3, false],
])('%s has %i free pictures; a kind of job: %s', (id, pictures, isJob) => {
  expect([getFreeTierPicturesCount(id), isJobSubCategory(id)]).toEqual([pictures, isJob]);
});
