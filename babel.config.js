// In a browser nothing runs outside the page's own thread, so worklets need not carry their source.
const onWeb = (caller) => caller?.platform === 'web';

/** Imports each function of date-fns from its own file: a bundle would hold all 250 otherwise. */
const datesOneByOne = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node;
      if (source.value !== 'date-fns' || importKind === 'type') return;
      path.replaceWithMultiple(
        specifiers
          .filter((specifier) => specifier.importKind !== 'type')
          .map((specifier) =>
            types.importDeclaration(
              [specifier],
              types.stringLiteral(`date-fns/${specifier.imported.name}`),
            ),
          ),
      );
    },
  },
});

/** Node loads code later only for modules of its own kind, which tests are not. */
const laterByRequire = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(MODULE))');
  return {
    visitor: {
      CallExpression(path) {
        if (path.node.callee.type !== 'Import') return;
        path.replaceWith(load({ MODULE: path.node.arguments[0] }));
      },
    },
  };
};

module.exports = (api) => {
  if (api.env('test'))
    return { presets: ['babel-preset-expo'], plugins: [datesOneByOne, laterByRequire] };
  if (!api.caller(onWeb)) return { presets: ['babel-preset-expo'], plugins: [datesOneByOne] };
  return {
    presets: [['babel-preset-expo', { worklets: false }]],
    plugins: [datesOneByOne, ['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
