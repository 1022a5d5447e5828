import { createNewCreator } from '#/core/creators/creators';
import { fetchUserProfile, updateProfile } from '#/core/profile/profileDocuments';
import { updateCurrentUserProfile } from '#/core/store/profileSlice';
import { store } from '#/core/store/store';

/** The person's page; whoever has none yet gets one. */
export async function creatorPageOf(userId: string): Promise<string> {
  // Not the copy that this phone holds: another one may have made the page.
  const known = (await fetchUserProfile(userId))?.creator_id;
  const creator_id = known || (await createNewCreator(userId));
  if (!known) await updateProfile(userId, { creator_id });
  store.dispatch(updateCurrentUserProfile({ profile: { creator_id } }));
  return creator_id;
}
