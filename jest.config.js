const expo = require('jest-expo/jest-preset');

// West of Greenwich, a day that is taken for midnight UTC shows as the day before: such faults fail here.
// To look for those of the east: TZ=Pacific/Auckland npx jest.
process.env.TZ ||= 'America/New_York';

// Test, sandbox and browser each count days by their own clock, so none may end during a run: one that starts late in
// the evening takes place three hours further west.
if (new Date().getHours() > 20) {
  let hoursWest = Math.round(new Date().getTimezoneOffset() / 60) + 3;
  if (hoursWest > 12) hoursWest -= 24; // Across the date line, it is the same hour a day later.
  process.env.TZ = `Etc/GMT${hoursWest < 0 ? '' : '+'}${hoursWest}`;
}

// Packages that ship ESM, TypeScript or Flow and must go through Babel.
const untranspiled = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation/',
  'standard-navigation',
  'expo',
  '@expo',
  '@sentry/react-native',
  '@gorhom/',
  '@shakebugs/',
  '@shopify/',
  '@preeternal/',
  'country-to-currency',
  'lottie-react-native',
  '@reduxjs/',
  'react-redux',
  'redux',
  'reselect',
  'immer',
  '@noble/',
  'd3-',
  'uuid',
  'nanoid',
  '@formatjs/',
  'intl-messageformat',
];

const aliases = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
  '^@test/(.*)$': '<rootDir>/test/$1',
};

const inNode = {
  testEnvironment: 'node',
  moduleNameMapper: aliases,
  transform: { '\\.ts$': ['babel-jest', { caller: { name: 'metro', platform: 'web', isServer: true } }] },
};

module.exports = {
  testTimeout: 300_000, // A busy machine only takes longer.
  testSequencer: '<rootDir>/test/toursFirst.js',
  projects: [
    {
      displayName: 'app',
      preset: process.env.JEST_PRESET || 'jest-expo', // iOS; 'jest-expo/android' runs the Android branches
      roots: ['<rootDir>/src', '<rootDir>/test'],
      setupFiles: ['<rootDir>/test/nativeModules.ts'],
      setupFilesAfterEnv: [
        '<rootDir>/test/failOnConsoleError.ts',
        '<rootDir>/test/endWorkers.ts',
        '<rootDir>/test/waitPatiently.ts',
      ],
      moduleNameMapper: {
        ...aliases,
        // The build of axios that has sockets, so that clients are tested over real HTTP.
        '^axios$': '<rootDir>/node_modules/axios/dist/node/axios.cjs',
        // The sources, as on the phone: the worklets of the compiled build hold on to all of React Native.
        '^@gorhom/bottom-sheet$': '<rootDir>/node_modules/@gorhom/bottom-sheet/src',
      },
      transform: { ...expo.transform, '\\.mjs$': 'babel-jest' },
      transformIgnorePatterns: [
        `/node_modules/(?!(${untranspiled.join('|')}))`,
        '/node_modules/react-native-reanimated/plugin/',
        '/node_modules/@react-native/babel-preset/',
      ],
    },
    { ...inNode, displayName: 'tools', roots: ['<rootDir>/sandbox', '<rootDir>/scripts'] },
    {
      ...inNode,
      displayName: 'journeys',
      roots: ['<rootDir>/e2e'],
      setupFiles: ['<rootDir>/e2e/harness/disposeSymbol.ts'],
    },
  ],
};
