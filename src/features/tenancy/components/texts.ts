/*
 * Words the signature under the team's advice, in both languages.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('rentalTips', {
  fr: {
    signature: 'L’équipe Quorvel',
  },
  en: {
    signature: 'The Quorvel team',
  },
});
