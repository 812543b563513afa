const { withAndroidManifest } = require('expo/config-plugins');

const DUPLICATE = 'com.reactnative.ivpusic.imagepicker.IvpusicImagePickerFileProvider';

/**
 * The picture picker and the file viewer each declare a provider under the same authority, and Android keeps whichever
 * comes first. The viewer's serves the files of both; the picker's knows no cache, and no document would open.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const [application] = mod.modResults.manifest.application;
    const others = (application.provider ?? []).filter(({ $ }) => $['android:name'] !== DUPLICATE);
    application.provider = [...others, { $: { 'android:name': DUPLICATE, 'tools:node': 'remove' } }];
    return mod;
  });
