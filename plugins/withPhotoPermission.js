const { withAndroidManifest } = require('expo/config-plugins');

const NAME = 'android.permission.READ_MEDIA_IMAGES';

/** The screenshot listener declares it for Android 13 alone. Merged into ours, that limit would block it from 14 on. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const others = (manifest['uses-permission'] ?? []).filter(({ $ }) => $['android:name'] !== NAME);
    manifest['uses-permission'] = [...others, { $: { 'android:name': NAME, 'tools:node': 'replace' } }];
    return mod;
  });
