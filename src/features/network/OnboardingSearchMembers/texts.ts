import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('onboardingSearchMembersScreen', {
  fr: {
    searchbarPlaceholder: 'Rechercher par prénom et nom',
    emptyState: {
      title: 'Recherchez des proches déjà inscrits dans l’annuaire.',
      subtitle: 'Faites jusqu’à 5 demandes de parrainage.',
    },
    noResults: {
      title: 'Aucun membre ne correspond à votre recherche.',
      subtitle: 'Veuillez vérifier l’orthographe ou contactez-le par vos propres moyens.',
    },
  },
  en: {
    searchbarPlaceholder: 'Search by first and last name',
    emptyState: {
      title: 'Look for friends and relatives already listed in our Membership Directory.',
      subtitle: 'Send up to five Sponsorship requests.',
    },
    noResults: {
      title: 'No members match your search.',
      subtitle: 'Please check your spelling or contact them via another method (email, text, etc.)',
    },
  },
});
