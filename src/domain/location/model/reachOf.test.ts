/*
 * Checks how far a search looks for areas of very different size, from a suburb to countries whose
 * boxes span oceans. France's nearer border is 4.71° north of its centre, about 524 km, so twice
 * that caps the reach at 1,048.
 */
import { qvlPlace } from '@test/places';
import { getRadius, viewportOfBox } from './geometry';
import type { BoundingBox } from './PlaceInfos';
import { reachOf } from './reachOf';

test.each<[string, string, latitude: number, BoundingBox, km: number]>([
  // Corsica is 820 km from the centre, and Lisbon 1,380.
  ['France, with its land overseas', 'country', 46.6, [-50.22, 51.31, -178.39, 172.31], 1048],
  // Biarritz is 690 km from its centre.
  ['Portugal, with the Azores', 'country', 39.66, [29.83, 42.15, -31.56, -6.19], 554],
  ['Italy', 'country', 42.64, [35.29, 47.09, 6.63, 18.78], 828],
  ['the United States, across the date line', 'country', 39.78, [-14.76, 71.6, -180, 180], 4802],
  ['the island of Ré', 'island', 46.2, [46.14, 46.26, -1.56, -1.26], 14],
  ['a suburb smaller than any search', 'suburb', 45.75, [45.74, 45.76, 4.85, 4.87], 3],
  ['Lyon', 'city', 45.76, [45.71, 45.81, 4.77, 4.9], 3],
])('a search for %s (%s)', (name, type, latitude, boundingBox, km) => {
  // A box 360° wide adds nothing to the distance between its corners: for the United States only
  // the 86.36° of latitude count, half of which is 4,802 km.
  const radius = getRadius(viewportOfBox(boundingBox));
  // The outer radius of 3 is the least any row can give. Lyon stays at 3 because the box of a city
  // is not consulted.
  expect(reachOf({ ...qvlPlace(name, { type, latitude, boundingBox, radius }), radius: 3 })).toBe(km);
});
