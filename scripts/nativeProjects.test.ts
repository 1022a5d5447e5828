import { execFileSync } from 'node:child_process';
import {
  copyFileSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import pins from 'expo/bundledNativeModules.json';
import { AndroidConfig } from 'expo/config-plugins';
import { dependencies, expo } from '../package.json';

type Attributes = { $: Record<string, string> };
type Application = Attributes & { 'meta-data': Attributes[] };
type Manifest = {
  application: Application[];
  'uses-permission': Attributes[];
  'uses-feature': Attributes[];
};

const root = join(__dirname, '..');
const project = mkdtempSync(join(tmpdir(), 'tavo-native-'));
const generated = (path: string) => readFileSync(join(project, path), 'utf8');
let manifest: Manifest;

beforeAll(async () => {
  for (const file of ['app.config.js', 'package.json']) {
    copyFileSync(join(root, file), join(project, file));
  }
  // Windows lets everybody make a junction, and only some people a link.
  for (const folder of ['node_modules', 'scripts', 'src']) {
    symlinkSync(join(root, folder), join(project, folder), 'junction');
  }
  prebuild();
  const file = join(project, 'android/app/src/main/AndroidManifest.xml');
  manifest = (await AndroidConfig.Manifest.readAndroidManifestAsync(file))
    .manifest as unknown as Manifest;
}, 300_000);

afterAll(() => rmSync(project, { recursive: true }));

function prebuild(...options: string[]) {
  const cli = join(root, 'node_modules/expo/bin/cli');
  const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const chat = { TAVO_INTERCOM_APP_ID: 'chat', TAVO_INTERCOM_ANDROID_KEY: 'android_sdk-1' };
  execFileSync(process.execPath, [cli, 'prebuild', '--no-install', ...options], {
    cwd: project,
    env: { ...process.env, ...quiet, ...chat, TAVO_PROFILE: 'production' },
    stdio: 'pipe',
  });
}

/** Android's build adds up what the app and its packages ask for. */
function packagePermissions(): string[] {
  return Object.keys(dependencies)
    .map((name) => join(root, 'node_modules', name, 'android/src/main/AndroidManifest.xml'))
    .filter(existsSync)
    .flatMap((file) => [
      ...readFileSync(file, 'utf8').matchAll(/<uses-permission\s+android:name="([^"]+)"/g),
    ])
    .map(([, permission = '']) => permission);
}

