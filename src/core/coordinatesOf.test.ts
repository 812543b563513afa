import { coordinatesOf } from './coordinatesOf';

test.each<[unknown, number | undefined]>([
  ['45.76', 45.76],
  [-4.8, -4.8],
  ['0', 0],
  ['', undefined],
  [' ', undefined],
  [null, undefined],
  [undefined, undefined],
  ['48,85', undefined],
  [NaN, undefined],
  [[12], undefined],
])('%j is %j', (latitude, read) => {
  expect(coordinatesOf({ latitude, longitude: '2.35' })).toEqual({ latitude: read, longitude: 2.35 });
});
