import { normalizeSearchable } from '@/core/normalizeSearchable';
import { changeLanguage } from '@/i18n/changeLanguage';
import { getCountries, getCountryByCountryCode, getCountryByISO } from './countries';
import { toCountryItems, filterWord } from './countryChoice';

beforeEach(() => changeLanguage('fr_FR'));

test('every country has a flag, and a name in the language of the moment', async () => {
  const french = getCountries();
  await changeLanguage('en_GB');
  const english = getCountries();
  expect(french).toHaveLength(233);
  expect([...french, ...english].filter(({ name, img }) => !img || /names\.|_/.test(name))).toEqual([]);
  expect([french[1], french[186]]).toMatchObject([
    { iso: 'ZA', key: 'afrique-du-sud', name: 'Afrique du Sud' },
    { iso: 'AS', key: 'Samoa américaines' },
  ]);
  expect(english.slice(0, 4).map(({ name }) => name)).toEqual(['Afghanistan', 'Åland Islands', 'Albania', 'Algeria']);
  expect([getCountryByISO('FR')?.code, getCountryByISO('fr')]).toEqual(['+33', undefined]);
});

test.each([
  ['+33', 'FR'],
  [33, 'FR'],
  ['++33', undefined],
  [undefined, undefined],
  ['1', 'BS'],
  ['44', 'GB'],
  ['1 264', 'AI'],
  ['1264', undefined],
  ['1-345', 'KY'],
])('the dialling code %j finds %s', (code, iso) => expect(getCountryByCountryCode(code)?.iso).toBe(iso));

test.each([
  ['ALGERIE', ['DZ']],
  ['bénin ', ['BJ']],
  ["cote d'iv", ['CI']],
  ['pays bas', ['NL', 'BQ']],
  ['(', []],
])('the search %j finds %j', (typed, found) => {
  const items = toCountryItems(getCountries());
  const listed = items.filter(({ normalizedName }) => filterWord(normalizedName!, normalizeSearchable(typed)));
  expect(listed.map(({ iso }) => iso)).toEqual(found);
});
