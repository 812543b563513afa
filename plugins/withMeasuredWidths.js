const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/**
 * From Android 15 on, the system breaks lines by the width of the drawn letters, where React Native has measured how far
 * they advance: a label that just fits would lose its last word.
 */
module.exports = (config) =>
  withAndroidStyles(config, (mod) => {
    mod.modResults = assignStylesValue(mod.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return mod;
  });
