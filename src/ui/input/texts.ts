import { ts18n } from '@/i18n/ts18n';

export const searchBarT = ts18n.useTranslations('searchclassifiedlist', {
  fr: { search: 'Rechercher', clear: 'Effacer la recherche', loading: 'Recherche en cours' },
  en: { search: 'Search', clear: 'Clear the search', loading: 'Searching' },
});

export const stepperT = ts18n.useTranslations('IncrementalNumberInput', {
  fr: { decrease: 'Diminuer', increase: 'Augmenter', number: 'Nombre' },
  en: { decrease: 'Decrease', increase: 'Increase', number: 'Number' },
});
