import { FeatureName } from '#/analytics/events';
import { trackRecipeManagementFeatureComplete } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { withTimeLimit } from '#/core/async/timeLimit';
import { getStorageItem } from '#/core/backend/files';
import { askInErrorModal } from '#/core/errorModal';
import { replaceRecipeInUserFolders } from '#/core/folders/recipes';
import {
  attachRecipeUserPlatePhotoToRecipe,
  getRecipeUserPlatePhoto,
} from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import { submitRecipe } from '#/core/recipes/writing';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { fetchRecipeById, removeRecipeFromState } from '#/core/store/recipesSlice';
import { store } from '#/core/store/store';
import { t } from '#/i18n';
import { uuid } from '#/platform/device/uuid';
import { createLogger } from '#/platform/logger';

import type { RecipeFormValues } from '../form/recipeFormValues';
import { manualRecipeRequest } from './manualRecipeRequest';
import { overNewest } from './overNewest';

const logger = createLogger({ screen: 'CreateRecipe' });

/** Saves one form, however many tries that takes, as one recipe. Each try gives that recipe's id. */
export function recipeSaver(edited: Recipe | undefined) {
  // The key covers an answer that got lost, the id a photo that failed after the answer.
  const import_key = uuid();
  let uid = edited?.uid ?? '';
  const toNewest = edited?.uid ? overNewest(edited) : undefined;
  /** The recipe was deleted meanwhile, and is to be kept as a new one. */
  let isWrittenAnew = false;

  return async (entered: RecipeFormValues): Promise<string> => {
    // A copy of somebody else's recipe is the person's own from the first try on.
    let values = toNewest && edited?.uid === uid ? await toNewest(entered) : entered;
    if (!values) {
      await askToWriteAnew();
      uid = '';
      isWrittenAnew = true;
    }
    if (isWrittenAnew || !values) values = await withoutLostPhotos(entered);
    const request = { ...manualRecipeRequest(values), uid, import_key };
    // The form holds the original's visibility, and would publish the person's copy with it.
    if (edited?.uid && edited.uid !== uid) request.visibility = undefined;
    const { data } = await submitRecipe(request).catch((error) => {
      uid = error?.recipeId ?? uid;
      throw error;
    });
    const recipeId = (data as { recipe_id?: string }).recipe_id;
    if (!recipeId) throw new Error('Recipe save returned no recipe ID');
    uid = recipeId;

    trackRecipeManagementFeatureComplete(
      edited?.uid ? FeatureName.RECIPE_EDIT : FeatureName.RECIPE_ADD_MANUAL,
    );
    if (edited?.uid && !isWrittenAnew && edited.uid !== recipeId)
      await followFork(edited, recipeId);
    eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid: recipeId, recipeId });
    // The recipe is saved; should this fail, its screen reads it by itself.
    await attempt('Failed to reload the saved recipe', { recipeId }, () =>
      store.dispatch(fetchRecipeById(recipeId)).unwrap(),
    );
    return recipeId;
  };
}

/** A recipe that was deleted while it was being changed lives on as a new one, if that is wanted. */
async function askToWriteAnew() {
  const answer = await askInErrorModal({
    title: t('RecipePreviewScreen.ErrorModals.RecipeNotFound.Title'),
    body: t('RecipePreviewScreen.ErrorModals.RecipeNotFound.Message'),
    primaryButtonText: t('CreatorKitchen.CreateNew.Recipe'),
    secondaryButtonText: t('ErrorMessages.Buttons.cancel'),
  });
  if (answer !== 'primary') throw new Error('The recipe is gone, and is not to be written anew');
}

/** The files of a recipe go with it. */
async function withoutLostPhotos(values: RecipeFormValues): Promise<RecipeFormValues> {
  const { media } = values.recipe;
  const isThere = await Promise.all(
    media.map(async ({ storage_path: path }) => !path || (await getStorageItem(path)) !== null),
  );
  return { ...values, recipe: { ...values.recipe, media: media.filter((_, i) => isThere[i]) } };
}

/** The person's copy takes the place of the original in their folders, and gets their plate photo. */
async function followFork(original: Recipe, targetRecipeId: string) {
  const ids = { sourceRecipeId: original.uid, targetRecipeId };
  store.dispatch(removeRecipeFromState(original.uid));
  const userId = selectCurrentUserProfile(store.getState())?.uid;
  if (!userId) return;
  await attempt('Failed to move folders to forked recipe', ids, () =>
    replaceRecipeInUserFolders(original.uid, targetRecipeId, userId),
  );
  await attempt('Failed to attach plate photo to forked recipe', ids, () =>
    attachRecipeUserPlatePhotoToRecipe({
      ...ids,
      userId,
      media: getRecipeUserPlatePhoto(original),
    }),
  );
}

const attempt = (warning: string, context: object, work: () => Promise<unknown>) =>
  withTimeLimit(work()).catch((error) => logger.warn(warning, { ...context, error }));
