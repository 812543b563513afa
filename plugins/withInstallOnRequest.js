const amendLibrary = require('./amendLibrary');

const MODULE_SOURCE =
  require.resolve('expo-in-app-updates/android/src/main/java/expo/modules/inappupdates/ExpoInAppUpdatesModule.kt');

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

function installOnRequest(source) {
  if (source.includes(INSTALL_FUNCTION)) return source;
  if (!INSTALL_AT_ONCE.test(source) || !source.includes(NEXT_DEFINITION)) {
    throw new Error('expo-in-app-updates has changed: look at plugins/withInstallOnRequest.js');
  }
  return source.replace(INSTALL_AT_ONCE, '').replace(NEXT_DEFINITION, INSTALL_FUNCTION + NEXT_DEFINITION);
}

/**
 * Left to itself the library restarts the application the moment a download ends, whatever the member is typing, and has
 * no call to install later. This amends its Android source, so that the member chooses.
 */
module.exports = (config) => amendLibrary(config, 'android', MODULE_SOURCE, installOnRequest);
Object.assign(module.exports, { installOnRequest, MODULE_SOURCE });
