import { type GroceryItem, isFromRecipe } from '#/core/grocery/records';

/** Each value is the key of the mode's label too. */
export const GROUP_BY_ENUM = {
  BY_AISLE: 'GroceryListScreen.GroceryListSort.options.ByAisle',
  BY_RECIPE: 'GroceryListScreen.GroceryListSort.options.ByRecipe',
} as const;
export type GroupBy = (typeof GROUP_BY_ENUM)[keyof typeof GROUP_BY_ENUM];

export type GrocerySection = { name: string; groceryItemList: GroceryItem[] };

/** The unchecked items in sections, sorted by name. */
export function groupByGroceryItems({
  groceryItemList,
  recipes,
  sortOption,
}: {
  groceryItemList: readonly GroceryItem[];
  recipes: readonly { uid?: string; name?: string }[];
  sortOption: GroupBy;
}): GrocerySection[] {
  const recipeNames = new Map(recipes.map(({ uid, name }) => [uid, name]));
  const sectionOf = (item: GroceryItem) =>
    sortOption === GROUP_BY_ENUM.BY_AISLE
      ? item.aisle || 'Other'
      : (isFromRecipe(item) && recipeNames.get(item.recipeId)) || 'Others';

  const sections = new Map<string, GrocerySection>();
  for (const item of groceryItemList.filter(({ checked }) => !checked)) {
    const name = sectionOf(item);
    const section = sections.get(name) ?? { name, groceryItemList: [] };
    section.groceryItemList.push(item);
    sections.set(name, section);
  }
  return [...sections.values()].sort((a, b) => a.name.localeCompare(b.name));
}

/** Where an item came from: nothing of this changes when it is ticked. */
export type ItemOrigin = Pick<GroceryItem, 'uid' | 'recipeId' | 'userId'>;

export const recipeIdsOf = (items: readonly ItemOrigin[]) => [
  ...new Set(items.filter(isFromRecipe).map(({ recipeId }) => recipeId)),
];

/** A recipe was added by whoever added the first of its items. */
export const getRecipesWithAddedByUserId = <Recipe extends { uid?: string }>(
  recipes: readonly Recipe[],
  items: readonly ItemOrigin[],
) =>
  recipes.map((recipe) => ({
    ...recipe,
    addedByUserId: items.find(({ recipeId, userId }) => recipeId === recipe.uid && userId)?.userId,
  }));
