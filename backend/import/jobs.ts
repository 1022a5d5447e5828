import { normalizeUrl } from '#/core/normalizeUrl';
import type { RecipeMedium } from '#/core/recipes/records';
import { newId } from '../recipes/documents';
import type { DocumentStore, Query, Services, Snapshot } from '../types';
import { mediumOf, platformOf } from './links';

export const QUEUE = 'processing_queue';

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
  /** How often the back end has taken it up: more than once when it was ended meanwhile. */
  starts?: number;
};

/** Where a photo waits until it is read. */
export const newPhotoPath = (recipeId: string) => `recipes/${recipeId}/scans/${newId()}`;

export const readJob = (store: DocumentStore, id: string): Job | undefined =>
  jobOf(store.get(`${QUEUE}/${id}`));
export const jobOf = (snapshot: Snapshot | undefined) =>
  snapshot && ({ ...snapshot.fields, id: snapshot.id } as Job);

/** Jobs that wait or run, those that came first in front. */
export function openJobs(store: DocumentStore, uid?: string): Job[] {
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
  const time = now().toISOString();
  const link = url === undefined ? {} : { url };
  store.transaction(() => {
    store.set(`users/${uid}/recipes/${recipeId}`, {
      name: 'recipe import',
      processing_status: 'processing',
      processing_id: id,
      queue_position: position,
      medium,
      ...link,
      created_at: time,
      updated_at: time,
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
      created_at: time,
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
