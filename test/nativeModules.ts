// What the phone's own modules answer under Jest, where jest-expo doesn't mock them or mocks too little.
import 'react-native-gesture-handler/jestSetup';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('expo-application', () => ({
  nativeApplicationVersion: '1.2.3',
  nativeBuildVersion: '45',
  getAndroidId: () => 'device-id',
}));

jest.mock('expo-secure-store', () => {
  const entries = new Map([['deviceId', 'device-id']]);
  return {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, value: string) => entries.set(key, value),
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
    deleteItemAsync: async (key: string) => void entries.delete(key),
  };
});

jest.mock('@/platform/settings/buildSettings', () => ({
  buildSettings: { ...require('./testSettings').testSettings },
}));

// The real kit takes a second to load in every test file, and leaves a timer running.
jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  wrap: (Root: unknown) => Root,
  reactNativeTracingIntegration: jest.fn((options) => ({ name: 'ReactNativeTracing', options })),
  reactNavigationIntegration: () => ({ name: 'ReactNavigation', registerNavigationContainer: jest.fn() }),
  captureMessage: jest.fn(),
  captureException: jest.fn(),
  addBreadcrumb: jest.fn(),
  startInactiveSpan: jest.fn(() => ({ end: jest.fn() })),
  setTag: jest.fn(),
  setUser: jest.fn(),
}));

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: jest.fn(() => ({})),
  logEvent: jest.fn(),
  logScreenView: jest.fn(async () => {}),
}));

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { configure: jest.fn(), signIn: jest.fn(), signOut: jest.fn(), hasPlayServices: async () => true },
  statusCodes: { SIGN_IN_CANCELLED: 'cancelled', IN_PROGRESS: 'busy', PLAY_SERVICES_NOT_AVAILABLE: 'none' },
}));
jest.mock('expo-apple-authentication', () => ({
  signInAsync: jest.fn(),
  AppleAuthenticationScope: { FULL_NAME: 0, EMAIL: 1 },
}));
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { setAppID: jest.fn(), initializeSDK: jest.fn() },
  LoginManager: { logInWithPermissions: jest.fn(async () => ({ isCancelled: false })), logOut: jest.fn() },
  AccessToken: { getCurrentAccessToken: jest.fn(async () => null) },
}));

// Our own, of `modules/web-data`.
Object.assign(globalThis.expo.modules, { WebData: { clear: async () => {} } });

// As on a phone. Without it react-redux takes Jest for a server, and nothing below a `connect` hears the store.
Object.assign(globalThis, { navigator: { ...globalThis.navigator, product: 'ReactNative' } });

jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: { clearAllStores: jest.fn(async () => true), flush: jest.fn(async () => {}) },
}));
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));

// Nothing is laid out here, and a recycling list draws no row until it has a size.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 400, height: 100 }),
}));

jest.mock('react-native-share', () => ({
  __esModule: true,
  default: {
    open: jest.fn(async () => ({ success: true, message: '' })),
    shareSingle: jest.fn(async () => ({ success: true, message: '' })),
    isPackageInstalled: jest.fn(async () => ({ isInstalled: false })),
  },
}));

// Late artwork would arrive outside `act`. It stays an empty canvas, found by its name: `getByTestId('FoxDigging')`.
jest.mock('@/theme/illustrations/useLazyImport', () => ({ useLazyImport: () => undefined }));

// Views have no native handle here, and each scroll view of a sheet would warn of it.
jest.mock('@gorhom/bottom-sheet/src/utilities/findNodeHandle', () => ({ findNodeHandle: () => 1 }));

jest.mock('react-native-image-crop-picker', () => ({
  __esModule: true,
  default: { openPicker: jest.fn(), openCamera: jest.fn(), clean: jest.fn() },
}));
jest.mock('expo-media-library/legacy', () => ({
  getPermissionsAsync: jest.fn(async () => ({ granted: true })),
  requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
  presentPermissionsPickerAsync: jest.fn(async () => {}),
  getAssetsAsync: jest.fn(async () => ({ assets: [] })),
}));

// A view that keeps its props for the test to call, and whose commands are mocks: see `@test/webView`.
jest.mock('react-native-webview', () => require('./webView').webViewModule);

jest.mock('expo/fetch', () => ({ fetch: jest.fn(require('./fetchOneHop').fetchOneHop) }));

// Its import registers for push tokens.
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: jest.fn(async () => ({ granted: true })),
  requestPermissionsAsync: jest.fn(),
  // No token comes unless a test gives one, so that no other sign-in has a registration to serve.
  getDevicePushTokenAsync: jest.fn(() => new Promise(() => {})),
  addPushTokenListener: jest.fn(() => ({ remove() {} })),
  addNotificationReceivedListener: jest.fn(() => ({ remove() {} })),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove() {} })),
  getLastNotificationResponse: jest.fn(() => null),
  setNotificationChannelGroupAsync: jest.fn(),
  setNotificationChannelAsync: jest.fn(),
  setBadgeCountAsync: jest.fn(),
  dismissAllNotificationsAsync: jest.fn(),
  IosAuthorizationStatus: { NOT_DETERMINED: 0, PROVISIONAL: 3 },
  AndroidImportance: {},
  AndroidNotificationVisibility: {},
}));

jest.mock('react-native-maps', () => require('./mapView').mapModule);
jest.mock('react-native-map-link', () => ({
  getApps: jest.fn(async () => []),
  showLocation: jest.fn(async () => null),
}));
jest.mock('react-native-file-viewer-turbo', () => ({ open: jest.fn(async () => {}) }));
jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn(async () => 'file:///shot.jpg') }));
jest.mock('expo-screen-capture', () => ({ addScreenshotListener: jest.fn(() => ({ remove() {} })) }));

jest.mock('expo-in-app-updates', () => ({
  checkForUpdate: jest.fn(async () => ({ updateAvailable: false, storeVersion: '0' })),
  startUpdate: jest.fn(async () => true),
  addUpdateListener: jest.fn(() => () => {}),
}));

// The automatic mock answers undefined where the code chains on.
jest.mock('expo-image-manipulator', () => {
  const image = { saveAsync: jest.fn(async () => ({ uri: 'file:///edited.jpg', width: 1, height: 1 })), release() {} };
  const context: Record<string, jest.Mock> = { renderAsync: jest.fn(async () => image), release: jest.fn() };
  for (const step of ['crop', 'resize', 'rotate', 'flip']) context[step] = jest.fn(() => context);
  return { ImageManipulator: { manipulate: jest.fn(() => context) }, SaveFormat: { JPEG: 'jpeg', PNG: 'png' } };
});
