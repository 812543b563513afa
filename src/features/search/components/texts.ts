/*
 * Holds the French and English texts for the options of a saved search and for the notice on how
 * results are ranked. Both languages have the same keys, which must stay in step.
 */
import { ts18n } from '@/i18n/ts18n';

export const optionsT = ts18n.useTranslations('bottomSheetSavedSearchOptions', {
  fr: {
    deleteSearch: 'Supprimer la recherche',
    enableNotifications: 'Activer l’alerte',
    disableNotifications: 'Désactiver l’alerte de recherche',
  },
  en: {
    deleteSearch: 'Delete search',
    enableNotifications: 'Enable notification',
    disableNotifications: 'Disable notification',
  },
});

/**
 * One title goes with two descriptions, a general one and one for vacation rentals. The
 * non-breaking spaces in the French text keep the quotation marks on the same line as the label
 * they enclose.
 */
export const relevancyT = ts18n.useTranslations('RelevancyMention', {
  fr: {
    title: 'Classement des résultats',
    description:
      'Le classement des résultats dépend d’éléments clés comme la date de publication, le prix, la localisation, etc.',
    description_vacation_rentals:
      'Le classement des résultats dépend d’éléments clés comme par exemple le label «\u00a0Coup de cœur voyageurs\u00a0», le taux d’acceptation des réservations en ligne et la popularité de l’annonce.',
  },
  en: {
    title: 'Results ranking',
    description: 'The ranking of the results depends on key elements, such as publication date, price, location, etc.',
    description_vacation_rentals:
      'The results ranking depends on key elements such as the Exceptional Host status, the online booking acceptance rate, and the popularity of the ad.',
  },
});
