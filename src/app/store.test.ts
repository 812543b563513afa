import type { Clients } from '@/core/bindings';

const mockLoaded = jest.fn();

jest.mock('./features', () => ({ features: [] }));
jest.mock('./createStore', () => ({ createStore: (_: unknown, clients: Clients) => clients }));
jest.mock('@/fixtures/fixtureClients', () => {
  mockLoaded();
  return jest.requireActual('@/fixtures/fixtureClients');
});

test.each([
  [undefined, []],
  ['false', []],
  ['true', ['platform', 'identity', 'upload', 'internalVersion']],
])('with USE_FIXTURES at %s, the clients that give way to canned data are %j', (setting, replaced) => {
  jest.resetModules();
  mockLoaded.mockClear();
  require('@/platform/settings/buildSettings').buildSettings.USE_FIXTURES = setting;
  const handed = require('./store').default;
  const real = require('@/services/createClients').createClients();

  expect(Object.keys(real).filter((name) => handed[name] !== real[name])).toEqual(replaced);
  expect(mockLoaded).toHaveBeenCalledTimes(replaced.length ? 1 : 0);
});
