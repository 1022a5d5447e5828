import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import {
  type Cursor,
  getCollection,
  getCollectionPaged,
  getCollectionWithParams,
  getCollectionWithWhere,
  startsWith,
  type WhereClause,
} from '#/core/backend/documents';
import { fetchRecipe, fetchRecipeByRef, fetchRecipesByIds, RECIPES } from './documents';
import { isCreatorManageableRecipe, isValidRecipe, withDmcaTakenDownContent } from './helpers';
import { kitchenOf } from './kitchen';
import type { KitchenEntry, Recipe } from './records';

// No screen calls getMultipleRecipes, fetchByRecipeIds, fetchRecipesFilter, fetchAllRecipes,
// fetchRecentRecipesPaginated, getRecipeIngredientsWithAisles, searchRecipes and
// fetchCreatorRecipesForUsers yet.

const readable = (recipes: Recipe[]) => recipes.map(withDmcaTakenDownContent);

// Many recipes at once

/** In the order of the ids, without those that can't be read. */
export async function getMultipleRecipes(recipeIds: readonly string[]): Promise<Recipe[]> {
  const recipes = await Promise.all(recipeIds.map((id) => fetchRecipe(id).catch(() => null)));
  return recipes.filter(isValidRecipe);
}

export async function fetchByRecipeIds(recipeIds: readonly string[]): Promise<Recipe[]> {
  try {
    return await fetchRecipesByIds(recipeIds);
  } catch (error) {
    throw new Error(`Failed to fetch recipes by recipe IDs: ${error}`);
  }
}

export const fetchRecipesFilter = (clause: WhereClause): Promise<Recipe[]> =>
  getCollectionWithWhere<Recipe>(RECIPES, clause).then(readable);

export const fetchAllRecipes = (): Promise<Recipe[]> =>
  getCollection<Recipe>(RECIPES).then(readable);

export async function fetchRecentRecipesPaginated(cursor: Cursor | null = null, pageSize = 40) {
  const page = await getCollectionPaged<Recipe>(RECIPES, 'updated_at', cursor, pageSize);
  return {
    recipes: readable(page.docs),
    cursor: page.lastDoc,
    hasMore: page.docs.length === pageSize,
  };
}

export async function getRecipeIngredientsWithAisles(recipeId: string) {
  const recipe = await fetchRecipe(recipeId);
  if (!Array.isArray(recipe?.ingredients)) {
    throw new Error('Recipe not found or has no ingredients');
  }
  return recipe.ingredients.map(({ name = '', amount, aisle }) => ({
    name,
    amount: amount?.[0]?.text || '1',
    aisle: aisle || 'Other',
  }));
}

/** Searches the names in a kitchen. An entry whose recipe is gone gives null. */
export async function searchRecipes(
  userId: string,
  { value }: { value: string },
): Promise<(Recipe | null)[]> {
  const entries = await getCollection<KitchenEntry>(kitchenOf(userId));
  const wanted = value.toLowerCase();
  const found = entries.filter(({ name }) => name?.toLowerCase().includes(wanted));
  return Promise.all(
    found.map(({ recipeRef }) => (recipeRef ? fetchRecipeByRef(recipeRef) : null)),
  );
}

// A creator's recipes

/** The store answers only what it has an index for: the test of the demo data asks for each of these. */
export const CREATOR_RECIPE_ORDERS = [
  ['created_at', 'desc'],
  ['updated_at', 'desc'],
] as const;
type CreatorRecipeOrder = (typeof CREATOR_RECIPE_ORDERS)[number];

/** How many documents are read at once while looking for those that fit. */
const BATCH = 60;

const visibleRecipesOf = (creatorId: string): WhereClause[] => [
  ['creator_id', '==', creatorId],
  ['public', '==', false],
  ['visibility', 'in', ['public', 'friends', 'public-free']],
];

/** What visitors of the creator's page see. */
export async function fetchCreatorRecipes(
  creatorId: string,
  startAfter?: Cursor | null,
  pageSize = DEFAULT_PAGINATION_LIMIT,
  orderBy: CreatorRecipeOrder = ['created_at', 'desc'],
) {
  const { docs, lastDoc } = await getCollectionWithParams<Recipe>({
    collectionPath: RECIPES,
    whereClauses: visibleRecipesOf(creatorId),
    orderBy,
    limit: pageSize,
    startAfter,
  });
  return { recipes: readable(docs), lastDoc, hasMore: docs.length === pageSize };
}

/** The same, with a search for names that begin with the text in the same letter case. */
export async function fetchCreatorRecipesForUsers(
  cursor: Cursor | null = null,
  pageSize = DEFAULT_PAGINATION_LIMIT,
  orderField: CreatorRecipeOrder[0] = 'updated_at',
  { creatorId, search }: { creatorId: string; search?: string },
) {
  const { docs, lastDoc } = await getCollectionPaged<Recipe>(
    RECIPES,
    orderField,
    cursor,
    pageSize,
    [...visibleRecipesOf(creatorId), ...(search ? startsWith('name', search) : [])],
  );
  return { recipes: readable(docs), cursor: lastDoc };
}

/** What the creator may manage. The next page goes on right after the last document looked at. */
export async function fetchCreatorRecipesForOwner(
  cursor: Cursor | null = null,
  pageSize = DEFAULT_PAGINATION_LIMIT,
  orderBy: CreatorRecipeOrder = ['updated_at', 'desc'],
  { creatorId }: { creatorId: string },
): Promise<{ items: Recipe[]; cursor: Cursor | null }> {
  const items: Recipe[] = [];
  let examined = cursor;
  for (;;) {
    const { docs, snapshotDocs = [] } = await getCollectionWithParams<Recipe>({
      collectionPath: RECIPES,
      whereClauses: [['creator_id', '==', creatorId]],
      orderBy,
      limit: BATCH,
      startAfter: examined,
      includeSnapshotDocs: true,
    });
    for (const [index, recipe] of readable(docs).entries()) {
      examined = snapshotDocs[index] ?? examined;
      if (isCreatorManageableRecipe(recipe)) items.push(recipe);
      if (items.length === pageSize) return { items, cursor: examined };
    }
    if (docs.length < BATCH) return { items, cursor: examined };
  }
}
