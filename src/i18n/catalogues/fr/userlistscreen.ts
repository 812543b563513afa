export const userlistscreen = {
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
};
