import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { MediaItem } from '#/core/recipes/records';
import { type Backend, startBackend } from '../main';
import { Reference } from '../types';

const photoOf = (name: string) => {
  const file = readFileSync(join(__dirname, '../samples/photos', name));
  return `data:image/jpeg;base64,${file.toString('base64')}`;
};

const ports = { firestore: 0, auth: 0, storage: 0, functions: 0, console: 0 };
let folder: string;
let backend: Backend;
const start = async (importDelayMs = 0) => {
  backend = await startBackend({ ports, demoData: false, dataFolder: folder, importDelayMs });
  // Waiting links lead to the samples of the console, also after a restart.
  ports.console = backend.ports.console;
};
beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'tavo-import-'));
  await start();
});
afterAll(async () => {
  await backend.close();
  rmSync(folder, { recursive: true });
});

const sample = (page: string) => `${backend.urls.console}/samples/${page}`;
const person = () => backend.services.accounts.create({}).uid;

async function call(uid: string, path: string, body: object) {
  const token = backend.services.accounts.customToken(uid);
  const key = 'any';
  const exchange = `${backend.urls.auth}/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken?key=${key}`;
  const signIn = await fetch(exchange, {
    method: 'POST',
    body: JSON.stringify({ token, returnSecureToken: true }),
  });
  const { idToken } = (await signIn.json()) as { idToken: string };
  const answer = await fetch(`${backend.urls.functions}/api${path}`, {
    method: 'POST',
    headers: { authorization: `Bearer ${idToken}` },
    body: JSON.stringify(body),
  });
  const result = (await answer.json()) as Record<string, unknown>;
  return { ...result, status: answer.status } as Record<string, unknown>;
}

type Link = { processing_id: string; user_kitchen_recipe_doc_id: string; recipe_id: string };
const importLink = async (uid: string, page: string) =>
  (await call(uid, '/process_recipe_async', { url: sample(page) })).data as Link;

const entryOf = (uid: string, id: string) =>
  backend.services.store.get(`users/${uid}/recipes/${id}`)?.fields;

/** The entry as soon as its import has ended. */
function ended(uid: string, id: string) {
  const { store } = backend.services;
  return new Promise<NonNullable<ReturnType<typeof entryOf>>>((resolve) => {
    const check = () => {
      const entry = entryOf(uid, id);
      if (!entry || entry.processing_status === 'processing') return;
      stop();
      resolve(entry);
    };
    const stop = store.onChange(`users/${uid}/recipes/${id}`, check);
    check();
  });
}

test.each([
  ['leek-gratin', undefined],
  ['green-sauce', 'NoRecipeDetected'],
])('only a recipe that lacks its steps carries an outcome: %s', async (page, bucket) => {
  const uid = person();
  const { recipe_id: id } = await importLink(uid, page);
  expect(await ended(uid, id)).toMatchObject({ processing_status: 'ready' });
  const { import_outcome: outcome } = backend.services.store.get(`recipes/${id}`)?.fields ?? {};
  expect(Object(outcome).bucket).toBe(bucket);
});

test('a link becomes a recipe with its picture, and then the entry is ready', async () => {
  const uid = person();
  const { store, files } = backend.services;
  let foundWhenReady: unknown;
  const { user_kitchen_recipe_doc_id: id, recipe_id: recipeId } = await importLink(
    uid,
    'lemon-orzo',
  );
  const stop = store.onChange(`users/${uid}/recipes/${id}`, ({ after }) => {
    if (after?.fields.processing_status === 'ready')
      foundWhenReady = store.get(`recipes/${recipeId}`);
  });
  const entry = await ended(uid, id);
  stop();
  expect(foundWhenReady).toBeDefined();
  expect(entry).toMatchObject({
    name: 'baked lemon orzo with crispy chickpeas',
    recipeRef: new Reference(`recipes/${recipeId}`),
    medium: 'web',
  });
  expect(entry.queue_position).toBeUndefined();

  const recipe = store.get(`recipes/${recipeId}`)?.fields;
  expect(recipe).toMatchObject({
    owner_uid: uid,
    creator_name: 'Nora Feld',
    visibility: 'private',
    public: false,
    language: 'en',
  });
  const [media] = (recipe?.media ?? []) as unknown as MediaItem[];
  const sizes = Object.values(media?.thumbnails ?? {});
  expect(sizes).toHaveLength(2);
  for (const path of [media?.storage_path, ...sizes]) {
    expect(files.read(String(path))?.contentType).toBe('image/jpeg');
  }
  expect(store.get(`recipes/${recipeId}/content/latest`)?.fields.ingredients).toHaveLength(8);
  expect(store.get(`recipes/${recipeId}/nutrition/latest`)).toBeDefined();
  expect(store.get(`recipes/${recipeId}/taste_profiles/latest`)?.fields.umami).toBeGreaterThan(0);
});

