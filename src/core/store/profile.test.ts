/*
 * Tests the real store against mocked profile documents and a faked Firebase user: how a profile
 * is loaded, retried, updated and cleared. setUp signs ana in and starts the load, and fake timers
 * then carry the thunks through their pauses without real waiting. A test that needs a failure
 * queues it on the mocks before the thunk runs.
 */
import { FirebaseServices } from '#/core/backend/services';
import * as profileDocuments from '#/core/profile/profileDocuments';
import { signedInUserChanged } from './actions';
import { authStateChanged } from './authThunks';
import { setActiveSheet } from './bottomSheetSlice';
import { setError } from './errorModalSlice';
import { setActiveGroceryList } from './groceryListSlice';
import {
  fetchProfileByUserId,
  selectCurrentUserProfile,
  updateCurrentUserProfile,
  updateProfile,
} from './profileSlice';
import { setSpecialRoles } from './rolesSlice';
import { createStore } from './store';

/**
 * Both equal what the mocked fetchProfileByUserId builds from a uid, so loaded profiles can be
 * compared whole.
 */
const ana = { uid: 'ana', username: 'ana' };
const ben = { uid: 'ben', username: 'ben' };
/**
 * The code sets it apart from a plain Error: updateProfile tries again after this one only.
 */
const denied = Object.assign(new Error('No'), { code: 'permission-denied' });

const getIdToken = jest.fn(async () => 'token');
jest.mock('#/core/profile/profileDocuments', () => ({
  fetchProfileByUserId: jest.fn(async (uid: string) => ({ uid, username: uid })),
  checkProfileExists: jest.fn(async () => true),
  updateProfile: jest.fn(async () => {}),
}));
const documents = jest.mocked(profileDocuments);

/**
 * Changes only what FirebaseServices.auth returns and dispatches nothing, so a test decides for
 * itself when the store hears of the change.
 */
function signIn(uid: string | null) {
  const currentUser = uid && { uid, getIdToken };
  jest.spyOn(FirebaseServices, 'auth', 'get').mockReturnValue({ currentUser } as never);
}

async function setUp() {
  const store = createStore();
  signIn('ana');
  store.dispatch(authStateChanged({ uid: 'ana' }));
  // Zero milliseconds still lets the pending promises settle. With the default mocks ana's profile
  // is loaded when setUp returns; if the first check fails, the thunk is in its first pause.
  await jest.advanceTimersByTimeAsync(0);
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Sets the call counts to zero but keeps the default implementations; the count of getIdToken
  // calls below depends on it.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the profile of a new account is loaded once the back end has made it', async () => {
  documents.checkProfileExists.mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('Off'));
  const store = await setUp();
  // The first check says no and the second throws, each followed by 2000 ms. The third therefore
  // comes at 4000 ms, and one millisecond earlier there is still nothing.
  await jest.advanceTimersByTimeAsync(3999);
  expect(selectCurrentUserProfile(store.getState())).toBeNull();
  await jest.advanceTimersByTimeAsync(1);
  expect(selectCurrentUserProfile(store.getState())).toEqual(ana);
});

test('a profile that arrives after its owner has left is not shown', async () => {
  documents.checkProfileExists.mockResolvedValueOnce(false);
  const store = await setUp();
  signIn('ben');
  store.dispatch(authStateChanged({ uid: 'ben' }));
  // Longer than all ten checks would take. Ana's loop wakes after 2000 ms, finds ben signed in and
  // stops.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(selectCurrentUserProfile(store.getState())).toEqual(ben);
});

test('nothing of one person is left for the next', async () => {
  const store = await setUp();
  store.dispatch(setSpecialRoles(['dev']));
  store.dispatch(setActiveGroceryList({ uid: 'list' }));
  store.dispatch(
    setActiveSheet({ sheet: 'RECIPE_ACTIONS_MENU', props: { recipe: { uid: 'r1' } } }),
  );
  store.dispatch(setError({ visible: true, texts: { title: 'Recipe not found' } }));
  store.dispatch(signedInUserChanged(null));
  // Compares the whole state with that of a new store, so a leftover in any slice fails the test.
  expect(store.getState()).toEqual(createStore().getState());
});

// The third column counts token refreshes, one for each try. Two denials leave room for a third
// try that succeeds, three use them all up, and another error ends the update at once.
test.each([
  ['denied twice', [denied, denied], 3, 'succeeded', 'New'],
  ['denied three times', [denied, denied, denied], 3, 'failed', undefined],
  ['failed otherwise', [new Error('Offline')], 1, 'failed', undefined],
])('an update that is %s', async (_, failures, tries, status, name) => {
  const store = await setUp();
  for (const failure of failures) documents.updateProfile.mockRejectedValueOnce(failure);
  store.dispatch(updateProfile({ name: 'New' }));
  // The tries come at 0, 1000 and 2000 ms, so this just reaches the last one.
  await jest.advanceTimersByTimeAsync(2000);
  expect(getIdToken).toHaveBeenCalledTimes(tries);
  expect(store.getState().profileAPI.status).toBe(status);
  expect(selectCurrentUserProfile(store.getState())?.name).toBe(name);
});

test("the person's changes go into their own profile, whosever was read last", async () => {
  const store = await setUp();
  // Now currentUserData is ben's while currentUserId is still ana's, the case in which a change
  // could land in the wrong profile.
  await store.dispatch(fetchProfileByUserId({ userId: 'ben' }));
  store.dispatch(updateCurrentUserProfile({ profile: { bio: 'Cooks' } }));
  await store.dispatch(updateProfile({ name: 'Ana' }));
  expect(store.getState().profileAPI.profiles).toEqual({
    ana: { ...ana, bio: 'Cooks', name: 'Ana' },
    ben,
  });
});
