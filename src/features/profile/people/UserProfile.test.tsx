/*
 * Renders the whole visited profile with the real store, while navigation, accounts and the
 * reading of data are mocked. The tests cover two moments when old data could show wrongly: when
 * the same screen moves on to another person, and when a friendship ends while the profile is
 * open.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fetchAllFolders } from '#/core/folders/folders';
import { fetchUserKitchenRecipesPaginated, type KitchenPage } from '#/core/recipes/kitchen';
import type { KitchenRecipe } from '#/core/recipes/records';
import { store } from '#/core/store/store';
import {
  checkRelationshipStatus,
  getFriendData,
  getUserPublicData,
  unfollowUser,
} from '#/features/accounts';

import { heldAnswers } from '#/testing/answers';

import { UserProfile } from './UserProfile';

/**
 * Read by the mocked useRoute at each render. Jest lifts jest.mock above the other code and lets
 * its factory use outer variables only if their names start with "mock".
 */
let mockUserId = '';
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn(), goBack: jest.fn() }),
  useIsFocused: () => true,
  useRoute: () => ({ params: { userId: mockUserId } }),
}));
jest.mock('#/features/accounts', () => ({
  ...jest.requireActual('#/features/accounts'),
  useAuth: () => ({ user: { uid: 'me' } }),
  checkRelationshipStatus: jest.fn(),
  getFriendData: jest.fn(),
  getUserPublicData: jest.fn(),
  unfollowUser: jest.fn(),
}));
jest.mock('#/core/plates/plates', () => ({
  ...jest.requireActual('#/core/plates/plates'),
  fetchUserPlateCount: jest.fn(async () => 0),
  fetchUserPlates: jest.fn(async () => ({ docs: [] })),
  subscribeToUserPlatesPreview: jest.fn(() => () => {}),
}));
jest.mock('#/core/reviews/reading', () => ({ fetchUserReviewCount: jest.fn(async () => 0) }));
// Only the single live document is replaced, so the taste profile stays empty and the rest of the
// module works as usual.
jest.mock('#/core/backend/live', () => ({
  ...jest.requireActual('#/core/backend/live'),
  useLiveDocument: () => ({ data: null, isLoading: false }),
}));
jest.mock('#/core/folders/folders', () => ({ fetchAllFolders: jest.fn(async () => []) }));
jest.mock('#/core/recipes/kitchen', () => ({
  ...jest.requireActual('#/core/recipes/kitchen'),
  fetchUserKitchenRecipesPaginated: jest.fn(),
}));

/**
 * Sets the route's person before the element is rendered, so rerendering with another id acts like
 * the same screen getting new params.
 */
function profileOf(userId: string) {
  mockUserId = userId;
  return (
    <Provider store={store}>
      <UserProfile />
    </Provider>
  );
}
/**
 * An empty async act lets answers that are ready arrive and their state updates finish.
 */
const settled = () => act(async () => {});
const openRecipes = () => fireEvent.press(screen.getByRole('tab', { name: 'Recipes' }));

/**
 * One page with nothing after it; the person's name in the recipe tells whose kitchen is on
 * screen.
 */
const kitchenOf = (userId: string): KitchenPage => ({
  recipes: [{ uid: 'r', kitchenEntryUid: 'r', name: `Soup of ${userId}` } as KitchenRecipe],
  cursor: null,
  isMoreRecipes: false,
});

// Friends see even a private profile, so each test starts unlocked. It is set anew each time
// because the second test changes the relationship.
beforeEach(() => {
  jest.mocked(checkRelationshipStatus).mockResolvedValue('friends');
  jest.mocked(getFriendData).mockImplementation(async (uid) => ({
    userData: { uid, username: uid, profile_visibility: 'private' },
    friendsCount: 1,
    recipeCount: 1,
    shareCount: 0,
  }));
});

test('what arrives late for one person never shows under the next', async () => {
  // Holds back each kitchen answer until the test gives it, by the order of asking: 0 is for anna,
  // 1 for ben.
  const kitchens = heldAnswers<KitchenPage>();
  jest.mocked(fetchUserKitchenRecipesPaginated).mockImplementation(kitchens.ask);

  const { rerender } = render(profileOf('anna'));
  await settled();
  openRecipes();
  rerender(profileOf('ben'));
  // Checked before anything settles, so anna has to be gone in the very first render for ben.
  expect(screen.queryByText('anna')).toBeNull();
  await settled();
  openRecipes();
  // Anna's kitchen arrives only now, with ben's recipes tab already open and still waiting.
  await kitchens.answer(0, kitchenOf('anna'));
  expect(screen.getByText('ben')).toBeTruthy();
  expect(screen.queryByText('Soup of anna')).toBeNull();
  await kitchens.answer(1, kitchenOf('ben'));
  expect(screen.getByText('Soup of ben')).toBeTruthy();

  // Nor does what had arrived already.
  rerender(profileOf('cara'));
  // Checked twice: right after the switch, and again once cara's recipes tab is open.
  expect(screen.queryByText('Soup of ben')).toBeNull();
  await settled();
  openRecipes();
  expect(screen.queryByText('Soup of ben')).toBeNull();
});

test('whoever ends a friendship is locked out at once, also when the connection fails then', async () => {
  jest.mocked(unfollowUser).mockResolvedValue({ ok: true } as never);
  render(profileOf('anna'));
  await settled();
  // Shows that the folders were read while the friendship still stood.
  expect(fetchAllFolders).toHaveBeenCalledWith('anna');

  // Changed only after the first load, so the failure hits what is read after unfollowing.
  jest.mocked(checkRelationshipStatus).mockResolvedValue('not_friends');
  jest.mocked(getUserPublicData).mockRejectedValue(new Error('offline'));
  fireEvent.press(screen.getByRole('button', { name: 'Friends' }));
  fireEvent.press(screen.getByRole('button', { name: 'Yes, unfollow' }));
  await settled();
  expect(screen.getByText('This account is private')).toBeTruthy();
  // With the lock the tabs go too, not just their content.
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Follow' })).toBeNull();
});
