export const classifiedfiltersscreen = {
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
    pro: 'Professional',
    individual: 'Individual',
  },
};
