/**
 * What Metro's modules can do and Jest's can't: screens load with `import()`, for which a `require` waits
 * here, and the texts with `require.context`, which reads the folder here.
 */
module.exports = ({ template }) => {
  const later = template.expression('Promise.resolve().then(() => require(FILE))');
  const context = template.expression(`Object.assign((name) => require(FOLDER + '/' + name), {
    keys: () =>
      require('fs')
        .readdirSync(require('path').join(__dirname, FOLDER), { recursive: true })
        .filter((name) => FILTER.test(name)),
  })`);
  return {
    visitor: {
      Import: ({ parentPath }) =>
        void parentPath.replaceWith(later({ FILE: parentPath.node.arguments[0] })),
      CallExpression(path) {
        if (!path.get('callee').matchesPattern('require.context')) return;
        const [FOLDER, , FILTER] = path.node.arguments;
        path.replaceWith(context({ FOLDER, FILTER }));
      },
    },
  };
};
