/*
 * Runs the account administration functions against the test back end and checks both what they
 * return and what ends up stored. Before each test a fresh ordinary account is made and a
 * super_admin is signed in, so a test acts as administrator unless it signs in again. The ordinary
 * account's uid is shared through one variable that is set anew each time.
 */
import { backend, signInAs, withBackend } from '#/testing/backend';
import { getUserConsent, getUserConsentHistory, withdrawUserConsent } from './consentDocuments';
import {
  addUserRole,
  getUserRoles,
  grantTeamRole,
  removeUserRole,
  setUserDemoMode,
} from './roleDocuments';
import {
  clearUserCircuitBreaker,
  deleteUser,
  getUserCircuitBreakerState,
  getUsersPaginated,
  updateUserTasteProfileAdmin,
} from './userAdministration';
import { fetchUser } from './userRecords';

let uid: string;

withBackend();
beforeEach(async () => {
  ({ uid } = backend.createAccount());
  await signInAs(backend.createAccount({ claims: { adminRole: 'super_admin' } }).uid);
});

test('the back office is closed to ordinary people, also for their own account', async () => {
  // This replaces the administrator's session from beforeEach, so the calls below are made by the
  // very person they concern.
  await signInAs(uid);
  const results = await Promise.all([
    grantTeamRole(uid, uid),
    addUserRole(uid, 'beta', uid),
    deleteUser(uid, uid),
    updateUserTasteProfileAdmin(uid, { version: 9 }),
  ]);
  // Refused writes come back as results with success false, while getUsersPaginated throws, so the
  // two are checked in different ways.
  expect(results.map(({ success }) => success)).toEqual([false, false, false, false]);
  await expect(getUsersPaginated()).rejects.toMatchObject({ code: 'permission-denied' });
});

test('roles change one by one and reach the claims', async () => {
  // The role beta is added twice on purpose: the single removal further down must leave no second
  // copy behind.
  for (const role of ['beta', 'creator', 'beta']) await addUserRole(uid, role, 'boss');
  await grantTeamRole(uid, 'boss');
  await setUserDemoMode(uid, true, 'boss');
  await removeUserRole(uid, 'beta', 'boss');
  expect(await getUserRoles(uid)).toEqual(['creator']);
  expect(backend.services.accounts.get(uid)?.claims).toEqual({ adminRole: 'team', demoMode: true });
});

test('users come page by page, each once', async () => {
  const listed: string[] = [];
  // beforeEach has made two accounts, so a page of two is full at once and the loop below runs at
  // least once.
  let page = await getUsersPaginated(2);
  listed.push(...page.users.map((user) => user.uid));
  while (page.hasMore) {
    page = await getUsersPaginated(2, page.lastDoc);
    listed.push(...page.users.map((user) => user.uid));
  }
  // Both sides are sorted because the order of the pages is not the point here. A person listed
  // twice or left out would still make the lists differ.
  expect(listed.sort()).toEqual(
    backend.services.accounts
      .list()
      .map((user) => user.uid)
      .sort(),
  );
});

test('a taste profile goes to the latest one, the history and the summary', async () => {
  // The offset brings a plus sign into the time, so the id of the history document has to replace
  // that as well as the colons and the dot.
  const generatedAt = '2026-05-01T10:00:00.000+02:00';
  await updateUserTasteProfileAdmin(uid, { version: 3, generatedAt, meta: { total_saves: 7 } });
  expect(await fetchUser(uid)).toMatchObject({
    tasteProfile: { version: 3, display: {} },
    tasteProfileSummary: { total_saves: 7, confidence: 'forming', generatedAt },
  });
  const history = `users/${uid}/taste_profile/v3_2026-05-01T10-00-00-000-02-00`;
  expect(backend.services.store.get(history)?.fields.version).toBe(3);
});

test('ten failures within a day open the circuit breaker, until they are cleared', async () => {
  const fail = (hoursAgo: number) =>
    backend.services.store.add('processing_queue', {
      user_id: uid,
      status: 'failed',
      created_at: new Date(Date.now() - hoursAgo * 3_600_000),
    });
  // The failure from 25 hours ago lies outside the day, so nine of these ten count. The one added
  // afterwards, at 0 hours, is the tenth and opens the breaker.
  for (const hoursAgo of [25, 23, 8, 7, 6, 5, 4, 3, 2, 1]) fail(hoursAgo);
  expect(await getUserCircuitBreakerState(uid)).toMatchObject({ failureCount: 9, isOpen: false });
  fail(0);
  expect(await getUserCircuitBreakerState(uid)).toMatchObject({ isOpen: true });
  expect(await clearUserCircuitBreaker(uid, 'boss')).toEqual({ success: true, clearedCount: 10 });
  // The cleared entries no longer have the status failed, so the same query finds none of them.
  expect(await getUserCircuitBreakerState(uid)).toMatchObject({ failureCount: 0 });
});

test('a withdrawn consent is the current one and has its line in the history', async () => {
  // Consent is withdrawn by the person, so the administrator's session is replaced first.
  await signInAs(uid);
  await withdrawUserConsent(uid);
  expect((await getUserConsent(uid))?.preferences).toMatchObject({
    necessary: true,
    analytics: false,
  });
  expect(await getUserConsentHistory(uid)).toHaveLength(2);
});
