import type { EventPayloads } from '#/app/events';
import { findRecipeForPostImportHighlight } from '#/features/import';
import type { KitchenListItem } from '#/features/kitchen';

type Items = readonly KitchenListItem[];

export type AwaitedImport = EventPayloads['RecipeImported'] & { kitchenBefore: Items };

/** The recipe that the import has brought, as soon as it is ready. */
export function findLandingRecipe(recipes: Items, awaited: AwaitedImport) {
  const { recipeId, userKitchenRecipeDocUid: kitchenDocUid, kitchenBefore } = awaited;
  // What further pages have added since is new to the list, but not to the kitchen.
  const [oldest] = kitchenBefore.flatMap(({ created_at }) => created_at ?? []).sort();
  const pagedIn = recipes.filter(
    ({ created_at, isListedLast }) =>
      isListedLast || (created_at && oldest && created_at <= oldest),
  );
  const uidsBeforeImport = new Set([...kitchenBefore, ...pagedIn].map(({ uid }) => uid));
  return findRecipeForPostImportHighlight(recipes, { recipeId, kitchenDocUid, uidsBeforeImport });
}
