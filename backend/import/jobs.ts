import { setTimeout as delay } from 'node:timers/promises';
import { normalizeUrl } from '#/core/normalizeUrl';
import {
  buildImportOutcomeFromErrorCode,
  type ImportOutcomeBucket,
} from '#/core/recipes/importOutcomes';
import type { MediaItem, RecipeMedium } from '#/core/recipes/records';
import { ownsCreatorPage } from '../rules/roles';
import {
  type DocumentStore,
  deleteField,
  type Query,
  Reference,
  type Services,
  type Snapshot,
} from '../types';
import type { RecipeDraft } from './draft';
import { ImportFailure } from './failure';
import { fetchPublic } from './fetchPublic';
import { mediumOf, platformOf } from './links';
import { closeResizer, storePicture } from './pictures';
import { closeReader } from './reader';
import { authorOf, fieldsOf, newId, recipeOf, writeRecipe } from './recipeDocuments';
import { readLink, readPhotos, readText } from './sources';

const QUEUE = 'processing_queue';

export type Source =
  | { url: string }
  | { text: string }
  /** Storage paths of photos, under the folder of the recipe that they become. */
  | { photos: string[]; recipeId: string };

export type Job = {
  id: string;
  user_id: string;
  status: 'pending' | 'processing' | 'completed' | 'failed' | 'cancelled';
  /** Its place in the person's queue: lower goes first. */
  position: number;
  recipe_id: string;
  /** Missing when a recipe is read again that people already have. */
  entry_id?: string;
  medium: RecipeMedium;
  url?: string;
  text?: string;
  photos?: string[];
  /** The creator page for which it is imported, instead of the source's own author. */
  creator?: { id: string; name: string };
  error?: string;
};

/** Where a photo waits until it is read. */
export const newPhotoPath = (recipeId: string) => `recipes/${recipeId}/scans/${newId()}`;

export const readJob = (store: DocumentStore, id: string): Job | undefined =>
  jobOf(store.get(`${QUEUE}/${id}`));
const jobOf = (snapshot: Snapshot | undefined) =>
  snapshot && ({ ...snapshot.fields, id: snapshot.id } as Job);

/** Jobs that wait or run, those that came first in front. */
function openJobs(store: DocumentStore, uid?: string): Job[] {
  const where: Query['where'] = [['status', 'in', ['pending', 'processing']]];
  if (uid !== undefined) where.push(['user_id', '==', uid]);
  return store
    .query({ from: QUEUE, where, orderBy: [['position', 'asc']] })
    .flatMap((snapshot) => jobOf(snapshot) ?? []);
}

/** Puts an import into its person's queue and its entry into their kitchen. */
export function startImport(
  services: Services,
  uid: string,
  source: Source,
  creator?: Job['creator'],
): Job {
  const { store, now, settings } = services;
  const open = openJobs(store, uid);
  const url = 'url' in source ? source.url : undefined;
  // The app asks again when an answer got lost on its way.
  const running =
    url && open.find(({ entry_id, url: other }) => entry_id && other && sameLink(other, url));
  if (running) return running;

  const id = newId();
  const recipeId = 'recipeId' in source ? source.recipeId : newId();
  const medium = url ? mediumOf(platformOf(url, settings)) : 'text' in source ? 'notes' : 'scan';
  const position = 1 + Math.max(0, ...open.map((job) => job.position));
  const times = { created_at: now(), updated_at: now() };
  const link = url === undefined ? {} : { url };
  store.transaction(() => {
    store.set(`users/${uid}/recipes/${recipeId}`, {
      name: 'recipe import',
      processing_status: 'processing',
      processing_id: id,
      queue_position: position,
      medium,
      ...link,
      ...times,
    });
    store.set(`${QUEUE}/${id}`, {
      user_id: uid,
      status: 'pending',
      position,
      recipe_id: recipeId,
      entry_id: recipeId,
      medium,
      creator,
      ...link,
      ...('text' in source && { text: source.text }),
      ...('photos' in source && { photos: source.photos }),
      created_at: now().toISOString(),
    });
  });
  return readJob(store, id) as Job;
}

/** Apps put a fresh tracking code into a link each time it is shared. */
const sameLink = (a: string, b: string) => normalizeUrl(a) === normalizeUrl(b);

