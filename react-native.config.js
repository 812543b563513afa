const isInternal = process.env.APP_FLAVOR === 'internal';

// The bug-report tool records screens and touches: it is linked into the staff's build alone.
module.exports = {
  dependencies: isInternal ? {} : { '@shakebugs/react-native-shake': { platforms: { android: null, ios: null } } },
};