test('on Android the app asks for what it uses', () => {
  const own = manifest['uses-permission'].map(({ $ }) => $);
  const removed = own.filter((each) => each['tools:node'] === 'remove');
  const asked = new Set([...own.map((each) => each['android:name']), ...packagePermissions()]);
  for (const each of removed) asked.delete(each['android:name']);
  expect([...asked].map((name) => name?.split('.').at(-1)).sort()).toEqual([
    'ACCESS_NETWORK_STATE',
    'AD_ID',
    'CAMERA',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_CONTACTS',
    'READ_EXTERNAL_STORAGE',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
});

test('backups leave the sign-in out, whatever other packages would keep', () => {
  expect(manifest.application[0]?.$).toMatchObject({
    'android:fullBackupContent': '@xml/secure_store_backup_rules',
    'android:dataExtractionRules': '@xml/secure_store_data_extraction_rules',
    'tools:replace': 'android:fullBackupContent,android:dataExtractionRules',
    'android:usesCleartextTraffic': 'false',
  });
});

test('an iPhone tells in our words what the camera, microphone, photos and contacts are for', () => {
  const infoPlist = generated('ios/Tavo/Info.plist');
  const texts = [
    ...infoPlist.matchAll(/<key>(\w+UsageDescription)<\/key>\s*<string>(.*)<\/string>/g),
  ];
  expect(texts.map(([, key]) => key).sort()).toEqual([
    'NSCameraUsageDescription',
    'NSContactsUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ]);
  expect(texts.filter(([, , text]) => text?.includes('$(PRODUCT_NAME)'))).toEqual([]);
});

test('phones in Arabic, Persian or Hebrew show the app as it is drawn, not mirrored', () => {
  expect(generated('ios/Tavo/Info.plist')).toMatch(
    /ExpoLocalization_supportsRTL<\/key>\s*<false\/>/,
  );
  expect(generated('android/app/src/main/res/values/strings.xml')).toMatch(
    /"ExpoLocalization_supportsRTL"[^>]*>false</,
  );
});

test('Android begins nothing anew for a keyboard or an unfolded phone, but for another size of text', () => {
  const [, changes = ''] =
    /configChanges="([^"]+)"/.exec(generated('android/app/src/main/AndroidManifest.xml')) ?? [];
  expect(changes.split('|')).toEqual(
    expect.arrayContaining(['keyboard', 'navigation', 'smallestScreenSize', 'colorMode']),
  );
  // React Native would draw the new size in the place of the old one.
  expect(changes).not.toMatch(/fontScale|density/);
});

test("Google's store offers the app to devices without a camera too", () => {
  expect(manifest['uses-feature'].map(({ $ }) => $)).toEqual(
    ['camera', 'camera.autofocus'].map((name) => ({
      'android:name': `android.hardware.${name}`,
      'android:required': 'false',
      'tools:replace': 'android:required',
    })),
  );
});

test('Android: a share during the start is kept, and one of long ago is not taken again', () => {
  const activity = generated('android/app/src/main/java/app/tavo/recipes/MainActivity.kt');
  for (const name of [
    'android.content.Intent',
    'expo.modules.shareintent.ExpoShareIntentSingleton',
  ])
    expect(activity.split(`import ${name}\n`)).toHaveLength(2);
  // The packages read the intent in the library's `onCreate`.
  expect(activity).toMatch(
    /isPending = true.*savedInstanceState != null.*setIntent\(Intent\(Intent.ACTION_MAIN\)\).*super\.onCreate\(/s,
  );
  expect(activity).toMatch(
    /fun onNewIntent\(.*isPending\) ExpoShareIntentSingleton\.intent = intent\s+else super\.onNewIntent\(/s,
  );
});

test('Android: a share is kept, too, while an update restarts the app', () => {
  const application = generated('android/app/src/main/java/app/tavo/recipes/MainApplication.kt');
  expect(application).toContain('import expo.modules.shareintent.ExpoShareIntentSingleton\n');
  expect(application).toMatch(
    /reactHost: ReactHost by lazy \{.*\)\.apply \{ addBeforeDestroyListener \{ \w+\.isPending = true \} \}\s+\}/s,
  );
});

test('Android: requests do not wait for a quarter of an hour on a connection that has died', () => {
  const application = generated('android/app/src/main/java/app/tavo/recipes/MainApplication.kt');
  expect(application.split('.OkHttpClientProvider\n')).toHaveLength(2);
  // What is set later doesn't count any more.
  expect(application).toMatch(/OkHttpClientFactory \{.*pingInterval\(.*\bloadReactNative\(this\)/s);
});

test('Android breaks a text where it was measured to break', async () => {
  const styles = await AndroidConfig.Styles.readStylesXMLAsync({
    path: join(project, 'android/app/src/main/res/values/styles.xml'),
  });
  const theme = AndroidConfig.Styles.getAppThemeGroup();
  expect(AndroidConfig.Styles.getStylesGroupAsObject(styles, theme)).toMatchObject({
    'android:useBoundsForWidth': 'false',
  });
});

test('Android draws pushes with an icon of our own', () => {
  const own = manifest.application[0]?.['meta-data'].map(({ $ }) => $) ?? [];
  const icons = own.filter((each) => each['android:name']?.endsWith('default_notification_icon'));
  expect(icons.map((each) => each['android:resource'])).toEqual(
    Array(2).fill('@drawable/notification_icon'),
  );
  expect(
    existsSync(join(project, 'android/app/src/main/res/drawable-mdpi/notification_icon.png')),
  ).toBe(true);
});

test("the iPhone's Firebase comes from pods, as static frameworks can't take its Swift packages", () => {
  expect(generated('ios/Podfile')).toMatch(/^\$RNFirebaseDisableSPM = true$/m);
  expect(JSON.parse(generated('ios/Podfile.properties.json'))).toMatchObject({
    'ios.useFrameworks': 'static',
  });
});

test('Apple hears what the app itself uses, not its share extension, and of no tracking', () => {
  expect(generated('ios/Tavo.xcodeproj/project.pbxproj')).toContain('"Tavo/PrivacyInfo.xcprivacy"');
  expect(generated('ios/Podfile')).toMatch(/^\$RNAppsFlyerStrictMode = true$/m);

  // React Native's script adds to that file what itself uses, and the packages that are built from source.
  const uses = (text: string) => text.match(/NSPrivacyAccessedAPICategory\w+/g) ?? [];
  const installed = (path: string) => join(root, 'node_modules', path);
  const script = installed('react-native/scripts/cocoapods/privacy_manifest_utils.rb');
  const told = uses(readFileSync(script, 'utf8') + generated('ios/Tavo/PrivacyInfo.xcprivacy'));
  const readyMade = Object.keys(dependencies)
    .filter((name) => existsSync(installed(`${name}/prebuilds`)))
    .map((name) => installed(`${name}/ios/PrivacyInfo.xcprivacy`))
    .filter((file) => existsSync(file));
  expect(readyMade).not.toEqual([]);
  expect(told).toEqual(
    expect.arrayContaining(readyMade.flatMap((file) => uses(readFileSync(file, 'utf8')))),
  );
});

test('an iPhone opens the app in a scene, or it would end as it starts', () => {
  expect(generated('ios/Tavo/Info.plist')).toContain('<string>EXExpoAppSceneDelegate</string>');
  const delegate = generated('ios/Tavo/AppDelegate.swift');
  expect(delegate).toContain('ExpoReactNativeFactoryProvider {');
  // The scene does it.
  expect(delegate).not.toContain('startReactNative(');
});

test("an iPhone tells the attribution service of a campaign's link, and of no other", () => {
  expect(generated('ios/Tavo/Tavo-Bridging-Header.h')).toContain('#import <RNAppsFlyer.h>\n');
  expect(generated('ios/Tavo/AppDelegate.swift')).toMatch(
    /open url: URL,.*\{\s+if url\.\S+contains\("deep_link_value"\) \{\s+\S+\.handleOpen\(url, options: options\)\s+\}\s+return super/s,
  );
});

test('what the support chat does not know of a push goes to marketing, then to the rest', () => {
  const service = generated(
    'android/app/src/main/java/app/tavo/recipes/IntercomFirebaseMessagingService.kt',
  );
  expect(service).toMatch(
    /isIntercomPush\(.*else if \(!\S+CustomerIOFirebaseMessagingService\.onMessageReceived\(.*super\.onMessageReceived\(/s,
  );
});

test('Android starts the support chat with the app, as it may be opened before the script runs', () => {
  const application = generated('android/app/src/main/java/app/tavo/recipes/MainApplication.kt');
  expect(application).toContain('import com.intercom.reactnative.IntercomModule\n');
  expect(application).toMatch(
    /fun onCreate\(.*\(this\)\n {4}runCatching \{ \w+\.initialize\(this, "android_sdk-1", "chat"\) \}\n {2}\}/s,
  );
});

test('another run leaves the generated projects as they are', () => {
  const contents = () =>
    ['android', 'ios']
      .flatMap((folder) =>
        readdirSync(join(project, folder), { recursive: true, withFileTypes: true }),
      )
      .filter((entry) => entry.isFile())
      .map(({ parentPath, name }) => join(parentPath, name))
      .map((file) => [file, readFileSync(file, 'latin1')] as const);
  const before = new Map(contents());
  prebuild('--no-clean');
  const after = contents();
  expect(after).toHaveLength(before.size);
  expect(after.filter(([file, text]) => before.get(file) !== text).map(([file]) => file)).toEqual(
    [],
  );
}, 300_000);

test('versions that differ from those of Expo are named, or its tools would take them back', () => {
  const known: Record<string, string> = pins;
  /** "~4.26.0" leaves the last number open. */
  const fits = (version: string, pin: string) =>
    pin.startsWith('~') ? version.startsWith(pin.slice(1).replace(/\d+$/, '')) : version === pin;
  const differing = Object.entries(dependencies).filter(
    ([name, version]) => known[name] && !fits(version, known[name]),
  );
  expect(differing.map(([name]) => name)).toEqual(expo.install.exclude);
});

test('the README names the tools that Android builds ask for', () => {
  const versions = readFileSync(
    join(root, 'node_modules/react-native/gradle/libs.versions.toml'),
    'utf8',
  );
  const asked = [...versions.matchAll(/^(?:compileSdk|buildTools|ndkVersion) = "(.+)"$/gm)];
  expect(asked).toHaveLength(3);
  const readme = readFileSync(join(root, 'README.md'), 'utf8');
  expect(asked.filter(([, version = '']) => !readme.includes(` ${version}`))).toEqual([]);
});

test('the installed packages are patched', () => {
  const patches = readdirSync(join(root, 'patches')).map((name) =>
    readFileSync(join(root, 'patches', name), 'utf8'),
  );
  const files = patches.flatMap((patch) => patch.split(/^\+\+\+ b\//m).slice(1));
  for (const [path = '', ...lines] of files.map((file) => file.split('\n'))) {
    const source = readFileSync(join(root, path), 'utf8').split('\n');
    const linesWith = (sign: string) => lines.filter((line) => line.startsWith(sign));
    expect(source).toEqual(expect.arrayContaining(linesWith('+').map((line) => line.slice(1))));
    // Short ones, as a closing bracket, stand elsewhere too.
    const removed = linesWith('-').map((line) => line.slice(1));
    expect(source.filter((line) => line.length > 40 && removed.includes(line))).toEqual([]);
  }
});

test.each([
  ['android', 'local-maven-repo', expo.autolinking.android.buildFromSource],
  ['ios', 'prebuilds', []],
])(
  'what is patched for %s is built from source where it brings a ready-made library',
  (platform, library, fromSource) => {
    const patched = readdirSync(join(root, 'patches'))
      .filter((file) => readFileSync(join(root, 'patches', file), 'utf8').includes(`/${platform}/`))
      .map((file) => file.replace(/\+[^+]+$/, '').replace('+', '/'));
    const readyMade = patched.filter((name) =>
      existsSync(join(root, 'node_modules', name, library)),
    );
    expect(readyMade).toEqual(fromSource);
  },
);
