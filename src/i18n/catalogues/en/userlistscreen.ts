export const userlistscreen = {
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
};
