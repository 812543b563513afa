import type { User } from '@/core/member/User';
import {
  hasNumericPostalCodes,
  isPostalCodeOf,
  toProfileChanges,
  toProfileValues,
  toTwitterValue,
} from './profileValues';

test.each<[Partial<User>, object]>([
  [
    { birthdate: '1988-04-10', street: '24 rue Léon Frot', country: 'CH', twitter: 'camille' },
    { birthdate: '1988-04-10', street: '24 rue Léon Frot', country: 'CH', twitter: 'camille' },
  ],
  [{ phone: { countryCode: '1264', number: '2351234' } }, { cellphone: '+12642351234' }],
  [{ phone: { countryCode: '33', number: '0612345678' } }, { cellphone: '+33612345678' }],
  [{ phone: { countryCode: '39', number: '0236618300' } }, { cellphone: '+390236618300' }],
  [{ phone: { number: '0612345678' } }, { cellphone: '0612345678' }],
  [{ country: 'ZZ' }, { country: 'FR', cellphone: null, twitter: undefined, birthdate: undefined }],
])('the record %j goes through the form', (user, changes) => {
  expect(toProfileChanges(toProfileValues(user))).toMatchObject(changes);
});

test('a date is shown without its zeros, and a year of two digits is saved whole', () => {
  const values = toProfileValues({ birthdate: '1988-04-02' });
  expect(values.birthdate).toEqual({ day: '2', month: '4', year: '1988' });
  expect(toProfileChanges({ ...values, birthdate: { ...values.birthdate, year: '88' } }).birthdate).toBe('1988-04-02');
});

test.each([
  ['c', '@c'],
  ['@cam-ille_é', '@camille_'],
  ['@@a@b', '@ab'],
  ['abcdefghijklmnop', '@abcdefghijklmno'],
  ['@', undefined],
])('the Twitter field makes of %s: %s', (typed, held) => {
  expect(toTwitterValue(typed)).toBe(held);
});

test.each([
  ['FR', '75011', true, true],
  ['FR', '', false, true],
  ['CH', '75011', false, true],
  ['GB', 'SW7 2DG', true, false],
  ['AE', '', true, false],
])('in %s the postal code "%s" passes: %s; on a number pad: %s', (iso, code, isValid, isNumeric) => {
  expect([isPostalCodeOf(iso, code), hasNumericPostalCodes(iso)]).toEqual([isValid, isNumeric]);
});
