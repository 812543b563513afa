export const classifiedfiltersscreen = {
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
};
