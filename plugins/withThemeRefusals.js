const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/** What Android would do to our screens, by the attribute that refuses it and the first version that knows this one. */
const REFUSALS = [
  // It breaks lines by the width of the drawn letters, where React Native has measured how far they advance: a label that
  // just fits would lose its last word.
  ['android:useBoundsForWidth', '35'],
  // With a dark system, phones of Xiaomi and others recolour a light application, and make its texts unreadable.
  ['android:forceDarkAllowed', '29'],
];

module.exports = (config) =>
  withAndroidStyles(config, (mod) => {
    for (const [name, targetApi] of REFUSALS) {
      const refusal = { add: true, parent: getAppThemeGroup(), name, value: 'false', targetApi };
      mod.modResults = assignStylesValue(mod.modResults, refusal);
    }
    return mod;
  });
