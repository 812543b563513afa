/*
 * Pins down what configOf lets into the application's config for each flavour: passwords, the
 * developer's own login and the links it claims. The tests pass an environment as an argument and
 * inspect the object returned, so no build is run.
 */
import { configOf } from '../app.config';

const env = {
  PREPROD_QVL_AUTHORIZATION: 'Basic c2VjcmV0',
  STAGING_QVL_AUTHORIZATION: 'Basic c2VjcmV0',
  SHAKEBUGS_API_CLIENT_SECRET: 'c2VjcmV0',
  HOME: 'private',
};

// The flavour has to match exactly: 'Internal' with a capital is treated like a missing one.
test.each([undefined, 'public', 'Internal'])('a build of the flavour %s holds no password', (APP_FLAVOR) => {
  // Searching the config as text finds a value whatever its key or depth.
  expect(JSON.stringify(configOf({ ...env, APP_FLAVOR }))).not.toMatch(/c2VjcmV0|private/);
});

test('the public build claims the links of the production site alone', () => {
  const { ios, android } = configOf({
    PROD_QVL_URL: 'https://www.site.com/',
    STAGING_QVL_URL: 'https://staging.site.com',
  });
  expect(ios?.associatedDomains).toEqual(['applinks:www.site.fr', 'applinks:www.site.com']);
  expect(android?.intentFilters).toHaveLength(2);
});

test('the internal build holds them', () => {
  // HOME is taken out because toMatchObject would otherwise require it among the settings.
  const { HOME, ...passwords } = env;
  expect(configOf({ ...env, APP_FLAVOR: 'internal' }).extra?.settings).toMatchObject(passwords);
});

test.each([
  ['internal', 'true', 'typed'],
  ['internal', 'false', ''],
  ['internal', undefined, ''],
  ['public', 'true', ''],
])('a build of the flavour %s with DEV_ENV %s holds "%s" of the developer’s own', (APP_FLAVOR, DEV_ENV, held) => {
  const { extra } = configOf({ APP_FLAVOR, DEV_ENV, EMAIL: 'typed', PASSWORD: 'typed' });
  expect(extra?.settings).toMatchObject({ EMAIL: held, PASSWORD: held });
});
