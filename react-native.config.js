// What is linked into the phones' apps by itself, less what one of them has no use for.
module.exports = {
  dependencies: {
    'react-native-background-timer': { platforms: { ios: null } },
  },
};
