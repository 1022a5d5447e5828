import { waitForPendingWrites } from 'firebase/firestore';

import { isConnectionFailure } from '#/core/backend/errors';
import { reachServer } from '#/core/backend/reachServer';
import { FirebaseServices } from '#/core/backend/services';
import { createNewCreator, updateCreator } from '#/core/creators/creators';
import { syncCreatorRecipes } from '#/core/creators/sync';
import { createFolder } from '#/core/folders/folders';
import { AddToKitchen, uploadRecipeUserPlatePhoto } from '#/core/recipes/kitchen';
import { submitRecipe } from '#/core/recipes/writing';
import { deleteReview, reportReview } from '#/core/reviews/writing';
import {
  deleteNotification,
  followCreator,
  markNotificationAsRead,
  saveUserPreferences,
  syncOsPushPreferenceFromOs,
  unfollowCreator,
} from '#/features/accounts';
import { addFeedback } from '#/features/import/report/feedback';
import { startWithPeople } from '#/testing/people';

jest.mock('#/platform/services/googleSignIn', () => ({}));
jest.mock('#/analytics/marketing', () => ({
  ...jest.requireActual('#/analytics/marketing'),
  getPushPermissionStatus: async () => 'granted',
}));

/** What buttons wait for. Each would be kept by the document store, and sent when it is connected. */
const writes: Record<string, (uid: string) => Promise<unknown>> = {
  'a new folder': (uid) => createFolder(uid, { name: 'Soups' }),
  'a saved recipe': (uid) => AddToKitchen(uid, 'stew', 'Stew'),
  'a written recipe': () => submitRecipe({ title: 'Pie', instructions: [], ingredients: [] }),
  'a photo of a dish': (userId) =>
    uploadRecipeUserPlatePhoto({ userId, recipeId: 'stew', media: { local_uri: 'file:///a.jpg' } }),
  'missing content': () => addFeedback({ reason: 'a', detail: 'b', feedback_type: 'general' }),
  'a reported review': (uid) => reportReview('praise', uid, 'spam'),
  'a deleted review': () => deleteReview('praise'),
  'a follow': (uid) => followCreator(uid, 'new-page'),
  'an end of following': (uid) => unfollowCreator(uid, 'page'),
  'a deleted card': (uid) => deleteNotification(uid, 'card'),
  'a new page': (uid) => createNewCreator(uid),
  'a page’s new words': () => updateCreator('page', { biography: 'Baker' }),
};

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  await signIn('anna');
});
afterAll(() => backend.close());

test('what fails without a connection does not happen later', async () => {
  const { store } = backend.services;
  const uid = uidOf('anna');
  const social_links = [{ platform: 'tiktok', link: 'https://tiktok.com/@anna' }];
  const standing = {
    'recipes/stew': { name: 'Stew', owner_uid: uid, visibility: 'public' },
    'reviews/praise': { user_id: uid, recipe_id: 'stew', stars: 5, deleted_at: null },
    [`users/${uid}/notifications/card`]: { type: 'add_friend', message: 'Hi', read: true },
    [`users/${uid}/following/entry`]: { creator_id: 'page' },
    'creators/page': { user_id: uid, name: 'Anna', status: 'active', social_links },
  };
  for (const [path, fields] of Object.entries(standing)) store.set(path, fields);
  await reachServer();
  const changed: string[] = [];
  const stop = store.onChange('{collection}/{rest=**}', ({ path }) => void changed.push(path));

  await backend.line.cut();
  // This one never rejects: its answer says that it failed.
  const importOfPage = syncCreatorRecipes('page');
  const errors = await Promise.all(
    Object.entries(writes).map(async ([name, write]) => {
      const error = await write(uid).catch((thrown) => thrown);
      return [name, isConnectionFailure(error)];
    }),
  );
  expect(Object.fromEntries(errors)).toEqual(
    Object.fromEntries(Object.keys(writes).map((name) => [name, true])),
  );
  expect(await importOfPage).toMatchObject({ success: false });
  backend.line.mend();
  // The first tries may take connections that died meanwhile.
  while (await reachServer().catch(() => true));
  await waitForPendingWrites(FirebaseServices.firestore);
  expect(changed).toEqual([]);
  stop();
});

test('what nobody would be told of arrives with the next connection', async () => {
  const { store } = backend.services;
  const uid = uidOf('anna');
  const card = `users/${uid}/notifications/card`;
  store.set(card, { type: 'add_friend', message: 'Hi', read: false });
  await reachServer();
  const changed = new Set<string>();
  store.onChange('users/{uid}/{rest=**}', ({ path }) => void changed.add(path));

  await backend.line.cut();
  void markNotificationAsRead(uid, 'card');
  void saveUserPreferences({ userUid: uid, userPreferences: { goals: [] } });
  void syncOsPushPreferenceFromOs(uid);
  await expect(reachServer()).rejects.toMatchObject({ code: 'unavailable' });
  backend.line.mend();
  while (await reachServer().catch(() => true));
  await waitForPendingWrites(FirebaseServices.firestore);
  expect([...changed].sort()).toEqual([
    card,
    `users/${uid}/profile/preferences`,
    `users/${uid}/settings/user_configured`,
  ]);
});
