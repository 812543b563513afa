export const myclassifiedsoptionsmodal = {
  edit: 'Modifier l’annonce',
  delete: 'Supprimer l’annonce',
};
