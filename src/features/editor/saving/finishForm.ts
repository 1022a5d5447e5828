import { FeatureName } from '#/analytics/events';
import { trackRecipeManagementFeatureComplete } from '#/analytics/track';
import { withTimeLimit } from '#/core/async/timeLimit';
import { samePerson } from '#/core/backend/offline/unsentWork';
import { askInErrorModal } from '#/core/errorModal';
import { replaceRecipeInUserFolders } from '#/core/folders/recipes';
import { fetchUserPlateForRecipe } from '#/core/plates/plates';
import {
  attachRecipeUserPlatePhotoToRecipe,
  getRecipeUserPlatePhoto,
} from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import { fetchArrivedForm } from '#/core/recipes/writing';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { removeRecipeFromState } from '#/core/store/recipesSlice';
import { store } from '#/core/store/store';
import { t } from '#/i18n';
import { createLogger } from '#/platform/logger';

import { RecipeGone, type SentForm, saveForm } from './saveForm';

const logger = createLogger({ screen: 'CreateRecipe' });

/** Saves a form, with all that follows from it. */
export async function finishForm(form: SentForm, { isLate = false } = {}): Promise<string> {
  const mustBeSamePerson = samePerson();
  const recipeId = await saveForm(form, isLate).catch(async (error) => {
    // What was written had been stored by then, and was deleted with the recipe.
    const isOver = isLate && error.heldAll;
    if (!(error instanceof RecipeGone) || isOver) throw error;
    const key = `${form.key}-anew`;
    if (!(await fetchArrivedForm(key))) await askToWriteAnew(form);
    mustBeSamePerson();
    Object.assign(form, { key, edited: undefined, tries: form.tries.slice(-1) });
    return saveForm(form);
  });
  mustBeSamePerson();
  const { edited } = form;
  trackRecipeManagementFeatureComplete(
    edited?.uid ? FeatureName.RECIPE_EDIT : FeatureName.RECIPE_ADD_MANUAL,
  );
  if (edited?.uid && edited.uid !== recipeId) await followFork(edited, recipeId);
  return recipeId;
}

/** A recipe that was deleted while it was being changed lives on as a new one, if that is wanted. */
async function askToWriteAnew({ tries }: SentForm) {
  const message = t('RecipePreviewScreen.ErrorModals.RecipeNotFound.Message');
  const answer = await askInErrorModal({
    title: t('RecipePreviewScreen.ErrorModals.RecipeNotFound.Title'),
    // At the next start nothing else says which one it is.
    body: [tries.at(-1)?.recipe.name, message].join('\n'),
    primaryButtonText: t('CreatorKitchen.CreateNew.Recipe'),
    secondaryButtonText: t('ErrorMessages.Buttons.cancel'),
  });
  if (answer === 'primary') return;
  const error = new Error('The recipe is gone, and is not to be written anew');
  // Without an answer it is asked again.
  throw answer === 'closed' ? Object.assign(error, { code: 'aborted' }) : error;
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
  await attempt('Failed to attach plate photo to forked recipe', ids, async () => {
    // An earlier start may have got this far.
    if (await fetchUserPlateForRecipe(userId, targetRecipeId)) return;
    const media = getRecipeUserPlatePhoto(original);
    await attachRecipeUserPlatePhotoToRecipe({ ...ids, userId, media });
  });
}

export const attempt = (warning: string, context: object, work: () => Promise<unknown>) =>
  withTimeLimit(work()).catch((error) => logger.warn(warning, { ...context, error }));
