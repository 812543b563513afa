import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('Civility', {
  fr: { civility: { miss: 'Mademoiselle', ms: 'Madame', mr: 'Monsieur' } },
  en: { civility: { miss: 'Miss', ms: 'Ms. ', mr: 'Mr. ' } },
});