/** Reads a recipe again from its link, or from another one. */
export function startRebuild(services: Services, uid: string, recipeId: string, url: string): Job {
  const { store, now, settings } = services;
  const id = store.add(QUEUE, {
    user_id: uid,
    status: 'pending',
    position: 0,
    recipe_id: recipeId,
    medium: mediumOf(platformOf(url, settings)),
    url,
    created_at: now().toISOString(),
  });
  return readJob(store, id) as Job;
}

/** Notes work on a recipe that was done at once, for those who ask about it later. */
export function noteFinishedJob({ store, now }: Services, uid: string, recipeId: string): string {
  return store.add(QUEUE, {
    user_id: uid,
    status: 'completed',
    recipe_id: recipeId,
    created_at: now().toISOString(),
  });
}

export const isOpen = ({ status }: Job) => status === 'pending' || status === 'processing';

export const cancelJob = (store: DocumentStore, id: string) =>
  store.update(`${QUEUE}/${id}`, { status: 'cancelled' });

/** Resolves when a job has ended, one way or another. */
export function jobEnd(store: DocumentStore, id: string): Promise<Job | undefined> {
  return new Promise((resolve) => {
    const check = () => {
      const job = readJob(store, id);
      if (job && isOpen(job)) return;
      stop();
      resolve(job);
    };
    const stop = store.onChange(`${QUEUE}/${id}`, check);
    check();
  });
}

/**
 * Works through the queues, for each person one import after the other. Jobs live in the document
 * store, so that a back end that was ended takes them up again: `resume` once everything listens.
 */
export function createImports(services: Services) {
  const { store, settings } = services;
  const running = new Map<
    string,
    { id: string; controller: AbortController; end: Promise<void> }
  >();
  let isWorking = false;

  store.onChange(`${QUEUE}/{id}`, ({ params: { id }, before, after }) => {
    const job = jobOf(after);
    if (job?.status === 'pending') next(job.user_id);
    if (job && isOpen(job)) return;
    for (const work of running.values()) if (work.id === id) work.controller.abort();
    const ended = jobOf(before);
    const isDropped = ended && isOpen(ended) && (!job || job.status === 'cancelled');
    if (isDropped && ended.entry_id) removeFiles(services, ended.recipe_id);
  });

  // The app's request to cancel may get lost; the import would then hold up those behind it.
  store.onChange('users/{uid}/recipes/{entry}', ({ params, before, after }) => {
    if (after || !before?.fields.processing_id) return;
    const job = openJobs(store, params.uid).find(({ entry_id: entry }) => entry === params.entry);
    if (job) cancelJob(store, job.id);
  });

  function next(uid: string) {
    if (!isWorking || running.has(uid)) return;
    const job = openJobs(store, uid)[0];
    if (!job) return;
    const controller = new AbortController();
    const end = work(services, job, controller.signal)
      .catch((error: unknown) => console.error('An import went wrong:', error))
      .finally(() => {
        running.delete(uid);
        next(uid);
      });
    running.set(uid, { id: job.id, controller, end });
  }

  return {
    resume() {
      isWorking = true;
      for (const { user_id: uid } of openJobs(store)) next(uid);
    },
    async stop() {
      isWorking = false;
      const works = [...running.values()];
      for (const { controller } of works) controller.abort();
      await Promise.all(works.map(({ end }) => end));
      await Promise.all([closeReader(), closeResizer()]);
    },
  };

  async function work(services: Services, job: Job, signal: AbortSignal): Promise<void> {
    store.update(`${QUEUE}/${job.id}`, { status: 'processing' });
    const patience = delay(settings.importDelayMs, undefined, { signal }).catch(() => undefined);
    try {
      const draft = await readSource(services, job, signal);
      const media = await readPictures(services, job, draft, signal);
      await patience;
      if (!signal.aborted) finish(services, job, draft, media);
      // Pictures may have arrived after the person gave up.
      else if (isWorking && job.entry_id) removeFiles(services, job.recipe_id);
    } catch (error) {
      await patience;
      if (!signal.aborted) fail(services, job, error);
    }
  }
}

async function readSource({ settings, files }: Services, job: Job, signal: AbortSignal) {
  if (job.url !== undefined) return readLink(job.url, settings, signal);
  if (job.text !== undefined) return readText(job.text);
  return readPhotos(job.photos ?? [], files);
}

const PICTURES = 4;

