/*
 * Supplies three lists of place rows: inhabited places paired with their streets, wider areas, and
 * entries named after Lyon that are marked as belonging to OpenStreetMap only. The home towns are
 * merged from `places`, which gives their coordinates, postcode and country, so a seeded member's
 * address and the row for that town cannot drift apart. An area row reaches either as far as its
 * drawn outline or as far as its `km` radius. Towns and areas are tied by spelling alone: a town's
 * `state` or `department` has to equal the `name` of the area around it.
 */
import type { Address, Outline, PlaceKind, Point } from './Place';
import { places } from './places';

export interface PlaceRow extends Address, Point {
  /**
   * Must be unique across the three lists, because places are looked up by it. The numbering keeps
   * groups apart: 10xx for home towns, 20xx for countries, 21xx for states, 30xx for the oddities.
   */
  osmId: number;
  kind: PlaceKind;
  /**
   * What the place itself is called, which can differ from its `city`: Montmartre has the city
   * Paris. Home towns take it from their `city`, while a row such as Marseille sets only the name.
   */
  name: string;
  /** How far it reaches from its centre, where it has no drawn outline. Without either it is a point. */
  km?: number;
  /**
   * Corners are [longitude, latitude], the reverse of the argument order of `at`. France starts at
   * [2.5, 51.1], its northern tip, while its centre is written at(46.6034, 1.8883). The first
   * corner is not repeated at the end.
   */
  outline?: Outline;
  /**
   * Set on the rows of `odditySeed` and left undefined on the others.
   */
  isOsmOnly?: boolean;
}

/**
 * Takes latitude first, unlike the outline corners. Swapping the two still compiles, since both
 * are plain numbers.
 */
const at = (latitude: number, longitude: number) => ({ latitude, longitude });
/**
 * Without a department the key is still there, holding undefined, so spreading the result after
 * another object would blank a department set earlier.
 */
const france = (state: string, department?: string) => ({ country: 'FR', state, department });

/**
 * These names serve both as the `state` of towns and, for some, as the `name` of an area row.
 * Sharing the constant keeps the two equal to the letter, accents included.
 */
const ALPS = 'Auvergne-Rhône-Alpes';
const AQUITAINE = 'Nouvelle-Aquitaine';
const PARIS_REGION = 'Île-de-France';
const PROVENCE = 'Provence-Alpes-Côte d’Azur';

/**
 * Just the facts that `places` lacks. Country is left out of the type, yet the French rows bring
 * it along through `france`; Geneva and London do not, and keep the one from `places`.
 */
type TownFacts = Pick<PlaceRow, 'osmId' | 'kind' | 'km' | 'state' | 'department'>;

// prettier-ignore
const homeTowns: Record<keyof typeof places, [facts: TownFacts, streets: string[]]> = {
  paris: [{ osmId: 1001, kind: 'city', km: 9, ...france(PARIS_REGION, 'Paris') }, ['Rue Oberkampf', 'Boulevard Voltaire', 'Rue de la Roquette']],
  versailles: [{ osmId: 1002, kind: 'town', km: 3, ...france(PARIS_REGION, 'Yvelines') }, ['Rue de la Paroisse', 'Avenue de Saint-Cloud']],
  lyon: [{ osmId: 1003, kind: 'city', km: 5, ...france(ALPS, 'Rhône') }, ['Cours Vitton', 'Rue Duguesclin', 'Boulevard des Belges']],
  bordeaux: [{ osmId: 1004, kind: 'city', km: 5, ...france(AQUITAINE, 'Gironde') }, ['Rue Sainte-Catherine', 'Quai des Chartrons']],
  nantes: [{ osmId: 1005, kind: 'city', km: 5, ...france('Pays de la Loire', 'Loire-Atlantique') }, ['Rue Crébillon', 'Quai de la Fosse']],
  lille: [{ osmId: 1006, kind: 'city', km: 4, ...france('Hauts-de-France', 'Nord') }, ['Rue Esquermoise', 'Rue de la Monnaie']],
  biarritz: [{ osmId: 1007, kind: 'town', km: 2, ...france(AQUITAINE, 'Pyrénées-Atlantiques') }, ['Avenue de l’Impératrice', 'Rue Gambetta']],
  megeve: [{ osmId: 1008, kind: 'town', km: 4, ...france(ALPS, 'Haute-Savoie') }, ['Route du Mont d’Arbois', 'Rue Charles Feige']],
  geneva: [{ osmId: 1009, kind: 'city', km: 3, state: 'Canton de Genève' }, ['Rue du Rhône', 'Quai du Mont-Blanc']],
  london: [{ osmId: 1010, kind: 'city', km: 20, state: 'England' }, ['Exhibition Road', 'Cromwell Road']],
};

