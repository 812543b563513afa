import { isVersionBelow } from './isVersionBelow';

test('each version is below the later ones, and no other', () => {
  const rising = '1.9.0 1.13.0-2 1.13.0-beta 1.13.0-beta.2 1.13.0-beta.11 1.13.0-rc.1 1.13.0 1.13.10 2.0'.split(' ');
  for (const [index, minimum] of rising.entries()) {
    expect(rising.filter((version) => isVersionBelow(version, minimum))).toEqual(rising.slice(0, index));
  }
  expect(isVersionBelow('1.13.0+4', '1.13.0+5')).toBe(false);
});
