const { createHash } = require('node:crypto');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The app's settings are written into a transformed module, so a build with other settings
// must not take that module from the cache. Where the project lies is no setting.
const { _internal, ...app } = getConfig(__dirname, { skipSDKVersionRequirement: true }).exp;
config.cacheVersion = createHash('sha256').update(JSON.stringify(app)).digest('hex');

// A module runs when one of its names is first used: the start pays for the first screen alone.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Animations, the engine of the browser's player for them, and its fonts are served with the app.
config.resolver.assetExts.push('wasm', 'lottie', 'woff2');

module.exports = config;
