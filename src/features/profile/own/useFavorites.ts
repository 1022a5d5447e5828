/*
 * Lays the person's own edits over the live list of favourites. Choosing, removing and new like
 * counts all go through change, which ties the edited list to the live list it started from; when
 * another live list arrives, the edit stops counting.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { PlateViewContext } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { toThisPerson } from '#/core/async/toThisPerson';
import { useLive } from '#/core/backend/live';
import { showTryLaterModal } from '#/core/errorModal';
import { subscribeToFavoritedPlates, type UserPlate, updateUserPlate } from '#/core/plates/plates';
import { createLogger } from '#/platform/logger';

import { FAVORITE_SLOTS, withFavorite, withLikeCount, withoutFavorite } from './favoriteSlots';

const logger = createLogger({ screen: 'ProfileScreen' });

type Plates = readonly UserPlate[];
/**
 * One shared array, because lists are compared by identity below.
 */
const NONE: Plates = [];

/**
 * Stands outside the hook so that it stays the same function across renders.
 */
const follow = (
  userId: string,
  onUpdate: (plates: Plates) => void,
  onError: (error: Error) => void,
) => subscribeToFavoritedPlates({ userId, limit: FAVORITE_SLOTS, onUpdate, onError });

/** The favourite plates, live. What the person does shows at once, until the next live list. */
export function useFavorites(userId: string) {
  const { data: live, isUnknown } = useLive<string, Plates>(userId || null, follow, NONE);
  const [edited, setEdited] = useState<{ from: Plates; plates: Plates }>();
  // Decided while rendering, so an outdated edit is never shown, not even for one frame.
  const favorites = edited?.from === live ? edited.plates : live;

  // Builds on an edit that still fits the live list, so two quick changes add up: "ab" plus "c"
  // plus "d" gives "abcd".
  const change = (edit: (plates: Plates) => Plates) =>
    setEdited((now) => ({ from: live, plates: edit(now?.from === live ? now.plates : live) }));

  // Lets the subscription below, made once on mount, see the current live list.
  const onChosen = useEffectEvent((plate: UserPlate) =>
    change((plates) => withFavorite(plates, plate)),
  );
  useEffect(() => eventBus.subscribeToEventFavoritePlateChosen(({ plate }) => onChosen(plate)), []);

  async function removeFavorite({ uid: plateId, recipe_id }: UserPlate) {
    if (!plateId || !userId) return;
    // Comes before the request, so the plate leaves the row without waiting.
    change((plates) => withoutFavorite(plates, plateId));
    const tell = toThisPerson(showTryLaterModal);
    const recipe = recipe_id && { recipe_id };
    try {
      await updateUserPlate({ userId, plateId, updates: { favorited: false } });
      trackEvent('plate_unfavorited', {
        plate_id: plateId,
        view_context: PlateViewContext.OWN_FAVORITES,
        ...recipe,
      });
    } catch (error) {
      logger.error('Failed to remove favorite plate', { error });
      // What the live list has brought meanwhile stays.
      setEdited(undefined);
      tell(error);
    }
  }

  return {
    favorites,
    isUnknown,
    removeFavorite,
    setLikeCount: (plateId: string, likes: number) =>
      change((plates) => withLikeCount(plates, plateId, likes)),
  };
}
