const notOnIos = { platforms: { ios: null } };

// Libraries with native code become a part of the phones' apps by themselves. These two are left out on iOS, which
// doesn't need them.
module.exports = {
  dependencies: {
    'react-native-background-actions': notOnIos,
    'react-native-background-timer': notOnIos,
  },
};
