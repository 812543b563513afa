import { PluralRules } from './PluralRules';

const AMOUNTS = [0, 0.5, 1, 1.5, 1.99, 2, 21, 101, 999_999, 1_000_000, 1_000_001, 3_000_000, -1, -2];

test.each(['fr', 'fr-PSEUDO', 'en', 'en-GB'])('"%s" has the plurals of an engine that knows them', (locale) => {
  const known = new Intl.PluralRules(locale);
  expect(AMOUNTS.map(new PluralRules(locale).select)).toEqual(AMOUNTS.map((amount) => known.select(amount)));
});
