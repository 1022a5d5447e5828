/*
 * Checks the addresses of stored files, first for the hosted service and then for a local back
 * end, whose settings stay on globalThis once they are set.
 */
import { settings } from '#/platform/settings';
import { getPublicStorageUrl, toReachableAddress } from './environment';

test.each(['tavo.example.com', 'gs://tavo.example.com'])('files of the bucket %s', (bucket) => {
  settings.firebase.storageBucket = bucket;
  expect(getPublicStorageUrl('recipes/r1/a b.jpg')).toBe(
    'https://firebasestorage.googleapis.com/v0/b/tavo.example.com/o/recipes%2Fr1%2Fa%20b.jpg?alt=media',
  );
});

// Only host and port are exchanged; path, query and token stay. An address without this build's
// bucket comes back untouched.
test.each([
  [
    'from when the machine had another name and port',
    'http://192.168.0.2:9199/v0/b/demo-tavo.appspot.com/o/users%2Fa%2Fphoto?alt=media&token=t',
    'http://10.0.0.3:9300/v0/b/demo-tavo.appspot.com/o/users%2Fa%2Fphoto?alt=media&token=t',
  ],
  ['elsewhere', 'https://soup.test/v0/b/soups/o/a.jpg', 'https://soup.test/v0/b/soups/o/a.jpg'],
])('a picture stored %s', (_, address, expected) => {
  const emulators = { emulatorHost: '10.0.0.3', ports: { storage: 9300 } };
  Object.assign(globalThis, { __TAVO_SETTINGS__: emulators });
  expect(toReachableAddress(address)).toBe(expected);
});
