const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const NAME = 'QvlApp';

const rename = (mod) => {
  mod.modResults.contents = mod.modResults.contents.replace(
    /(getMainComponentName.*|withModuleName: )"main"/,
    `$1"${NAME}"`,
  );
  return mod;
};

/** Makes both native shells start the root component under our name for it, not Expo's "main". */
module.exports = (config) => withAppDelegate(withMainActivity(config, rename), rename);