/** A recipe without its picture is still a recipe. */
async function readPictures(
  { settings, files }: Services,
  job: Job,
  draft: RecipeDraft,
  signal: AbortSignal,
): Promise<MediaItem[]> {
  const media: MediaItem[] = [];
  const folder = `recipes/${job.recipe_id}`;
  const keep = async (read: () => Promise<Uint8Array | undefined>) => {
    try {
      const bytes = await read();
      const item = bytes && (await storePicture(files, folder, `import_${newId()}`, bytes));
      if (item) media.push(item);
    } catch {
      // The next picture may be there.
    }
  };
  for (const path of job.photos ?? []) await keep(async () => files.read(path)?.bytes);
  for (const url of draft.pictures.slice(0, PICTURES)) {
    await keep(async () => {
      const accept = 'image/jpeg,image/png;q=0.9,image/webp;q=0.5';
      const { status, bytes } = await fetchPublic(url, { settings, signal, accept });
      return status === 200 ? bytes : undefined;
    });
  }
  return media;
}

/** The recipe is there before its entry says so, because the app opens it at that moment. */
function finish(services: Services, job: Job, draft: RecipeDraft, media: MediaItem[]) {
  const { store, now } = services;
  const { user_id: uid, recipe_id: recipeId, entry_id: entryId } = job;
  const entry = `users/${uid}/recipes/${entryId}`;
  const known = store.get(`recipes/${recipeId}`)?.fields;
  // Whoever removes an entry doesn't want it back.
  if (entryId ? !store.get(entry) : !known) return cancelJob(store, job.id);

  const person = store.get(`users/${uid}`)?.fields;
  const self = { id: uid, name: String(person?.username ?? person?.name ?? '') };
  const author = job.url ? authorOf(store, draft.author, job.url) : self;
  // Read again, a recipe stays on the creator page that it was imported for.
  const isOnPage = known && ownsCreatorPage(store, known.creator_id, String(known.owner_uid));
  const page = isOnPage
    ? { id: String(known.creator_id), name: String(known.creator_name) }
    : job.creator;
  const recipe = recipeOf(
    draft,
    {
      id: recipeId,
      ownerId: String(known?.owner_uid ?? uid),
      medium: job.medium,
      url: job.url,
      creator: page ?? author,
      visibility: job.creator ? 'public' : undefined,
      media,
    },
    now(),
  );
  const kept = known && {
    created_at: String(known.created_at),
    visibility: known.visibility as typeof recipe.visibility,
    media: media.length > 0 ? media : (known.media as unknown as MediaItem[]),
  };
  writeRecipe(store, { ...recipe, ...kept }, now());
  store.transaction(() => {
    store.update(`${QUEUE}/${job.id}`, { status: 'completed', text: deleteField() });
    if (!entryId) return;
    store.update(entry, {
      name: draft.name.toLowerCase(),
      recipeRef: new Reference(`recipes/${recipeId}`),
      processing_status: 'ready',
      queue_position: deleteField(),
      updated_at: now(),
    });
  });
  for (const photo of job.photos ?? []) services.files.delete(photo);
}

/** No code says these two, so they are stored by name. */
const BUCKETS: Partial<Record<RecipeMedium, ImportOutcomeBucket>> = {
  scan: 'NotARecipePhoto',
  notes: 'NotRecipeText',
};

function fail(services: Services, job: Job, error: unknown) {
  const { store, now } = services;
  const known = error instanceof ImportFailure ? error : undefined;
  if (!known) console.error(`Import ${job.id} failed:`, error);
  const { code = 'IMPORT_PROCESSING_FAILED', stage = 'store' } = known ?? {};
  const outcome = buildImportOutcomeFromErrorCode(code, { url: job.url, stage });
  const bucket = code === 'EMPTY_RECIPE_CONTENT' ? BUCKETS[job.medium] : undefined;
  const entry = `users/${job.user_id}/recipes/${job.entry_id}`;
  store.transaction(() => {
    store.update(`${QUEUE}/${job.id}`, { status: 'failed', error: code });
    if (!job.entry_id || !store.get(entry)) return;
    store.update(entry, {
      name: 'failed import',
      processing_status: 'failed',
      queue_position: deleteField(),
      error_code: code,
      import_outcome: fieldsOf({ ...outcome, bucket: bucket ?? outcome.bucket }),
      updated_at: now(),
    });
  });
  if (job.entry_id) removeFiles(services, job.recipe_id);
}

function removeFiles({ files }: Services, recipeId: string) {
  for (const path of files.list(`recipes/${recipeId}/`)) files.delete(path);
}
