import { arrivalRef, fetchArrival } from '#/core/backend/arrivals';
import { getDocRef, toRecord, transact } from '#/core/backend/documents';
import { samePerson } from '#/core/backend/offline/unsentWork';
import { reachServer } from '#/core/backend/reachServer';
import { withPatience } from '#/core/backend/withPatience';
import { type HttpApiResult, httpApi } from '#/core/http/httpApi';
import { getRecipePayloadTimeoutMs } from '#/core/http/recipeRequests';
import { RequestFailure } from '#/core/http/requestFailure';
import {
  assertLocalRecipePhotosUploaded,
  isLocalMediaPendingUpload,
  rejectNewRecipeVideos,
} from '#/core/media/recipeMedia';
import {
  finalizeInBackground,
  type MediaUploadProgress,
  processAndUploadMedia,
} from '#/core/media/upload';
import type { PendingStreamFinalization } from '#/core/media/videoStream';
import { createLogger } from '#/platform/logger';
import { fetchRecipe, RECIPES } from './documents';
import { withIds } from './ids';
import { mergeLines } from './mergeLines';
import type { Ingredient, MediaItem, Recipe } from './records';

// No screen calls submitRecipeCreator and updateRecipe yet.

/** A recipe as the editor hands it in. With `uid` it changes that recipe. */
export type ManualRecipeRequest = Partial<Omit<Recipe, 'ingredients'>> & {
  title: string;
  /** The same for every try of one form: a try whose answer got lost makes no second recipe. */
  import_key?: string;
  /** Counts the tries under the key. */
  import_try?: number;
  /** The steps as plain texts. */
  instructions: string[];
  ingredients: Pick<Ingredient, 'user_input' | 'name' | 'section'>[];
};

type OnProgress = (progress: MediaUploadProgress) => void;

type Saving = {
  path: string;
  /** Begins the texts of its failures. */
  subject: string;
  onProgress?: OnProgress;
  allowVideos: boolean;
};

const logger = createLogger({ api: 'recipes.api', feature: 'recipe_media_upload' });

export const submitRecipe = (
  request: ManualRecipeRequest,
  onProgress?: OnProgress,
  allowVideos = false,
) =>
  saveRecipe(request, {
    path: '/process_manual_recipe',
    subject: 'Recipe creation',
    onProgress,
    allowVideos,
  });

export const submitRecipeCreator = (request: ManualRecipeRequest, onProgress?: OnProgress) =>
  saveRecipe(request, {
    path: '/process_manual_recipe_creator',
    subject: 'Creator recipe creation',
    onProgress,
    allowVideos: true,
  });

export const updateRecipe = (
  request: ManualRecipeRequest,
  onProgress?: OnProgress,
  allowVideos = false,
) =>
  saveRecipe(request, {
    path: '/process_manual_recipe',
    subject: 'Recipe update',
    onProgress,
    allowVideos,
  });

export const updateRecipeAsAdmin = (request: ManualRecipeRequest, onProgress?: OnProgress) =>
  saveRecipe(request, {
    path: '/update_recipe_admin',
    subject: 'Recipe update',
    onProgress,
    allowVideos: true,
  });

/** The last tries under a key whose text, and whose new photos, the server has taken. */
export type ArrivedForm = { recipe_id: string; text?: number; photos?: number };

export const fetchArrivedForm = (key: string) => fetchArrival<ArrivedForm>(key);

/** The recipe is written first, then its new photos are uploaded into it. */
async function saveRecipe(
  request: ManualRecipeRequest,
  { path, subject, onProgress, allowVideos }: Saving,
): Promise<HttpApiResult> {
  const media = request.media ?? [];
  if (!allowVideos) rejectNewRecipeVideos(media);
  const mustBeSamePerson = samePerson();
  await reachServer();
  const isUploading = media.some(isLocalMediaPendingUpload);
  // Photos that new ones replace stay in the recipe until those have arrived.
  const before =
    isUploading && request.uid
      ? withIds((await fetchRecipe(request.uid, RECIPES, { fromServer: true }))?.media, 'media')
      : media
          .filter((item) => !isLocalMediaPendingUpload(item))
          .map((item) => ({ ...item, local_uri: null }));
  mustBeSamePerson();
  const body = { ...request, media: before };
  const result = await httpApi.post(path, body, {}, getRecipePayloadTimeoutMs(request));

  if (!result.ok || result.success !== true) {
    throw new RequestFailure(result, `${subject} failed`);
  }
  const recipeId = (result.data as { recipe_id?: string } | undefined)?.recipe_id;
  if (!recipeId) throw new Error(`${subject} returned no recipe ID`);
  if (isUploading) {
    await addRecipePhotos({ ...request, recipeId, media, before, allowVideos }, onProgress);
  }
  return result;
}

type NewPhotos = Pick<ManualRecipeRequest, 'import_key' | 'import_try'> & {
  recipeId: string;
  /** As the recipe is to show them, with those of the device. */
  media: MediaItem[];
  /** As it showed them when these were added. What has come or gone since stays so. */
  before: Pick<MediaItem, 'id'>[];
  allowVideos?: boolean;
};

export async function addRecipePhotos(
  { recipeId, media, before, allowVideos, import_key, import_try }: NewPhotos,
  onProgress?: OnProgress,
): Promise<void> {
  const added = media.filter(isLocalMediaPendingUpload);
  const videos: PendingStreamFinalization[] = [];
  try {
    const uploaded = await processAndUploadMedia(`${RECIPES}/${recipeId}`, added, onProgress, {
      photosOnly: !allowVideos,
      throwOnPhotoUploadFailure: true,
      pendingStreamFinalizations: videos,
    });
    assertLocalRecipePhotosUploaded(added, uploaded);
    const wanted = media.map((item) => uploaded.find(({ id }) => id === item.id) ?? item);
    const adding = transact(async (transaction) => {
      const recipe = getDocRef(RECIPES, recipeId);
      const shown = withIds(toRecord<Recipe>(await transaction.get(recipe))?.media, 'media');
      const merged = mergeLines<MediaItem>(before, wanted, shown, ({ id }) => String(id));
      transaction.update(recipe, { media: merged });
      if (import_key) transaction.update(arrivalRef(import_key), { photos: import_try });
    });
    await withPatience(adding);
  } catch (error) {
    const pendingItems = added.length;
    logger.error('The media of a recipe could not be stored', { recipeId, pendingItems, error });
    throw error;
  }
  // The stream service publishes a video only once its recipe names it.
  for (const video of videos) finalizeInBackground(video);
}
