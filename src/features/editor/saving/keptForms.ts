import { sendUnsent, whileKept } from '#/core/backend/offline/unsentWork';
import { isLocalMediaPendingUpload } from '#/core/media/recipeMedia';
import { fetchFullRecipe } from '#/core/recipes/documents';
import type { MediaItem } from '#/core/recipes/records';
import { addRecipePhotos } from '#/core/recipes/writing';
import { uuid } from '#/platform/device/uuid';

import type { RecipeFormValues } from '../form/recipeFormValues';
import { finishForm } from './finishForm';
import type { SentForm } from './saveForm';

const FORMS = 'recipe_forms';

/** Should the app be closed before the form is saved, the next start goes on with it. */
export const finishWhileKept = (form: SentForm) => whileKept(FORMS, form, () => finishForm(form));

/** Goes on with what the app was closed over, and gives the ids of those recipes. */
export async function saveKeptRecipes(): Promise<string[]> {
  const ids: string[] = [];
  const finish = async (form: SentForm) => ids.push(await finishForm(form, { isLate: true }));
  await sendUnsent(FORMS, finish);
  await sendUnsent<EarlierForm>('recipes', async ({ request }) => {
    const edited = request.uid
      ? await fetchFullRecipe(request.uid, false, false, { fromServer: true })
      : undefined;
    // Nobody can tell what was changed in it: over newer words it would take their place.
    if (edited && edited.updated_at !== request.updated_at) return;
    const tries = [{ recipe: request, tags: [] }];
    await finish({ key: request.import_key ?? uuid(), edited, tries });
  });
  await sendUnsent<EarlierPhotos>('recipe_photos', async ({ leaving, ...photos }) => {
    const stored = photos.media.filter((item) => !isLocalMediaPendingUpload(item));
    await addRecipePhotos({ ...photos, before: [...stored, ...leaving.map((id) => ({ id }))] });
    ids.push(photos.recipeId);
  });
  return ids;
}

// Up to version 1.2, a form was kept without what it began with, and its photos apart from it.
type EarlierForm = { request: RecipeFormValues['recipe'] & { import_key?: string } };
type EarlierPhotos = { recipeId: string; media: MediaItem[]; leaving: string[] };
