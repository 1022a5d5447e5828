import type { UserPlate } from '#/core/plates/records';

export const FAVORITE_SLOTS = 4;

type Plates = readonly UserPlate[];

/** A plate that was just chosen fills the first free place. */
export const withFavorite = (favorites: Plates, chosen: UserPlate): Plates =>
  favorites.length < FAVORITE_SLOTS && favorites.every(({ uid }) => uid !== chosen.uid)
    ? [...favorites, chosen]
    : favorites;

/** The others move up. */
export const withoutFavorite = (favorites: Plates, plateId: string): Plates =>
  favorites.filter(({ uid }) => uid !== plateId);

export const withLikeCount = (favorites: Plates, plateId: string, likes: number): Plates =>
  favorites.map((plate) => (plate.uid === plateId ? { ...plate, like_count: likes } : plate));

/** The free places come last. */
export const inSlots = (favorites: Plates): (UserPlate | null)[] =>
  Array.from({ length: FAVORITE_SLOTS }, (_, slot) => favorites[slot] ?? null);

/** Side paddings and gaps of the row. */
const AROUND_SLOTS = 2 * 18 + 3 * 8;
export const getFavoriteSlotWidth = (windowWidth: number): number =>
  Math.floor((windowWidth - AROUND_SLOTS) / FAVORITE_SLOTS);
