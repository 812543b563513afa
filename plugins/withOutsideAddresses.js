const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

const SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms'];
/** The application's page in the store may have an address of its own. */
const ANDROID_SCHEMES = [...SCHEMES, 'market'];

const named = (name) => [{ $: { 'android:name': name } }];

const viewIntentOf = (scheme) => ({
  action: named('android.intent.action.VIEW'),
  data: [{ $: { 'android:scheme': scheme } }],
});

function listIntents(mod) {
  const [queries] = (mod.modResults.manifest.queries ??= [{}]);
  const intents = (queries.intent ??= []);
  // Some plugins write an intent's data as one element, not as a list.
  const listed = intents.flatMap(({ data = [] }) => data).map(({ $ }) => $['android:scheme']);
  intents.push(...ANDROID_SCHEMES.filter((scheme) => !listed.includes(scheme)).map(viewIntentOf));
  return mod;
}

function listSchemes(mod) {
  const listed = mod.modResults.LSApplicationQueriesSchemes ?? [];
  mod.modResults.LSApplicationQueriesSchemes = [...new Set([...listed, ...SCHEMES])];
  return mod;
}

/**
 * Android says that it can't open an address whose scheme the build hasn't named. So does iOS, when the member has
 * chosen another browser or mail application than its own.
 */
module.exports = (config) => withInfoPlist(withAndroidManifest(config, listIntents), listSchemes);
