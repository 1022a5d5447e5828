/*
 * Merges several sources into one kitchen list: a live first page, further pages on demand, a
 * refresh when the app comes back, the newest plate photos, and events from other screens. Each
 * source changes the list through `kitchen.change` and the flags through `kitchen.update`, and
 * `onChange` is handed to the holder to report the state. `cursor`, `livePage` and `photos` are
 * shared by the closures. The listeners start as soon as the function is called, so the caller
 * must call `stop` in the end.
 */
import { eventBus } from '#/app/events';
import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import type { Cursor } from '#/core/backend/documents';
import { isConnectionFailure } from '#/core/backend/errors';
import { subscribeToUserPlatesPreview } from '#/core/plates/plates';
import {
  fetchUserKitchenRecipesPaginated,
  subscribeToUserKitchenRecipes,
} from '#/core/recipes/kitchen';
import type { MediaItem } from '#/core/recipes/records';
import { entryKey, type KitchenListItem } from '#/features/kitchen';
import { currentAppState, onAppState } from '#/platform/device/appState';
import { createLogger } from '#/platform/logger';

import {
  insertImportPlaceholder,
  type RefreshOptions,
  recoverKitchenEntry,
  refreshRecipe,
} from './importedRecipes';
import { holdKitchen, type KitchenState } from './kitchenHolder';
import {
  withLivePage,
  withNextPage,
  withoutRecipe,
  withoutRemoved,
  withPage,
  withPlatePhotos,
} from './kitchenList';

const logger = createLogger({ hook: 'useKitchenRecipes' });

/**
 * Returns to the app within this time of the last refresh read nothing: after one at 10,000 ms, a
 * return at 11,000 is skipped and one at 11,500 reads again.
 */
const REFRESH_PAUSE_MS = 1500;
/** As many recipes as the store reads at once: each request holds up a list that is scrolled. */
const FURTHER_PAGE = 30;
/** One listener for the newest photos serves all recipes. */
const FOLLOWED_PLATES = 200;

export type FollowedKitchen = {
  loadMore: () => Promise<void>;
  /** Asks once more for a first page that has failed. */
  retry: () => void;
  refreshRecipe: (recipeId: string, options?: RefreshOptions) => Promise<void>;
  stop: () => void;
};

