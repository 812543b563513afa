import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('Civility', {
  fr: { civility: { miss: 'Mademoiselle', ms: 'Madame', mr: 'Monsieur' } },
  en: { civility: { miss: 'Miss', ms: 'Ms. ', mr: 'Mr. ' } },
});

export const listT = ts18n.useTranslations('listChoice', {
  fr: { noResult: 'Aucun résultat' },
  en: { noResult: 'No results' },
});
