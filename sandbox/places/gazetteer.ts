import type { Box, Outline, Place } from './Place';
import { areaSeed, inhabitedSeed, odditySeed, type PlaceRow } from './placeSeed';

const KM_A_DEGREE = 111.2;
const HOUSES_A_STREET = 60;

const rounded = (degrees: number) => Number(degrees.toFixed(5));

/** The point that lies `km` away, `turn` being the share of a full turn from the east. */
function offset({ latitude, longitude }: PlaceRow, km: number, turn: number) {
  const angle = turn * 2 * Math.PI;
  const degrees = km / KM_A_DEGREE;
  return {
    latitude: rounded(latitude + degrees * Math.sin(angle)),
    longitude: rounded(longitude + (degrees * Math.cos(angle)) / Math.cos((latitude * Math.PI) / 180)),
  };
}

/** Uneven, so that it can't be taken for the circle of a radius. */
const roughOutline = (row: PlaceRow, km: number): Outline =>
  [1, 0.8, 0.9, 1, 0.7, 0.85, 1, 0.9, 0.75, 1, 0.8, 0.7].map((reach, corner, all) => {
    const { latitude, longitude } = offset(row, km * reach, corner / all.length);
    return [longitude, latitude];
  });

function boxOf(outline: Outline): Box {
  const latitudes = outline.map(([, latitude]) => latitude);
  const longitudes = outline.map(([longitude]) => longitude);
  return [Math.min(...latitudes), Math.max(...latitudes), Math.min(...longitudes), Math.max(...longitudes)];
}

function toPlace(row: PlaceRow): Place {
  const { km, isOsmOnly, outline = km ? roughOutline(row, km) : undefined, ...place } = row;
  const googleId = `ChIJ${Buffer.from(`${row.osmId}`.padEnd(17, '-sandbox')).toString('base64url')}`;
  return { ...place, outline, box: outline && boxOf(outline), googleId: isOsmOnly ? undefined : googleId };
}

function withHouses(street: PlaceRow): PlaceRow[] {
  const houses = Array.from({ length: HOUSES_A_STREET }, (_, index): PlaceRow => {
    const number = index + 1;
    return {
      ...street,
      ...offset(street, (number - HOUSES_A_STREET / 2) / 200, 0.1),
      osmId: street.osmId * 100 + number,
      kind: 'house',
      name: `${number} ${street.name}`,
      number: `${number}`,
      km: 0.1,
    };
  });
  return [street, ...houses];
}

/** A town or a suburb, its postcode, and its streets around its centre. */
function withStreets([row, streets]: (typeof inhabitedSeed)[number]): PlaceRow[] {
  const town = { city: row.name, ...row };
  return [
    town,
    { ...town, osmId: town.osmId * 10, kind: 'postcode', name: `${town.zip}`, km: 2 },
    ...streets.flatMap((name, index) =>
      withHouses({
        ...town,
        ...offset(town, 0.6, index / streets.length),
        osmId: town.osmId * 10 + index + 1,
        kind: 'street',
        name,
        street: name,
        km: 0.3,
      }),
    ),
  ];
}

/**
 * Every place that the geocoders know. Nothing changes it, so it needs no reset. The oddities come first, where they
 * do most harm to a client that doesn't weed them out.
 */
export const gazetteer: readonly Place[] = [...odditySeed, ...inhabitedSeed.flatMap(withStreets), ...areaSeed].map(
  toPlace,
);

/** By the id of either geocoder, as a search, an ad or a profile sends it. */
export const findPlace = (id?: string | number) =>
  id ? gazetteer.find(({ osmId, googleId }) => `${osmId}` === `${id}` || googleId === id) : undefined;
