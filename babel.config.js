const { namesApart } = require('./scripts/metro/featureNames');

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

/** Phones get the text of each worklet, to run it beside the app; a browser has no use for it. */
const workletsOfBrowsers = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];

/** These files name many screens, of which each runs when it first opens: Metro sees to that. */
const screensWhenOpened = {
  test: /navigation.together/,
  presets: [['babel-preset-expo', { lazyImports: () => true }]],
};

module.exports = (api) => {
  const isForBrowsers = api.caller((caller) => caller?.platform === 'web');
  const isDev = api.caller((caller) => Boolean(caller?.isDev));
  if (isForBrowsers) {
    return {
      presets: [['babel-preset-expo', { worklets: false }]],
      plugins: isDev ? [workletsOfBrowsers] : [namesApart, workletsOfBrowsers],
    };
  }
  return {
    presets: ['babel-preset-expo'],
    env: { test: { plugins: [requireWhenAsked] } },
    ...(api.env('test') && { overrides: [screensWhenOpened] }),
  };
};
