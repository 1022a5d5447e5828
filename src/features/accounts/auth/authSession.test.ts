import { onIdTokenChanged, signOut } from 'firebase/auth';
import { disableNetwork } from 'firebase/firestore';
import { Platform } from 'react-native';
import { followPushChoice } from '#/analytics/marketing';
import { analyticsService, identifyUser, setAnalyticsImpersonationMode } from '#/analytics/track';
import { untilWritesAreSent } from '#/core/backend/documents';
import { subscribeToDocument } from '#/core/backend/live';
import { eraseDevice, keepsDocument } from '#/core/backend/offline';
import { FirebaseServices, handStoreTo } from '#/core/backend/services';
import { checkIfUserCompletedOnboarding } from '#/core/profile/profileDocuments';
import { fetchUserConfiguredSettings } from '#/core/settings/userSettings';
import { setSpecialRoles } from '#/core/store/rolesSlice';
import { store } from '#/core/store/store';
import { getLanguage, initializeLanguage } from '#/i18n';
import { getItem, setItem } from '#/platform/device/keyValue';
import { inSystemWindow } from '#/platform/screen/systemWindow';
import { pause } from '#/platform/screen/windowTurn';
import { backend, connectStore, signInAs, until, withBackend } from '#/testing/backend';
import { LAST_SIGNED_IN_STORAGE_KEY } from '../records/lastSignedIn';
import { PENDING_OS_PUSH_PREF_STORAGE_KEY } from '../records/osPushPreference';
import { AuthSession } from './authSession';

const mockSecrets = new Map<string, string>();
let mockUnwritable = '';
let mockReconnect = () => {};

jest.mock('#/platform/device/secureStore', () => ({
  getSecret: async (key: string) => mockSecrets.get(key) ?? null,
  setSecret: async (key: string, value: string) => {
    if (key === mockUnwritable) throw new Error('The secure store is full');
    mockSecrets.set(key, value);
  },
  deleteSecret: async (key: string) => void mockSecrets.delete(key),
}));
jest.mock('#/platform/device/reconnect', () => ({
  onReconnect: (handler: () => void) => {
    mockReconnect = handler;
    return () => {
      mockReconnect = () => {};
    };
  },
}));
jest.mock('#/core/profile/profileDocuments', () => {
  const real = jest.requireActual('#/core/profile/profileDocuments');
  return {
    ...real,
    checkIfUserCompletedOnboarding: jest.fn(real.checkIfUserCompletedOnboarding),
  };
});
jest.mock('#/analytics/marketing', () => ({
  ...jest.requireActual('#/analytics/marketing'),
  followPushChoice: jest.fn(),
}));
jest.mock('#/analytics/track', () => ({
  analyticsService: { login: jest.fn(), signup: jest.fn(), logout: jest.fn() },
  identifyUser: jest.fn(),
  recordUserFirstOpenIfNeeded: jest.fn(),
  setAnalyticsImpersonationMode: jest.fn(),
}));

let session: AuthSession;
let stop: () => void;

withBackend();

beforeEach(async () => {
  jest.clearAllMocks();
  await startApp();
});
afterEach(async () => {
  await session.operations.logout();
  await until(() => !session.getState().user);
  stop();
});

async function startApp() {
  session = new AuthSession();
  stop = session.start();
  await until(() => !session.getState().isAuthLoading);
}

async function signIn(account: Parameters<typeof backend.createAccount>[0] = {}) {
  const { uid, email } = backend.createAccount(account);
  await signInAs(uid);
  await until(() => session.getState().isAuthenticated);
  return { uid, email };
}

