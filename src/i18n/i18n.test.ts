test('plurals work on an engine without plural rules, like the one of the phones', () => {
  for (const name of ['PluralRules', 'Locale']) Reflect.deleteProperty(Intl, name);
  expect(Intl.PluralRules).toBeUndefined();

  const { i18n } = require('./i18n') as typeof import('./i18n');
  const titles = (lng: string) =>
    [1, 1.5, 2].map((count) => i18n.t('textfieldvalidator:classifiedCreation.titleMinLength', { lng, count }));

  const french = ['1 caractère', '1,5 caractère', '2 caractères'].map((end) => `Le titre doit contenir ${end} minimum`);
  expect(titles('fr')).toEqual(french);
  expect(titles('fr-PSEUDO')).toEqual(french);
  expect(titles('en-GB')).toEqual(
    ['1 character', '1.5 characters', '2 characters'].map((end) => `The title must contain at least ${end}`),
  );
});
