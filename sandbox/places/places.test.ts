/*
 * Checks the assembled gazetteer against the seeded rows: ids are unique, home towns can be found
 * from their coordinates, areas contain their towns, and text search returns the expected names in
 * order.
 */
import { findPlace, gazetteer } from './gazetteer';
import { holds, matching } from './lookUp';
import { reverseOsm } from './osm';
import { places } from './places';

test('no two places share an id, and either id finds its place', () => {
  const ids = gazetteer.flatMap(({ osmId, googleId }) => (googleId ? [osmId, googleId] : [osmId]));
  expect(new Set(ids).size).toBe(ids.length);

  const house = gazetteer.find(({ kind }) => kind === 'house');
  expect([findPlace(`${house?.osmId}`), findPlace(house?.googleId), findPlace()]).toEqual([house, house, undefined]);
});

test.each(Object.values(places))('whoever lives in $city is found there, and in its country', (home) => {
  expect(reverseOsm(home, '10')).toMatchObject({ name: home.city, zip: home.zip });
  expect(reverseOsm(home, '3')).toMatchObject({ country: home.country });
});

test('an area holds its own towns', () => {
  const towns = gazetteer.filter(({ kind }) => ['city', 'town', 'village'].includes(kind));
  // Areas without a `box` are skipped. The strays are collected as text, so a failure names the
  // town and the area whose outline or radius needs adjusting.
  const strays = gazetteer.flatMap((area) =>
    towns
      .filter((town) => [town.state, town.department].includes(area.name) && area.box && !holds(area, town))
      .map((town) => `${town.name} in ${area.name}`),
  );
  expect(strays).toEqual([]);
});

// Case and accents are ignored, and a match has to begin at the start of a word, so "yon" does not
// find Lyon. Blank text finds nothing rather than everything.
test.each([
  ['MEGEV', ['Megève']],
  ['ile de', ['Île-de-France', 'Île de Ré']],
  ['69003', ['Lyon 3e Arrondissement', '69003']],
  ['united', ['Royaume-Uni']],
  ['rue des till', ['Rue des Tilleuls']],
  ['27 rue des Tilleuls 69003 Lyon', ['27 Rue des Tilleuls']],
  ['yon', []],
  [' ', []],
])('"%s" finds %j', (text, names) => {
  expect(matching(gazetteer, text).map(({ name }) => name)).toEqual(names);
});