test('after two quick sign-ins the app shows the second person, and nothing of the first', async () => {
  const anna = backend.createAccount({ username: 'anna', onboarded: true });
  const ben = backend.createAccount({ username: 'ben' });
  const shown = new Set<string | undefined>();
  session.subscribe(() => {
    const { user, isAuthenticated } = session.getState();
    if (isAuthenticated) shown.add(user?.uid);
  });
  await signInAs(anna.uid);
  await signInAs(ben.uid);
  await until(() => session.getState().isAuthenticated);

  expect(shown).toEqual(new Set([ben.uid]));
  expect(session.getState().isOnboardingComplete).toBe(false);
  await until(() => store.getState().profileAPI.currentUserId === ben.uid);
  expect(Object.keys(store.getState().profileAPI.profiles)).toEqual([ben.uid]);
});

test('what is heard late of one person changes nothing for the next', async () => {
  let answer = (_isOnboarded: boolean) => {};
  const late = new Promise<boolean>((resolve) => {
    answer = resolve;
  });
  const ask = jest.mocked(checkIfUserCompletedOnboarding).mockReturnValueOnce(late);
  await signInAs(backend.createAccount().uid);
  await until(() => ask.mock.calls.length);
  const ben = await signIn();
  await until(() => store.getState().profileAPI.currentUserId === ben.uid);

  const changes = jest.fn();
  session.subscribe(changes);
  answer(true);
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(changes).not.toHaveBeenCalled();
  expect(session.getState()).toMatchObject({ user: { uid: ben.uid }, isOnboardingComplete: false });
});

test('signing out leaves nothing but the address to greet', async () => {
  const { uid, email } = await signIn({ claims: { adminRole: 'super_admin' } });
  await until(() => store.getState().profileAPI.currentUserId === uid);
  store.dispatch(setSpecialRoles(['dev']));
  expect(mockSecrets.size).toBe(1);

  // One service that fails must not keep the person signed in.
  jest.mocked(analyticsService.logout).mockRejectedValue(new Error('offline'));
  await session.operations.logout();
  await until(() => !session.getState().isAuthenticated);

  expect(FirebaseServices.auth.currentUser).toBeNull();
  expect(session.getState()).toMatchObject({ user: null, claims: null });
  const { profileAPI, roleAPI } = store.getState();
  expect(profileAPI).toMatchObject({ profiles: {}, currentUserId: null, currentUserData: null });
  expect(roleAPI.specialRoles).toEqual(['beta']);
  expect([...mockSecrets]).toEqual([]);
  expect(await getItem(LAST_SIGNED_IN_STORAGE_KEY)).toContain(email);
});

test('an account that is deleted on another phone is left at once on this one', async () => {
  const { uid } = await signIn({ onboarded: true });
  const stopListening = await new Promise<() => void>((resolve) => {
    const end = subscribeToDocument(
      `users/${uid}`,
      () => resolve(() => end()),
      () => {},
    );
  });
  backend.services.accounts.delete(uid);
  await until(() => !session.getState().isAuthenticated);
  stopListening();
});

test('on an iPhone a session that ends under the photo library goes once that has closed', async () => {
  await signIn();
  const phone = jest.replaceProperty(Platform, 'OS', 'ios');
  let pick: () => void = () => {};
  const library = inSystemWindow(() => new Promise<void>((resolve) => (pick = resolve)));
  await pause(200);
  const end = signOut(FirebaseServices.auth);
  await pause(200);
  expect(session.getState().user).not.toBeNull();
  pick();
  await Promise.all([library, end]);
  expect(session.getState().user).toBeNull();
  phone.restore();
});

test('the phone is brought to the choice that the account holds for push', async () => {
  const { uid } = backend.createAccount();
  const notifications = { push: false, email: true };
  backend.services.store.set(`users/${uid}/settings/user_configured`, { notifications });
  await signInAs(uid);
  await until(() => jest.mocked(followPushChoice).mock.calls.length);
  expect(followPushChoice).toHaveBeenCalledWith(false, uid);
});

