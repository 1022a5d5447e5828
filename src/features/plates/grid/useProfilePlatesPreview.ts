/*
 * Follows the newest plates of a profile through a live subscription, and needs both ids before it
 * has a source to follow.
 */
import { useLive } from '#/core/backend/live';
import { subscribeToUserPlatesPreview, type UserPlate } from '#/core/plates/plates';

export const PROFILE_PLATES_PREVIEW_LIMIT = 9;

const NONE: UserPlate[] = [];

const followAs =
  (isOwner: boolean) =>
  (
    profileUserId: string,
    onUpdate: (plates: UserPlate[]) => void,
    onError: (error: Error) => void,
  ) =>
    subscribeToUserPlatesPreview({
      viewerUserId: isOwner ? profileUserId : '',
      profileUserId,
      limit: PROFILE_PLATES_PREVIEW_LIMIT,
      onUpdate,
      onError,
    });
/**
 * Made once, outside the hook, so that useLive is handed the same function on each render for the
 * same kind of viewer.
 */
const followAsOwner = followAs(true);
const followAsVisitor = followAs(false);

type Ids = { viewerUserId: string | undefined; profileUserId: string | undefined };

/** The newest plates of a profile, live. */
export function useProfilePlatesPreview({ viewerUserId, profileUserId }: Ids) {
  // The profile's id is the source, and null takes its place while either id is missing.
  const { data, ...state } = useLive(
    (viewerUserId && profileUserId) || null,
    viewerUserId === profileUserId ? followAsOwner : followAsVisitor,
    NONE,
  );
  return { plates: data, ...state };
}
