import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import settingNames from './src/platform/settingNames.json';

const BRAND = '#6aa086';
const APPLICATION_ID = 'com.quorvel.app';
const STAFF_ONLY = ['PREPROD_QVL_AUTHORIZATION', 'STAGING_QVL_AUTHORIZATION'];

type Env = Record<string, string | undefined>;

/** Anyone can read what a build holds: the public one gets no password, whatever the environment has. */
function settingsOf(env: Env) {
  const isWithheld = (name: string) => env.APP_FLAVOR !== 'internal' && STAFF_ONLY.includes(name);
  return Object.fromEntries(Object.keys(settingNames).map((name) => [name, isWithheld(name) ? '' : env[name]]));
}

/** The outside kits: each is set up only in a build that has its keys. */
function kitsOf(env: Env) {
  const { FACEBOOK_APP_ID: appID, FACEBOOK_CLIENT_TOKEN: clientToken, GOOGLE_IOS_URL_SCHEME: iosUrlScheme } = env;
  return [
    appID && ['react-native-fbsdk-next', { appID, clientToken, displayName: 'Quorvel', scheme: `fb${appID}` }],
    iosUrlScheme && ['@react-native-google-signin/google-signin', { iosUrlScheme }],
    (env.GOOGLE_SERVICES_JSON || env.GOOGLE_SERVICES_PLIST) && '@react-native-firebase/app',
    env.SENTRY_ORG && ['@sentry/react-native', { organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT }],
  ].filter(Boolean) as NonNullable<ExpoConfig['plugins']>;
}

export const configOf = (env: Env): ExpoConfig => ({
  name: 'Quorvel',
  slug: 'quorvel',
  scheme: 'qvl',
  version,
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: BRAND,
  icon: './assets/icon.png',
  android: {
    package: APPLICATION_ID,
    versionCode: Number(env.BUILD_NUMBER ?? 1),
    adaptiveIcon: { foregroundImage: './assets/logo.png', backgroundColor: BRAND },
    googleServicesFile: env.GOOGLE_SERVICES_JSON,
  },
  ios: {
    bundleIdentifier: APPLICATION_ID,
    buildNumber: env.BUILD_NUMBER ?? '1',
    supportsTablet: true,
    googleServicesFile: env.GOOGLE_SERVICES_PLIST,
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: [
    './plugins/withRootComponentName',
    'expo-localization',
    'expo-secure-store',
    ['expo-splash-screen', { backgroundColor: BRAND, image: './assets/logo.png', imageWidth: 170 }],
    ...kitsOf(env),
  ],
  extra: { settings: settingsOf(env) },
});

export default () => configOf(process.env);
