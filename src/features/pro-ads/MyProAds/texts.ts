/*
 * Holds the French and English texts of the ads screen and of the view counts.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The `tabs` keys are put together at run time from a status, as in `tabs.searchable_classifieds`,
 * so a search for the full key finds no use. Each status in `STATUS_TABS` needs its key here in
 * both languages.
 */
export const t = ts18n.useTranslations('ProProfileMyClassifiedsList', {
  fr: {
    title: {
      mine: 'Mes annonces Pro',
    },
    empty: 'Pas encore d’annonces',
    createClassified: 'Créer une nouvelle annonce',
    proSubscription: {
      title: 'Vous êtes un pro de l’immobilier\u00a0?',
      subtitle: 'Souscrivez à l’abonnement et publiez jusqu’à 10 annonces de ventes immobilières.',
      buttonText: 'Souscrire au Pack Immo',
    },
    tabs: {
      all_classifieds: 'Toutes',
      searchable_classifieds: 'En ligne',
      waiting_classifieds: 'En pause',
      removed_classifieds: 'Supprimées',
    },
  },
  en: {
    title: {
      mine: 'My Pro ads',
    },
    empty: 'No ads yet',
    createClassified: 'Create a new ad',
    proSubscription: {
      title: 'Are you a Real Estate Professional?',
      subtitle: 'Subscribe and publish up to 10 Real Estate sales ads.',
      buttonText: 'Subscribe to the Real Estate Pack',
    },
    tabs: {
      all_classifieds: 'All',
      searchable_classifieds: 'Online',
      waiting_classifieds: 'Paused',
      removed_classifieds: 'Deleted',
    },
  },
});

/**
 * The non-breaking space keeps the number and its unit on one line.
 */
export const viewsT = ts18n.useTranslations('ProViewsStats', {
  fr: { oneWeek: 'Vues sur 7 jours', oneDay: 'Vues sur 24\u00a0h' },
  en: { oneWeek: 'Views in 7 days', oneDay: 'Views in 24\u00a0h' },
});