/** The places that have streets, with their names. */
// prettier-ignore
export const inhabitedSeed: [place: PlaceRow, streets: string[]][] = [
  ...Object.entries(homeTowns).map(([key, [facts, streets]]): [PlaceRow, string[]] => {
    // Object.entries widens the keys to string, hence the cast. It holds because `homeTowns` is
    // typed with exactly the keys of `places`, so adding a town there without its facts fails to
    // compile.
    const town = places[key as keyof typeof places];
    // Later spreads win, so a fact would replace a town value of the same key. London ends up with
    // zip SW7 2DG and country GB from `places`, osmId 1010 and km 20 from the facts, and the name
    // London from its city.
    return [{ ...town, ...facts, name: town.city }, streets];
  }),
  [{ osmId: 1101, kind: 'city', name: 'Marseille', zip: '13001', km: 10, ...at(43.2965, 5.3698), ...france(PROVENCE, 'Bouches-du-Rhône') }, ['La Canebière']],
  [{ osmId: 1102, kind: 'city', name: 'Nice', zip: '06000', km: 5, ...at(43.7009, 7.2684), ...france(PROVENCE, 'Alpes-Maritimes') }, ['Promenade des Anglais']],
  [{ osmId: 1103, kind: 'city', name: 'Toulouse', zip: '31000', km: 7, ...at(43.6045, 1.4442), ...france('Occitanie', 'Haute-Garonne') }, ['Rue du Taur']],
  [{ osmId: 1104, kind: 'city', name: 'Strasbourg', zip: '67000', km: 6, ...at(48.5846, 7.7507), ...france('Grand Est', 'Bas-Rhin') }, ['Quai des Bateliers']],
  [{ osmId: 1105, kind: 'city', name: 'Brest', zip: '29200', km: 5, ...at(48.3905, -4.486), ...france('Bretagne', 'Finistère') }, ['Rue de Siam']],
  [{ osmId: 1106, kind: 'town', name: 'Bourges', zip: '18000', km: 5, ...at(47.0812, 2.3991), ...france('Centre-Val de Loire', 'Cher') }, ['Rue Moyenne']],
  [{ osmId: 1107, kind: 'village', name: 'Lyons-la-Forêt', zip: '27480', km: 3, ...at(49.3992, 1.4764), ...france('Normandie', 'Eure') }, ['Rue de l’Église']],
  [{ osmId: 1201, kind: 'suburb', name: 'Lyon 3e Arrondissement', city: 'Lyon', zip: '69003', km: 2, ...at(45.7533, 4.8692), ...france(ALPS, 'Rhône') }, ['Rue des Tilleuls']],
  [{ osmId: 1202, kind: 'suburb', name: 'Montmartre', city: 'Paris', zip: '75018', km: 1, ...at(48.8867, 2.3431), ...france(PARIS_REGION, 'Paris') }, ['Rue Lepic']],
];