/** Keeps a person's kitchen current until it is stopped. */
export function followKitchen(
  userId: string,
  onChange: (state: KitchenState) => void,
): FollowedKitchen {
  const kitchen = holdKitchen(onChange);
  const placeholders = new Set<string>();
  // Passes the same `placeholders` set to the import helpers, so entries removed here are gone for
  // them too.
  const feed = { kitchen, userId, placeholders };
  let livePage: readonly KitchenListItem[] = [];
  let cursor: Cursor | null = null;
  let hasPaginated = false;

  /** The newest photo of each dish that has one; null where it had. */
  let photos = new Map<string, MediaItem | null>();
  // False until the first plates arrive and again after an error; meanwhile `readPage` gets no
  // photo lookup.
  let areAllPhotosFollowed = false;

  const readPage = (from: Cursor | null, size = DEFAULT_PAGINATION_LIMIT) =>
    fetchUserKitchenRecipesPaginated(from, size, 'created_at', {
      userId,
      photoOf: areAllPhotosFollowed ? (recipeId) => photos.get(recipeId) : undefined,
    });

  const followPage = () =>
    subscribeToUserKitchenRecipes(
      userId,
      (page) => {
        const { recipes, isMoreRecipes } = page;
        for (const item of recipes) placeholders.delete(entryKey(item));
        // The page before is needed to tell what was deleted from what merely was not on the page.
        const before = livePage;
        livePage = recipes;
        kitchen.change((list) =>
          withLivePage(withoutRemoved(list, before, recipes, isMoreRecipes), before, recipes),
        );
        // From the first further page on, the last page read says where the list goes on.
        if (!hasPaginated) cursor = page.cursor;
        // Once further pages are loaded, `hasMore` is theirs. With all 65 of 65 recipes shown, the
        // live 20 would still report more and turn it back on.
        kitchen.update({
          isLoading: false,
          hasFailed: false,
          ...(!hasPaginated && { hasMore: isMoreRecipes }),
        });
      },
      (error) => {
        logger.error('Error subscribing to kitchen recipes:', { error });
        // After a lost connection the answer follows by itself.
        if (!isConnectionFailure(error)) kitchen.update({ hasFailed: true });
      },
    );
  let stopPage = followPage();

  async function loadMore() {
    const { hasMore, isLoading, isLoadingMore } = kitchen.state();
    if (!hasMore || isLoading || isLoadingMore) return;
    // Set before the first `await`, so a second call returns at the check above.
    kitchen.update({ isLoadingMore: true });
    try {
      const page = await readPage(cursor, FURTHER_PAGE);
      hasPaginated = true;
      cursor = page.cursor;
      kitchen.change((list) => withNextPage(list, page.recipes));
      kitchen.update({ hasMore: page.isMoreRecipes });
    } catch (error) {
      logger.error('Error loading more recipes:', { error });
    }
    // Also reached after a failure, with `cursor` unmoved, so the next call reads the same page.
    kitchen.update({ isLoadingMore: false });
  }

  let appState = currentAppState();
  let refreshedAt = 0;
  const stopAppState = onAppState((next) => {
    const isBack = next === 'active' && appState !== 'active';
    appState = next;
    if (!isBack || Date.now() - refreshedAt < REFRESH_PAUSE_MS) return;
    refreshedAt = Date.now();
    // Each live answer puts a new array into `livePage`, so comparing identity shows whether one
    // came during the read.
    const before = livePage;
    readPage(null).then(
      ({ recipes }) => {
        // An import that has become ready meanwhile must not go back to processing.
        if (livePage === before) kitchen.change((list) => withPage(list, recipes));
      },
      (error) => logger.error('AppState foreground refresh failed', { error }),
    );
  });

  const stopPlates = subscribeToUserPlatesPreview({
    viewerUserId: userId,
    profileUserId: userId,
    limit: FOLLOWED_PLATES,
    onUpdate(plates) {
      // The iterator keeps walking the old map after `photos` is replaced on the next line.
      const photographed = photos.keys();
      photos = new Map();
      // Fewer than 200 plates means none were cut off, so a missing photo is really gone rather
      // than just beyond the limit.
      areAllPhotosFollowed = plates.length < FOLLOWED_PLATES;
      // A recipe whose photos have all gone shows none.
      if (areAllPhotosFollowed) for (const id of photographed) photos.set(id, null);
      // Goes backwards so that the first plate of a dish is written last and wins over its later
      // ones.
      for (const { recipe_id: id, media = null } of [...plates].reverse()) {
        if (id) photos.set(id, media);
      }
      kitchen.change((list) => withPlatePhotos(list, (id) => photos.get(id)));
    },
    onError(error) {
      areAllPhotosFollowed = false;
      logger.error('Error subscribing to kitchen plate media:', { error });
    },
  });

  const subscriptions = [
    eventBus.subscribeToEventRecipeImported(({ recipeId, userKitchenRecipeDocUid: entryId }) => {
      if (recipeId) refreshRecipe(kitchen, recipeId, { insertIfMissing: true });
      else if (entryId) {
        // The placeholder comes first, so a card shows while the entry is being read.
        insertImportPlaceholder(feed, entryId);
        recoverKitchenEntry(feed, entryId);
      }
    }),
    eventBus.subscribeToEventRecipeUpdated(({ recipeId }) => refreshRecipe(kitchen, recipeId)),
    eventBus.subscribeToEventRecipeDeleted(({ recipeId }) =>
      kitchen.change((list) => withoutRecipe(list, recipeId)),
    ),
  ];

  return {
    loadMore,
    retry() {
      // Ends the old listener before a new one takes its variable; otherwise `stop` could no
      // longer reach it.
      stopPage();
      kitchen.update({ hasFailed: false });
      stopPage = followPage();
    },
    refreshRecipe: (recipeId, options) => refreshRecipe(kitchen, recipeId, options),
    stop() {
      kitchen.close();
      for (const stop of [stopPage, stopAppState, stopPlates, ...subscriptions]) stop();
    },
  };
}
