/*
 * Holds the French and English feedback for deleting a saved search: a title and a text on
 * success, a text alone on failure.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('bottomSheetSavedSearchOptions', {
  fr: {
    feedback: {
      success: {
        title: 'Recherche sauvegardée supprimée\u00a0!',
        text: 'Vous ne recevrez plus d’alertes pour cette recherche.',
      },
      error: { text: 'Une erreur est survenue' },
    },
  },
  en: {
    feedback: {
      success: { title: 'Saved search deleted!', text: 'You will no longer receive alerts for this search' },
      error: { text: 'An error has occurred' },
    },
  },
});
