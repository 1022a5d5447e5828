import type { KitchenRecipe, Recipe } from '#/core/recipes/records';

type Uids = ReadonlySet<string>;
type Item = Pick<Recipe, 'uid' | 'created_at' | 'processing_status'> &
  Partial<Pick<KitchenRecipe, 'kitchenEntryUid' | 'processing_id' | 'queue_position'>>;

export type ImportIdentity = {
  recipeId?: string | null;
  kitchenDocUid?: string | null;
  /** What the kitchen held when the import was reported. */
  uidsBeforeImport?: Uids;
};

export function isRecipeCelebrationReady(recipe: Item): boolean {
  if (recipe.processing_status === 'ready') return true;
  if (recipe.processing_status === 'processing' || recipe.processing_status === 'failed') {
    return false;
  }
  return !recipe.processing_id;
}

export const isRecipeReadyForPostImportHighlight = isRecipeCelebrationReady;

const readyOrNone = <T extends Item>(recipe: T | undefined) =>
  recipe && isRecipeReadyForPostImportHighlight(recipe) ? recipe : undefined;

/** The recipe that an import has brought, as soon as it is ready. */
export function findRecipeForPostImportHighlight<T extends Item>(
  recipes: readonly T[],
  { recipeId, kitchenDocUid, uidsBeforeImport }: ImportIdentity,
): T | null {
  const byId = recipeId && readyOrNone(recipes.find(({ uid }) => uid === recipeId));
  if (byId) return byId;
  const byEntry =
    kitchenDocUid &&
    readyOrNone(recipes.find(({ kitchenEntryUid }) => kitchenEntryUid === kitchenDocUid));
  if (byEntry) return byEntry;
  // An empty kitchen may only not have loaded yet: then everything would seem new.
  if (!uidsBeforeImport?.size) return null;
  return newSince(recipes, uidsBeforeImport).find(isRecipeReadyForPostImportHighlight) ?? null;
}

/** The import that the person started first; the others of a batch are waiting behind it. */
export function pickFirstImportedRecipeFromSnapshot<T extends Item>(
  recipes: readonly T[],
  uidsBefore: Uids,
): T | null {
  const [first = null] = newSince(recipes, uidsBefore).sort(
    (a, b) =>
      byNumber(a.queue_position ?? Infinity, b.queue_position ?? Infinity) ||
      byNumber(Date.parse(a.created_at ?? ''), Date.parse(b.created_at ?? '')) ||
      (a.uid ?? '').localeCompare(b.uid ?? ''),
  );
  return first;
}

/** The import whose end a celebration waits for. */
export const pickCandidateImportedRecipe = pickFirstImportedRecipeFromSnapshot;

export function pickLatestReadyRecipeForDevPreview<T extends Item>(
  recipes: readonly T[],
): T | null {
  const [latest = null] = recipes
    .filter(isRecipeCelebrationReady)
    .sort(
      (a, b) =>
        (b.created_at ?? '').localeCompare(a.created_at ?? '') ||
        (b.kitchenEntryUid ?? b.uid).localeCompare(a.kitchenEntryUid ?? a.uid),
    );
  return latest;
}

const newSince = <T extends Item>(recipes: readonly T[], uidsBefore: Uids) =>
  recipes.filter(({ uid }) => !uidsBefore.has(uid));

/** What can't be compared counts as equal. */
const byNumber = (a: number, b: number) => Number(a > b) - Number(a < b);

export function pinRecipeToTop<T extends { uid: string }>(
  items: readonly T[],
  uid: string | null | undefined,
): readonly T[] {
  const pinned = uid ? items.find((item) => item.uid === uid) : undefined;
  if (!pinned || pinned === items[0]) return items;
  return [pinned, ...items.filter((item) => item !== pinned)];
}
