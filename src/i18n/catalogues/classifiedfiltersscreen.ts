export const classifiedfiltersscreen = {
  fr: {
    filters: {
      all: 'Toutes annonces',
      offering: 'Offres',
      looking_for: 'Recherches',
      give: 'Dons',
      lending: 'Prêts',
      question: 'Questions',
      exchange: 'Echanges',
    },
    ownertypes: {
      asso: 'Association',
      pro: 'Professionnel',
      individual: 'Particulier',
    },
  },
  en: {
    filters: {
      all: 'All ads',
      offering: 'Offers',
      looking_for: 'Search',
      give: 'Donations',
      lending: 'Loans',
      question: 'Questions',
      exchange: 'Exchanges',
    },
    ownertypes: {
      asso: 'Association',
      pro: 'Professionnal',
      individual: 'Individual',
    },
  },
};
