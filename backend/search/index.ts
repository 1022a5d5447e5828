import type { RecipeFolder } from '#/core/folders/records';
import type { Recipe } from '#/core/recipes/records';
import { textIn } from '../api/input';
import { Access } from '../rules/access';
import { accessRules } from '../rules/rules';
import { type ApiRequest, type ApiRoutes, Reference } from '../types';
import { bestMatches, type Entry } from './matching';

type Index = (request: ApiRequest) => Entry<Record<string, unknown>>[];

/** The recipes that the caller keeps and may still read. */
const kitchen: Index = ({ caller, services: { store } }) => {
  const access = new Access(accessRules, store);
  const entries = store.query({
    from: `users/${caller.uid}/recipes`,
    orderBy: [['updated_at', 'desc']],
  });
  return entries.flatMap(({ id, fields: { recipeRef, updated_at } }) => {
    const found = recipeRef instanceof Reference ? store.get(recipeRef.path) : undefined;
    if (!found?.path.startsWith('recipes/')) return [];
    if (!access.mayGet(caller, found.path, found.fields)) return [];
    const recipe = found.fields as Partial<Recipe>;
    const { name = '', description = '', creator_name = '', ingredients = [] } = recipe;
    return {
      name,
      otherTexts: [description, creator_name, ...ingredients.map((line) => line.name ?? '')],
      hit: {
        recipe_id: id,
        recipe_ref: found.path,
        name,
        description,
        media: recipe.media,
        cook_time_minutes: recipe.times?.cook_time,
        servings: recipe.servings,
        user_id: caller.uid,
        creator: { uid: recipe.creator_id, name: creator_name },
        updated_at,
      },
    };
  });
};

const folders: Index = ({ caller, services: { store } }) =>
  store
    .query({
      from: 'folders',
      where: [['collaborators', 'array-contains', caller.uid]],
      orderBy: [['updated_at', 'desc']],
    })
    .map(({ id, fields }) => {
      const folder = fields as Partial<RecipeFolder>;
      const { name = '', description = '' } = folder;
      return {
        name,
        otherTexts: [description],
        hit: {
          folder_id: id,
          name,
          description,
          display_media: folder.display_media,
          recipes_count: folder.recipes?.length ?? 0,
          owner: { uid: folder.owner_uid },
          updated_at: fields.updated_at,
        },
      };
    });

const searchIn = (index: Index) => (request: ApiRequest) => {
  const begin = Date.now();
  const { body } = request;
  const [offset, limit] = [Number(body.offset) || 0, Number(body.limit) || 20];
  const hits = bestMatches(index(request), textIn(body, 'q'));
  return {
    hits: hits.slice(offset, offset + limit),
    nb_hits: hits.length,
    latency_ms: Date.now() - begin,
  };
};

/** There is no index to keep up to date: a search reads the caller's documents. */
export const searchRoutes: ApiRoutes = {
  'POST /search/kitchen': searchIn(kitchen),
  'POST /search/folders': searchIn(folders),
};
