const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');
const apps = Object.values(require('../src/platform/sharing/sharingApps.json'));

function listPackages(mod) {
  const [queries] = (mod.modResults.manifest.queries ??= [{}]);
  const names = [...(queries.package ?? []).map(({ $ }) => $['android:name']), ...apps.map((app) => app.package)];
  queries.package = [...new Set(names)].map((name) => ({ $: { 'android:name': name } }));
  return mod;
}

function listSchemes(mod) {
  const schemes = [...(mod.modResults.LSApplicationQueriesSchemes ?? []), ...apps.map((app) => app.scheme)];
  mod.modResults.LSApplicationQueriesSchemes = [...new Set(schemes)];
  return mod;
}

/** Both systems only tell whether an application is installed when the build has named it. */
module.exports = (config) => withInfoPlist(withAndroidManifest(config, listPackages), listSchemes);
