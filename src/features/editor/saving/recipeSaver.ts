import { eventBus } from '#/app/events';
import type { Recipe } from '#/core/recipes/records';
import { fetchRecipeById } from '#/core/store/recipesSlice';
import { store } from '#/core/store/store';
import { uuid } from '#/platform/device/uuid';

import { isSame, type RecipeFormValues } from '../form/recipeFormValues';
import { attempt } from './finishForm';
import { finishWhileKept } from './keptForms';
import type { SentForm } from './saveForm';

/** Saves one form, however many tries that takes, as one recipe. Each try gives that recipe's id. */
export function recipeSaver(edited: Recipe | undefined) {
  const form: SentForm = { key: uuid(), edited, tries: [] };

  return async (values: RecipeFormValues): Promise<string> => {
    if (!isSame(form.tries.at(-1), values)) form.tries = [...form.tries.map(withoutFiles), values];
    const recipeId = await finishWhileKept(form).finally(() => {
      // A save may fail with its words arrived and its photos not.
      if (edited) eventBus.publishEventRecipeUpdated({ recipeId: edited.uid });
    });
    eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid: recipeId, recipeId });
    // The recipe is saved; should this fail, its screen reads it by itself.
    await attempt('Failed to reload the saved recipe', { recipeId }, () =>
      store.dispatch(fetchRecipeById(recipeId)).unwrap(),
    );
    return recipeId;
  };
}

/** Of an earlier try only the words count, and which photos it had. */
const withoutFiles = ({ recipe, ...form }: RecipeFormValues): RecipeFormValues => ({
  ...form,
  recipe: { ...recipe, media: recipe.media.map(({ id }) => ({ id })) },
});
