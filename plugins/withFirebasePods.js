const { withPodfile, withPodfileProperties } = require('expo/config-plugins');

const WITHOUT_SWIFT_PACKAGES = '$RNFirebaseDisableSPM = true\n';

function optOutOfSwiftPackages(mod) {
  mod.modResults.contents = WITHOUT_SWIFT_PACKAGES + mod.modResults.contents.replace(WITHOUT_SWIFT_PACKAGES, '');
  return mod;
}

function linkStaticFrameworks(mod) {
  mod.modResults['ios.useFrameworks'] = 'static';
  mod.modResults['ios.forceStaticLinking'] = JSON.stringify(['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging']);
  return mod;
}

/**
 * Firebase is linked into every build, with keys or without, and its `pod install` refuses Expo's default linkage.
 * It comes as pods, like Google's sign-in kit: the libraries that they share would otherwise be linked twice.
 */
module.exports = (config) => withPodfileProperties(withPodfile(config, optOutOfSwiftPackages), linkStaticFrameworks);
