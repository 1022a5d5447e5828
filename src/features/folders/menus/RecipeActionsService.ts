/*
 * Shares and deletes recipes, keeping the store in step with the back end. Both methods wait for
 * the back end before they touch the store, so a failure leaves the store as it was and reaches
 * the caller as an error.
 */
import { eventBus } from '#/app/events';
import { type BuildProfile, getDeeplinkDomain } from '#/core/appLinks';
import { getBuildProfile } from '#/core/environment';
import { ContentVisibility, type Recipe } from '#/core/recipes/records';
import { removeRecipe, updateRecipeVisibility } from '#/core/recipes/removal';
import { pushRecipes, removeRecipeFromState } from '#/core/store/recipesSlice';
import { store } from '#/core/store/store';
import { t } from '#/i18n';
import { announce } from '#/platform/screen/announce';

const getShareLink = ({ uid }: Pick<Recipe, 'uid'>, profile: BuildProfile = getBuildProfile()) =>
  `${getDeeplinkDomain(profile)}/s/recipes/${uid}`;

export const RecipeActionsService = {
  getShareLink,

  /** The link of an own recipe. Fails when a private one can't be made public: nobody could open it. */
  async shareRecipe(recipe: Recipe, profile?: BuildProfile): Promise<string> {
    // A recipe without a visibility counts as private and is published first.
    if ((recipe.visibility ?? ContentVisibility.PRIVATE) === ContentVisibility.PRIVATE) {
      const visibility = ContentVisibility.PUBLIC;
      // A refusal comes back as a result, not as a rejection, so it has to be thrown here.
      const { success, error } = await updateRecipeVisibility(recipe.uid, visibility);
      if (!success) throw error;
      // Without this the store would still call the recipe private, and sharing it from there
      // would ask for the change again.
      store.dispatch(pushRecipes([{ ...recipe, visibility }]));
    }
    return getShareLink(recipe, profile);
  },

  async deleteRecipe(recipe: Recipe, userId: string): Promise<true> {
    await removeRecipe(userId, recipe);
    store.dispatch(removeRecipeFromState(recipe.uid));
    eventBus.publishEventRecipeDeleted({ recipeId: recipe.uid });
    announce(t('Announcements.Deleted', { name: recipe.name }));
    return true;
  },
};