// prettier-ignore
export const areaSeed: PlaceRow[] = [
  {
    osmId: 2001, kind: 'country', name: 'France', country: 'FR', ...at(46.6034, 1.8883),
    outline: [[2.5, 51.1], [8.2, 49], [7.6, 47.6], [6, 46.3], [7, 45.9], [7.6, 43.8], [6.2, 43], [4, 43.5], [3.2, 42.4], [-1.8, 43.3], [-1.2, 46], [-4.8, 48.1], [-4.7, 48.6], [-1.6, 48.7], [-1.9, 49.7], [0.1, 49.5]],
  },
  { osmId: 2002, kind: 'country', name: 'Royaume-Uni', country: 'GB', km: 450, ...at(54, -2.9) },
  {
    osmId: 2003, kind: 'country', name: 'Suisse', country: 'CH', ...at(46.7986, 8.232),
    outline: [[5.96, 46.14], [7, 47.5], [8.6, 47.8], [9.6, 47.5], [10.49, 46.6], [9, 45.9], [7.1, 45.9], [6.8, 46.4]],
  },
  { osmId: 2004, kind: 'country', name: 'Italie', country: 'IT', km: 480, ...at(42.6, 12.7) },
  {
    osmId: 2101, kind: 'state', name: PARIS_REGION, ...france(PARIS_REGION), ...at(48.6443, 2.7538),
    outline: [[1.7, 49.24], [3.1, 49.1], [3.56, 48.62], [2.95, 48.16], [2.45, 48.12], [1.95, 48.3], [1.45, 49.05]],
  },
  {
    osmId: 2102, kind: 'state', name: ALPS, ...france(ALPS), ...at(45.2968, 4.6605),
    outline: [[3, 46.8], [4, 46.2], [5.2, 46.5], [6, 46.15], [6.8, 46.4], [7.19, 45.4], [5.5, 44.12], [4.2, 44.3], [3.4, 44.95], [2.1, 44.65], [2.5, 45.9], [2.3, 46.45]],
  },
  {
    osmId: 2103, kind: 'state', name: 'Bretagne', ...france('Bretagne'), ...at(48.264, -2.9202),
    outline: [[-4.8, 48.55], [-3.2, 48.88], [-2.7, 48.53], [-1.6, 48.65], [-1.05, 48.5], [-1.1, 47.8], [-2.5, 47.45], [-4.37, 47.8]],
  },
  { osmId: 2104, kind: 'state', name: AQUITAINE, ...france(AQUITAINE), km: 200, ...at(45, 0.3) },
  {
    osmId: 2201, kind: 'administrative', name: 'Haute-Savoie', ...france(ALPS, 'Haute-Savoie'), ...at(46.0688, 6.3445),
    outline: [[5.81, 46.08], [6.2, 46.17], [6.3, 46.37], [6.8, 46.4], [7.04, 45.92], [6.7, 45.72], [6.3, 45.68], [5.86, 45.83]],
  },
  {
    osmId: 2202, kind: 'administrative', name: 'Finistère', ...france('Bretagne', 'Finistère'), ...at(48.2451, -4.0441),
    outline: [[-4.8, 48.55], [-3.98, 48.73], [-3.6, 48.68], [-3.39, 47.9], [-3.53, 47.76], [-4.37, 47.8], [-4.73, 48.04], [-4.3, 48.15]],
  },
  { osmId: 2203, kind: 'administrative', name: 'Gironde', ...france(AQUITAINE, 'Gironde'), km: 65, ...at(44.88, -0.47) },
  {
    // Its centre is its main village, far from its middle.
    osmId: 2301, kind: 'island', name: 'Île de Ré', zip: '17410', ...france(AQUITAINE, 'Charente-Maritime'), ...at(46.2031, -1.3672),
    outline: [[-1.56, 46.25], [-1.48, 46.26], [-1.41, 46.23], [-1.3, 46.19], [-1.26, 46.16], [-1.29, 46.14], [-1.46, 46.2], [-1.53, 46.2]],
  },
];

/** What "Lyon" also finds in OpenStreetMap and a member must never be offered: a second Lyon, a county, a metropolis. */
// prettier-ignore
export const odditySeed: PlaceRow[] = [
  { osmId: 3001, kind: 'city', name: 'Lyon', zip: places.lyon.zip, ...france(ALPS, 'Rhône'), ...at(45.7578, 4.832), isOsmOnly: true },
  { osmId: 3002, kind: 'county', name: 'Arrondissement de Lyon', km: 25, ...france(ALPS, 'Rhône'), ...at(45.73, 4.75), isOsmOnly: true },
  { osmId: 3003, kind: 'administrative', name: 'Métropole de Lyon', km: 15, ...france(ALPS, 'Rhône'), ...at(45.75, 4.88), isOsmOnly: true },
];
