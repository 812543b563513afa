/*
 * Checks the distance, span and region arithmetic on real cities, at a high latitude and at the
 * pole, and on both sides of the date line.
 */
import { crowDistance, getCenterWithDeltasFromBounds, getDeltas, getRadius } from './geometry';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

test('Paris is 392 km from Lyon, so a viewport between them has a radius of 196 whichever way round', () => {
  const [paris, lyon] = [at(48.8566, 2.3522), at(45.764, 4.8357)];
  expect(getRadius({ northeast: paris, southwest: lyon })).toBe(196);
  expect(getRadius({ northeast: lyon, southwest: paris })).toBe(196);
});

// At 60° north a degree of longitude is half as long as at the equator, so the longitude span must
// come out twice the latitude span.
test('the spans for a distance reach that far to the north and to the east', () => {
  const { latitudeDelta, longitudeDelta } = getDeltas(at(60, 5), 20_000);
  expect(crowDistance(60, 5, 60 + latitudeDelta / 2, 5)).toBeCloseTo(20, 1);
  expect(crowDistance(60, 5, 60, 5 + longitudeDelta / 2)).toBeCloseTo(20, 1);
  // The cosine is almost 0 at the pole and the quotient huge: the cap of 360 decides.
  expect(getDeltas(at(90, 0), 1000).longitudeDelta).toBe(360);
});

// Across the date line, -170 - 176 + 360 gives a width of 14, and the centre 176 + 7 = 183 wraps
// to -177.
test.each([
  ['a box', at(44, -2), at(48, 4), { ...at(46, 1), latitudeDelta: 4, longitudeDelta: 6 }],
  [
    'a box across the date line',
    at(-20, 176),
    at(-16, -170),
    { ...at(-18, -177), latitudeDelta: 4, longitudeDelta: 14 },
  ],
  ['a single point', at(45, 5), at(45, 5), { ...at(45, 5), latitudeDelta: 0.0992, longitudeDelta: 0.0721 }],
])('the region of %s', (_, southwest, northeast, region) => {
  expect(getCenterWithDeltasFromBounds(southwest, northeast)).toEqual(region);
});
