/*
 * Offers a creator's recipes and folders from two sources behind one result. Paged lists come
 * through useLoadMore and search hits through the two search hooks; an active query decides which
 * pair fills lists. All these hooks run in every render, and the choice is made only in the
 * returned object, so typing or clearing a query never changes the order of hooks.
 */
import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { useLoadMore } from '#/core/async/useLoadMore';
import type { Cursor } from '#/core/backend/documents';
import { fetchCreatorFoldersForUsers } from '#/core/folders/folders';
import { fetchCreatorRecipes } from '#/core/recipes/queries';
import { folderHitToFolder, recipeHitToRecipe } from '#/core/search/hitMappers';
import { useAppSearchFolders, useAppSearchRecipes } from '#/core/search/useAppSearch';
import { useSearchBackendMode } from '#/core/search/useSearchBackendMode';

type Source = { creatorId: string; limit: number };

/**
 * Renames the query's fields to the shape that useLoadMore is given for both sources: datas,
 * cursor and hasMore. foldersPage does the same for folders.
 */
async function recipesPage({ creatorId, limit }: Source, after: Cursor | null) {
  const { recipes, lastDoc, hasMore } = await fetchCreatorRecipes(creatorId, after, limit);
  return { datas: recipes, cursor: lastDoc, hasMore };
}

async function foldersPage({ creatorId, limit }: Source, after: Cursor | null) {
  const { docs, lastDoc, hasMore } = await fetchCreatorFoldersForUsers(creatorId, after, limit);
  return { datas: docs, cursor: lastDoc, hasMore };
}

/** What a creator shows, page by page, or what of it fits the query. */
export function useCreatorCatalogue(creatorId: string, query: string) {
  // Despite its name, useSqlForQuery is a value and not a hook; it switches both searches on or
  // off below.
  const { isSearchQueryActive, useSqlForQuery, noBackendForQuery } = useSearchBackendMode({
    query,
    supportsSql: true,
    sqlIndex: 'recipes',
  });
  const asked = { limit: DEFAULT_PAGINATION_LIMIT, enabled: useSqlForQuery };
  // The two filters differ: recipes are matched by their creator, folders by a collaborator, both
  // with the same id.
  const foundRecipes = useAppSearchRecipes(query, { ...asked, filters: { creator_id: creatorId } });
  const foundFolders = useAppSearchFolders(query, {
    ...asked,
    filters: { collaborator_uid: creatorId },
  });
  const source = { creatorId, limit: DEFAULT_PAGINATION_LIMIT };
  const recipes = useLoadMore(source, recipesPage);
  const folders = useLoadMore(source, foldersPage);

  // Found and isUnavailable describe the searches even while lists holds the paged data. In paged
  // mode the first load is reported as loading more, and the isSearching flags are left out. In
  // search mode the first load has its own flag, so the view can tell a new search from a further
  // page.
  return {
    isQueryActive: isSearchQueryActive,
    isUnavailable: {
      Recipes: noBackendForQuery || foundRecipes.isUnavailable,
      Folders: noBackendForQuery || foundFolders.isUnavailable,
    },
    found: { Recipes: foundRecipes, Folders: foundFolders },
    lists: isSearchQueryActive
      ? {
          recipes: foundRecipes.hits.map(recipeHitToRecipe),
          folders: foundFolders.hits.map(folderHitToFolder),
          isSearchingRecipes: foundRecipes.isLoading,
          isSearchingFolders: foundFolders.isLoading,
          isLoadingMoreRecipes: foundRecipes.isLoadingMore,
          isLoadingMoreFolders: foundFolders.isLoadingMore,
          onRecipesEndReached: foundRecipes.loadMore,
          onFoldersEndReached: foundFolders.loadMore,
        }
      : {
          recipes: recipes.datas,
          folders: folders.datas,
          isLoadingMoreRecipes: recipes.isLoading || recipes.isLoadingMore,
          isLoadingMoreFolders: folders.isLoading || folders.isLoadingMore,
          onRecipesEndReached: recipes.loadMore,
          onFoldersEndReached: folders.loadMore,
        },
  };
}
