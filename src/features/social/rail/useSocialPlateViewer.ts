/*
 * Keeps the state of a full-screen viewer over one rail: the open index, the hearts and the plates
 * that were completed by later reads. The viewer's items are rebuilt in each render from the feed,
 * the liked plates and the enriched copies. Opening or swiping starts reads around the index, and
 * their results flow back through the enriched copies into the items. Closing drops those copies
 * and has the likes read again.
 */
import { useState } from 'react';

import {
  buildPlateEnrichmentKey,
  buildSocialPlateViewerItems,
  type OptimisticPlateSnapshot,
  type PlateViewerSourceItem,
  usePlateViewerOptimisticLikes,
  useViewerLikedPlates,
} from '#/features/plates';

import { type EnrichedPlates, withEnriched } from './plateEnrichment';
import { useFriendPlateEnrichment } from './useFriendPlateEnrichment';

/**
 * One shared object, so that clearing what is already empty sets the same value and changes
 * nothing.
 */
const NOTHING: EnrichedPlates = {};

type Options = {
  viewerUserId: string | undefined;
  sourceItems: readonly PlateViewerSourceItem[];
};

/** The full-screen viewer over a rail: which plate is open, the hearts, and what the feed left out. */
export function useSocialPlateViewer({ viewerUserId, sourceItems }: Options) {
  // An index into viewerItems, not into sourceItems; null means closed. Index 0 is a valid plate,
  // so test against null.
  const [activePlateIndex, setActivePlateIndex] = useState<number | null>(null);
  const [enriched, setEnriched] = useState(NOTHING);
  const { likedSet, refresh } = useViewerLikedPlates(viewerUserId, platesByOwner(sourceItems));
  const likes = usePlateViewerOptimisticLikes(likedSet);
  const { enrichViewerWindow } = useFriendPlateEnrichment();
  const viewerItems = buildSocialPlateViewerItems(sourceItems, likedSet, enriched);

  const enrichAround = (index: number, options?: { force: boolean }) =>
    enrichViewerWindow(
      viewerItems,
      index,
      enriched,
      (key, plate) => {
        // A source with an adminLikeBase, even 0, marks the plate as curated. Its read count is
        // then taken as it is, while for others the higher of the shown and the read count stays.
        const isCurated = sourceItems.some(
          (source) =>
            source.adminLikeBase !== undefined &&
            buildPlateEnrichmentKey(source.plateOwnerId, source.plate.uid) === key,
        );
        // Reads end in any order and after later renders, so each merges into the latest state and
        // not into the one this closure saw.
        setEnriched((plates) => withEnriched(plates, key, plate, isCurated));
      },
      options,
    );

  function openViewerForPlate(ownerUid: string, plateId: string) {
    // Both ids must match, as the same plate id could occur under two cooks. A plate that isn't
    // among the items leaves the viewer as it was.
    const index = viewerItems.findIndex(
      ({ plate, plateOwnerId }) => plate.uid === plateId && plateOwnerId === ownerUid,
    );
    if (index < 0) return;
    setActivePlateIndex(index);
    // The pressed plate and its neighbours are read even if a copy is known.
    enrichAround(index, { force: true });
  }

  function handleClosePlateModal() {
    setActivePlateIndex(null);
    setEnriched(NOTHING);
    void likes.clearAndRefreshLikes(refresh);
  }

  function handleOptimisticPlateSnapshotChange(snapshot: OptimisticPlateSnapshot) {
    const { plateOwnerId, plateId, liked, likeCount } = snapshot;
    likes.setOptimisticLiked(plateId, liked);
    const key = buildPlateEnrichmentKey(plateOwnerId, plateId);
    const shown = viewerItems.find(
      (item) => item.plate.uid === plateId && item.plateOwnerId === plateOwnerId,
    );
    // Starts from the enriched copy, or else from the plate as shown. If 4 likes become 5 here, a
    // slower read that still says 4 is merged as max(5, 4) = 5. An equal count returns the same
    // object and spares a render.
    setEnriched((plates) => {
      const plate = plates[key] ?? shown?.plate;
      if (!plate || plate.like_count === likeCount) return plates;
      return { ...plates, [key]: { ...plate, like_count: likeCount } };
    });
  }

  return {
    viewerItems,
    activePlateIndex,
    openViewerForPlate,
    handleClosePlateModal,
    getIsLiked: likes.getIsLiked,
    setOptimisticLiked: likes.setOptimisticLiked,
    handleOptimisticPlateSnapshotChange,
    // Passes the index alone, so swiping reads only plates without an enriched copy.
    handleModalActiveIndexChange: (index: number) => enrichAround(index),
    refreshLikedPlateIds: () => void refresh(),
    clearEnrichedPlates: () => setEnriched(NOTHING),
  };
}

/** One query for each cook finds all their plates that the viewer likes. */
function platesByOwner(sources: readonly PlateViewerSourceItem[]) {
  // Plates ben/a, ada/b and ben/c become ben with [a, c] and ada with [b]. Sources whose plate has
  // no uid are left out.
  const owners = new Map<string, string[]>();
  for (const { plateOwnerId, plate } of sources) {
    if (plate.uid) owners.set(plateOwnerId, [...(owners.get(plateOwnerId) ?? []), plate.uid]);
  }
  return [...owners].map(([ownerId, plateIds]) => ({ ownerId, plateIds }));
}
