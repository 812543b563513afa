/** The build settings that put the sandbox at `origin` in the staging slot. */
export const sandboxSettings = (origin: string) => ({
  APP_FLAVOR: 'internal',
  ANALYTICS_ENABLED: 'true',
  DEFAULT_ENV: 'staging',
  STAGING_QVL_URL: origin,
  STAGING_QVL_API_URL: origin,
  STAGING_AUTHENTICATION_URL: `${origin}/identity`,
  STAGING_MICROSERVICES_URL: `${origin}/services`,
  // Never checked: it is there so that requests look like those sent to the real staging.
  STAGING_QVL_AUTHORIZATION: `Basic ${btoa('sandbox:sandbox')}`,
});
