import type { BuildSettings } from '@/platform/settings/buildSettings';

// Port 1 refuses at once: a test that wants answers points the store at its own sandbox.
const address = (host: number) => `http://127.0.0.${host}:1`;

/** The build that unit tests run in: public flavour, three environments on three loopback hosts. */
export const testSettings: BuildSettings = {
  DEFAULT_ENV: 'prod',
  PROD_QVL_URL: address(1),
  PROD_QVL_API_URL: `${address(1)}/api-host`,
  PROD_AUTHENTICATION_URL: `${address(1)}/identity`,
  PROD_MICROSERVICES_URL: `${address(1)}/services`,
  PREPROD_QVL_URL: address(2),
  PREPROD_QVL_API_URL: `${address(2)}/api-host`,
  PREPROD_AUTHENTICATION_URL: `${address(2)}/identity`,
  PREPROD_MICROSERVICES_URL: `${address(2)}/services`,
  STAGING_QVL_URL: address(3),
  STAGING_QVL_API_URL: `${address(3)}/api-host`,
  STAGING_AUTHENTICATION_URL: `${address(3)}/identity`,
  STAGING_MICROSERVICES_URL: `${address(3)}/services`,
  GOOGLE_PLACES_API_KEY: 'places-key',
  STAGING_QVL_AUTHORIZATION: `Basic ${btoa('staff:pass:word')}`,
};
