import { createConfig, config } from './config';
import { DevConfigSelectors, DevConfigSlice, initialState } from './DevConfigSlice';

type Choice = Parameters<typeof DevConfigSlice.actions.setPlatform>[0];
const after = (choice: Choice) => ({
  devConfig: DevConfigSlice.reducer(initialState, DevConfigSlice.actions.setPlatform({ ...choice, logout: false })),
});

test('a build without a configuration for its default environment cannot start', () => {
  expect(() => createConfig({ defaultEnvName: 'qa', envByName: config.envByName })).toThrow(
    "Oops, seems like you didn't provide any configuration for your default env qa",
  );
});

test('an environment brings its own addresses and credentials; only the first colon ends the user', () => {
  expect(after({ envName: 'staging' }).devConfig).toEqual({
    envName: 'staging',
    platformUrl: 'http://127.0.0.3:1',
    authenticationUrl: 'http://127.0.0.3:1/identity',
    microservicesUrl: 'http://127.0.0.3:1/services',
    user: 'staff',
    password: 'pass:word',
    enabled: false,
    isPseudoLocaleUsed: false,
  });
});

test.each<[string, Choice, string | undefined, string]>([
  ['production', { envName: 'prod' }, undefined, 'http://127.0.0.1:1'],
  ['staging', { envName: 'staging' }, `Basic ${btoa('staff:pass:word')}`, 'http://staff:pass%3Aword@127.0.0.3:1'],
  ['an emptied user', { envName: 'staging', platformUrl: 'http://own.test', user: '' }, undefined, 'http://own.test'],
  [
    'an address with credentials of its own, and a password beyond Latin-1',
    { envName: 'preprod', platformUrl: 'http://a:b@own.test', user: 'u', password: '€' },
    'Basic dTrigqw=',
    'http://a:b@own.test',
  ],
])('credentials of %s', (_, choice, header, url) => {
  expect(DevConfigSelectors.authorizationHeader(after(choice))).toBe(header);
  expect(DevConfigSelectors.platformUrlWithHttpCredentials(after(choice))).toBe(url);
});

test.each([
  ['http://127.0.0.1:1/other/path', false],
  ['http://127.0.0.1:2', true],
  ['http://127.0.0.3:1', true],
  ['not an address', false],
])('%s is marked as another host: %s', (platformUrl, isMarked) => {
  expect(DevConfigSelectors.isNotUsingProdAPI(after({ envName: 'prod', platformUrl }))).toBe(isMarked);
});
