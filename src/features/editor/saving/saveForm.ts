import { isPermissionDeniedError } from '#/core/backend/errors';
import { getStorageItem } from '#/core/backend/files';
import { samePerson } from '#/core/backend/offline/unsentWork';
import { FirebaseServices } from '#/core/backend/services';
import { isLocalMediaPendingUpload } from '#/core/media/recipeMedia';
import { fetchFullRecipe } from '#/core/recipes/documents';
import { fetchKitchenEntriesOfRecipe } from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import { addRecipePhotos, fetchArrivedForm, submitRecipe } from '#/core/recipes/writing';

import { type RecipeFormValues, startValuesOf } from '../form/recipeFormValues';
import { manualRecipeRequest } from './manualRecipeRequest';
import { withNewest } from './withNewest';

/** A form on its way to the server. It may wait on the device until the app is started again. */
export type SentForm = {
  /** The server notes under it which of the tries it has. */
  key: string;
  /** What the form was opened with. */
  edited?: Recipe;
  /** The form as it was each time that it was sent. The last is to be saved. */
  tries: RecipeFormValues[];
};

/** The recipe was deleted meanwhile, or closed to the person. */
export class RecipeGone extends Error {
  constructor(
    /** It held all that was written. */
    readonly heldAll: boolean,
  ) {
    super('The recipe is gone');
  }
}

/**
 * Saves a form as the change that it is, over whatever has become of its recipe since, and gives
 * the recipe's id. What has arrived already isn't sent once more. The next start does so long after
 * somebody pressed: then nothing that has changed elsewhere is older for sure.
 */
export async function saveForm({ key, edited, tries }: SentForm, isLate = false): Promise<string> {
  const mustBeSamePerson = samePerson();
  const last = tries.length - 1;
  const values = tries[last] ?? startValuesOf(edited);
  const arrived = await fetchArrivedForm(key);
  // A copy of somebody else's recipe is the person's own from the first try on.
  const uid = arrived?.recipe_id || edited?.uid;
  const newest = uid ? await fetchNewest(uid) : undefined;
  mustBeSamePerson();
  const isGone = uid && (!newest || (isLate && !(await isInKitchen(uid))));
  if (isGone) throw new RecipeGone(arrived?.text === last);
  const start = startValuesOf(edited).recipe;
  const began = {
    ...(arrived ? (tries[arrived.text ?? 0] ?? values).recipe : start),
    media: (tries[arrived?.photos ?? -1]?.recipe ?? start).media,
  };
  const mine = edited ? values.recipe : await withoutLostPhotos(values.recipe);
  const recipe = newest ? withNewest(mine, began, newest, isLate) : { ...mine, uid: '' };
  const tried = { import_key: key, import_try: last };

  mustBeSamePerson();
  if (newest && arrived?.text === last) {
    const { uid: recipeId, media } = recipe;
    if (media.some(isLocalMediaPendingUpload)) {
      await addRecipePhotos({ ...tried, recipeId, media, before: newest.media });
    }
    return recipeId;
  }
  const { data } = await submitRecipe({ ...manualRecipeRequest(recipe), ...tried });
  return (data as { recipe_id: string }).recipe_id;
}

/** Those of a recipe that was deleted went with it, and what it said may be written anew. */
async function withoutLostPhotos(recipe: RecipeFormValues['recipe']) {
  const isThere = await Promise.all(
    recipe.media.map(
      async ({ storage_path: path }) => !path || Boolean(await getStorageItem(path)),
    ),
  );
  return { ...recipe, media: recipe.media.filter((_, i) => isThere[i]) };
}

const fetchNewest = (uid: string) =>
  fetchFullRecipe(uid, false, false, { fromServer: true }).then(
    (recipe) => startValuesOf(recipe).recipe,
    (error) => {
      if (error.code === 'not-found' || isPermissionDeniedError(error)) return undefined;
      throw error;
    },
  );

/** Deleting an import, or the recipe of somebody else, only takes it out of there. */
const isInKitchen = async (recipeId: string) =>
  (await fetchKitchenEntriesOfRecipe(FirebaseServices.auth.currentUser?.uid ?? '', recipeId))
    .length > 0;
