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

// A module runs when it is first used, not when it is imported: start-up only pays for the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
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
config.resolver.resolveRequest = (context, name, platform) =>
  isUnlinked(name, platform) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

// The Lottie player of the browser is served with the application, not fetched from its maker.
config.resolver.assetExts.push('wasm');

module.exports = config;
