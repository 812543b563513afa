import { logger } from '@/core/logger';
import { changeLanguage } from './changeLanguage';
import { getTranslatedCountryName } from './getTranslatedCountryName';
import { translate, translationExists } from './translate';
import { ts18n } from './ts18n';

const t = ts18n.useTranslations('screen', {
  fr: {
    title: 'Titre',
    onlyFrench: 'Bonjour',
    errors: { 500: 'Panne' },
    nights: '{count, plural, one {# nuit} other {# nuits}}',
    terms: "L'avis d'{lng} : <a id='terms'>conditions</a>",
  },
  en: { title: 'Title', nights: '{count, plural, one {# night} other {# nights}}' },
});

beforeEach(() => changeLanguage());

test.each([
  ['fr', ['Titre', 'Bonjour', '0 nuit', 'Favoris']],
  ['en_GB', ['Title', 'Bonjour', '0 nights', 'Favorites']],
  ['en_US', ['Title', 'Bonjour', '0 nights', 'Favorites']],
])('%s reads its own texts, then the French ones', async (locale, texts) => {
  await changeLanguage(locale);
  expect([t('title'), t('onlyFrench'), t('nights', { count: 0 }), translate('componentsSvgs:favorites')]).toEqual(
    texts,
  );
});

test('registrations under one name, or under none, never mix', () => {
  const twin = ts18n.useTranslations('screen', { fr: { title: 'Autre' }, en: {} });
  const bundle = ts18n.useTranslationsBundle({ fr: { card: { title: 'Carte' } }, en: {} });
  expect([t('title'), twin('title'), bundle('card.title')]).toEqual(['Titre', 'Autre', 'Carte']);
  expect(twin.exists('onlyFrench')).toBe(false);
});

test('apostrophes, markup and values come out as they are, whatever a placeholder is called', () => {
  expect(t('terms', { lng: 'A & {B}' })).toBe("L'avis d'A & {B} : <a id='terms'>conditions</a>");
});

test('a missing key, a branch or a missing value still give a string', () => {
  jest.spyOn(logger, 'warn').mockImplementation();
  // @ts-expect-error: keys are checked
  expect([t('errors.404'), t('errors'), translate('errorService:NEW')]).toEqual(['errors.404', 'errors', 'NEW']);
  expect(t('nights')).toContain('{count');
  expect(t('errors.500')).toBe('Panne');
});

test('only texts exist', () => {
  expect(['errors.500', 'errors.404', 'errors', 'errors.constructor'].filter(t.exists)).toEqual(['errors.500']);
  const keys = ['errorService:NOT_UNIQUE_ERROR', 'errorService:NEW', 'adcreation:card'];
  expect(keys.filter(translationExists)).toEqual(['errorService:NOT_UNIQUE_ERROR']);
});

test.each([
  ['DE', undefined, 'Allemagne'],
  ['gb', 'en_GB', 'United Kingdom'],
  ['DE', 'it', undefined],
  ['ZZ', 'fr', undefined],
  [undefined, 'fr', undefined],
])('the country %s in %s is %s', (code, language, name) => {
  expect(getTranslatedCountryName(code, language)).toBe(name);
});
