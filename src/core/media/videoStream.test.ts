/*
 * Sends one small video the whole way through a back end started for the test: request an address,
 * post the bytes, name the video in the recipe, finalize, and read the file back. Each step uses
 * what the one before it left, so their order can't change.
 */
import { connectFunctionsEmulator } from 'firebase/functions';
import { FirebaseServices } from '#/core/backend/services';
import { getPublicStorageUrl } from '#/core/environment';
import type { MediaItem } from '#/core/recipes/records';
import { startWithPeople } from '#/testing/people';
import { createStreamUploadUrl, finalizeStreamUpload } from './videoStream';

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben'>>>;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben'));
  // As from a phone, which calls the machine by another name than the back end itself.
  connectFunctionsEmulator(FirebaseServices.functions, 'localhost', backend.ports.functions);
});
afterAll(() => backend.close());

test('a video of an own recipe plays once the recipe names it', async () => {
  const { store } = backend.services;
  store.set('recipes/r1', { owner_uid: uidOf('anna'), visibility: 'public', media: [] });
  await signIn('anna');

  const { uid, upload_url } = await createStreamUploadUrl('r1', 'm1', 5);
  expect(new URL(upload_url).hostname).toBe('localhost');
  const send = (body: string) => fetch(upload_url, { method: 'POST', body });
  // Five bytes were announced and 'vid' has three, hence 400. That attempt doesn't use up the
  // address: 'video' fits and is taken, and after it the address is gone.
  expect((await send('vid')).status).toBe(400);
  expect((await send('video')).status).toBe(200);
  expect((await send('other')).status).toBe(404);

  // Finalizing needs the recipe to name the video, so this write comes first.
  store.update('recipes/r1', { media: [{ id: 'm1', type: 'video', stream_uid: uid }] });
  await finalizeStreamUpload({ recipeId: 'r1', mediaId: 'm1', streamUid: uid });
  const { media = [] } = (store.get('recipes/r1')?.fields ?? {}) as { media?: MediaItem[] };
  expect(await (await fetch(getPublicStorageUrl(media[0]?.hls_url ?? ''))).text()).toBe('video');

  await signIn('ben');
  await expect(createStreamUploadUrl('r1', 'm2', 5)).rejects.toThrow('somebody else');
});
