import { useState } from 'react';

import { useRead } from '#/core/async/useRead';
import { fetchViewerLikedPlateIds } from '#/core/plates/plates';
import { createLogger } from '#/platform/logger';

type OwnedPlates = { ownerId: string; plateIds: readonly string[] };
type Source = { viewerId: string; owners: readonly OwnedPlates[] };

const logger = createLogger({ hook: 'useViewerLikedPlateIds' });
/** Nothing is known of the viewer's likes, which is another thing than that there are none. */
export const UNKNOWN_LIKES: ReadonlySet<string> = new Set();

async function readLikes({ viewerId, owners }: Source): Promise<ReadonlySet<string>> {
  try {
    const liked = await Promise.all(
      owners.map(({ ownerId, plateIds }) => fetchViewerLikedPlateIds(viewerId, ownerId, plateIds)),
    );
    return new Set(liked.flatMap((ids) => [...ids]));
  } catch (error) {
    logger.error('Failed to fetch viewer-liked plates', { error });
    return UNKNOWN_LIKES;
  }
}

/** Which of some people's plates the viewer likes, as the server has it. */
export function useViewerLikedPlates(viewerId: string | undefined, owners: readonly OwnedPlates[]) {
  const asked = owners.filter(({ ownerId, plateIds }) => ownerId && plateIds.length > 0);
  const isAsked = viewerId && asked.length > 0;
  const { data, refresh } = useRead(isAsked ? { viewerId, owners: asked } : null, readLikes);

  // More plates to ask about don't make the known hearts blink, and neither does a failure.
  const [known, setKnown] = useState(UNKNOWN_LIKES);
  if (data && data !== UNKNOWN_LIKES && data !== known) setKnown(data);

  return { likedSet: isAsked ? known : UNKNOWN_LIKES, refresh };
}

export const useViewerLikedPlateIds = (
  viewerId: string | undefined,
  ownerId: string | undefined,
  plateIds: readonly string[],
) => useViewerLikedPlates(viewerId, ownerId ? [{ ownerId, plateIds }] : []);
