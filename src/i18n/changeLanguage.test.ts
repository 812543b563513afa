import { act, renderHook } from '@testing-library/react-native';
import { format } from 'date-fns/format';
import { runSaga } from 'redux-saga';
import { changeLanguage } from './changeLanguage';
import { handleLanguage } from './handleLanguage';
import { i18n } from './i18n';
import { ts18n } from './ts18n';
import { useLanguage } from './useLanguage';

jest.mock('@/core/flavour', () => ({ isInternalFlavor: () => true }));

test.each([
  ['en_US', 'en-US', '02/03/2024', 'February', 'Sun'],
  ['en-GB', 'fr', '03/02/2024', 'février', 'dim.'],
  ['en_GB', 'en-GB', '03/02/2024', 'February', 'Sun'],
  ['fr-PSEUDO', 'fr-PSEUDO', '03/02/2024', 'février', 'dim.'],
  ['de_DE', 'fr', '03/02/2024', 'février', 'dim.'],
])('%s switches screens, dates and calendars to %s', async (code, language, date, month, firstDay) => {
  const { result } = renderHook(useLanguage);
  await act(() => changeLanguage(code));

  expect(result.current).toBe(language);
  expect(format(new Date(2024, 1, 3), 'P')).toBe(date);
  const sunday = new Date(2024, 1, 4);
  expect([format(sunday, 'LLLL'), format(sunday, 'EEE')]).toEqual([month, firstDay]);
});

test('the pseudo-locale disguises the finished text and spares its markup', async () => {
  const t = ts18n.useTranslations('', { fr: { hello: 'Bon <b>{name}</b> 2' }, en: {} });
  await changeLanguage('fr-PSEUDO');
  expect(t('hello', { name: 'Zita' })).toBe('ḄḄḄḄóóóóñ <b>Žíţţţţáááá</b> 2');
  await changeLanguage('fr');
  expect(t('hello', { name: 'Zita' })).toBe('Bon <b>Zita</b> 2');
});

test.each([
  { given: 'en_US', member: { locale: 'en_GB' }, isPseudoLocaleUsed: false, language: 'en-US' },
  { given: undefined, member: { locale: 'en_GB' }, isPseudoLocaleUsed: false, language: 'en-GB' },
  { given: undefined, member: undefined, isPseudoLocaleUsed: false, language: 'fr' },
  { given: 'en_US', member: undefined, isPseudoLocaleUsed: true, language: 'fr-PSEUDO' },
])('handleLanguage: %j', async ({ given, member, isPseudoLocaleUsed, language }) => {
  const getState = () => ({ currentUser: { item: member }, devConfig: { isPseudoLocaleUsed } });
  await runSaga({ getState }, handleLanguage, given).toPromise();
  expect(i18n.language).toBe(language);
});
