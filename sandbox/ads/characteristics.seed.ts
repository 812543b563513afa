import { addAds } from './ads';

// With the first seed, these give the characteristics of an ad each of their looks.
addAds(() => [
  {
    account: 'marc-dubois',
    category: 'realestate__sale',
    place: 'nantes',
    title: 'Longère à rénover',
    description: 'Toiture refaite, tout le reste est à imaginer. Les diagnostics sont commandés.',
    price: 189000,
    nbPhotos: 3,
    attributes: {
      propertyType: 'home',
      nbPieces: 5,
      nbSquareMeters: 140,
      dpe: 'IP',
      ges: 'NA',
      dpeDate: '>30-06-2021',
    },
  },
  {
    account: 'julien-marty',
    category: 'realestate',
    place: 'lille',
    title: 'Plateau à aménager',
    description: 'Dans une ancienne filature, avec ses poutres et ses verrières. À vendre ou à louer.',
    price: 164000,
    nbPhotos: 2,
    attributes: { nbRooms: 3, nbSquareMeters: 95 },
  },
  {
    account: 'charlotte-marquet',
    category: 'vacations__guest_rooms',
    place: 'versailles',
    title: 'Chambre au jardin des tilleuls',
    description: 'De plain-pied sur le jardin, à dix minutes du château. Confitures maison au petit déjeuner.',
    price: 110,
    nbPhotos: 6,
    attributes: {
      nbBedrooms: 1,
      nbSleepingPlaces: 2,
      arrivalTime: '17:00:00',
      departureTime: '10:30:00',
      equipments: ['garden', 'freeWifi', 'towels', 'bedding', 'cleaning', 'freeParking', 'pmrAccess'],
    },
  },
]);
