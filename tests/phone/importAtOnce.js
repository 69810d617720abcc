/** Jest loads no module by `import()`: here it becomes a `require`. */
module.exports = ({ template, types }) => ({
  visitor: {
    Import({ parentPath }) {
      if (!types.isCallExpression(parentPath.node)) return;
      const load = template.expression('Promise.resolve().then(() => require(MODULE))');
      parentPath.replaceWith(load({ MODULE: parentPath.node.arguments[0] }));
    },
  },
});
