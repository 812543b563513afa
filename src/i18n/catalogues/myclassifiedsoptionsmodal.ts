export const myclassifiedsoptionsmodal = {
  fr: {
    edit: 'Modifier l’annonce',
    delete: 'Supprimer l’annonce',
  },
  en: {
    edit: 'Edit the ad',
    delete: 'Delete the ad',
  },
};
