/*
 * Holds the French and English wording of the filter chips.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * "Paris" with moreCount 2 gives "Paris, " and moreLabel; with 0 only "Paris" remains.
 */
const chipsValue = '{firstLabel}{moreCount, plural, =0 {} other {, {moreLabel}}}';

export const t = ts18n.useTranslations('filterClassifiedList', {
  fr: {
    allFilters: 'Filtres',
    min: 'min\u00a0: {value}',
    max: 'max\u00a0: {value}',
    chipsMoreValue: '+{value} plus',
    chipsValue,
  },
  en: {
    allFilters: 'Filters',
    min: 'min: {value}',
    max: 'max: {value}',
    chipsMoreValue: '+{value} more',
    chipsValue,
  },
});
