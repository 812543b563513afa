const { createHash } = require('node:crypto');
const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

// Expo's own transform turns a default import into a `require` at once, whatever `inlineRequires` says below.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

const config = getDefaultConfig(__dirname);

// The browser's bundle has the build settings written into it: a cache shared between builds would keep the old ones.
const { version, extra } = getConfig(__dirname, { skipPlugins: true }).exp;
config.cacheVersion = createHash('sha256').update(JSON.stringify({ version, extra })).digest('hex');

// Asking for a module at each use costs these more than it saves: they do so thousands of times before the first screen.
const busyFiles = [
  '@redux-saga/core/dist/io-0e463701.cjs.js',
  '@redux-saga/core/dist/redux-saga-core.cjs.js',
  '@react-navigation/core/lib/module/useNavigationBuilder.js',
  'color-convert/route.js',
  'react-native/Libraries/Animated/nodes/AnimatedObject.js',
  'react-native/Libraries/Animated/nodes/AnimatedProps.js',
  'react-native/Libraries/Renderer/implementations/ReactFabric-prod.js',
  'react-native/src/private/animated/createAnimatedPropsMemoHook.js',
  'react-native-worklets/src/memory/serializable.native.ts',
].map((file) => path.join(__dirname, 'node_modules', file));

// A module runs when it is first used, not when it is imported: start-up only pays for the first screen.
const inlineRequires = { blockList: Object.fromEntries(busyFiles.map((file) => [file, true])) };
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires },
});

// Bundles and screenshots are no sources: the development server need not watch them.
const built = path.join(__dirname, 'build', path.sep).replace(/[^\w/]/g, '\\$&');
// Nor has a public build any use for the gallery's pages.
const gallery = process.env.APP_FLAVOR === 'internal' ? [] : [/\.gallery\.tsx$/];
config.resolver.blockList = [config.resolver.blockList, new RegExp(`^${built}`), gallery].flat();

// A package that isn't linked into this build stays out of its bundle too.
const { dependencies } = require('./react-native.config');
const isUnlinked = (name, platform) =>
  Object.hasOwn(dependencies, name) && dependencies[name].platforms[platform] === null;
// Sentry's recorder of web pages has nothing to record on a phone: its own settings for Metro leave it out like this.
const isForBrowsers = (name, platform) => platform !== 'web' && /^@sentry(-internal)?\/replay/.test(name);
// Metro takes some imports of these for a `require`, and would bundle and run their CommonJS copies beside their modules.
const isBuiltTwice = (name) => /^(@reduxjs\/toolkit|immer|react-redux|redux|redux-thunk|reselect)$/.test(name);
config.resolver.resolveRequest = (context, name, platform) =>
  isUnlinked(name, platform) || isForBrowsers(name, platform)
    ? { type: 'empty' }
    : context.resolveRequest(isBuiltTwice(name) ? { ...context, isESMImport: true } : context, name, platform);

// The Lottie player of the browser is served with the application, not fetched from its maker.
config.resolver.assetExts.push('wasm');

module.exports = config;
