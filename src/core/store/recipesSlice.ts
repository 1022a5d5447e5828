/*
 * Caches recipes by uid and, beyond MAX_RECIPE_CACHE, drops those that came first. They arrive
 * through pushRecipes, a page of the kitchen or a single fetch, and all three ways lead through
 * addToCache, which fills the map and the queue. For the kitchen, offset says where fetchRecipes
 * goes on and hasMore whether it may run at all.
 */
import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fetchRecipe } from '#/core/recipes/documents';
import { fetchUserKitchenRecipesPaginated } from '#/core/recipes/kitchen';
import type { KitchenRecipe, Recipe } from '#/core/recipes/records';
import { resetAppState, signedInUserChanged } from './actions';
import type { RootState } from './store';

// No screen calls fetchRecipes and resetRecipesOffset yet.

type KitchenPage = Awaited<ReturnType<typeof fetchUserKitchenRecipesPaginated>>;
type CachedRecipe = Recipe | KitchenRecipe;

export const MAX_RECIPE_CACHE = 50;

export interface RecipesNewState {
  recipesById: Record<string, CachedRecipe>;
  /** In the order in which the recipes came; the first goes first. */
  recipeIdQueue: string[];
  loading: boolean;
  /** Where the next page of the kitchen starts. */
  offset?: KitchenPage['cursor'];
  error: string | null;
  hasMore: boolean;
}

/**
 * hasMore starts true because fetchRecipes refuses to run without it.
 */
const initialState: RecipesNewState = {
  recipesById: {},
  recipeIdQueue: [],
  loading: false,
  error: null,
  hasMore: true,
};

export const fetchRecipes = createAsyncThunk<
  KitchenPage,
  { userId: string; limit?: number },
  { state: RootState }
>(
  'recipesNew/fetchRecipes',
  ({ userId, limit }, { getState }) =>
    fetchUserKitchenRecipesPaginated(getState().recipeNew.offset, limit, 'updated_at', { userId }),
  {
    // A second request during the first would read the same offset and fetch the same page again.
    // When this returns false, no pending action is dispatched, so loading and error stay as they
    // are.
    condition: (_, { getState }) => {
      const { loading, hasMore } = getState().recipeNew;
      return !loading && hasMore;
    },
  },
);

export const fetchRecipeById = createAsyncThunk(
  'recipesNew/fetchRecipeById',
  async (recipeId: string) => {
    const recipe = await fetchRecipe(recipeId);
    // Turns a missing recipe into a rejection, so the fulfilled case has a recipe to cache
    // whenever it runs.
    if (!recipe) throw new Error('Recipe not found');
    return recipe;
  },
);

/** Recipes that the person saved, edited or shared since the app started. */
export const recipesSlice = createSlice({
  name: 'recipesNew',
  initialState,
  reducers: {
    pushRecipes(state, { payload }: PayloadAction<CachedRecipe[]>) {
      addToCache(state, payload);
    },
    removeRecipeFromState(state, { payload }: PayloadAction<string>) {
      delete state.recipesById[payload];
    },
    // Starts the paging again from the first page but leaves the cached recipes. hasMore has to be
    // set too, or the condition of fetchRecipes would still refuse after the last page.
    resetRecipesOffset(state) {
      state.offset = undefined;
      state.hasMore = true;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(resetAppState, () => initialState)
      .addCase(signedInUserChanged, () => initialState)
      .addCase(fetchRecipes.pending, (state) => {
        state.loading = true;
        state.error = null;
      })
      .addCase(fetchRecipes.fulfilled, (state, { payload }) => {
        state.loading = false;
        addToCache(state, payload.recipes);
        state.offset = payload.cursor;
        // Either sign ends the paging: no cursor to go on from, or a page with nothing in it.
        if (!payload.cursor || !payload.recipes.length) state.hasMore = false;
      })
      .addCase(fetchRecipes.rejected, (state, { error }) => {
        state.loading = false;
        state.error = error.message || 'Failed to fetch recipes';
      })
      .addCase(fetchRecipeById.fulfilled, (state, { payload }) => {
        addToCache(state, [payload]);
      });
  },
});

export const { pushRecipes, removeRecipeFromState, resetRecipesOffset } = recipesSlice.actions;

function addToCache(state: RecipesNewState, recipes: CachedRecipe[]) {
  for (const recipe of recipes) {
    // Has to look before the next line writes, or each recipe would seem known and none would be
    // queued. A known recipe is replaced but keeps its place, so an update doesn't delay its
    // removal.
    if (!state.recipesById[recipe.uid]) state.recipeIdQueue.push(recipe.uid);
    state.recipesById[recipe.uid] = recipe;
  }
  // With 48 ids queued and 5 new ones the surplus is 53 - 50 = 3, and the three oldest leave both
  // queue and map. At 50 or fewer it is 0 and nothing goes.
  const surplus = Math.max(0, state.recipeIdQueue.length - MAX_RECIPE_CACHE);
  for (const id of state.recipeIdQueue.splice(0, surplus)) delete state.recipesById[id];
}
