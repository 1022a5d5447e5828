/*
 * Reads missing details for the open plate and its neighbours and hands each result to the caller.
 * The hook keeps no plates itself, just the keys of reads under way.
 */
import { useRef } from 'react';

import type { UserPlate } from '#/core/plates/plates';
import type { PlateViewerItem } from '#/features/plates';
import { createLogger } from '#/platform/logger';

import {
  type EnrichedPlates,
  enrichFriendPlateFromSource,
  platesToEnrich,
} from './plateEnrichment';

const logger = createLogger({ hook: 'useFriendPlateEnrichment' });

/** Completes the plate on screen and its neighbours, with one read at a time for each. */
export function useFriendPlateEnrichment() {
  // A ref, because a key must count at once, before any render.
  const inFlight = useRef(new Set<string>());

  function enrichViewerWindow(
    items: readonly PlateViewerItem[],
    index: number,
    enriched: EnrichedPlates,
    onResult: (key: string, plate: UserPlate) => void,
    { force = false } = {},
  ) {
    // Force reads again what is already enriched, but it doesn't double a running read.
    const isKnown = (key: string) =>
      inFlight.current.has(key) || (!force && enriched[key] !== undefined);
    for (const { key, item } of platesToEnrich(items, index, isKnown)) {
      inFlight.current.add(key);
      // The key is freed after a failure too, so a later call can try again.
      enrichFriendPlateFromSource(item.plateOwnerId, item.plate)
        .then((plate) => onResult(key, plate))
        .catch((error) => logger.warn('A plate could not be completed', { error }))
        .finally(() => inFlight.current.delete(key));
    }
  }

  return { enrichViewerWindow };
}
