export const categorymodal = {
  title: 'Choisir une catégorie',
  another: 'Choisir une autre catégorie',
};
