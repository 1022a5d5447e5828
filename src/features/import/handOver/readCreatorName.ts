import { fetchCurrentUserById, selectCurrentUserProfile } from '#/core/store/profileSlice';
import { store } from '#/core/store/store';

/** Photos may be shared before the app has loaded the profile of whoever is signed in. */
export async function readCreatorName(userId = ''): Promise<string> {
  const loaded = selectCurrentUserProfile(store.getState());
  if (loaded) return loaded.username ?? '';
  const { profile } = await store.dispatch(fetchCurrentUserById({ userId })).unwrap();
  if (!profile) throw new Error('No profile found');
  return profile.username ?? '';
}
