/*
 * Takes a pressed plate through to being a favourite. One that isn't private goes straight to
 * choose, while a private one waits in privatePlate until publish or keepPrivate answers the
 * question. Once the sending has succeeded, the event is tracked, the event bus is told and onDone
 * runs, in that order.
 */
import { useState } from 'react';

import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { useSending } from '#/core/async/useSending';
import { showTryLaterModal } from '#/core/errorModal';
import { setFavoritePlate, type UserPlate, UserPlateVisibility } from '#/core/plates/plates';

const { PRIVATE, PUBLIC } = UserPlateVisibility;

/** Makes a plate a favourite, one at a time. Everybody sees favourites, so a private one asks first. */
export function useFavoriteChoice({ onDone }: { onDone: () => void }) {
  const { send, isSending } = useSending({ onFailure: showTryLaterModal });
  const [privatePlate, setPrivatePlate] = useState<UserPlate | null>(null);
  const [sentId, setSentId] = useState<string | null>(null);

  async function choose(plate: UserPlate) {
    const { uid: plateId, recipe_id } = plate;
    const makePublic = plate.visibility === PRIVATE;
    setPrivatePlate(null);
    setSentId(plateId);
    const isDone = await send(() => setFavoritePlate({ plateId, makePublic }));
    setSentId(null);
    // After a failure nothing is announced and onDone isn't called, so the person can choose
    // again.
    if (!isDone) return;
    trackEvent('plate_favorited', {
      plate_id: plateId,
      ...(recipe_id && { recipe_id }),
      made_public: makePublic,
    });
    // The plate in hand still has its old visibility, so listeners get a copy with PUBLIC if it
    // was just published.
    const visibility = makePublic ? PUBLIC : plate.visibility;
    eventBus.publishEventFavoritePlateChosen({ plate: { ...plate, visibility, favorited: true } });
    onDone();
  }

  return {
    /** The plate that is on its way. */
    sentId,
    isAskingToPublish: privatePlate !== null,
    press(plate: UserPlate) {
      if (isSending) return;
      if (plate.visibility === PRIVATE) setPrivatePlate(plate);
      else void choose(plate);
    },
    publish: () => privatePlate && void choose(privatePlate),
    keepPrivate: () => setPrivatePlate(null),
  };
}
