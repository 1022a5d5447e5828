import { updateDocument } from '#/core/backend/documents';
import { type HttpApiResult, httpApi } from '#/core/http/httpApi';
import { getRecipePayloadTimeoutMs } from '#/core/http/recipeRequests';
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
import { explain } from './processing';
import type { Ingredient, MediaItem, Recipe } from './records';

/** A recipe as the editor hands it in. With `uid` it changes that recipe. */
export type ManualRecipeRequest = Partial<Omit<Recipe, 'ingredients'>> & {
  title: string;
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

/**
 * The recipe is written first, then its new photos are uploaded into it. When that fails, the
 * recipe is there all the same: the error carries its id as `recipeId`, under which to try again.
 */
async function saveRecipe(
  request: ManualRecipeRequest,
  { path, subject, onProgress, allowVideos }: Saving,
): Promise<HttpApiResult> {
  const media = request.media ?? [];
  if (!allowVideos) rejectNewRecipeVideos(media);
  const stored = media
    .filter((item) => !isLocalMediaPendingUpload(item))
    .map((item) => ({ ...item, local_uri: null }));
  const isUploading = media.some(isLocalMediaPendingUpload);
  const leaving = isUploading && request.uid ? await mediaBeyond(request.uid, stored) : [];
  const body = { ...request, media: [...stored, ...leaving] };
  const result = await httpApi.post(path, body, {}, getRecipePayloadTimeoutMs(request));

  const { ok, success, message, error, data } = result;
  if (!ok) throw new Error(explain(error, `${subject} request failed`));
  if (success !== true) throw new Error(explain(message || error, `${subject} failed`));
  const recipeId = (data as { recipe_id?: string } | undefined)?.recipe_id;
  if (!recipeId) throw new Error(`${subject} returned no recipe ID`);

  if (isUploading) await storeDeviceMedia(recipeId, media, allowVideos, onProgress);
  return result;
}

/** Photos that new ones replace stay in the recipe until those have arrived. */
async function mediaBeyond(recipeId: string, kept: MediaItem[]): Promise<MediaItem[]> {
  const recipe = await fetchRecipe(recipeId).catch(() => null);
  return (recipe?.media ?? []).filter(({ id }) => !kept.some((item) => item.id === id));
}

async function storeDeviceMedia(
  recipeId: string,
  media: MediaItem[],
  allowVideos: boolean,
  onProgress: OnProgress | undefined,
): Promise<void> {
  const videos: PendingStreamFinalization[] = [];
  try {
    const uploaded = await processAndUploadMedia(`${RECIPES}/${recipeId}`, media, onProgress, {
      photosOnly: !allowVideos,
      throwOnPhotoUploadFailure: true,
      pendingStreamFinalizations: videos,
    });
    assertLocalRecipePhotosUploaded(media, uploaded);
    await updateDocument(RECIPES, recipeId, { media: uploaded });
  } catch (error) {
    const pendingItems = media.filter(isLocalMediaPendingUpload).length;
    logger.error('The media of a recipe could not be stored', { recipeId, pendingItems, error });
    throw error instanceof Error ? Object.assign(error, { recipeId }) : error;
  }
  // The stream service publishes a video only once its recipe names it.
  for (const video of videos) finalizeInBackground(video);
}
