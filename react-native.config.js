const isInternal = process.env.APP_FLAVOR === 'internal';

/** A package that isn't linked into a platform's build stays out of its bundle too (`metro.config.js`). */
module.exports = {
  dependencies: {
    // It gives iPhones their push token. On Android it would take the notifications that expo-notifications waits for.
    '@react-native-firebase/messaging': { platforms: { android: null } },
    // The bug-report tool records screens and touches: it is linked into the staff's build alone.
    ...(!isInternal && { '@shakebugs/react-native-shake': { platforms: { android: null, ios: null } } }),
  },
};