test('a push answer from before the account waits through a restart, then goes to the settings', async () => {
  await setItem(PENDING_OS_PUSH_PREF_STORAGE_KEY, '{"push":true}');
  stop();
  await startApp();
  expect(await getItem(PENDING_OS_PUSH_PREF_STORAGE_KEY)).toBe('{"push":true}');

  const account = backend.createAccount();
  const path = `users/${account.uid}/settings/user_configured`;
  backend.services.store.set(path, { notifications: { push: false, email: true } });
  await signInAs(account.uid);
  await until(() => jest.mocked(followPushChoice).mock.calls.length);
  expect(followPushChoice).toHaveBeenCalledWith(true, account.uid);
  expect(await getItem(PENDING_OS_PUSH_PREF_STORAGE_KEY)).toBeNull();
  expect((await fetchUserConfiguredSettings(account.uid)).notifications).toEqual({
    push: true,
    email: true,
  });
});

test.each(['auth/user-disabled', 'auth/invalid-refresh-token'])(
  'a start without a connection signs nobody out, the word %s does',
  async (refusal) => {
    const { uid } = await signIn({ onboarded: true, claims: { adminRole: 'super_admin' } });
    stop();
    const { currentUser } = FirebaseServices.auth;
    if (!currentUser) throw new Error('Nobody is signed in');
    const failure = (code: string) => Object.assign(new Error(code), { code });
    const token = jest.spyOn(currentUser, 'getIdToken');
    token.mockRejectedValue(failure('auth/network-request-failed'));
    await startApp();
    const { user, claims, isAuthenticated } = session.getState();
    expect([isAuthenticated, user?.uid, claims?.adminRole]).toEqual([true, uid, 'super_admin']);

    token.mockRejectedValue(failure(refusal));
    mockReconnect();
    await until(() => !session.getState().isAuthenticated);
    token.mockRestore();
  },
);

describe('a super administrator', () => {
  const IA = 'impersonation_admin_restore_token';

  test('acts as somebody and comes back', async () => {
    const target = backend.createAccount({ username: 'Clara' });
    const admin = await signIn({ claims: { adminRole: 'super_admin' } });
    await until(() => jest.mocked(identifyUser).mock.calls.length === 1);
    // Whose doings would be reported, though another's are shown.
    const unmuted = new Set<unknown>();
    const stopListening = session.subscribe(() => {
      const isMuted = jest.mocked(setAnalyticsImpersonationMode).mock.lastCall?.[0];
      if (!isMuted) unmuted.add(session.getState().user?.uid);
    });
    // Whose rights are in use, and who is shown at that moment.
    const mixedUp: unknown[] = [];
    const stopComparing = onIdTokenChanged(FirebaseServices.auth, (rights) => {
      const shown = session.getState().user;
      if (shown && shown.uid !== rights?.uid) mixedUp.push([rights?.uid, shown.uid]);
    });

    expect(await session.operations.startImpersonation('clara', 'a question')).toEqual({
      success: true,
    });
    await until(() => session.getState().claims?.is_impersonation);
    expect(session.getState().user?.uid).toBe(target.uid);
    expect(mockSecrets.has(IA)).toBe(true);
    expect(keepsDocument(`users/${target.uid}`)).toBe(false);

    expect(await session.operations.endImpersonation()).toBe(true);
    await until(() => session.getState().claims?.adminRole === 'super_admin');
    expect(session.getState().user?.uid).toBe(admin.uid);
    expect(keepsDocument(`users/${admin.uid}`)).toBe(true);
    expect(mockSecrets.has(IA)).toBe(false);
    const identified = jest.mocked(identifyUser).mock.calls.map(([uid]) => uid);
    expect(identified).not.toContain(target.uid);
    expect(unmuted).not.toContain(target.uid);
    expect(analyticsService.login).not.toHaveBeenCalled();
    stopListening();
    stopComparing();
    expect(mixedUp).toEqual([]);
  });

  test('stays who they are, without leftovers, when the start fails', async () => {
    const target = backend.createAccount();
    const { uid } = await signIn({ claims: { adminRole: 'super_admin' } });
    mockUnwritable = 'impersonation_session_id';
    expect(await session.operations.startImpersonation(target.email)).toEqual({
      success: false,
      error: 'The secure store is full',
    });
    mockUnwritable = '';
    expect(session.getState().user?.uid).toBe(uid);
    expect(mockSecrets.has(IA)).toBe(false);
  });

  test('can try again when the way back fails', async () => {
    const target = backend.createAccount();
    const { uid } = await signIn({ claims: { adminRole: 'super_admin' } });
    await session.operations.startImpersonation(target.uid);
    await until(() => session.getState().claims?.is_impersonation);
    const { auth } = FirebaseServices;
    const { apiHost } = auth.config;
    auth.config.apiHost = 'nowhere.invalid';
    expect(await session.operations.endImpersonation()).toBe(false);
    auth.config.apiHost = apiHost;
    expect(await session.operations.endImpersonation()).toBe(true);
    await until(() => session.getState().user?.uid === uid);
  });

  test('leaves no way back, and no trace of the other, when signing out inside the session', async () => {
    const target = backend.createAccount();
    const { email } = await signIn({ claims: { adminRole: 'super_admin' } });
    await session.operations.startImpersonation(target.uid);
    await until(() => session.getState().claims?.is_impersonation);
    await session.operations.logout();
    expect(FirebaseServices.auth.currentUser).toBeNull();
    expect([...mockSecrets]).toEqual([]);
    expect(await getItem(LAST_SIGNED_IN_STORAGE_KEY)).toContain(email);
    const [last] = backend.services.store.query({
      from: 'impersonation_sessions',
      where: [['target_uid', '==', target.uid]],
    });
    expect(last?.fields.ended_at).toBeInstanceOf(Date);
  });
});

