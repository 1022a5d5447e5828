import { settings } from '#/platform/settings';
import { getPublicStorageUrl } from './environment';

test.each(['tavo.example.com', 'gs://tavo.example.com'])('files of the bucket %s', (bucket) => {
  settings.firebase.storageBucket = bucket;
  expect(getPublicStorageUrl('recipes/r1/a b.jpg')).toBe(
    'https://firebasestorage.googleapis.com/v0/b/tavo.example.com/o/recipes%2Fr1%2Fa%20b.jpg?alt=media',
  );
});
