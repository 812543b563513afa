const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const NAME = 'QvlApp';

const FACTORY = '  var reactNativeFactory: RCTReactNativeFactory?\n';
const SCENE_MODULE = `  let reactNativeFactoryModuleName = "${NAME}"\n`;

function renameOnAndroid(mod) {
  mod.modResults.contents = mod.modResults.contents.replace(/(getMainComponentName.*)"main"/, `$1"${NAME}"`);
  return mod;
}

/** With scenes, Expo starts React Native itself, and asks the delegate for the name. */
function renameOnIos(mod) {
  const { contents } = mod.modResults;
  if (contents.includes(SCENE_MODULE)) return mod;
  if (!contents.includes(FACTORY)) throw new Error('AppDelegate has changed: look at plugins/withRootComponentName.js');
  mod.modResults.contents = contents.replace(FACTORY, FACTORY + SCENE_MODULE);
  return mod;
}

/** Makes both native shells start the root component under our name for it, not Expo's "main". */
module.exports = (config) => withAppDelegate(withMainActivity(config, renameOnAndroid), renameOnIos);
