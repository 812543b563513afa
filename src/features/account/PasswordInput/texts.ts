/*
 * French and English words for showing and hiding the password.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('passwordInput', {
  fr: { show: 'Afficher', hide: 'Masquer' },
  en: { show: 'Show', hide: 'Hide' },
});
