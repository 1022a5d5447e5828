import { type MediaItem, type Recipe, UNKNOWN_RECIPE } from '#/core/recipes/records';
import { entryKey, type KitchenListItem } from '#/features/kitchen';

type Items = readonly KitchenListItem[];

/** Whether an item stands for one of these. A recipe read by its own id has no entry yet. */
function matcherOf(items: Items) {
  const keys = new Set(items.map(entryKey));
  const uids = new Set(items.map(({ uid }) => uid));
  return (item: KitchenListItem) =>
    keys.has(entryKey(item)) || (!item.kitchenEntryUid && uids.has(item.uid));
}

/** The items of the page first, then everything else that the list holds. */
export function withPage(list: Items, page: Items): Items {
  const isOnPage = matcherOf(page);
  return [...page, ...list.filter((item) => !isOnPage(item))];
}

/** The live page, with what the list has learnt about the items that came with the page before. */
export function withLivePage(list: Items, before: Items, page: Items): Items {
  const unchanged = new Set(before);
  const shown = new Map(list.map((item) => [entryKey(item), item]));
  const current = page.map((item) =>
    unchanged.has(item) ? (shown.get(entryKey(item)) ?? item) : item,
  );
  return withPage(list, current);
}

/** What the list doesn't hold yet comes last. A recipe read by its own id gives way to its entry. */
export function withNextPage(list: Items, page: Items): Items {
  const isOnPage = matcherOf(page);
  const kept = list.filter((item) => item.kitchenEntryUid || !isOnPage(item));
  const isKnown = matcherOf(kept);
  return [...kept, ...page.filter((item) => !isKnown(item))];
}

/** Whether the kitchen's pages have an item behind another one. */
const isBehind = (item: KitchenListItem, other: KitchenListItem) =>
  Boolean(item.isListedLast) === Boolean(other.isListedLast)
    ? (item.created_at ?? '') <= (other.created_at ?? '')
    : Boolean(item.isListedLast);

/** An entry that has left the live page without being pushed out by newer ones is gone. */
export function withoutRemoved(
  list: Items,
  before: Items,
  page: Items,
  isPageFull: boolean,
): Items {
  const wasOnPage = matcherOf(before);
  const isOnPage = matcherOf(page);
  const last = isPageFull ? page.at(-1) : undefined;
  return list.filter(
    (item) => isOnPage(item) || !wasOnPage(item) || (last && isBehind(item, last)),
  );
}

/** In place of what stood for the entry until now, which may have had the viewer's photo. */
export function withEntry(list: Items, entry: KitchenListItem): Items {
  const known = list.find(matcherOf([entry]));
  if (!known) return [entry, ...list];
  const photo = known.viewer_plate_photo ?? entry.viewer_plate_photo;
  return replace(list, known, { ...entry, viewer_plate_photo: photo });
}

/** The recipe as it is now, with what the kitchen adds to it. */
export function withRecipe(list: Items, recipe: Recipe, insertIfMissing: boolean): Items {
  const known = list.find(({ uid }) => uid === recipe.uid);
  if (!known) return insertIfMissing ? [{ ...recipe, viewer_plate_photo: null }, ...list] : list;
  const { viewer_plate_photo, kitchenEntryUid, created_at, updated_at, isListedLast } = known;
  const kept = { viewer_plate_photo, kitchenEntryUid, created_at, updated_at, isListedLast };
  return replace(list, known, { ...recipe, ...kept });
}

const replace = (list: Items, old: KitchenListItem, item: KitchenListItem): Items =>
  list.map((other) => (other === old ? item : other));

export const withoutRecipe = (list: Items, id: string): Items =>
  list.filter(({ uid, kitchenEntryUid }) => uid !== id && kitchenEntryUid !== id);

/** An item whose photo stays the same stays the same, so that its card needn't be drawn again. */
export function withPlatePhotos(
  list: Items,
  photoOf: (recipeId: string) => MediaItem | null | undefined,
): Items {
  const changed = list.map((item) => {
    const photo = photoOf(item.uid);
    const isSame = photo?.storage_path === item.viewer_plate_photo?.storage_path;
    return photo === undefined || isSame ? item : { ...item, viewer_plate_photo: photo };
  });
  return changed.every((item, index) => item === list[index]) ? list : changed;
}

/** Stands for an entry that an import has created and that hasn't been read yet. */
export function importPlaceholder(entryId: string, ownerId: string): KitchenListItem {
  const now = new Date().toISOString();
  return {
    ...UNKNOWN_RECIPE,
    id: entryId,
    uid: entryId,
    kitchenEntryUid: entryId,
    owner_uid: ownerId,
    created_at: now,
    updated_at: now,
    processing_status: 'processing',
    viewer_plate_photo: null,
  };
}
