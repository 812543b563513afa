import { readFileSync } from 'node:fs';

const { keepMarkers, MAP_SOURCE } = require('../plugins/withReturningMaps');

test('the installed map is amended once, and one that has changed stops the build', () => {
  const amended: string = keepMarkers(readFileSync(MAP_SOURCE, 'utf8'));
  expect(keepMarkers(amended)).toBe(amended);
  expect(() => keepMarkers(amended.replaceAll('savedFeatures', 'keptFeatures'))).toThrow('has changed');
});
