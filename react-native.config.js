const notOnIos = { platforms: { ios: null } };

// What is linked into the phones' apps by itself, less what one of them has no use for.
module.exports = {
  dependencies: {
    'react-native-background-actions': notOnIos,
    'react-native-background-timer': notOnIos,
    'react-native-render-html': notOnIos,
  },
};
