/*
 * Exercises file storage through the Firebase SDK and through plain `fetch`, against one backend
 * that is started before the tests. The SDK client is shared and acts as whoever signed in last,
 * so a test that uses it signs in first. Direct calls to `backend.services` set up data and
 * inspect results without passing the server's permission checks. The last test needs no server
 * and works on `createUnfinished` alone.
 */
import { initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  initializeAuth,
  inMemoryPersistence,
  signInWithCustomToken,
} from 'firebase/auth';
import {
  connectStorageEmulator,
  deleteObject,
  type FirebaseStorage,
  getDownloadURL,
  getMetadata,
  getStorage,
  list,
  ref,
  updateMetadata,
  uploadBytes,
  uploadBytesResumable,
} from 'firebase/storage';
import { startTestBackend, type TestBackend } from '../testing';
import { createUnfinished } from './unfinished';

let backend: TestBackend;
let storage: FirebaseStorage;
let signIn: (uid: string, claims?: Record<string, unknown>) => Promise<unknown>;

beforeAll(async () => {
  backend = await startTestBackend();
  const app = initializeApp({ apiKey: 'local', projectId: 'demo-tavo', storageBucket: 'pictures' });
  const auth = initializeAuth(app, { persistence: inMemoryPersistence });
  connectAuthEmulator(auth, backend.urls.auth, { disableWarnings: true });
  storage = getStorage(app);
  connectStorageEmulator(storage, '127.0.0.1', backend.ports.storage);
  // The token is made inside the backend, so an account can be taken on without its password, and
  // with extra claims where a test needs them.
  signIn = (uid, claims) =>
    signInWithCustomToken(auth, backend.services.accounts.customToken(uid, claims));
});
afterAll(() => backend.close());

/**
 * Each value tells its position up to 250, which the range test relies on. As 251 divides no power
 * of two, pieces swapped at such offsets would show.
 */
const bytes = (length: number) => Uint8Array.from({ length }, (_, index) => index % 251);

test('nobody finds the private photos of another by listing them', async () => {
  const [anna, eve] = [backend.createAccount(), backend.createAccount()];
  const folder = `users/${anna.uid}/plates`;
  // Written past the permission check, so that nobody has to be signed in yet.
  backend.services.files.write(`${folder}/photo.jpg`, bytes(1), 'image/jpeg');
  await signIn(eve.uid);
  // The root and the shared parent are tried too, since a listing of either would reveal the
  // folder names below it.
  for (const path of ['', 'users', folder]) {
    await expect(list(ref(storage, path))).rejects.toMatchObject({ code: 'storage/unauthorized' });
  }
  // The owner's success shows that the refusals above depend on the caller and not on the folder.
  await signIn(anna.uid);
  expect((await list(ref(storage, folder))).items).toHaveLength(1);
});

test('a file goes up, is described, replaced, listed and deleted', async () => {
  const { uid } = backend.createAccount();
  await signIn(uid);
  // The space and the umlaut make sure that the name survives encoding in the address and decoding
  // on the server.
  const photo = ref(storage, `users/${uid}/plates/p 1/photo ü.jpg`);
  await uploadBytes(photo, bytes(300), {
    contentType: 'image/jpeg',
    customMetadata: { by: 'anna' },
  });
  const first = await getDownloadURL(photo);
  await uploadBytes(photo, bytes(20), { contentType: 'image/png' });
  expect(await getMetadata(photo)).toMatchObject({ size: 20, contentType: 'image/png' });
  // Each save draws a new token, so the download address changes although the path doesn't.
  expect(await getDownloadURL(photo)).not.toBe(first);
  // A change of one detail has to leave the others, here the type of the second upload, as they
  // were.
  expect(await updateMetadata(photo, { cacheControl: 'no-store' })).toMatchObject({
    cacheControl: 'no-store',
    contentType: 'image/png',
  });

  await uploadBytes(ref(storage, `users/${uid}/banner`), bytes(1));
  await uploadBytes(ref(storage, `users/${uid}/photo`), bytes(1));
  const folder = ref(storage, `users/${uid}`);
  // The folder has three entries: two files and `plates`. The first page takes `banner` and
  // `photo`; its token is the path of the picture inside `plates`, from which the second page
  // derives that folder.
  const page = await list(folder, { maxResults: 2 });
  const rest = await list(folder, { maxResults: 2, pageToken: page.nextPageToken });
  const names = [...page.items, ...page.prefixes, ...rest.items, ...rest.prefixes].map(
    ({ name }) => name,
  );
  expect(names).toEqual(['banner', 'photo', 'plates'].sort());
  expect(rest.nextPageToken).toBeUndefined();

  await deleteObject(photo);
  await expect(getMetadata(photo)).rejects.toMatchObject({ code: 'storage/object-not-found' });
});

