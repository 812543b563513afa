const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Android rebuilds the screen of an application that doesn't say it follows the size of the text itself, as React Native
 * does: a member who changes it in the middle of an ad or a message would be back on the home, without it.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const followed = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...followed, 'fontScale'])].join('|');
    return mod;
  });
