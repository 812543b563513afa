/*
 * Checks which places `processLocation` asks the platform to complete, and how its cache spares
 * requests. The sandbox counts what was really asked.
 */
import { logger } from '@/core/logger';
import { withSandbox } from '@sandbox/withSandbox';
import { googlePlace, qvlPlace } from '@test/places';
import { startStore } from '@test/startStore';
import { FocusType } from '../model/LocationValue';
import { outlineCache } from './outlineCache';
import { processLocation } from './processLocation';

const sandbox = withSandbox();
/**
 * Without `osmType`, the place must be treated as a relation.
 */
const brittany = qvlPlace('Bretagne', { osmId: 2103, osmType: undefined, type: 'state' });
const POINT = { type: 'Point' as const, coordinates: [0, 0] };
const asked = () => sandbox.requests('geocoding_addresses');

beforeEach(() => {
  startStore({ sandbox });
  // The cache belongs to the module, so outlines would pass from one test to the next.
  outlineCache.clear();
});

test('only an area of the platform that lacks its outline is asked for', async () => {
  const whole = qvlPlace('Lyon', { osmType: 'relation', geojson: POINT });
  for (const place of [googlePlace('Lyon'), qvlPlace('Cours Vitton', { osmType: 'way' }), whole]) {
    // `toBe` demands the same object, not a copy.
    expect(await processLocation(place)).toBe(place);
  }
  expect(await asked()).toEqual([]);
});

test('a failure is asked for again, an outline only once', async () => {
  const warn = jest.spyOn(logger, 'warn').mockImplementation();
  // Only the first request fails; the second gets a true answer.
  await sandbox.fault({ path: 'geocoding_addresses', status: 500, times: 1 });
  expect(await processLocation(brittany)).toBe(brittany);
  expect(warn).toHaveBeenCalledTimes(1);

  // Without its coordinate, the place must get it back from `rawInfos`.
  const completed = await processLocation({ ...brittany, coordinate: undefined });
  expect(completed).toMatchObject({ radius: 3, focusType: FocusType.SEARCHED, coordinate: brittany.coordinate });
  const { geojson } = completed.rawInfos;
  expect(geojson?.type).toBe('Polygon');

  // From the cache comes only the outline: the place keeps its own radius.
  expect(await processLocation(brittany)).toEqual({ ...brittany, rawInfos: { ...brittany.rawInfos, geojson } });
  expect((await asked()).map(({ query }) => query.type)).toEqual(['relation', 'relation']);
});

test('the cache keeps the five outlines added last, whichever were read', () => {
  // Adding `a` again moves it behind `e`, so `f` pushes out `b`, although `b` was just read.
  for (const key of 'abcdea') outlineCache.add(key, POINT);
  outlineCache.get('b');
  outlineCache.add('f', POINT);
  expect([...'abcdef'].filter(outlineCache.get).join('')).toBe('acdef');
});
