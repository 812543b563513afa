const { withAndroidManifest } = require('expo/config-plugins');

const named = (name) => [{ $: { 'android:name': name } }];

const viewIntentOf = (scheme) => ({
  action: named('android.intent.action.VIEW'),
  data: [{ $: { 'android:scheme': scheme } }],
});

/** Android says that it can't open an address whose scheme the build hasn't named. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const [queries] = (mod.modResults.manifest.queries ??= [{}]);
    const intents = (queries.intent ??= []);
    const isListed = (scheme) => intents.some(({ data }) => data?.[0].$['android:scheme'] === scheme);
    intents.push(...['http', 'https', 'mailto', 'tel', 'sms'].filter((scheme) => !isListed(scheme)).map(viewIntentOf));
    return mod;
  });
