/*
 * Waits until a kitchen entry has been processed and its recipe has something to show. A
 * subscription to the entry reports the state, the recipe's id is taken from the entry's
 * reference, and the recipe is then read repeatedly until it has content. A wait that runs out of
 * time is told apart by its error type, so that callers can treat the import as still under way.
 */
import { TimeLimitError, withTimeLimit } from '#/core/async/timeLimit';
import { fetchFullRecipe } from '#/core/recipes/documents';
import { subscribeToUserKitchenRecipe } from '#/core/recipes/kitchen';
import type { KitchenEntry, Recipe } from '#/core/recipes/records';

/** Then the person goes on without it; an import that is still running arrives later by itself. */
const LONGEST_WAIT_MS = 60_000;
const MOST_READS = 8;
/**
 * Follows each read that found no content, so eight such reads add 8 × 900 ms = 7.2 s to the time
 * of the reads themselves.
 */
const PAUSE_MS = 900;

type Reference = Partial<Pick<NonNullable<KitchenEntry['recipeRef']>, 'id' | 'path'>>;

export function getRecipeUidFromKitchenEntry(entry: {
  recipeRef?: Reference | null;
}): string | undefined {
  const { id, path = '' } = entry.recipeRef ?? {};
  // The id wins; otherwise the last non-empty part of the path is taken, so 'recipes/abc/' gives
  // 'abc'. An empty path leaves no parts, and the result is undefined.
  return id || path.split('/').filter(Boolean).at(-1);
}

/** There is something to show yet. */
export const hasRenderableRecipeContent = ({
  ingredients,
  directions,
  media,
  name,
}: Partial<Pick<Recipe, 'ingredients' | 'directions' | 'media' | 'name'>>): boolean =>
  [ingredients, directions, media].some((list) => !!list?.length) || !!name?.trim();

/** Completes when the import has ended well and its recipe can be shown. */
export async function waitForImportedRecipe(userId: string, entryId: string): Promise<void> {
  const entry = await waitUntilProcessed(userId, entryId);
  const recipeId = getRecipeUidFromKitchenEntry(entry);
  if (!recipeId) throw new Error('Could not resolve recipe uid from kitchen entry');
  for (let reads = 0; reads < MOST_READS; reads++) {
    if (hasRenderableRecipeContent(await withTimeLimit(fetchFullRecipe(recipeId)))) return;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
  throw new Error('Recipe content not ready after processing completed');
}

async function waitUntilProcessed(userId: string, entryId: string): Promise<KitchenEntry> {
  let stop = () => {};
  const processed = new Promise<KitchenEntry>((resolve, reject) => {
    // A null entry or another state settles nothing, and the wait goes on.
    const look = (entry: KitchenEntry | null) => {
      if (entry?.processing_status === 'ready') resolve(entry);
      if (entry?.processing_status === 'failed') reject(new Error('The import failed'));
    };
    stop = subscribeToUserKitchenRecipe(entryId, userId, look, reject);
  });
  // Ends the subscription after success, failure and time limit alike; otherwise it would outlive
  // the wait.
  return withTimeLimit(processed, LONGEST_WAIT_MS).finally(() => stop());
}

export const isStillRunning = (error: unknown) => error instanceof TimeLimitError;
