import { truncateFullname } from './truncateFullname';

test.each([
  ['Camille', 'Camille Martin', 'Camille M.'],
  ['Marie Anne', 'Marie Anne Étienne', 'Marie Anne É.'],
  ['Marie Anne', 'Marie Anne', 'Marie Anne'],
  ['Camille', 'Camille M', 'Camille M'],
  ['Camille', 'Camille M.', 'Camille M.'],
  [undefined, ' Camille  Martin', 'Camille M.'],
  ['Camille', undefined, 'Camille'],
  [undefined, undefined, ''],
])('%j of %j is %j', (firstName, fullName, short) => {
  expect(truncateFullname(firstName, fullName)).toBe(short);
});
