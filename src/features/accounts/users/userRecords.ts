/*
 * Reads single user and creator documents and counts a person's recipe shares. A user who isn't
 * found is returned as null, whereas a creator who isn't found raises an error, so callers have to
 * handle the two differently.
 */
import { fieldIncrement, getDocument, type ReadOptions, setDoc } from '#/core/backend/documents';
import type { Creator } from '#/core/creators/records';
import type { UserProfileDocument } from '#/core/profile/profileDocuments';
import { getPublicProfile } from '../people/publicProfiles';

export const PROFILE_STATS_DOC_ID = 'stats';
export const USER_RECIPE_SHARE_COUNT_FIELD = 'recipe_share_count';

type StoredTasteProfile = Record<string, unknown>;

/** The person's own document, with their taste profile when they have one. */
export async function fetchUser(
  userId: string,
  options?: ReadOptions,
): Promise<(UserProfileDocument & { tasteProfile?: StoredTasteProfile }) | null> {
  const user = await getDocument<UserProfileDocument>('users', userId, options);
  // The profile is read only once the person is known to exist, which is why the two reads run one
  // after the other.
  if (!user) return null;
  const path = `users/${userId}/taste_profile`;
  const tasteProfile = await getDocument<StoredTasteProfile>(path, 'latest', options);
  return tasteProfile ? { ...user, tasteProfile } : user;
}

export const fetchPublicUser = getPublicProfile;

export async function fetchCreator(creatorId: string): Promise<Creator> {
  const creator = await getDocument<Creator>('creators', creatorId);
  if (!creator) throw new Error('Creator not found');
  return creator;
}

export async function incrementUserRecipeShareCount(userId: string): Promise<void> {
  // Sends a step of one and no total, so nothing has to be read beforehand. The merge below keeps
  // the other fields of the stats document, which a plain set would replace.
  const change = { [USER_RECIPE_SHARE_COUNT_FIELD]: fieldIncrement(1) };
  await setDoc(`users/${userId}/profile`, PROFILE_STATS_DOC_ID, change, {
    merge: true,
    mayWait: true,
  });
}
