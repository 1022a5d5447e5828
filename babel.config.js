/** Jest has no `import()`: there it becomes a `require` that runs when the module is asked for. */
const requireWhenAsked = ({ template }) => {
  const later = template.expression('Promise.resolve().then(() => require(PATH))');
  return {
    visitor: {
      CallExpression(path) {
        if (!path.get('callee').isImport()) return;
        path.replaceWith(later({ PATH: path.node.arguments[0] }));
      },
    },
  };
};

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: { test: { plugins: [requireWhenAsked] } },
  };
};
