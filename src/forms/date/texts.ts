/*
 * Gives the placeholders of the two date inputs, capitalised for the plain one and in lower case
 * for the material one.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('DateInput', {
  fr: { day: 'Jour', month: 'Mois', year: 'Année' },
  en: { day: 'Day', month: 'Month', year: 'Year' },
});

export const materialT = ts18n.useTranslations('MaterialDateInput', {
  fr: { day: 'jour', month: 'mois', year: 'année' },
  en: { day: 'day', month: 'month', year: 'year' },
});
