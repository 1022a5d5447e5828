import {
  buildImportOutcomeFromErrorCode,
  type ImportOutcomeBucket,
} from '#/core/recipes/importOutcomes';
import type { MediaItem, RecipeMedium } from '#/core/recipes/records';
import { fieldsOf, ownLanguage, recipeOf, writeRecipe } from '../recipes/documents';
import type { RecipeDraft } from '../recipes/draft';
import { ownsCreatorPage } from '../rules/roles';
import { deleteField, Reference, type Services } from '../types';
import { authorOf } from './author';
import { ImportFailure } from './failure';
import { cancelJob, type Job, QUEUE } from './jobs';

/** The recipe is there before its entry says so, because the app opens it at that moment. */
export function finish(services: Services, job: Job, draft: RecipeDraft, media: MediaItem[]) {
  const { store, now } = services;
  const { user_id: uid, recipe_id: recipeId, entry_id: entryId } = job;
  const entry = `users/${uid}/recipes/${entryId}`;
  const known = store.get(`recipes/${recipeId}`)?.fields;
  // Whoever removes an entry doesn't want it back.
  if (entryId ? !store.get(entry) : !known) return cancelJob(store, job.id);

  const person = store.get(`users/${uid}`)?.fields;
  const self = { id: uid, name: String(person?.username ?? person?.name ?? '') };
  const author = job.url ? authorOf(store, draft.author, draft.page ?? job.url) : self;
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
      ownLanguage: ownLanguage(store, uid),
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
  // The empty tab then says why it is empty, and what to try.
  const lacking = job.url !== undefined &&
    draft.directions.length === 0 && {
      import_outcome: buildImportOutcomeFromErrorCode('EMPTY_RECIPE_CONTENT', {
        url: job.url,
        stage: 'extract',
      }),
    };
  writeRecipe(store, { ...recipe, ...kept, ...lacking }, now());
  store.transaction(() => {
    store.update(`${QUEUE}/${job.id}`, { status: 'completed', text: deleteField() });
    if (!entryId) return;
    store.update(entry, {
      name: String(recipe.name).toLowerCase(),
      recipeRef: new Reference(`recipes/${recipeId}`),
      processing_status: 'ready',
      queue_position: deleteField(),
      updated_at: now().toISOString(),
    });
  });
  for (const photo of job.photos ?? []) services.files.delete(photo);
}

/** No code says these two, so they are stored by name. */
const BUCKETS: Partial<Record<RecipeMedium, ImportOutcomeBucket>> = {
  scan: 'NotARecipePhoto',
  notes: 'NotRecipeText',
};

export function fail(services: Services, job: Job, error: unknown) {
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
      updated_at: now().toISOString(),
    });
  });
  if (job.entry_id) removeFiles(services, job.recipe_id);
}

export function removeFiles({ files }: Services, recipeId: string) {
  for (const path of files.list(`recipes/${recipeId}/`)) files.delete(path);
}
