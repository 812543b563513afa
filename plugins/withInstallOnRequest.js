const { readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const MODULE_SOURCE = join(
  dirname(require.resolve('expo-in-app-updates/package.json')),
  'android/src/main/java/expo/modules/inappupdates/ExpoInAppUpdatesModule.kt',
);

const INSTALL_AT_ONCE = /\n\s*\/\/ Trigger user action to complete the update\s*appUpdateManager\.completeUpdate\(\)/;
const NEXT_DEFINITION = 'OnActivityResult {';
const INSTALL_FUNCTION = `AsyncFunction("completeUpdate") { promise: Promise ->
            appUpdateManager.completeUpdate().addOnSuccessListener {
                promise.resolve(true)
            }.addOnFailureListener { error ->
                promise.reject(CodedException("Failed to install the update", error))
            }
        }

        `;

const START = 'if (appUpdateInfo.updateAvailability() == UpdateAvailability.UPDATE_AVAILABLE) {';
const START_OR_RESUME = `if (appUpdateInfo.updateAvailability() in setOf(
                        UpdateAvailability.UPDATE_AVAILABLE,
                        UpdateAvailability.DEVELOPER_TRIGGERED_UPDATE_IN_PROGRESS
                    )) {`;

function changed(source, before, after) {
  const result = source.replace(before, after);
  if (result === source) throw new Error('expo-in-app-updates has changed: look at plugins/withInstallOnRequest.js');
  return result;
}

function amend(source) {
  let result = source;
  if (!result.includes(INSTALL_FUNCTION)) {
    result = changed(result, INSTALL_AT_ONCE, '');
    result = changed(result, NEXT_DEFINITION, INSTALL_FUNCTION + NEXT_DEFINITION);
  }
  return result.includes(START_OR_RESUME) ? result : changed(result, START, START_OR_RESUME);
}

function amendLibrary(mod) {
  writeFileSync(MODULE_SOURCE, amend(readFileSync(MODULE_SOURCE, 'utf8')));
  return mod;
}

/**
 * Left to itself the library restarts the application the moment a download ends, whatever the member is typing, and has
 * no call to install later; and it refuses to go on with an update that was interrupted. This amends its Android source.
 */
module.exports = (config) => withDangerousMod(config, ['android', amendLibrary]);
Object.assign(module.exports, { amend, MODULE_SOURCE });