test('a start without a connection leaves the language of the account alone', async () => {
  const { uid } = await signIn({ onboarded: true });
  stop();
  await eraseDevice();
  await setItem('USER_SELECTED_APP_LANGUAGE', 'de');
  const path = `users/${uid}/settings/user_configured`;
  backend.services.store.set(path, { language: 'fr' });
  // Nothing is in memory, as after a start.
  handStoreTo('nobody');
  handStoreTo(uid);
  await disableNetwork(FirebaseServices.firestore);
  await startApp();
  expect([session.getState().user?.uid, getLanguage()]).toEqual([uid, 'de']);
  await connectStore();
  await untilWritesAreSent();
  expect(backend.services.store.get(path)?.fields.language).toBe('fr');
});

test('what another phone has chosen meanwhile outlives the language that this one hands the account', async () => {
  await setItem('USER_SELECTED_APP_LANGUAGE', 'de');
  const { uid } = await signIn({ onboarded: true });
  const path = `users/${uid}/settings/user_configured`;
  await until(() => backend.services.store.get(path)?.fields.language === 'de');
  backend.services.store.set(path, {});
  await disableNetwork(FirebaseServices.firestore);
  await initializeLanguage(uid, { uid });
  backend.services.store.set(path, { language: 'fr' });
  await connectStore();
  await untilWritesAreSent();
  expect(backend.services.store.get(path)?.fields.language).toBe('fr');
});

test.each([
  ['whoever is new stays on the first-run pages', true],
  ['anybody else goes home, until the account says otherwise', false],
])('without a connection during the sign-in, %s', async (_, isNew) => {
  const { uid } = backend.createAccount({ onboarded: false });
  await disableNetwork(FirebaseServices.firestore);
  const code = backend.services.accounts.customToken(uid);
  await session.operations.signInWithCustomToken(code, isNew);
  await until(() => session.getState().isAuthenticated);
  expect(session.getState().isOnboardingComplete).toBe(!isNew);
  await connectStore();
  mockReconnect();
  await until(() => !session.getState().isOnboardingComplete);
});

test('only a super administrator may act as another', async () => {
  await signIn({ claims: { adminRole: 'team' } });
  const refusal = await session.operations.startImpersonation('anybody');
  expect(refusal).toMatchObject({ success: false, error: expect.stringContaining('super admin') });
});
