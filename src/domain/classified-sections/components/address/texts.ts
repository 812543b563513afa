/*
 * Holds the words of the directions link and of the dialog that asks for an application, under the
 * same keys in both languages.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('address', {
  fr: {
    itinerary: 'Voir l’itinéraire',
    dialogTitle: 'Lancer l’itinéraire',
    dialogMessage: 'Quelle application souhaitez-vous utiliser pour lancer l’itinéraire\u00a0?',
    cancelText: 'Annuler',
  },
  en: {
    itinerary: 'Get directions',
    dialogTitle: 'Start directions',
    dialogMessage: 'Which app would you like to use for directions?',
    cancelText: 'Cancel',
  },
});
