import type { RecipeFolder } from '#/core/folders/records';
import { ContentVisibility, type Recipe } from '#/core/recipes/records';
import { bestMatches } from '#/core/search/bestMatches';

export const ManageKitchenViewType = { RECIPES: 'Recipes', FOLDERS: 'Folders' } as const;
export type ManageKitchenViewType =
  (typeof ManageKitchenViewType)[keyof typeof ManageKitchenViewType];

export const ManageKitchenFilterType = {
  ALL: 'All',
  PRIVATE: 'Private',
  PUBLIC_FREE: 'Free',
} as const;
export type ManageKitchenFilterType =
  (typeof ManageKitchenFilterType)[keyof typeof ManageKitchenFilterType];

export const manageKitchenViewTypes = [
  { id: '0', label: 'Manage recipes', value: ManageKitchenViewType.RECIPES },
  { id: '1', label: 'Manage folders', value: ManageKitchenViewType.FOLDERS },
];

export const manageKitchenFilterTypes = [
  { id: '0', label: 'All', value: ManageKitchenFilterType.ALL },
  { id: '1', label: 'Private • Only you', value: ManageKitchenFilterType.PRIVATE },
  { id: '2', label: 'Public • Free', value: ManageKitchenFilterType.PUBLIC_FREE },
];

const visibilityLabels: Record<ContentVisibility, string> = {
  private: 'Private • Only you',
  public: 'Public',
  friends: 'Friends',
  'public-free': 'Public • Free',
};

/** Older records may hold none, or one that this version doesn't know. */
export const visibilityLabel = (visibility: string | undefined): string | undefined =>
  Object.hasOwn(visibilityLabels, visibility ?? '')
    ? visibilityLabels[visibility as ContentVisibility]
    : undefined;

/** Nothing has a price yet, so that all that is public is free. */
const wanted: Record<ManageKitchenFilterType, readonly unknown[] | undefined> = {
  All: undefined,
  Private: [ContentVisibility.PRIVATE],
  Free: [ContentVisibility.PUBLIC, ContentVisibility.PUBLIC_FREE],
};

type Item = Pick<Recipe | RecipeFolder, 'name' | 'visibility'>;

/** Those that the search finds by their names, with the visibility that the filter asks for. */
export function shownItems<Kind extends Item>(
  items: readonly Kind[],
  filter: ManageKitchenFilterType,
  search: string,
): Kind[] {
  const shown = items.filter(({ visibility }) => wanted[filter]?.includes(visibility) ?? true);
  return bestMatches(
    shown.map((item) => ({ hit: item, name: item.name })),
    search,
  );
}
