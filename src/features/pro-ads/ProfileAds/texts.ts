/*
 * Gives the visitor's list its message for no ads.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileClassifiedsListWrapper', {
  fr: { empty: 'Pas encore d’annonces' },
  en: { empty: 'No ads yet' },
});
