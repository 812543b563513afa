import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('searchMemberScreen', {
  fr: {
    placeholder: 'Rechercher par nom et prénom ',
    askButton: 'Demander un avis',
    alreadyAskedButton: 'Avis demandé',
    refinethekeyword: 'Veuillez affiner vos critères de recherche pour avoir des résultats plus pertinents',
    noResult: {
      title: 'Aucun résultat',
      content: 'Nous n’avons trouvé aucun membre correspondant à votre recherche',
    },
    emptyStateText: 'Recherchez des clients déjà inscrits pour leur demander un avis',
  },
  en: {
    placeholder: 'Search by last name, first name, email, city,…',
    askButton: 'Ask for a review',
    alreadyAskedButton: 'Review requested',
    refinethekeyword: 'Please refine your search criteria to have more relevant results',
    noResult: {
      title: 'No results',
      content: 'We did not find any members matching your search',
    },
    emptyStateText: 'Search for a member to ask for a review',
  },
});
