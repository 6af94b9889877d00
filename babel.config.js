/** Imports each function of date-fns from its own file. Otherwise all 300 functions would get into the app. */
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
  // On a phone, animations run on a thread of their own, and their code goes there as text. Browsers never read that
  // text, so it is left out for them.
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { worklets: isBrowser ? false : undefined }]],
    plugins: [
      takeDateFunctionsAlone,
      ...(isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
