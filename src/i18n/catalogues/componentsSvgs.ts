export const componentsSvgs = {
  fr: {
    favorites: 'Favoris',
  },
  en: {
    favorites: 'Favorites',
  },
};
