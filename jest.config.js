const preset = require('jest-expo/android/jest-preset');

// Packages that ship modern JavaScript and so need Babel.
const modern = [
  '.pnpm|(jest-)?react-native|@react-native|expo|@expo|react-navigation|@react-navigation',
  'firebase|@firebase|@gorhom|@shopify|@sentry|posthog|@posthog|customerio|@intercom',
  'react-redux|@reduxjs|immer|phosphor|simple-icons|country-flag-icons|fraction.js|parse-ingredient',
].join('|');

module.exports = {
  ...preset,
  resolver: '<rootDir>/scripts/jest/resolver.js',
  transform: {
    '\\.mjs$': preset.transform['\\.[jt]sx?$'],
    '\\.lottie$': '@react-native/jest-preset/jest/assetFileTransformer.js',
    ...preset.transform,
  },
  transformIgnorePatterns: [
    `/node_modules/(?!(${modern}))`,
    ...preset.transformIgnorePatterns.slice(1),
  ],
  moduleFileExtensions: [...preset.moduleFileExtensions, 'mjs'],
  // This only ends a test that hangs: the machine may be busy with something else.
  testTimeout: 180_000,
  testMatch: ['<rootDir>/(src|backend|scripts)/**/*.test.(ts|tsx)'],
  setupFiles: [
    '<rootDir>/scripts/jest/before.js',
    ...preset.setupFiles,
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/scripts/jest/after.js',
  ],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest/eachTest.js'],
};
