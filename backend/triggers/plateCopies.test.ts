import { startTestBackend, type TestBackend } from '../testing';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.close());

test('a friend’s feed, the trending list and the cook’s count hold a plate as long as others may see it', async () => {
  const { store } = backend.services;
  const [cook, friend] = ['cook', 'friend'].map((username) => backend.createAccount({ username }));
  const path = `users/${cook?.uid}/plates/soup`;
  const media = { storage_path: 'soup.jpg' };
  const befriend = () => {
    store.set(`users/${cook?.uid}/user_following/${friend?.uid}`, {});
    store.set(`users/${friend?.uid}/user_following/${cook?.uid}`, {});
  };
  store.set('trending_plates/1', { user_id: cook?.uid, plate_id: 'soup', plate_like_count: 0 });
  const shown = async () => {
    await Promise.resolve();
    const feed = store.query({ from: `users/${friend?.uid}/social_plates_feed` });
    const trending = store.get('trending_plates/1')?.fields;
    expect(store.get(`public/${cook?.uid}`)?.fields.plates_count).toBe(
      trending?.plate_media ? 1 : 0,
    );
    return [feed.length, trending?.plate_media ?? null, trending?.plate_like_count];
  };

  store.set(path, { media, status: 'approved', visibility: 'public', like_count: 0 });
  expect(await shown()).toEqual([0, media, 0]);
  befriend();
  store.update(path, { like_count: 3 });
  expect(await shown()).toEqual([1, media, 3]);
  store.update(path, { visibility: 'private' });
  expect(await shown()).toEqual([0, null, 3]);
  store.update(path, { visibility: 'public' });
  expect(await shown()).toEqual([1, media, 3]);
  store.delete(`users/${cook?.uid}/user_following/${friend?.uid}`);
  expect(await shown()).toEqual([0, media, 3]);

  befriend();
  store.set(`${path}/likes/${friend?.uid}`, {});
  store.delete(path);
  expect(await shown()).toEqual([0, null, 0]);
  expect(store.get(`${path}/likes/${friend?.uid}`)).toBeUndefined();
});
