import type { Recipe } from '#/core/recipes/records';
import { Reference, type Snapshot } from '../types';
import type { Index } from './searcher';

/** A hit can't say that its recipe was taken down, so such a recipe is no hit. */
const isAvailable = ({ fields }: Snapshot) => fields.dmca_taken_down !== true;

function entryOf(found: Snapshot, more: (recipe: Partial<Recipe>) => Record<string, unknown>) {
  const recipe = found.fields as Partial<Recipe>;
  const { name, description, creator_name, media, servings } = recipe;
  const ingredients = (recipe.ingredients ?? []).map((line) => line.name);
  return {
    name,
    otherTexts: [description, creator_name, ...ingredients],
    hit: {
      name,
      description,
      media,
      servings,
      cook_time_minutes: recipe.times?.cook_time,
      creator: { uid: recipe.creator_id, name: creator_name },
      ...more(recipe),
    },
  };
}

export const kitchen: Index = ({ store, caller, filter, mayRead }) => {
  const userId = filter('user_id') ?? caller.uid;
  const entries = store.query({
    from: `users/${userId}/recipes`,
    orderBy: [['updated_at', 'desc']],
  });
  return entries.filter(mayRead).flatMap(({ id, fields: { recipeRef, updated_at } }) => {
    const found = recipeRef instanceof Reference ? store.get(recipeRef.path) : undefined;
    if (!mayRead(found) || !/^recipes\/[^/]+$/.test(found.path) || !isAvailable(found)) return [];
    return entryOf(found, () => ({
      recipe_id: id,
      recipe_ref: found.path,
      user_id: userId,
      updated_at,
    }));
  });
};

/** What visitors of a creator's page see. */
const isListed = ({ fields }: Snapshot) =>
  fields.public !== true && fields.visibility !== 'private';

export const recipes: Index = ({ store, filter, listFilter, mayRead }) => {
  const [ids, creatorId] = [listFilter('recipe_ids'), filter('creator_id')];
  const candidates = ids
    ? ids.flatMap((id) => store.get(`recipes/${id}`) ?? [])
    : store.query({ from: 'recipes', orderBy: [['updated_at', 'desc']] });
  return candidates
    .filter((found) => !creatorId || (found.fields.creator_id === creatorId && isListed(found)))
    .filter(mayRead)
    .filter(isAvailable)
    .map((found) =>
      entryOf(found, (recipe) => ({
        recipe_id: found.id,
        prep_time_minutes: recipe.times?.prep_time,
        total_time_minutes: recipe.times?.total_time,
        creator_uid: recipe.owner_uid,
        creator_id: recipe.creator_id,
        public: recipe.public,
        visibility: recipe.visibility,
        updated_at: recipe.updated_at,
      })),
    );
};
