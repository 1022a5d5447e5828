import type { UserPlate } from '#/core/plates/records';

/** Only a plate with a recipe can be a favourite, and only once. */
export const eligiblePlates = (
  plates: readonly UserPlate[],
  currentFavoriteIds: readonly string[],
): UserPlate[] =>
  plates.filter(({ uid, recipe_id }) => uid && recipe_id && !currentFavoriteIds.includes(uid));
