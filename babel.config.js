/** Each function of date-fns has a file of its own; its index would bring all 300 of them. */
const takeDateFunctionsAlone = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers } = path.node;
      if (source.value !== 'date-fns') return;
      const toImport = (one) =>
        types.importDeclaration([one], types.stringLiteral(`date-fns/${one.imported.name}`));
      path.replaceWithMultiple(specifiers.filter((one) => one.importKind !== 'type').map(toImport));
    },
  },
});

module.exports = (api) => {
  // Moving code to the phone's drawing thread takes a copy of it as text, which no browser ever reads.
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { worklets: isBrowser ? false : undefined }]],
    plugins: [
      takeDateFunctionsAlone,
      ...(isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
