export const componentsSvgs = {
  favorites: 'Favorites',
};