test('a large file goes up in pieces and arrives whole', async () => {
  const { uid } = backend.createAccount();
  await signIn(uid);
  // Large enough that the SDK is expected to split it.
  const video = bytes(700_000);
  const steps: number[] = [];
  const task = uploadBytesResumable(ref(storage, `users/${uid}/video`), video, {
    contentType: 'video/mp4',
  });
  task.on('state_changed', ({ bytesTransferred }) => steps.push(bytesTransferred));
  await task;
  // An upload in one go would report no more than the start and the end; a third count proves that
  // there was a step between.
  expect(new Set(steps).size).toBeGreaterThan(2);
  const stored = backend.services.files.read(`users/${uid}/video`);
  expect(stored?.contentType).toBe('video/mp4');
  // Zero means equal bytes. The empty fallback lets a missing file fail the comparison.
  expect(Buffer.compare(stored?.bytes ?? bytes(0), video)).toBe(0);
});

test('raw bytes posted by a phone can be read at both addresses, also in part', async () => {
  const { uid, email, password } = backend.createAccount();
  const signedIn = await fetch(
    `${backend.urls.auth}/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword`,
    { method: 'POST', body: JSON.stringify({ email, password }) },
  );
  // The phone's way: an ID token from a password sign-in, sent below as `Bearer` without the SDK.
  const { idToken } = (await signedIn.json()) as { idToken: string };
  const path = `users/${uid}/plates/a b.mp4`;
  const objects = `${backend.urls.storage}/v0/b/pictures/o`;
  const posted = await fetch(`${objects}?name=${encodeURIComponent(path)}`, {
    method: 'POST',
    headers: { authorization: `Bearer ${idToken}`, 'content-type': 'video/mp4' },
    body: bytes(100),
  });
  expect(posted.status).toBe(200);

  // Here the whole path is one encoded segment, while the plain address keeps its slashes; both
  // must lead to the same file.
  const encoded = `${objects}/${encodeURIComponent(path)}?alt=media`;
  const plain = `${backend.urls.storage}/pictures/${path}`;
  const readPart = async (address: string, range: string) => {
    const answer = await fetch(address, { headers: { range } });
    const content = [...new Uint8Array(await answer.arrayBuffer())];
    // The first byte equals the offset where the part starts, because the file is shorter than 251
    // bytes.
    return [answer.status, answer.headers.get('content-range'), content[0], content.length];
  };
  expect(await readPart(encoded, 'bytes=10-19')).toEqual([206, 'bytes 10-19/100', 10, 10]);
  expect(await readPart(plain, 'bytes=90-')).toEqual([206, 'bytes 90-99/100', 90, 10]);
  // A range without a start counts from the end: the last 5 of 100 bytes begin at 95.
  expect(await readPart(plain, 'bytes=-5')).toEqual([206, 'bytes 95-99/100', 95, 5]);
  // The last byte is 99, so a start at 100 lies outside; the answer names the size and brings no
  // content.
  expect(await readPart(plain, 'bytes=100-')).toEqual([416, 'bytes */100', undefined, 0]);

  const whole = await fetch(plain);
  expect(whole.headers.get('content-type')).toBe('video/mp4');
  const again = await fetch(plain, {
    headers: { 'if-none-match': whole.headers.get('etag') ?? '' },
  });
  // With any other type a browser blocks the copy that it holds.
  expect([again.status, again.headers.get('content-type')]).toEqual([304, 'video/mp4']);
});

