const { createHash } = require('node:crypto');
const { join, sep } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { fileOfName } = require('./scripts/metro/featureNames');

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

/** What a package or a page asks for and this build has no use for. */
function isIdle(name, platform, { dev, originModulePath }) {
  // Other packages may have a file of the same name.
  const isAskedBy = (owner) => originModulePath.includes(join('node_modules', owner, sep));
  return (
    // The app fades and slides; a lint rule names these to whoever wants another of them.
    (isAskedBy('react-native-reanimated') &&
      /^\.\/(animation\/)?(Bounce|Flip|Lightspeed|Pinwheel|Roll|Rotate|Stretch|Zoom)(\.web)?\.js$/.test(
        name,
      )) ||
    // For a kind of query that the app never sends, and for the older of two ways to read gestures.
    name === 're2js' ||
    name.includes('/web_hammer/') ||
    (name.endsWith('/validate-worklets-version') && platform === 'web' && !dev) ||
    // The gestures' package lists both with all else that it has.
    (isAskedBy('react-native-gesture-handler') &&
      ['./components/DrawerLayout', './components/Swipeable'].includes(name) &&
      platform === 'web') ||
    (name.endsWith('/gallery/Gallery') && platform !== 'web')
  );
}

// The bench compares the app with an empty one.
const isEmptyApp = Boolean(process.env.TAVO_EMPTY_APP);
const standIns = isEmptyApp
  ? { '#/app/start/beforeFirstScreen': join(__dirname, 'scripts/lib/emptyApp.tsx') }
  : {};

// The development server gives whoever asks any file that it sees: only what the app is made of, and
// nothing of the back end's data.
const seen = ['index.ts', 'src', 'node_modules', 'package.json', 'tsconfig.json'];
if (isEmptyApp) seen.push('scripts');
const literally = (text) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
const [separator, names] = [literally(sep), seen.map(literally).join('|')];
config.resolver.blockList = [
  config.resolver.blockList,
  new RegExp(`^${literally(__dirname + sep)}(?!(?:${names})(?:${separator}|$))`),
].flat();
config.resolver.resolveRequest = (context, name, platform) =>
  isIdle(name, platform, context)
    ? { type: 'empty' }
    : context.resolveRequest(
        // Its reader would come twice: one package passes its names on, another imports them.
        name === 'immer' ? { ...context, isESMImport: true } : context,
        standIns[name] ?? fileOfName(name) ?? name,
        platform,
      );

module.exports = config;
