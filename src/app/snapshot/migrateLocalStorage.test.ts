import { logger } from '@/core/logger';
import { is } from '@/core/persistence/is';
import type { Snapshot } from '@/core/persistence/PersistentSlice';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { migrateLocalStorage } from './migrateLocalStorage';
import { persistedRows } from './persistedRows';

// The steps are tested on these values whatever their own rows ask of them.
const anyValue = { schema: is.anything };
const rows = {
  ...persistedRows,
  homeFilters: anyValue,
  notificationCenter: anyValue,
  recentSearchHistory: anyValue,
  pushNotificationsTokenPushed: anyValue,
};

const FRESH = { _version: 43, pushNotificationsTokenPushed: false, discountModal2024SummerViewed: false };
const session = { userVanity: 'camille', appToken: 'token' };
const lyon = { city: 'Lyon', coordinate: { latitude: 45.7, longitude: 4.8 } };
const STAGING = { devConfigPlatformUrl: 'http://127.0.0.3:1' };
const ELSEWHERE = { devConfigPlatformUrl: 'http://own.test' };
const flag = { id: 'a', label: 'A', desc: '', isUsed: true };

test.each<[string, string | null, Snapshot | undefined, Snapshot]>([
  ['nothing', null, undefined, {}],
  ['a version without a record', '20', undefined, {}],
  [
    'the oldest form',
    '20',
    {
      persistant: {
        ...session,
        notificationCenter: [1],
        homeFilters: { location: lyon, radius: { value: 5 }, q: 'a' },
      },
      Persistent: { userVanity: 'stale' },
    },
    { ...session, notificationCenter: [], homeFilters: { location: { locationValue: lyon, radius: 5 } } },
  ],
  ['a home without coordinates', '23', { persistant: { homeFilters: { location: {} } } }, { notificationCenter: [] }],
  ['the first wrapper’s last version', '29', { persistant: session }, session],
  ['a known platform', '30', { Persistent: STAGING }, { ...STAGING, devConfigEnvName: 'staging' }],
  ['an unknown platform', '30', { Persistent: ELSEWHERE }, ELSEWHERE],
  [
    'a radius that is a number already, and searches without ids',
    ' 35 ',
    {
      Persistent: {
        homeFilters: { location: lyon, radius: 5 },
        recentSearchHistory: [
          { search: 'a', at: 1 },
          { search: 'b', uuid: 'kept' },
        ],
        radioQVLOnboardingState: 'UNKNOWN',
      },
    },
    {
      homeFilters: { location: { locationValue: lyon, radius: 5 } },
      recentSearchHistory: [
        { search: 'a', uuid: expect.stringMatching(/^[\da-f-]{36}$/) },
        { search: 'b', uuid: 'kept' },
      ],
    },
  ],
  ['a flat record beside an old key that was never removed', '35', { ...session, _version: 40 }, session],
  ['an old key that is no number', 'abc', session, session],
  ['version 41', null, { _version: 41, pushNotificationsTokenPushed: true }, {}],
  [
    'version 42',
    null,
    { _version: 42, pushNotificationsTokenPushed: true, discountModal2024SummerViewed: true },
    { pushNotificationsTokenPushed: true },
  ],
])('%s comes up in the current form', async (_, reducerVersion, stored, expected) => {
  expect(await migrateLocalStorage(stored, reducerVersion, rows)).toEqual({ ...FRESH, ...expected });
});

test('a step that fails costs nothing but itself', async () => {
  const reported = jest.spyOn(logger, 'error').mockImplementation();
  const stored = { persistant: { ...session, recentSearchHistory: [null] } };
  expect(await migrateLocalStorage(stored, '15', rows)).toMatchObject({ ...FRESH, ...session });
  expect(reported).toHaveBeenCalledTimes(1);
  expect(await keyValueStore.get('recent_searches')).toBe('[]');
});

test.each<Snapshot>([
  { isOnboarded: 'yes' },
  { sessionToken: null },
  { authenticationMethod: 'twitter' },
  { devConfigEnvName: 'constructor' },
  { devConfigPlatformUrl: 'not an address' },
  { contactSyncTimestamps: [] },
  { features: [flag, { id: 'b' }] },
  { localFeatures: { 0: flag } },
  { classifiedsViewedSlugRecord: { velo: true, lit: 'yesterday' } },
  { neverKnown: 1 },
])('%j costs only its own key', async (wrong) => {
  expect(await migrateLocalStorage({ ...FRESH, ...session, ...wrong }, null, rows)).toEqual({ ...FRESH, ...session });
});

test('unknown fields go from inside the values too', async () => {
  const stored = { ...FRESH, features: [{ ...flag, colour: 'red' }] };
  expect(await migrateLocalStorage(stored, null, rows)).toStrictEqual({ ...FRESH, features: [flag] });
});

test.each([44, 'next'])('the record of version %j keeps all that cannot harm a slice', async (_version) => {
  const kept = { _version, ...session, notYetKnown: 1 };
  expect(await migrateLocalStorage({ ...kept, features: 'all' }, null, rows)).toEqual(kept);
});
