import { fromHundredths } from '@/core/hundredths';
import { getCurrencyIcon, getDefaultCurrency, preferedCurrency } from './currencies';
import { centsIfAny, formatIntlPrice, formatIntlPriceOr } from './formatIntlPrice';
import { toPlainNumber } from './typedNumbers';

const CENTS = { minimumFractionDigits: 2 };

test.each<[Parameters<typeof formatIntlPrice>, string]>([
  [[12], '12\u00a0€'],
  [[0], '0\u00a0€'],
  [[12.5, 'fr'], '12,5\u00a0€'],
  [[1730.4, 'fr', 'EUR', centsIfAny(1730.4)], '1\u202f730,40\u00a0€'],
  [[11.999, 'fr', 'EUR', centsIfAny(11.999)], '12\u00a0€'],
  [[12, 'fr', 'EUR', CENTS], '12,00\u00a0€'],
  [[fromHundredths(123_457), 'fr_FR', 'CHF'], '1\u202f234,57\u00a0CHF'],
  [[1500, 'en_GB', 'GBP'], '£1,500'],
  [[1500, 'en-GB', 'EUR', CENTS], '€1,500.00'],
  [[9.999, 'en_GB', 'USD'], 'US$10'],
  [[-1500.25, 'en_US', 'USD'], '-$1,500.25'],
  [[12, 'fr', ''], '—'],
  [[12, 'fr', null], '—'],
  [[12, 'fr', 'EURO'], '—'],
  [[12, 'not a tag'], '—'],
  [[undefined], '—'],
  [[NaN], '—'],
])('%j reads %s', (price, text) => {
  expect(formatIntlPriceOr('—')(...price)).toBe(text);
});

test('what is unknown is the euro', () => {
  expect(['CHF', 'JPY', undefined].map(getCurrencyIcon)).toEqual(['CHF', '€', '€']);
  expect(['CH', 'JP', 'RE', 'ZZ', undefined].map(getDefaultCurrency)).toEqual(['CHF', 'JPY', 'EUR', 'EUR', 'EUR']);
  expect(['en-GB', 'en-US', 'fr-PSEUDO', undefined].map(preferedCurrency)).toEqual(['GBP', 'USD', 'EUR', 'EUR']);
});

test.each([
  ['92,5', '92.5'],
  ['1\u202f250,50', '1250.50'],
  ['1,250.50', '1250.50'],
  ['1,200', '1200'],
  ['1.234.567', '1234567'],
  ['12,', '12.'],
])('"%s" is typed for %s', (typed, number) => {
  expect(toPlainNumber(typed)).toBe(number);
});
