module.exports = (api) => {
  // Moving code to the phone's drawing thread takes a copy of it as text, which no browser ever reads.
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { worklets: isBrowser ? false : undefined }]],
    plugins: isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
  };
};
