import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import usage from './plugins/usageDescriptions.json';
import settingNames from './src/platform/settings/settingNames.json';

const BRAND = '#6aa086';
const APPLICATION_ID = 'com.quorvel.app';
const DEVELOPER_ONLY = ['EMAIL', 'PASSWORD'];
export const STAFF_ONLY = [
  'PREPROD_QVL_AUTHORIZATION',
  'STAGING_QVL_AUTHORIZATION',
  'SHAKEBUGS_API_CLIENT_SECRET',
  ...DEVELOPER_ONLY,
];

type Env = Record<string, string | undefined>;

/** Anyone can read what a build holds: the public one gets no password, whatever the environment has. */
function settingsOf(env: Env) {
  const isForDevelopers = !!env.DEV_ENV && env.DEV_ENV !== 'false';
  const isWithheld = (name: string) =>
    (env.APP_FLAVOR !== 'internal' && STAFF_ONLY.includes(name)) || (!isForDevelopers && DEVELOPER_ONLY.includes(name));
  return Object.fromEntries(Object.keys(settingNames).map((name) => [name, isWithheld(name) ? '' : env[name]]));
}

/** The outside kits: each is set up only in a build that has its keys. */
function kitsOf(env: Env) {
  const { FACEBOOK_APP_ID: appID, FACEBOOK_CLIENT_TOKEN: clientToken, GOOGLE_IOS_URL_SCHEME: iosUrlScheme } = env;
  return [
    // Without a token its first use ends the application of an Android phone, be it at a logout.
    appID && [
      'react-native-fbsdk-next',
      { appID, clientToken: clientToken || 'none', displayName: 'Quorvel', scheme: `fb${appID}` },
    ],
    iosUrlScheme && ['@react-native-google-signin/google-signin', { iosUrlScheme }],
    (env.GOOGLE_SERVICES_JSON || env.GOOGLE_SERVICES_PLIST) && '@react-native-firebase/app',
    // With a wrong key Android's map stays blank; with none it ends the application.
    ['react-native-maps', { androidGoogleMapsApiKey: env.GOOGLE_MAPS_API_KEY || 'none' }],
    env.SENTRY_ORG && ['@sentry/react-native', { organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT }],
  ].filter(Boolean) as NonNullable<ExpoConfig['plugins']>;
}

/**
 * The application films nothing itself, but a web page's file field may: iOS ends an application that has no text for the
 * microphone then. So neither plugin may be told to leave it out; Android's permission is blocked below.
 */
const PICTURE_PLUGINS: NonNullable<ExpoConfig['plugins']> = [
  'expo-image-picker',
  ['expo-camera', { recordAudioAndroid: false, barcodeScannerEnabled: false }],
  [
    'expo-media-library',
    // We offer to widen a limited access ourselves.
    { granularPermissions: ['photo'], preventAutomaticLimitedAccessAlert: true },
  ],
];

/** Where the pages that have a screen begin. Files stay with the browser. On iOS the site's own list decides. */
const LINKED_PATHS = [
  '/fr/',
  '/uk/',
  '/us/',
  '/ui/',
  '/r/',
  '/invitation/',
  '/email-address/',
  '/mobile-app-callback/',
];

/** The web sites whose links the system gives to this build, each in ".fr" and ".com". */
function linkedHostsOf(env: Env) {
  const staffSites = env.APP_FLAVOR === 'internal' ? [env.PREPROD_QVL_URL, env.STAGING_QVL_URL] : [];
  return [env.PROD_QVL_URL, ...staffSites].flatMap((site) => {
    const stem = site?.startsWith('https://') && /^(.+)\.(fr|com)$/.exec(new URL(site).hostname)?.[1];
    return stem ? [`${stem}.fr`, `${stem}.com`] : [];
  });
}

const IOS_BUILD = {
  // iOS 27 ends an application that starts without scenes. From Expo 58 on there always are some: this line goes then.
  enableSceneSupport: true,
  // Firebase is linked into every build, with keys or without, and its `pod install` refuses Expo's default linkage.
  useFrameworks: 'static',
  forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging'],
};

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
    intentFilters: linkedHostsOf(env).map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: [{ scheme: 'https', host, path: '/' }, ...LINKED_PATHS.map((pathPrefix) => ({ pathPrefix }))],
    })),
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
    ],
  },
  ios: {
    bundleIdentifier: APPLICATION_ID,
    buildNumber: env.BUILD_NUMBER ?? '1',
    supportsTablet: true,
    usesAppleSignIn: true,
    googleServicesFile: env.GOOGLE_SERVICES_PLIST,
    associatedDomains: linkedHostsOf(env).map((host) => `applinks:${host}`),
    // The update check looks the application up by its number in one country's App Store.
    infoPlist: { ...usage.en, AppStoreID: env.APP_STORE_ID ?? '', AppStoreCountry: env.APP_STORE_COUNTRY ?? 'fr' },
  },
  locales: { fr: { ios: usage.fr }, en: { ios: usage.en } },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: [
    './plugins/withRootComponentName',
    './plugins/withoutPastIntents',
    './plugins/withoutRestarts',
    './plugins/withSharingApps',
    './plugins/withReturningMaps',
    './plugins/withOutsideAddresses',
    './plugins/withPhotoPermission',
    './plugins/withOneFileProvider',
    './plugins/withFirebasePods',
    './plugins/withInstallOnRequest',
    './plugins/withoutPickerLock',
    './plugins/withBuildMemory',
    './plugins/withThemeRefusals',
    ['expo-build-properties', { ios: IOS_BUILD }],
    'expo-apple-authentication',
    'expo-local-authentication',
    'expo-localization',
    // The position is only ever read while the application is in front.
    [
      'expo-location',
      { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false, motionUsagePermission: false },
    ],
    // Android draws only the outline of a notification's icon: the logo is white on nothing.
    ['expo-notifications', { icon: './assets/logo.png', color: BRAND }],
    'expo-secure-store',
    ['react-native-file-viewer-turbo', { mimeTypes: ['*/*'] }],
    'react-native-map-link',
    ['expo-splash-screen', { backgroundColor: BRAND, image: './assets/logo.png', imageWidth: 170 }],
    ...PICTURE_PLUGINS,
    ...kitsOf(env),
  ],
  // There is no router: unnamed, its default folder is announced at each start.
  extra: { settings: settingsOf(env), router: { root: 'src/app' } },
});

export default () => configOf(process.env);
