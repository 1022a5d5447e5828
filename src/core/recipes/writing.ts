import { updateDocument } from '#/core/backend/documents';
import { sendUnsent, whileKept } from '#/core/backend/offline/unsentWork';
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
import type { Ingredient, MediaItem, Recipe } from './records';

// No screen calls submitRecipeCreator and updateRecipe yet.

/** A recipe as the editor hands it in. With `uid` it changes that recipe. */
export type ManualRecipeRequest = Partial<Omit<Recipe, 'ingredients'>> & {
  title: string;
  /** The same for every try of one form: a try whose answer got lost makes no second recipe. */
  import_key?: string;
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

const FORMS = 'recipes';
const PHOTOS = 'recipe_photos';

type Form = { request: ManualRecipeRequest; saving: Saving };

type DeviceMedia = {
  recipeId: string;
  media: MediaItem[];
  /** The ids of those that make way when these have arrived. */
  leaving: (string | undefined)[];
  allowVideos: boolean;
};

/**
 * The recipe is written first, then its new photos are uploaded into it. When that fails, the
 * recipe is there all the same: the error carries its id as `recipeId`, under which to try again.
 */
async function saveRecipe(request: ManualRecipeRequest, saving: Saving): Promise<HttpApiResult> {
  const form: Form = { request, saving };
  const { result, upload } = await whileKept(FORMS, form, () => writeForm(form));
  if (upload) await whileKept(PHOTOS, upload, () => storeDeviceMedia(upload, saving.onProgress));
  return result;
}

/** Goes on with what the app was closed over, and gives the ids of those recipes. */
export async function saveKeptRecipes(): Promise<string[]> {
  const ids: string[] = [];
  await sendUnsent<Form>(FORMS, async ({ request, saving }) => {
    const { data } = await saveRecipe(request, saving).catch((error) => {
      if (error.status !== 404 || !request.uid) throw error;
      // Deleted meanwhile, with its files: what was written lives on as a new recipe.
      const media = request.media?.filter(isLocalMediaPendingUpload);
      return saveRecipe({ ...request, uid: undefined, media }, saving);
    });
    ids.push((data as { recipe_id: string }).recipe_id);
  });
  await sendUnsent<DeviceMedia>(PHOTOS, async (upload) => {
    await reachServer();
    await storeDeviceMedia(upload);
    ids.push(upload.recipeId);
  });
  return ids;
}

async function writeForm({ request, saving: { path, subject, allowVideos } }: Form) {
  const given = request.media ?? [];
  if (!allowVideos) rejectNewRecipeVideos(given);
  await reachServer();
  const isUploading = given.some(isLocalMediaPendingUpload);
  const held = isUploading && request.uid ? await mediaOf(request.uid) : [];
  const stored = withFilesOf(held, given)
    .filter((item) => !isLocalMediaPendingUpload(item))
    .map((item) => ({ ...item, local_uri: null }));
  // Photos that new ones replace stay in the recipe until those have arrived.
  const leaving = held.filter(({ id }) => !stored.some((item) => item.id === id));
  const body = { ...request, media: [...stored, ...leaving] };
  const result = await httpApi.post(path, body, {}, getRecipePayloadTimeoutMs(request));

  if (!result.ok || result.success !== true) {
    throw new RequestFailure(result, `${subject} failed`);
  }
  const recipeId = (result.data as { recipe_id?: string } | undefined)?.recipe_id;
  if (!recipeId) throw new Error(`${subject} returned no recipe ID`);

  const upload: DeviceMedia | undefined = isUploading
    ? { recipeId, media: given, leaving: leaving.map(({ id }) => id), allowVideos }
    : undefined;
  return { result, upload };
}

const mediaOf = async (recipeId: string) =>
  (await fetchRecipe(recipeId, RECIPES, { fromServer: true }))?.media ?? [];

/** A fork has its own copies of the files, while the editor still knows those of the parent. */
const withFilesOf = (held: MediaItem[], media: MediaItem[]): MediaItem[] =>
  media.map((item) => {
    const own = item.id && item.storage_path && held.find(({ id }) => id === item.id);
    if (!own || own.storage_path === item.storage_path) return item;
    const { storage_path, thumbnails, download_url } = own;
    return { ...item, storage_path, thumbnails, download_url };
  });

async function storeDeviceMedia(
  { recipeId, media, leaving, allowVideos }: DeviceMedia,
  onProgress?: OnProgress,
): Promise<void> {
  const videos: PendingStreamFinalization[] = [];
  try {
    const held = await mediaOf(recipeId);
    const items = withFilesOf(held, media);
    const known = [...leaving, ...media.map(({ id }) => id)];
    // As from another phone, between two starts of the app.
    const addedSince = held.filter(({ id }) => !known.includes(id));
    const uploaded = await processAndUploadMedia(`${RECIPES}/${recipeId}`, items, onProgress, {
      photosOnly: !allowVideos,
      throwOnPhotoUploadFailure: true,
      pendingStreamFinalizations: videos,
    });
    assertLocalRecipePhotosUploaded(media, uploaded);
    await withPatience(updateDocument(RECIPES, recipeId, { media: [...uploaded, ...addedSince] }));
  } catch (error) {
    const pendingItems = media.filter(isLocalMediaPendingUpload).length;
    logger.error('The media of a recipe could not be stored', { recipeId, pendingItems, error });
    throw error instanceof Error ? Object.assign(error, { recipeId }) : error;
  }
  // The stream service publishes a video only once its recipe names it.
  for (const video of videos) finalizeInBackground(video);
}
