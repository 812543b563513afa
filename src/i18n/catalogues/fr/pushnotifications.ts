export const pushnotifications = {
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
};
