/*
 * Supplies the cards' French and English wording through `t`.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('card', {
  fr: { close: 'Fermer', loading: 'Chargement' },
  en: { close: 'Close', loading: 'Loading' },
});
