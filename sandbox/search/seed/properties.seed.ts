/*
 * Crosses six towns with seventeen properties, which makes 102 ads to rent, buy or share. The
 * area, the energy classes, the district and the wording are drawn by `pick` from keys that name
 * the category, the property and the town, and the price follows from the area and the town's
 * rate. `listed` then adds the slug and, where the agency wasn't drawn, an owner.
 */
import { addAds } from '../../ads/ads';
import { places } from '../../places/places';
import { BY_AGENCY, listed, pick, rounded, type Town } from './listed';

/** What a square metre sells and lets for. */
const MARKETS: [place: Town, sale: number, rent: number, districts: string[]][] = [
  [places.paris, 10_200, 31, ['à Oberkampf', 'près de Bastille', 'à Voltaire']],
  [places.lyon, 5200, 17, ['aux Brotteaux', 'près de la Tête d’Or', 'à Foch']],
  [places.bordeaux, 4700, 16, ['à Saint-Seurin', 'près du Jardin public', 'à Saint-Pierre']],
  [places.nantes, 3700, 14, ['à Graslin', 'au bord de l’Erdre', 'à Procé']],
  [places.lille, 3600, 15, ['dans le Vieux-Lille', 'à Vauban', 'près de la Citadelle']],
  [places.versailles, 7600, 23, ['à Notre-Dame', 'à Montreuil', 'près du château']],
];

/**
 * `worth` scales the town's rate per square metre and counts as 1 when left out. A property
 * without `nbPieces` gets no dwelling attributes and no photos.
 */
type Property = [name: string, propertyType: string, squareMeters: number, nbPieces?: number, worth?: number];

const SMALL: Property[] = [
  ['Studio lumineux', 'apartment', 22, 1],
  ['Deux-pièces rénové', 'apartment', 41, 2],
  ['Trois-pièces avec balcon', 'apartment', 64, 3],
  ['Appartement familial', 'apartment', 92, 4],
  ['Maison avec jardin', 'home', 128, 5],
];

const OFFERED: Record<string, Property[]> = {
  realestate__rent: [...SMALL, ['Place de parking', 'carPark', 12, undefined, 0.4]],
  realestate__sale: [
    ...SMALL,
    ['Maison de maître', 'home', 215, 8],
    ['Boutique avec réserve', 'commercialPremises', 55, undefined, 0.8],
    ['Terrain à bâtir', 'land', 420, undefined, 0.12],
    ['Atelier à aménager', 'other', 75, 2, 0.7],
  ],
  realestate__share: [
    ['Chambre en colocation', 'apartment', 85, 4, 0.35],
    ['Chambre dans une maison partagée', 'home', 140, 6, 0.22],
  ],
};

const DESCRIPTIONS = [
  'Au calme, à deux pas des commerces et des transports.',
  'Dans une rue recherchée, près des écoles et du marché.',
  'Libre rapidement. Visites en semaine et le samedi matin.',
];

const CLASSES = ['A', 'B', 'C', 'C', 'D', 'D', 'E', 'F', 'G'];

addAds(() =>
  MARKETS.flatMap(([place, sale, rent, districts]) =>
    Object.entries(OFFERED).flatMap(([category, properties]) =>
      properties.map(([name, propertyType, usualArea, nbPieces, worth = 1]) => {
        // The draws below put different words before this key, so that the energy class, say,
        // doesn't simply follow from the area.
        const key = `${category} ${name} ${place.city}`;
        const isSold = category === 'realestate__sale';
        // A studio of 22 m² comes out at 19, 21, 22, 24 or 26.
        const nbSquareMeters = Math.round(usualArea * pick(`area ${key}`, [0.85, 0.95, 1, 1.1, 1.2]));
        const furnished = !!nbPieces && pick(`furnished ${key}`, [true, false]);
        const lease = { furnished, rentalContractType: furnished ? 'furnished_lease' : 'unfurnished_lease' };
        // Without `nbPieces` this is undefined, and spreading it into the attributes adds nothing.
        // `nbRooms` is one less than `nbPieces` but at least 1: a studio has 1, a family flat of 4
        // has 3. Only ads to rent or share get the lease and a charge, 100 for that flat.
        const dwelling = nbPieces && {
          nbPieces,
          nbRooms: Math.max(1, nbPieces - 1),
          dpe: pick(`dpe ${key}`, CLASSES),
          ges: pick(`ges ${key}`, CLASSES),
          dpeDate: pick(`diagnosis ${key}`, ['<01-07-2021', '>30-06-2021', '>30-06-2021']),
          ...(!isSold && { ...lease, rentalCharge: nbPieces * 25 }),
        };
        // For 22 m² in Paris the rent is 22 × 31 = 682, rounded to 680, and the sale 224,400,
        // rounded to 220,000. One slot in four goes to the agency; shares are kept out of that
        // draw, so a neighbour offers them.
        return listed({
          ...(category !== 'realestate__share' && pick(`agency ${key}`, [BY_AGENCY, {}, {}, {}])),
          category,
          place,
          title: `${name} ${isSold ? 'à vendre ' : ''}${pick(key, districts)}`,
          description: `${nbSquareMeters}\u00a0m². ${pick(`text ${key}`, DESCRIPTIONS)}`,
          price: rounded(nbSquareMeters * worth * (isSold ? sale : rent)),
          nbPhotos: nbPieces ? pick(`photos ${key}`, [3, 4, 5, 6]) : 0,
          attributes: { propertyType, nbSquareMeters, ...dwelling },
        });
      }),
    ),
  ),
);
