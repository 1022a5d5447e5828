/**
 * Stands in for what only a phone has, so that a test can mount the whole app. Import it first.
 * Everything else is the modules that the phone runs, without those of the browser.
 */
// Its built files lack what the animations need.
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@gorhom/bottom-sheet/src'));
jest.mock('react-native-document-scanner-plugin', () => ({ scanDocument: jest.fn() }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-video', () => {
  const player = { play() {}, pause() {}, addListener: () => ({ remove() {} }) };
  return { useVideoPlayer: () => player, VideoView: 'VideoView' };
});
// Lists draw what fits the window, and nothing has a size here.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureItemLayout: (_: unknown, planned?: { width: number }) => ({
    x: 0,
    y: 0,
    width: planned?.width ?? 400,
    height: 200,
  }),
}));

jest.mock('expo-notifications', () => {
  const answer = async () => ({ status: 'granted', canAskAgain: true });
  return {
    AndroidImportance: {},
    getPermissionsAsync: answer,
    requestPermissionsAsync: answer,
    setNotificationChannelAsync: async () => {},
    getDevicePushTokenAsync: async () => ({ data: 'a-phone' }),
  };
});

// The settings of a build, which a phone reads from its package.
Object.assign(require('expo-constants').default, {
  executionEnvironment: 'standalone',
  __rawManifest_TEST: require('../../app.config.js'),
});

export {};
