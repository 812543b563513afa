/*
 * Runs lists of places through the whole of `processGeocodingData` and compares what is left, in
 * order. Kinds are settled before the filters and before duplicates are sought, so a row's type is
 * not always the one that counts: id 109390 turns a county into a city that stays, and id 7385 a
 * city into an administrative area that goes. `offered` gives each row its own point and postcode,
 * so two rows are duplicates only where their fields make them so.
 */
import type { PlaceInfos } from './PlaceInfos';
import { processGeocodingData } from './processGeocodingData';

/**
 * The fields are spread last, so an `address` given here replaces the default one whole, country
 * included.
 */
type Row = [name: string, type: string, fields?: Partial<PlaceInfos>];

/** Each lies elsewhere and has a postcode of its own, unless its row says otherwise. */
const offered = (rows: Row[]) =>
  processGeocodingData(
    rows.map(([name, type, fields], index) => ({
      name,
      type,
      latitude: index,
      longitude: index,
      address: { country: 'France', postCode: `${index}` },
      ...fields,
    })),
  );

/**
 * One shared point is enough to make duplicates. The suburb then stays ahead of a city with a
 * radius, because an area replaces an earlier point only when both are cities.
 */
const here = { latitude: 45, longitude: 5 };
/**
 * Rows with this address lie at different points and are duplicates by state, country and postcode
 * alone.
 */
const inLyon = { address: { state: 'Rhône', country: 'France', postCode: '69001' } };
/**
 * The states differ, so the address rule does not apply. Both read "69001 (Lyon)", since the city
 * goes before the state in brackets, and that with the equal postcode makes them one.
 */
const suburbIn = (state: string) => ({ address: { city: 'Lyon', postCode: '69001', state } });

// prettier-ignore
test.each<[string, Row[], string[]]>([
  ['kinds come in their order, towns among the cities, unknown kinds last',
    [['street', 'street'], ['suburb', 'suburb'], ['village', 'village'], ['island', 'island'], ['Ain', 'administrative'], ['city', 'city'], ['state', 'state'], ['country', 'country']],
    ['country', 'state', 'village', 'city', 'Ain', 'island', 'suburb', 'street']],
  ['of administrative areas only French departments stay',
    [['Finistère', 'administrative'], ['Pays de Brest', 'administrative'], ['Jura', 'administrative', { address: { country: 'Suisse' } }]],
    ['Finistère']],
  ['counties and excluded places go', [['county', 'county'], ['excluded', 'city', { osmId: 6038068 }]], []],
  ['a forced kind counts before the filters',
    [['saved', 'county', { osmId: 109390 }], ['no department', 'city', { osmId: 7385 }]],
    ['saved']],
  ['of two at one point the first stays, whatever their kinds', [['first', 'suburb', here], ['second', 'city', { ...here, radius: 4 }]], ['first']],
  ['of a city that comes as a point and as an area, the area stays', [['point', 'city', inLyon], ['area', 'town', { ...inLyon, radius: 4 }]], ['area']],
  ['of two areas the first stays', [['first', 'city', { ...inLyon, radius: 1 }], ['second', 'city', { ...inLyon, radius: 4 }]], ['first']],
  ['an area replaces each of its points', [['a', 'city', here], ['b', 'city', inLyon], ['area', 'city', { ...here, ...inLyon, radius: 4 }]], ['area']],
  ['two without an address are one', [['first', 'city', { address: undefined }], ['second', 'city', { address: {} }]], ['first']],
  ['two suburbs that read alike are one', [['first', 'suburb', suburbIn('Rhône')], ['second', 'suburb', suburbIn('Alpes')]], ['first']],
])('%s', (_, rows, names) => {
  expect(offered(rows).map(({ name }) => name)).toEqual(names);
});

// Both have the same box, but only the island moves to its middle: (40 + 42) / 2 = 41 and (8 + 9)
// / 2 = 8.5. The city keeps the point 0, 0 of its index.
test('an island lies in the middle of its box, a city where it was said to', () => {
  const boundingBox: PlaceInfos['boundingBox'] = [40, 42, 8, 9];
  const places = offered([
    ['city', 'city', { boundingBox }],
    ['island', 'island', { boundingBox }],
  ]);
  expect(places).toMatchObject([
    { latitude: 0, longitude: 0 },
    { latitude: 41, longitude: 8.5 },
  ]);
});