test('a pin becomes the recipe that it leads to', async () => {
  const uid = person();
  const { user_kitchen_recipe_doc_id: id } = await importLink(uid, 'pinterest/lemon-orzo');
  expect(await ended(uid, id)).toMatchObject({
    processing_status: 'ready',
    name: 'baked lemon orzo with crispy chickpeas',
  });
});

test.each([
  ['no-recipe', 'EMPTY_RECIPE_CONTENT', 'NoRecipeDetected'],
  ['youtube/kitchen-tour', 'EMPTY_RECIPE_CONTENT', 'NoRecipeDetected'],
  ['members-only', 'WEB_AUTH_WALL', 'AccessBlocked'],
  ['instagram/log-in-first', 'INSTAGRAM_AUTH_WALL', 'AccessBlocked'],
  ['instagram/private', 'PRIVATE_CONTENT', 'AccessBlocked'],
  ['gone', 'CONTENT_UNAVAILABLE', 'ContentGone'],
  ['nothing-there', 'CONTENT_UNAVAILABLE', 'ContentGone'],
  ['overloaded', 'UPSTREAM_UNAVAILABLE', 'TransientRetry'],
  ['breaks-off', 'BLOG_FETCH_FAILED', 'TransientRetry'],
  ['leaflet.pdf', 'LINK_IMPORT_FAILED', 'SomethingWentWrong'],
])('the sample "%s" fails as %s', async (page, code, bucket) => {
  const uid = person();
  const { user_kitchen_recipe_doc_id: id } = await importLink(uid, page);
  const entry = await ended(uid, id);
  expect(entry).toMatchObject({ processing_status: 'failed', error_code: code });
  expect(entry.import_outcome).toMatchObject({
    code,
    bucket,
    is_user_actionable: !['TransientRetry', 'SomethingWentWrong'].includes(bucket),
    detected_at: expect.any(String),
  });
});

test.each([
  ['https://www.instagram.com/stories/ana/1/', 'INSTAGRAM_STORY_UNSUPPORTED', 'UnsupportedFormat'],
  ['https://www.instagram.com/ana/', 'INSTAGRAM_NON_POST_URL', 'LinkDidNotWork'],
  ['https://www.instagram.com/p/', 'INSTAGRAM_SHORTCODE_PARSE_FAILED', 'LinkDidNotWork'],
  ['https://www.tiktok.com/@ana', 'TIKTOK_POST_ID_PARSE_FAILED', 'LinkDidNotWork'],
  ['http://localhost:1/private', 'LINK_IMPORT_FAILED', 'SomethingWentWrong'],
])('%s fails before anything is fetched', async (url, code, bucket) => {
  const uid = person();
  const { data } = await call(uid, '/process_recipe_async', { url });
  const entry = await ended(uid, (data as Link).user_kitchen_recipe_doc_id);
  expect(entry).toMatchObject({ error_code: code, import_outcome: { bucket } });
});

test('photos: one recipe from a page, none from flowers', async () => {
  const uid = person();
  const answer = await call(uid, '/process_recipe_image_async', {
    encodedImages: [photoOf('printed-recipe.jpg'), photoOf('flowers.jpg')],
    processSeparately: true,
  });
  expect(answer).toMatchObject({ success: true, multiple: true });
  const [page, flowers] = answer.entries as { userKitchenRecipeDocUid: string }[];
  const good = await ended(uid, page?.userKitchenRecipeDocUid ?? '');
  expect(good).toMatchObject({
    processing_status: 'ready',
    name: 'baked oat squares',
    medium: 'scan',
  });
  const recipe = backend.services.store.get((good.recipeRef as Reference).path)?.fields;
  expect(recipe?.ingredients).toHaveLength(7);
  expect(recipe?.media).toHaveLength(1);
  const bad = await ended(uid, flowers?.userKitchenRecipeDocUid ?? '');
  expect(bad.import_outcome).toMatchObject({ bucket: 'NotARecipePhoto' });
});

test('a file that is no photo fails its own import and nothing else', async () => {
  const uid = person();
  const encodedImages = [`data:image/jpeg;base64,${btoa('Whatever this is, it is no picture.')}`];
  const answer = await call(uid, '/process_recipe_image_async', { encodedImages });
  const entry = await ended(uid, String(answer.userKitchenRecipeDocUid));
  expect(entry.import_outcome).toMatchObject({ bucket: 'NotARecipePhoto' });
});

test('a creator’s import stays on their page when it is read again', async () => {
  const uid = person();
  const { store } = backend.services;
  const page = store.add('creators', { user_id: uid, name: 'Beans' });
  const { data } = await call(uid, '/process_recipe_creator', { url: sample('bean-soup') });
  const { recipe_id } = data as Link;
  expect(await call(uid, '/reprocess_recipe_by_id', { recipe_id })).toMatchObject({ status: 200 });
  expect(store.get(`recipes/${recipe_id}`)?.fields).toMatchObject({
    creator_id: page,
    visibility: 'public',
  });
});

