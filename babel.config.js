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

module.exports = (api) => {
  api.cache.forever();
  return { presets: ['babel-preset-expo'], plugins: [keepOwnPlatform] };
};
