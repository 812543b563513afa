/*
 * French and English title for confirming who the member is.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('loginView', {
  fr: {
    title: 'Confirmez votre identité',
  },
  en: {
    title: 'Confirm your identity',
  },
});
