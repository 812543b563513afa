import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('searchFiltersScreen', {
  fr: { moreFilters: 'Plus de filtres', reset: 'Effacer', submit: 'Afficher les résultats', title: 'Plus de filtres' },
  en: { moreFilters: 'More filters', reset: 'Reset', submit: 'View results', title: 'More filters' },
});
