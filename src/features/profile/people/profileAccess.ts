import type { PublicProfile, RelationshipStatus } from '#/features/accounts';

import { areFriends } from '../card/followButton';

type Visit = {
  isOwnProfile: boolean;
  relationship: RelationshipStatus;
  visibility: PublicProfile['profile_visibility'];
};

/** What a profile shows to this visitor. The back end holds back the rest by rules of its own. */
export function profileAccess({ isOwnProfile, relationship, visibility }: Visit) {
  const canViewRecipes = isOwnProfile || areFriends(relationship);
  const isLocked = !canViewRecipes && visibility === 'private';
  return {
    /** Nothing but who this is. */
    isLocked,
    /** The kitchen and the folders. */
    canViewRecipes,
    hasSearch: canViewRecipes && !isOwnProfile,
    hasFavorites: !isLocked && !isOwnProfile,
  };
}
