export const pushnotifications = {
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
};
