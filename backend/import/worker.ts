import { setTimeout as delay } from 'node:timers/promises';
import type { MediaItem } from '#/core/recipes/records';
import { newId } from '../recipes/documents';
import type { RecipeDraft } from '../recipes/draft';
import type { Services } from '../types';
import { fail, finish, removeFiles } from './endings';
import { ImportFailure } from './failure';
import { fetchPublic } from './fetchPublic';
import { cancelJob, isOpen, type Job, jobOf, openJobs, QUEUE } from './jobs';
import { closeReaders } from './photo/reader';
import { closeResizers, storePicture } from './pictures';
import { closeReadings, readLink, readPhotos, readText } from './sources';

const MOST_STARTS = 5;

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
      await Promise.all([closeReadings(), closeReaders(), closeResizers()]);
    },
  };

  async function work(services: Services, job: Job, signal: AbortSignal): Promise<void> {
    const starts = (job.starts ?? 0) + 1;
    store.update(`${QUEUE}/${job.id}`, { status: 'processing', starts });
    const patience = delay(settings.importDelayMs, undefined, { signal }).catch(() => undefined);
    try {
      // It may be what ends the back end each time.
      if (starts > MOST_STARTS) throw new ImportFailure('IMPORT_TIMEOUT', 'extract');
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
  const patience = { limitMs: settings.importLimitMs, signal };
  if (job.text !== undefined) return readText(job.text, patience);
  return readPhotos(job.photos ?? [], files, patience);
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
  const patience = { limitMs: settings.importLimitMs, signal };
  const keep = async (read: () => Promise<Uint8Array | undefined>) => {
    try {
      const bytes = await read();
      const id = `import_${newId()}`;
      const item = bytes && (await storePicture(files, folder, id, bytes, patience));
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
