/**
 * The preset replaces every `Platform.OS` in a release with the name of the bundle's platform, "web" for
 * the browser preview. The app's own `Platform` answers as a phone there, so it goes by another name
 * while the preset looks.
 */
const keepOwnPlatform = () => ({
  name: 'keep-own-platform',
  visitor: {
    Program(program) {
      for (const statement of program.get('body')) {
        const isOwn =
          statement.isImportDeclaration() &&
          /(^@\/platform|^\.)\/os$/.test(statement.node.source.value);
        if (isOwn && program.scope.hasOwnBinding('Platform')) {
          program.scope.rename('Platform', 'PhonePlatform');
        }
      }
    },
  },
});

/**
 * Metro evaluates a module when something of it is first used, but for `import * as x` and
 * `export * as x`, which it evaluates at once. Feature faces are made of these, and none of them would
 * wait for its first use. Written as `require`, they do.
 */
const lazyNamespaces = ({ caller, template, types: t }) => {
  const isBundled = caller((by) => by?.name === 'metro');
  const isOwn = ({ source }) => /^(@\/|\.)/.test(source.value);
  const declare = template.statement('const NAME = require(SOURCE);');
  return {
    name: 'lazy-namespaces',
    visitor: isBundled && {
      ImportDeclaration(path) {
        const { importKind, source, specifiers } = path.node;
        const [only] = specifiers;
        if (importKind?.startsWith('type') || !isOwn(path.node)) return;
        if (!t.isImportNamespaceSpecifier(only)) return;
        path.replaceWith(declare({ NAME: only.local, SOURCE: source }));
      },
      ExportNamedDeclaration(path) {
        const { exportKind, source, specifiers } = path.node;
        const [only] = specifiers;
        if (exportKind?.startsWith('type') || !source || !isOwn(path.node)) return;
        if (!t.isExportNamespaceSpecifier(only)) return;
        const NAME = path.scope.generateUidIdentifier(only.exported.name);
        path.replaceWithMultiple([
          declare({ NAME, SOURCE: source }),
          t.exportNamedDeclaration(null, [t.exportSpecifier(NAME, only.exported)]),
        ]);
      },
    },
  };
};

module.exports = (api) => {
  api.cache.forever();
  return { presets: ['babel-preset-expo'], plugins: [keepOwnPlatform, lazyNamespaces] };
};
