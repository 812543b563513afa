/*
 * Gives the sheets' labels in French and English through `t`.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('sheet', {
  fr: { close: 'Fermer', options: 'Options' },
  en: { close: 'Close', options: 'Options' },
});
