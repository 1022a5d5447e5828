import { useState } from 'react';

import { useRead } from '#/core/async/useRead';
import { fetchViewerLikedPlateIds } from '#/core/plates/plates';
import { createLogger } from '#/platform/logger';

type Source = { viewerId: string; ownerId: string; plateIds: readonly string[] };

const logger = createLogger({ hook: 'useViewerLikedPlateIds' });
/** Nothing is known of the viewer's likes, which is another thing than that there are none. */
export const UNKNOWN_LIKES: ReadonlySet<string> = new Set();

async function readLikes({ viewerId, ownerId, plateIds }: Source): Promise<ReadonlySet<string>> {
  try {
    return await fetchViewerLikedPlateIds(viewerId, ownerId, plateIds);
  } catch (error) {
    logger.error('Failed to fetch viewer-liked plates', { error });
    return UNKNOWN_LIKES;
  }
}

/** Which of an owner's plates the viewer likes, as the server has it. */
export function useViewerLikedPlateIds(
  viewerId: string | undefined,
  ownerId: string | undefined,
  plateIds: readonly string[],
) {
  const isAsked = viewerId && ownerId && plateIds.length > 0;
  const { data, refresh } = useRead(isAsked ? { viewerId, ownerId, plateIds } : null, readLikes);

  // More plates to ask about don't make the known hearts blink.
  const [known, setKnown] = useState(UNKNOWN_LIKES);
  if (data && data !== known) setKnown(data);

  return { likedSet: isAsked ? (data ?? known) : UNKNOWN_LIKES, refresh };
}
