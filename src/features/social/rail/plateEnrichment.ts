import { getDocument } from '#/core/backend/documents';
import type { UserPlate } from '#/core/plates/plates';
import { buildPlateEnrichmentKey, type PlateViewerItem } from '#/features/plates';

/** Fresher copies of plates, by owner and plate. */
export type EnrichedPlates = Readonly<Record<string, UserPlate>>;

const enrichmentKeyOf = ({ plateOwnerId, plate }: PlateViewerItem) =>
  buildPlateEnrichmentKey(plateOwnerId, plate.uid);

/** Reads what a feed left out of a plate: its recipe and its likes. */
export async function enrichFriendPlateFromSource(
  ownerUid: string,
  plate: UserPlate,
): Promise<UserPlate> {
  if (!plate.uid || (plate.recipe_id && plate.like_count !== undefined)) return plate;
  const stored = await getDocument<UserPlate>(`users/${ownerUid}/plates`, plate.uid);
  if (!stored) return plate;
  return {
    ...plate,
    recipe_id: plate.recipe_id || stored.recipe_id || null,
    like_count: plate.like_count ?? stored.like_count ?? 0,
  };
}

/** The plate on screen and its neighbours, as far as they want reading. */
export function platesToEnrich(
  items: readonly PlateViewerItem[],
  index: number,
  isKnown: (key: string) => boolean,
) {
  return items
    .slice(Math.max(0, index - 1), index + 2)
    .map((item) => ({ key: enrichmentKeyOf(item), item }))
    .filter(({ key }) => key !== '' && !isKnown(key));
}

/**
 * Puts what was read over what is known. A read that began before the person's own like must not
 * take that away again; curated plates bring their count along.
 */
export function withEnriched(
  plates: EnrichedPlates,
  key: string,
  read: UserPlate,
  isCurated: boolean,
): EnrichedPlates {
  const stored = plates[key];
  const count = read.like_count ?? 0;
  const like_count = isCurated ? count : Math.max(stored?.like_count ?? 0, count);
  if (stored?.like_count === like_count && stored.recipe_id === read.recipe_id) return plates;
  return { ...plates, [key]: { ...stored, ...read, like_count } };
}
