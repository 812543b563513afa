import { addAds } from '@sandbox/ads/ads';

// More pictures than the screen that orders them shows without scrolling.
addAds(() => [
  {
    account: 'host',
    category: 'realestate__sale',
    place: 'bordeaux',
    title: 'Maison de famille avec jardin clos',
    description: 'Six pièces en pierre blonde, une cuisine ouverte sur la terrasse et un figuier au fond du jardin.',
    price: 785_000,
    attributes: { propertyType: 'home', nbSquareMeters: 164 },
    nbPhotos: 8,
  },
]);
