import type { Ingredient, Nutrition } from '#/core/recipes/records';
import { isAppLanguageCode } from '#/i18n/languages';
import { jobEnd, noteFinishedJob, startRebuild } from '../import/jobs';
import { markTexts } from '../import/marking';
import { backUpRecipe, restoreRecipe } from '../recipes/backups';
import { fieldsOf, nutritionFor, writeNutrition } from '../recipes/documents';
import { tasteOf } from '../recipes/taste';
import { entriesOf } from '../triggers/kitchens';
import {
  ApiError,
  type ApiRequest,
  type ApiRoutes,
  arrayRemove,
  arrayUnion,
  type Services,
} from '../types';
import { checkShapes, idIn, textIn } from './input';
import { ownRecipe, readableRecipe, requireAdministrator } from './recipeAccess';

/** What happens to a recipe after it has been made. */
export const recipeUpkeepRoutes: ApiRoutes = {
  'POST /reprocess_recipe_by_id': async (request) => {
    const job = await jobEnd(request.services.store, rebuild(request).id);
    if (job?.status === 'completed') return { success: true, data: { recipe_id: job.recipe_id } };
    throw new ApiError(422, 'The recipe could not be read again and stays as it was.');
  },
  'POST /reprocess_recipe_by_id_async': (request) => {
    const { id, recipe_id, status } = rebuild(request);
    return { data: { processing_id: id, recipe_id, status } };
  },

  'POST /recalculate_nutrition_async': (request) => {
    const { id, recipe } = ownRecipe(request, request.body);
    const servings = typeof recipe.servings === 'number' ? recipe.servings : undefined;
    const nutrition = nutritionFor(recipe.ingredients as unknown as Ingredient[], servings);
    if (!nutrition) throw new ApiError(422, 'Too little is known about these ingredients.');
    setNutrition(request.services, id, nutrition);
    return finished(request, id);
  },
  'POST /update_nutrition_manual': (request) => {
    const { id } = ownRecipe(request, request.body);
    const { nutrition } = request.body;
    if (typeof nutrition !== 'object' || nutrition === null || Array.isArray(nutrition)) {
      throw new ApiError(400, 'The request needs "nutrition".');
    }
    checkShapes('recipes', { nutrition });
    setNutrition(request.services, id, nutrition);
    return { success: true, message: 'The nutrition facts are saved.' };
  },
  'POST /regenerate_taste_profile_async': (request) => {
    const { id, recipe } = ownRecipe(request, request.body);
    const { store, now } = request.services;
    const profile = tasteOf((recipe.ingredients ?? []) as unknown as Ingredient[], now());
    store.set(`recipes/${id}/taste_profiles/latest`, fieldsOf(profile));
    return finished(request, id);
  },

  'POST /translate_recipe_content': (request) => {
    const { id, recipe } = readableRecipe(request, request.body);
    const language = textIn(request.body, 'target_language');
    if (!isAppLanguageCode(language)) throw new ApiError(400, 'This language is not known.');
    const { store, now } = request.services;
    store.transaction(() => {
      store.set(`recipes/${id}/translations/${language}`, {
        ...markTexts({ ...recipe, ...store.get(`recipes/${id}/content/latest`)?.fields }, language),
        status: 'completed',
        started_at: now().toISOString(),
        recipe_id: id,
        target_language: language,
      });
      store.update(`recipes/${id}`, { available_translations: arrayUnion(language) });
    });
    return { success: true, status: 'completed' };
  },

  'POST /ask_kiro': (request) => {
    const { id, recipe } = readableRecipe(request, request.body);
    const answer = `The local back end has no assistant to ask about “${recipe.name}”.`;
    return { success: true, data: { recipe_id: id, answer } };
  },

  'GET /get_recipe_deletion_impact': ({ caller, query, services }) => {
    requireAdministrator(caller);
    const { store } = services;
    const { id, entries, folders } = usesOf(services, existing(services, idIn(query, 'recipe_id')));
    const reviews = store.count({ from: 'reviews', where: [['recipe_id', '==', id]] });
    const data = { recipe_id: id, kitchens: entries.length, folders: folders.length, reviews };
    return { success: true, data };
  },
  'POST /delete_recipe_admin': ({ caller, body, services }) => {
    requireAdministrator(caller);
    const { store, now } = services;
    const { id, entries, folders } = usesOf(services, existing(services, idIn(body, 'recipe_id')));
    backUpRecipe(services, id);
    store.transaction(() => {
      for (const { path } of entries) store.delete(path);
      for (const { path, fields } of folders) {
        const isLast = Array.isArray(fields.recipes) && fields.recipes.length === 1;
        const hasCover = JSON.stringify(fields.display_media ?? null).includes(`recipes/${id}/`);
        store.update(path, {
          recipes: arrayRemove(id),
          updated_at: now(),
          ...(isLast && { visibility: 'private' }),
          ...(hasCover && { display_media: null }),
        });
      }
      for (const { path } of store.query({ from: 'reviews', where: [['recipe_id', '==', id]] })) {
        store.deleteTree(path);
      }
      store.deleteTree(`recipes/${id}`);
    });
    return { success: true, data: { recipe_id: id, warnings: [] } };
  },
  'POST /restore_recipe_from_backup': ({ caller, body, services }) => {
    requireAdministrator(caller);
    const id = restoreRecipe(services, idIn(body, 'backup_uid'));
    if (!id) throw new ApiError(404, 'There is no such backup.');
    return { success: true, data: { recipe_id: id } };
  },
};

function rebuild(request: ApiRequest) {
  const { body, caller, services } = request;
  const { id, recipe } = ownRecipe(request, body);
  const url = textIn(body, 'source_url') || String(recipe.url ?? '');
  if (!URL.canParse(url)) throw new ApiError(409, 'This recipe has no link to read it from again.');
  if (recipe.user_edited === true && body.allow_destructive_reprocess !== true) {
    throw new ApiError(409, 'Somebody has edited this recipe, and the changes would be lost.');
  }
  backUpRecipe(services, id);
  return startRebuild(services, caller.uid, id, url);
}

function finished({ caller, services }: ApiRequest, recipeId: string) {
  const id = noteFinishedJob(services, caller.uid, recipeId);
  return { data: { processing_id: id, recipe_id: recipeId, status: 'completed' } };
}

function setNutrition({ store }: Services, id: string, nutrition: Nutrition) {
  store.transaction(() => {
    writeNutrition(store, id, nutrition);
    store.update(`recipes/${id}`, { nutrition: fieldsOf(nutrition) });
  });
}

function existing({ store }: Services, id: string): string {
  if (store.get(`recipes/${id}`)) return id;
  throw new ApiError(404, 'Recipe not found');
}

function usesOf({ store }: Services, id: string) {
  return {
    id,
    entries: entriesOf(store, `recipes/${id}`),
    folders: store.query({ from: 'folders', where: [['recipes', 'array-contains', id]] }),
  };
}