test('texts', async () => {
  const uid = person();
  const send = async (text: string) => {
    const { userKitchenRecipeDocUid: id } = await call(uid, '/process_recipe_text_async', { text });
    return ended(uid, String(id));
  };
  const recipe = 'Eggs on toast\n2 eggs\n1 slice bread\nFry the eggs and put them on the bread.';
  expect(await send(recipe)).toMatchObject({ processing_status: 'ready', medium: 'notes' });
  expect((await send('See you on Friday!')).import_outcome).toMatchObject({
    bucket: 'NotRecipeText',
  });
});

test('a queue: repeated links, cancelled and deleted imports, and a restart', async () => {
  await backend.close();
  await start(60_000);
  const uid = person();
  const first = await importLink(uid, 'bean-soup');
  const second = await importLink(uid, 'plum-cake');
  const third = await importLink(uid, 'oven-pancake');
  expect(await importLink(uid, 'bean-soup?igsh=again')).toEqual({ ...first, status: 'processing' });
  const positions = [first, second, third].map(
    ({ user_kitchen_recipe_doc_id: id }) => entryOf(uid, id)?.queue_position,
  );
  expect(positions).toEqual([1, 2, 3]);

  // One is cancelled by request; of another only the entry is deleted, and the request gets lost.
  const { store } = backend.services;
  const entry = ({ user_kitchen_recipe_doc_id: id }: Link) => `users/${uid}/recipes/${id}`;
  const cancel = () =>
    call(uid, '/cancel_processing_import', { processing_id: first.processing_id });
  const stranger = { processing_id: second.processing_id };
  expect(await call(person(), '/cancel_processing_import', stranger)).toMatchObject({
    status: 404,
  });
  expect(await cancel()).toMatchObject({ status: 200 });
  expect(await cancel()).toMatchObject({ status: 200 });
  store.delete(entry(second));
  const statusOf = ({ processing_id: id }: Link) =>
    store.get(`processing_queue/${id}`)?.fields.status;
  expect([first, second].map(statusOf)).toEqual(['cancelled', 'cancelled']);
  store.delete(entry(first));

  await backend.close();
  await start(0);
  expect(await ended(uid, third.user_kitchen_recipe_doc_id)).toMatchObject({
    processing_status: 'ready',
    name: 'big oven pancake',
  });
  const { store: reopened } = backend.services;
  expect(reopened.query({ from: `users/${uid}/recipes` })).toHaveLength(1);
  expect(reopened.get(`recipes/${first.recipe_id}`)).toBeUndefined();
  expect(reopened.get(`recipes/${second.recipe_id}`)).toBeUndefined();
});

test('the check of a page in the browser of the app', async () => {
  const uid = person();
  const check = (page: string) => call(uid, '/request_validate_web', { url: sample(page) });
  expect(await check('plum-cake')).toMatchObject({ result: 1 });
  expect(await check('no-recipe')).toMatchObject({ result: 0 });
  expect(await check('gone')).toMatchObject({ result: 0 });
});

const noRecipe = 'Dear Anna, see you on Friday!';
const soup = 'White bean soup\n\nIngredients\n2 cans of beans\n1 onion\n\nDirections\nBoil them.';

test.each([
  ['link', '/process_recipe_async', () => ({ url: sample('bean-soup') }), 1],
  ['text', '/process_recipe_text_async', () => ({ text: soup }), 1],
  ['text without a recipe', '/process_recipe_text_async', () => ({ text: noRecipe }), 2],
  [
    'photo without a recipe',
    '/process_recipe_image_async',
    () => ({ encodedImages: [photoOf('flowers.jpg')] }),
    2,
  ],
])(
  'a %s that is sent again under its key is imported once, unless that has failed',
  async (...row) => {
    const [, path, content, times] = row;
    const [anna, ben] = [person(), person()];
    const { store } = backend.services;
    const entries = (uid: string) => store.query({ from: `users/${uid}/recipes` });
    const send = (uid: string, more = {}) =>
      call(uid, path, { ...content(), import_key: 'one', ...more });
    await send(anna);
    const id = entries(anna)[0]?.id ?? '';
    await ended(anna, id);
    const resent = { is_resent: true };
    expect(JSON.stringify(await send(anna, resent))).toContain(id);
    expect(entries(anna)).toHaveLength(1);
    expect(JSON.stringify(await send(anna)).includes(id)).toBe(times === 1);
    expect(entries(anna)).toHaveLength(times);

    expect(JSON.stringify(await send(ben))).not.toContain(id);
    for (const entry of entries(anna)) store.delete(`users/${anna}/recipes/${entry.id}`);
    expect(await send(anna, resent)).toMatchObject({ status: 200 });
    expect(entries(anna)).toEqual([]);
    await send(anna);
    expect(entries(anna)).toHaveLength(1);
  },
);
