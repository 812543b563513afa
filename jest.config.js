const expo = require('jest-expo/jest-preset');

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
  '@shopify/',
  '@preeternal/',
  '@noble/',
  'lottie-react-native',
  '@reduxjs/',
  'react-redux',
  'redux',
  'reselect',
  'immer',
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
  testTimeout: process.env.APP_URL ? 120_000 : 30_000,
  projects: [
    {
      displayName: 'app',
      preset: process.env.JEST_PRESET || 'jest-expo', // iOS; 'jest-expo/android' runs the Android branches
      roots: ['<rootDir>/src', '<rootDir>/test'],
      setupFiles: ['<rootDir>/test/nativeModules.ts'],
      setupFilesAfterEnv: ['<rootDir>/test/failOnConsoleError.ts'],
      // The build of axios that has sockets, so that clients are tested over real HTTP.
      moduleNameMapper: { ...aliases, '^axios$': '<rootDir>/node_modules/axios/dist/node/axios.cjs' },
      transform: { ...expo.transform, '\\.mjs$': 'babel-jest' },
      transformIgnorePatterns: [
        `/node_modules/(?!(${untranspiled.join('|')}))`,
        '/node_modules/react-native-reanimated/plugin/',
        '/node_modules/@react-native/babel-preset/',
      ],
    },
    { ...inNode, displayName: 'tools', roots: ['<rootDir>/sandbox', '<rootDir>/scripts'] },
    { ...inNode, displayName: 'journeys', roots: ['<rootDir>/e2e'] },
  ],
};
