import { act, renderHook } from '@testing-library/react-native';

import type { Recipe } from '#/core/recipes/records';
import { startWithPeople } from '#/core/testPeople';
import { type SharingResult, shareText } from '#/platform/share';
import { RecipeContextProvider } from '../screen/RecipeContext';
import { useShareRecipe } from './useShareRecipe';

const signedIn = { uid: '' };
jest.mock('#/platform/share', () => ({ shareText: jest.fn() }));
jest.mock('#/features/import', () => ({}));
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

const visibilityOf = (id: string) => backend.services.store.get(`recipes/${id}`)?.fields.visibility;

test.each<[string, string, SharingResult, string, string]>([
  ['private', 'anna', 'shared', 'public', 'public'],
  ['private', 'anna', 'dismissed', 'public', 'private'],
  ['friends', 'anna', 'shared', 'friends', 'friends'],
  ['public', 'ben', 'dismissed', 'public', 'public'],
])('a %s recipe of %s, %s', async (visibility, owner, result, during, after) => {
  const uid = `${visibility}-${result}`;
  const owner_uid = owner === 'anna' ? signedIn.uid : owner;
  const fields = { name: 'Soup', visibility, owner_uid };
  backend.services.store.set(`recipes/${uid}`, fields);
  const seen: unknown[] = [];
  jest.mocked(shareText).mockImplementation(async ({ message }) => {
    seen.push(visibilityOf(uid), message.endsWith(`/s/recipes/${uid}`));
    return result;
  });

  const { result: hook } = renderHook(() => useShareRecipe({ uid, ...fields } as Recipe), {
    wrapper: RecipeContextProvider,
  });
  await act(() => hook.current());
  expect([...seen, visibilityOf(uid)]).toEqual([during, true, after]);
});
