/*
 * Creates the holiday rentals and guest rooms of the sandbox. Rentals combine a town, a kind of
 * lodging and a setting, and a running rank varies their details: position, photos, reviews,
 * discount and booking options. The coast is generated town by town, the other places are listed
 * by hand, and guest rooms are written out without going through rental. Because details follow
 * from the rank, inserting a row changes the rentals after it.
 */
import { addAds } from '../../ads/ads';
import { places } from '../../places/places';
import { listed, pick, rounded, town, type Listing, type Town } from './listed';

/**
 * Equipment is one text separated by spaces, which rental splits into a list. The number of
 * bedrooms also sets the beds and the floor area.
 */
type Lodging = [name: string, propertyType: string, nbBedrooms: number, nightlyPrice: number, equipments: string];

const STUDIO: Lodging = ['Studio', 'studio', 1, 65, 'freeWifi bedding towels'];
const FLAT: Lodging = ['Appartement', 'apartment', 2, 110, 'freeWifi balcony washingMachine pmrAccess'];
const COTTAGE: Lodging = ['Gîte', 'cottage', 2, 95, 'garden petsAllowed freeParking'];
const HOUSE: Lodging = ['Maison', 'home', 3, 190, 'garden freeWifi washingMachine dryer freeParking bedding'];
const VILLA: Lodging = [
  'Villa',
  'villa',
  5,
  420,
  'swimmingPool garden freeWifi airConditioning cleaning bedding towels',
];
const CHALET: Lodging = ['Chalet', 'chalet', 4, 310, 'balcony freeParking dryer bedding'];
const CABIN: Lodging = ['Cabane', 'other', 1, 80, 'petsAllowed'];

/** From the Spanish border northward. */
const COAST = [
  town('Hendaye', '64700', 43.3665, -1.7685),
  town('Ciboure', '64500', 43.3835, -1.6725),
  town('Saint-Jean-de-Luz', '64500', 43.3925, -1.6505),
  town('Guéthary', '64210', 43.4225, -1.6085),
  town('Bidart', '64210', 43.4395, -1.5885),
  places.biarritz,
  town('Anglet', '64600', 43.5055, -1.5285),
  town('Capbreton', '40130', 43.6425, -1.4385),
  town('Hossegor', '40150', 43.6685, -1.4275),
];

/**
 * There are as many settings as lodgings in each coastal town, so no setting appears twice in one
 * town.
 */
const BY_THE_SEA = [
  'face à l’océan',
  'à deux pas de la plage',
  'avec vue sur la mer',
  'près du port',
  'derrière les dunes',
];

/**
 * A town that is used several times is named once, so that its rentals start from the same
 * coordinates.
 */
const BOURGES = town('Bourges', '18000', 47.0812, 2.3991);
const BREST = town('Brest', '29200', 48.3945, -4.486);
const SAINT_MARTIN = town('Saint-Martin-de-Ré', '17410', 46.2011, -1.3672);

/**
 * The position in this list is the rank given to rental. The tests and the nearby suggestions use
 * the area around Bourges, so its neighbours should stay outside the town's own box.
 */
const ELSEWHERE: [Town, Lodging, setting: string][] = [
  [BOURGES, STUDIO, 'au pied de la cathédrale'],
  [BOURGES, FLAT, 'à colombages'],
  [BOURGES, HOUSE, 'au bord des marais'],
  // Within 50 km of Bourges.
  [town('Sancerre', '18300', 47.3311, 2.8389), HOUSE, 'de vigneron'],
  [town('Vierzon', '18100', 47.2221, 2.0684), COTTAGE, 'au bord du canal'],
  [town('Mehun-sur-Yèvre', '18500', 47.1436, 2.2167), COTTAGE, 'dans un ancien moulin'],
  [town('Nançay', '18330', 47.3494, 2.1936), CABIN, 'en forêt de Sologne'],

  [BREST, FLAT, 'sur le port'],
  [BREST, HOUSE, 'près du phare'],
  [SAINT_MARTIN, HOUSE, 'blanche sur l’île'],
  [SAINT_MARTIN, VILLA, 'à cent mètres de la mer'],
  [places.megeve, CHALET, 'd’alpage en vieux bois'],
  [places.paris, STUDIO, 'pour un week-end'],
  [places.paris, FLAT, 'libre pendant l’été'],
];

