export const pushnotifications = {
  fr: {
    androidChannels: {
      babysitting: {
        title: 'Babysitting',
      },
      babysittingRequests: {
        title: 'Mes demandes',
        description: 'Toutes les informations à propos de vos babysittings',
      },
      babysittingOthers: {
        title: 'Autres',
        description: 'Autres informations concernant Babysitter Avora',
      },
    },
  },
  en: {
    androidChannels: {
      babysitting: {
        title: 'Babysitting',
      },
      babysittingRequests: {
        title: 'My Requests',
        description: 'All information about your babysitting requests',
      },
      babysittingOthers: {
        title: 'Other',
        description: 'Other information concerning Avora Babysitters',
      },
    },
  },
};
