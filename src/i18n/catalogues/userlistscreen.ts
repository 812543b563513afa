export const userlistscreen = {
  fr: {
    commonFriends: {
      title: 'Amis en commun',
    },
    referrers: {
      title: {
        mine: 'Vos parrains',
        theirs: 'Parrains de {firstName}',
      },
    },
    referees: {
      title: {
        mine: 'Vos filleuls',
        theirs: 'Filleuls de {firstName}',
      },
    },
  },
  en: {
    commonFriends: {
      title: 'Friends in common',
    },
    referrers: {
      title: {
        mine: 'My Sponsors',
        theirs: "{firstName}'s Sponsors",
      },
    },
    referees: {
      title: {
        mine: 'Your Sponsored Members',
        theirs: "{firstName}'s Sponsored Members",
      },
    },
  },
};
