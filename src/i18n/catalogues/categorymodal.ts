export const categorymodal = {
  fr: {
    title: 'Choisir une catégorie',
    another: 'Choisir une autre catégorie',
  },
  en: {
    title: 'Select a category',
    another: 'Select another category',
  },
};
