export const myclassifiedsoptionsmodal = {
  edit: 'Edit the ad',
  delete: 'Delete the ad',
};
