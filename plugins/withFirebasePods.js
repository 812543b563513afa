const { withPodfile } = require('expo/config-plugins');

const WITHOUT_SWIFT_PACKAGES = '$RNFirebaseDisableSPM = true\n';

/**
 * Firebase comes as pods, like Google's sign-in kit: the libraries that they share would otherwise be linked twice.
 * How they are linked is said to `expo-build-properties`, which would empty what another plugin says of it.
 */
module.exports = (config) =>
  withPodfile(config, (mod) => {
    mod.modResults.contents = WITHOUT_SWIFT_PACKAGES + mod.modResults.contents.replace(WITHOUT_SWIFT_PACKAGES, '');
    return mod;
  });
