export const componentsSvgs = {
  favorites: 'Favoris',
};
