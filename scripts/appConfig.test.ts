import { configOf } from '../app.config';

const env = {
  PREPROD_QVL_AUTHORIZATION: 'Basic c2VjcmV0',
  STAGING_QVL_AUTHORIZATION: 'Basic c2VjcmV0',
  HOME: 'private',
};

test.each([undefined, 'public', 'Internal'])('a build of the flavour %s holds no password', (APP_FLAVOR) => {
  expect(JSON.stringify(configOf({ ...env, APP_FLAVOR }))).not.toMatch(/c2VjcmV0|private/);
});

test('the internal build holds them', () => {
  const { HOME, ...passwords } = env;
  expect(configOf({ ...env, APP_FLAVOR: 'internal' }).extra?.settings).toMatchObject(passwords);
});
