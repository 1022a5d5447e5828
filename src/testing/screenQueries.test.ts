import { signInWithCustomToken } from 'firebase/auth';
import { callAuth, environmentSelectFirebase } from '#/core/backend/services';
import { fetchFriends, getFriendData } from '#/features/accounts/people/friends';
import { searchUsersForFriends } from '#/features/accounts/people/searchUsers';
import { searchCreators } from '#/features/accounts/users/searchCreators';
import {
  fetchUserFullMetrics,
  getUserStatistics,
  getUsersPaginated,
} from '#/features/accounts/users/userAdministration';
import { hasAlreadyReportedIssue } from '#/features/import/report/feedback';
import { fetchFriendsPlatesFeed } from '#/features/social/friendsPlates/friendsPlatesFeed';
import { startTestBackend, type TestBackend } from '../../backend/testing';

// The hosted store refuses a query without an index. Those of `core` are in `demoQueries.test.ts`.

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend({ demoData: true });
  environmentSelectFirebase();
  const token = backend.services.accounts.customToken('admin');
  await callAuth((auth) => signInWithCustomToken(auth, token));
});
afterAll(() => backend.close());

const dateFrom = new Date(0);

test.each<[string, () => Promise<unknown>]>([
  ['friends', () => fetchFriends('admin')],
  ['the numbers on a profile', () => getFriendData('admin')],
  ['people by name', () => searchUsersForFriends('admin', 'm')],
  ['friends’ plates', () => fetchFriendsPlatesFeed('admin')],
  ['a report of one’s own', () => hasAlreadyReportedIssue('tiramisu', 'admin', 'Other', 'other')],
  ['creators by name', () => searchCreators('name', 'pia')],
  ['new creators', () => searchCreators('recent')],
  ['featured creators', () => searchCreators('featured')],
  ['all users', () => getUsersPaginated()],
  ['users of a kind', () => getUsersPaginated(5, null, { role: 'user', status: 'active' })],
  ['new users of a kind', () => getUsersPaginated(5, null, { role: 'user', dateFrom })],
  ['new users of a status', () => getUsersPaginated(5, null, { status: 'active', dateFrom })],
  [
    'new users of both',
    () => getUsersPaginated(5, null, { role: 'user', status: 'active', dateFrom }),
  ],
  ['how many users there are', getUserStatistics],
  ['how a user fares', () => fetchUserFullMetrics('mia')],
])('the store has an index for %s', async (_, ask) => {
  // Some hide their failure.
  await ask().catch(() => {});
  expect([...backend.missingIndexes]).toEqual([]);
});
