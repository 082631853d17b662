/** Screens load with `import()`, which Jest's modules have not: it waits for a `require` instead. */
module.exports = ({ template }) => ({
  visitor: {
    Import: ({ parentPath }) =>
      void parentPath.replaceWith(
        template.expression
          .ast`Promise.resolve().then(() => require(${parentPath.node.arguments[0]}))`,
      ),
  },
});
