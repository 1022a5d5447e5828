import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { dependencies } from '../package.json';

type Attributes = { $: Record<string, string> };
type Manifest = { application: Attributes[]; 'uses-permission': Attributes[] };

const root = join(__dirname, '..');
let manifest: Manifest;
let infoPlist: Record<string, unknown>;

beforeAll(() => {
  const cli = join(root, 'node_modules/expo/bin/cli');
  const answer = execFileSync(process.execPath, [cli, 'config', '--type', 'introspect', '--json'], {
    cwd: root,
    encoding: 'utf8',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', TAVO_PROFILE: 'production' },
  });
  const { android, ios } = JSON.parse(answer)._internal.modResults;
  manifest = android.manifest.manifest;
  infoPlist = ios.infoPlist;
}, 120_000);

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

test('an iPhone tells in our words what the camera, photos and contacts are for', () => {
  const texts = Object.entries(infoPlist).filter(([key]) => key.endsWith('UsageDescription'));
  expect(texts.map(([key]) => key).sort()).toEqual([
    'NSCameraUsageDescription',
    'NSContactsUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ]);
  expect(texts.filter(([, text]) => String(text).includes('$(PRODUCT_NAME)'))).toEqual([]);
});