/** Apart from each other on the map, and away from the water. */
const scattered = (place: Town, rank: number): Town => ({
  ...place,
  latitude: Number((place.latitude - 0.0018 * ((rank * 3) % 5)).toFixed(5)),
  longitude: Number((place.longitude + 0.0032 * (rank % 5)).toFixed(5)),
});

/**
 * The rank moves the rental a little from the centre of its town. Five ranks in a row get five
 * different points, so the markers don't lie on top of each other.
 */
function rental(place: Town, lodging: Lodging, setting: string, rank: number): Listing {
  const [name, propertyType, nbBedrooms, usualPrice, equipments] = lodging;
  // Price, rating and minimum stay are picked by lodging and town, not by rank, so they survive a
  // change in the order of the lists.
  const key = `${name} ${place.city}`;
  // A villa at 420 may cost from 336 to 546 a night, before rounding.
  const price = rounded(usualPrice * pick(key, [0.8, 0.9, 1, 1.15, 1.3]));
  const nbSleepingPlaces = nbBedrooms * 2;
  const reviews = { averageRating: pick(`rating ${key}`, [4.2, 4.5, 4.7, 4.9, 5]), count: 2 + (rank % 11) };
  // Remainders of the rank spread the options. Rank 3, for example, gives six photos, no secure
  // booking, five reviews and a former price a quarter above the current one. A condition that
  // fails spreads false, which adds no field.
  return {
    category: 'vacations__rentals',
    place: scattered(place, rank),
    title: `${name} ${setting}`,
    description: `Pour ${nbSleepingPlaces} personnes, à ${place.city}. Nous y passons nos propres vacances : rien ne manque.`,
    price,
    nbPhotos: 3 + (rank % 4),
    secureBookingActivated: rank % 4 !== 3,
    approvalTime: 48 * 3600,
    hasSuperHost: rank % 8 === 1,
    older: {
      ...(rank % 3 !== 2 && { reviews }),
      ...(rank % 7 === 3 && { initialPrice: rounded(price * 1.25) }),
    },
    attributes: {
      propertyType,
      residenceType: 'secondary',
      nbBedrooms,
      nbSleepingPlaces,
      nbSquareMeters: nbBedrooms * 28,
      defaultPrice: price,
      defaultPriceType: 'day',
      defaultMinNights: pick(`nights ${key}`, [1, 2, 2, 3, 7]),
      arrivalTime: '16:00:00',
      departureTime: '10:00:00',
      equipments: equipments.split(' '),
    },
  };
}

/**
 * Nine towns with five lodgings use the ranks 0 to 44. Adding the stop to the index shifts the
 * settings by one from town to town, so studios don't all get the same one. The test for Biarritz
 * compares objects, so COAST must hold places.biarritz itself and not a copy.
 */
const alongTheCoast = () =>
  COAST.flatMap((place, stop) =>
    [STUDIO, FLAT, COTTAGE, HOUSE, VILLA].map((lodging, index) => ({
      ...rental(place, lodging, BY_THE_SEA[(stop + index) % BY_THE_SEA.length], stop * 5 + index),
      // These are listed, but have no marker.
      ...(place === places.biarritz && index < 2 && { location: undefined }),
    })),
  );

const GUEST_ROOMS: [Town, title: string, price: number, nbBedrooms: number][] = [
  [places.megeve, 'Chambre d’hôtes face au massif', 130, 1],
  [places.bordeaux, 'Chambre d’hôtes dans une échoppe', 85, 1],
  [places.versailles, 'Suite familiale chez l’habitant', 150, 2],
  [places.lille, 'Chambre d’hôtes sous les combles', 70, 1],
];

// The ranks start again at 0 for the places away from the coast. Guest rooms have no rank, so they
// stand at the exact coordinates of their town and set no minimum stay here.
addAds(() =>
  [
    ...alongTheCoast(),
    ...ELSEWHERE.map(([place, lodging, setting], rank) => rental(place, lodging, setting, rank)),
    ...GUEST_ROOMS.map(([place, title, price, nbBedrooms]) => ({
      category: 'vacations__guest_rooms',
      place,
      title,
      description: 'Entrée indépendante, salle d’eau privée, petit déjeuner compris.',
      price,
      nbPhotos: 3,
      attributes: { propertyType: 'home', nbBedrooms, nbSleepingPlaces: nbBedrooms * 2, equipments: ['bedding'] },
    })),
  ].map(listed),
);