test('each folder takes files only from those whom it belongs to', async () => {
  const { store } = backend.services;
  const owner = backend.createAccount().uid;
  const friend = backend.createAccount().uid;
  const admin = backend.createAccount({ claims: { adminRole: 'super_admin' } }).uid;
  // The recipe is tied to two people: its owner, and the friend through the creator `chef`.
  store.set('recipes/soup', { owner_uid: owner, creator_id: 'chef' });
  store.set('creators/chef', { user_id: friend });
  // The friend is merely an editor here, and the table below expects that this isn't enough to
  // change the cover.
  store.set('folders/winter', {
    owner_uid: owner,
    collaborators: [owner, friend, admin],
    permissions: { [friend]: 'editor', [admin]: 'admin' },
  });
  store.set('reviews/good', { user_id: owner });

  // Who is expected to get through, in the order in which the loop signs them in, as the
  // comparison heeds order. `constructor` is a name that plain objects inherit; it must not pass
  // for a known folder.
  const paths = {
    [`users/${owner}/profile_photo`]: [owner],
    'recipes/soup/media/1.jpg': [owner, friend, admin],
    'recipe_videos/soup/1.mp4': [admin],
    'folders/winter/cover': [owner, admin],
    'creators/chef/header': [friend, admin],
    'reviews/good/photo_1.jpg': [owner],
    'recipes/unknown/media/1.jpg': [admin],
    'elsewhere/1.jpg': [],
    'constructor/a/b': [],
  };
  // Starts each path with an empty list, so that paths open to nobody are compared as well.
  const allowed: Record<string, string[]> = Object.fromEntries(
    Object.keys(paths).map((path) => [path, []]),
  );
  for (const uid of [owner, friend, admin]) {
    await signIn(uid);
    for (const path of Object.keys(paths)) {
      const attempt = uploadBytes(ref(storage, path), bytes(1));
      // A refusal is an expected outcome, but one for any other reason fails the test.
      await attempt.then(
        () => allowed[path]?.push(uid),
        (error) => expect(error.code).toBe('storage/unauthorized'),
      );
    }
  }
  expect(allowed).toEqual(paths);

  // The owner could write this file a moment ago; with the impersonation claim the same person is
  // refused.
  await signIn(owner, { is_impersonation: true });
  const attempt = deleteObject(ref(storage, `users/${owner}/profile_photo`));
  await expect(attempt).rejects.toMatchObject({ code: 'storage/unauthorized' });
});

/** An upload in pieces, as the SDK sends it, so that it can be held up in the middle. */
async function startUpload(uid: string, path: string) {
  const token = backend.services.accounts.customToken(uid);
  const signIn = `${backend.urls.auth}/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken`;
  const signedIn = await fetch(signIn, { method: 'POST', body: JSON.stringify({ token }) });
  const { idToken } = (await signedIn.json()) as { idToken: string };
  const address = `${backend.urls.storage}/v0/b/pictures/o?name=${encodeURIComponent(path)}`;
  const headers = { authorization: `Firebase ${idToken}`, 'x-goog-upload-protocol': 'resumable' };
  // This request brings details and no bytes. The answer's header holds the address, with the
  // upload's id, to which the pieces go.
  const started = await fetch(address, { method: 'POST', headers, body: '{}' });
  const url = started.headers.get('x-goog-upload-url') ?? '';
  // Sends no token, as the id in the address stands for the person who started. The caller keeps
  // count of the offset.
  return async (command: string, offset: number, body?: Uint8Array<ArrayBuffer>) => {
    const commands = { 'x-goog-upload-command': command, 'x-goog-upload-offset': String(offset) };
    return (await fetch(url, { method: 'POST', headers: commands, body })).status;
  };
}

// `UID` is a placeholder, because the account doesn't exist yet when this table is built.
test.each([
  ['recipe', () => backend.services.store.delete('recipes/short'), 'recipes/short/media/1.jpg'],
  ['account', (uid: string) => backend.services.accounts.delete(uid), 'users/UID/photo'],
])('an upload that ends after its %s was deleted leaves no file', async (_, remove, where) => {
  const { uid } = backend.createAccount();
  backend.services.store.set('recipes/short', { owner_uid: uid });
  const path = where.replace('UID', uid);
  const send = await startUpload(uid, path);
  // Accepting the first piece shows that the upload was allowed before the deletion.
  expect(await send('upload', 0, bytes(10))).toBe(200);
  remove(uid);
  // Offset 10 matches the bytes already held, so the refusal comes from the second permission
  // check, made when the file is saved, and not from a wrong offset.
  expect(await send('upload, finalize', 10, bytes(10))).toBe(403);
  expect(backend.services.files.list(path)).toEqual([]);
});

test('of too many unfinished uploads a person keeps the newest, and others keep theirs', () => {
  // The limit holds for each person: the uploads expected to remain add up to 160 bytes, 120 of
  // them Eve's.
  const uploads = createUnfinished(130);
  const start = (uid: string) => uploads.start('a', {}, { uid, claims: {} });
  const [ofAnna, ...ofEve] = ['anna', 'eve', 'eve', 'eve'].map(start);
  const [first = '', second = '', third = ''] = ofEve;
  const add = (id = '') => uploads.add(id, uploads.get(id), Buffer.alloc(40));
  // Eve's pieces make 40, 80 and 120 bytes; the one for the third upload would make 160, above
  // 130, so one of hers has to go. The first was continued after the second and therefore stays.
  for (const id of [ofAnna, first, second, first, third]) add(id);
  // The second hasn't been continued for longest.
  expect(() => uploads.get(second)).toThrow('over');
  expect([ofAnna, first, third].map((id = '') => uploads.get(id).size)).toEqual([40, 80, 40]);
});
