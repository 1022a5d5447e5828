/*
 * Runs the share hook against a test backend with a mocked share sheet. The table compares the
 * stored visibility while the sheet is open with the one left afterwards; the last test covers a
 * recipe that cannot be made public.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { Recipe } from '#/core/recipes/records';
import { store } from '#/core/store/store';
import { type SharingResult, shareText } from '#/platform/device/share';
import { startWithPeople } from '#/testing/people';
import { RecipeContextProvider } from '../screen/RecipeContext';
import { useShareRecipe } from './useShareRecipe';

/**
 * The useAuth mock hands out this very object, so beforeAll can fill in the uid after the mocks
 * are set up.
 */
const signedIn = { uid: '' };
jest.mock('#/platform/device/share', () => ({ shareText: jest.fn() }));
jest.mock('#/features/import', () => ({}));
// Loads just the real service that builds the link, not the rest of the folders feature.
jest.mock('#/features/folders', () =>
  jest.requireActual('#/features/folders/menus/RecipeActionsService'),
);
jest.mock('#/features/accounts', () => ({
  useAuth: () => ({ user: signedIn }),
  usePreferences: () => ({ userPreferences: {} }),
  incrementUserRecipeShareCount: jest.fn(),
}));

let backend: Awaited<ReturnType<typeof startWithPeople>>['backend'];

beforeAll(async () => {
  const people = await startWithPeople('anna');
  ({ backend } = people);
  signedIn.uid = people.uidOf('anna');
  await people.signIn('anna');
});
afterAll(() => backend.close());

/**
 * Reads the backend's store directly, so what counts is what was written and not what the screen
 * shows.
 */
const visibilityOf = (id: string) => backend.services.store.get(`recipes/${id}`)?.fields.visibility;

/**
 * Each call renders the hook anew, so the time of the last press starts at 0 and one case cannot
 * lock out the next.
 */
async function share(recipe: Recipe) {
  const { result } = renderHook(() => useShareRecipe(recipe), { wrapper: RecipeContextProvider });
  await act(() => result.current());
}

// On show as | stored as | owner | the share sheet's answer | while the sheet is open | afterwards
test.each<[string, string, string, SharingResult, string, string]>([
  ['private', 'private', 'anna', 'shared', 'public', 'public'],
  ['private', 'private', 'anna', 'dismissed', 'public', 'private'],
  ['private', 'public', 'anna', 'dismissed', 'public', 'public'],
  ['friends', 'friends', 'anna', 'shared', 'friends', 'friends'],
  ['public', 'public', 'ben', 'dismissed', 'public', 'public'],
])('shown as %s, stored as %s, of %s, %s', async (shown, stored, owner, result, during, after) => {
  // Shown, stored and result together differ in each row, so every case has a document of its own.
  const uid = `${shown}-${stored}-${result}`;
  // Only "anna" becomes the signed-in uid; "ben" merely has to be someone else.
  const fields = { name: 'Soup', owner_uid: owner === 'anna' ? signedIn.uid : owner };
  backend.services.store.set(`recipes/${uid}`, { ...fields, visibility: stored });
  const seen: unknown[] = [];
  jest.mocked(shareText).mockImplementation(async ({ message }) => {
    // Noted inside the mock, which is the moment when the sheet would be open.
    seen.push(visibilityOf(uid), message.endsWith(`/s/recipes/${uid}`));
    return result;
  });

  // The recipe on show may differ from the stored one, as in the third row, where an outdated
  // "private" must not make a public recipe private.
  await share({ uid, ...fields, visibility: shown } as Recipe);
  expect([...seen, visibilityOf(uid)]).toEqual([during, true, after]);
});

test('a recipe that cannot be made public is not shared, and the person is told', async () => {
  // The calls from the table above would otherwise still be counted.
  jest.mocked(shareText).mockClear();
  // Nothing is stored under this uid, so making it public fails before the sheet opens.
  await share({ uid: 'deleted', owner_uid: signedIn.uid, visibility: 'private' });
  expect(shareText).not.toHaveBeenCalled();
  expect(store.getState().error.visible).toBe(true);
});
