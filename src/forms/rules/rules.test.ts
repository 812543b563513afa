import { changeLanguage } from '@/i18n/changeLanguage';
import { applyRules } from './applyRules';
import { rules } from './rules';
import { validateSirenNumber } from './validateSirenNumber';

jest.useFakeTimers({ now: new Date(2025, 5, 15, 14, 30) });
beforeEach(() => changeLanguage('en_GB'));

const letters = (count: number) => 'a'.repeat(count);
function typed(text: string) {
  const [day, month, year] = text.split('/');
  return { day, month, year };
}

const REQUIRED = 'This field is required';
const PHONE = 'Please enter a valid phone number';
const NO_SUCH_DATE = 'This date seems invalid.';
const NOT_A_DATE = 'This date does not appear to be valid.';

const CASES: { [Name in keyof typeof rules]?: [value: unknown, verdict: boolean | string][] } = {
  ClassifiedCreationPriceRequired: [
    [undefined, REQUIRED],
    [null, REQUIRED],
    [false, REQUIRED],
    [0, true],
  ],
  ClassifiedCreationTitle: [
    ['', REQUIRED],
    [letters(9), 'The title must contain at least 10 characters'],
    [letters(10), true],
    [letters(110), true],
    [letters(111), 'The title may contain a maximum of 110 characters'],
    [' '.repeat(10), REQUIRED],
  ],
  firstName: [['O', true]],
  lastName: [['  ', REQUIRED]],
  password: [[' '.repeat(6), true]],
  ClassifiedCreationDescription: [
    ['', true],
    ['a', 'The description must contain at least 20 characters'],
  ],
  ClassifiedCreationEquipmentsRequired: [
    [[], REQUIRED],
    [['wifi'], true],
  ],
  reviewText: [['Nice', 'Your review must have at least 50 characters.']],
  supportMessage: [
    [' ', 'Your message is too short'],
    [' '.repeat(10), false],
  ],
  email: [
    ['Lea+1@mail.example.INFO', true],
    ['lea@example.online', true],
    ["o'brien@example.ie", true],
    ['lea@example', 'Invalid email address'],
    ['lea@example.c', 'Invalid email address'],
  ],
  TenantPersonRevenueAmount: [
    ['1200', true],
    ['1200.50', 'Please enter a number'],
  ],
  birthdate: [
    [undefined, NO_SUCH_DATE],
    [typed('31/02/2000'), NO_SUCH_DATE],
    [typed('15/6/2010'), true],
    [typed('16/06/2010'), 'You must be at least 15 years old to use Quorvel.'],
    [typed('1/1/69'), true],
    [typed('1/1/68'), 'You must be at least 15 years old to use Quorvel.'],
    [typed('16/06/1905'), true],
    [typed('15/06/1905'), "hmmm, over 120 years old? It's unlikely…"],
  ],
  ClassifiedCreationEventDateRequired: [
    [typed('//'), true],
    [typed('15//'), NO_SUCH_DATE],
    [typed('15/06/25'), true],
    [typed('14/06/2025'), 'The date should not be in the past'],
  ],
  ClassifiedCreateRentalAvailabilityDateRequired: [
    [typed('//'), REQUIRED],
    [typed('00/04/2026'), NOT_A_DATE],
    [typed('01/04/0000'), NOT_A_DATE],
    [typed('01/01/1900'), true],
    [typed('01/01/26'), 'The value must be between 1900 and 2525'],
    [typed('16/06/2525'), 'The value must be between 1900 and 2525'],
  ],
  ratingDate: [
    [null, NOT_A_DATE],
    [new Date(2025, 5, 16), 'Please choose an earlier date.'],
    [new Date(2015, 5, 16), true],
    [new Date(2015, 5, 14), 'Please choose a more recent date.'],
  ],
  ClassifiedCreationYear: [
    ['', true],
    ['1900', true],
    [2025, true],
    ['2026', 'Please enter a previous year'],
    ['1899', 'The value must be between 1900 and 2025'],
  ],
  phone: [
    [{ countryCode: '33', number: '' }, true],
    [{ countryCode: '33', number: '0612345678' }, true],
    [{ countryCode: '33', number: '6 12345678' }, PHONE],
    [{ countryCode: '33', number: '612' }, PHONE],
  ],
  TenantPersonPhone: [
    ['', true],
    ['06 12 34 56 78', true],
    ['+44 20 7946 0958', true],
    ['06 12', PHONE],
  ],
};

describe.each(Object.entries(CASES))('%s', (name, cases) => {
  test.each(cases)('%j: %s', (value, verdict) => {
    expect(applyRules(rules[name as keyof typeof rules], value)).toBe(verdict);
  });
});

test('messages follow the language', async () => {
  await changeLanguage('fr');
  expect(applyRules(rules.city, '')).toBe('Ce champ est obligatoire');
  expect(applyRules(rules.birthdate, undefined)).toBe('Cette date ne semble pas valide.');
});

test.each([
  ['', true],
  ['123456782', true],
  ['732 829 320', true],
  ['732\u00a0829\u202f320 ', true],
  [' ', false],
  ['123456789', false],
  ['12345678', false],
  ['00000000D', false],
])('the company number "%s" is valid: %s', (siren, valid) => {
  expect(validateSirenNumber(siren).valid).toBe(valid);
});
