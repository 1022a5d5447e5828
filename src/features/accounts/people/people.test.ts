/*
 * Exercises follows, friendships, usernames and referral codes against the test back end that
 * `withBackend` sets up. Tests create accounts, sign in as one of them and then call the app's own
 * functions, so who is signed in last decides on whose behalf a change is made. Live lists are
 * checked with `until`, since their reports arrive some time after the change. The test of
 * `joinLive` needs no account and settles its promises by hand.
 */
import { checkUsernameAvailability, updateUserName } from '#/core/profile/profileDocuments';
import { backend, signInAs, until, withBackend } from '#/testing/backend';
import {
  getUserReferralDataForOnboarding,
  getUserReferralStatsFromFirestore,
  submitReferralCode,
} from '../referrals/referralCodes';
import {
  fetchFollowingIds,
  followCreator,
  isFollowingCreator,
  unfollowCreator,
} from '../users/followedCreators';
import { type FollowList, subscribeUserFollowers, subscribeUserFollowing } from './followLists';
import { fetchFriends, friendFinder, getFriendData } from './friends';
import { followUser } from './graphChanges';
import { joinLive } from './joinLive';
import { checkRelationshipStatus } from './relationships';
import { searchUsersForFriends } from './searchUsers';

withBackend();

test('two who follow each other become friends, and the live list follows', async () => {
  const anna = backend.createAccount({ username: 'Anna' });
  const ben = backend.createAccount({ username: 'Ben' });
  const cara = backend.createAccount({ username: 'Cara' });
  // Ben follows first, so that Anna's follow further down completes the pair while her list is
  // live.
  await signInAs(ben.uid);
  expect(await followUser(anna.uid)).toMatchObject({ ok: true });

  await signInAs(anna.uid);
  let list: FollowList | undefined;
  const stop = subscribeUserFollowing(
    anna.uid,
    (next) => {
      list = next;
    },
    (error) => {
      throw error;
    },
  );
  // Waits for the first, empty report, so that both follows reach the list as changes and not as
  // its initial content.
  await until(() => list?.people.length === 0);
  await followUser(cara.uid);
  await followUser(ben.uid);
  // The follow and the friendship come from separate subscriptions, so there can be reports with
  // both people but no friend yet.
  await until(() => list?.people.some(({ isFriend }) => isFriend) && list.people.length === 2);
  stop();
  // Names come back in lower case: the account was created as 'Ben'.
  expect(
    Object.fromEntries(list?.people.map((user) => [user.username, user.isFriend]) ?? []),
  ).toEqual({
    ben: true,
    cara: false,
  });
  expect((await fetchFriends(anna.uid)).map(({ username }) => username)).toEqual(['ben']);
  expect(await getFriendData(ben.uid)).toMatchObject({ friendsCount: 1, recipeCount: 0 });
  // Cara never followed back, so this stays one-sided.
  expect(await checkRelationshipStatus(anna.uid, cara.uid)).toBe('following');

  const search = (text: string) => searchUsersForFriends(anna.uid, text);
  expect((await search(' @@BE')).users).toMatchObject([
    { uid: ben.uid, relationshipStatus: 'friends' },
  ]);
  // Anna is the one searching, and her own account isn't offered to her.
  expect(await search('anna')).toMatchObject({ users: [], hasMore: false });
  expect(await search('@')).toMatchObject({ users: [], lastDoc: null });
});

test('a follow that can’t even be sent fails like any other', async () => {
  const { uid } = backend.createAccount();
  const { user } = await signInAs(uid);
  // Fails while fetching the token, before there is any answer from the back end to refuse the
  // follow.
  const token = jest.spyOn(user, 'getIdToken').mockRejectedValue(new Error('No connection'));
  await expect(followUser('ben')).rejects.toThrow('No connection');
  token.mockRestore();
});

test('a slower answer to an older report is dropped', async () => {
  const answers: ((items: string[]) => void)[] = [];
  const shown: string[][] = [];
  // Each call of `complete` leaves its resolver in `answers`, so the test chooses the order in
  // which the reads finish.
  const join = joinLive(
    () => new Promise<string[]>((resolve) => answers.push(resolve)),
    (items) => shown.push(items),
    () => {},
  );
  const first = join.take(['a']);
  const second = join.take(['a', 'b']);
  // The second report is answered first and shown. When 'first' arrives, its number is 1 while the
  // newest is 2, so it is dropped.
  answers[1]?.(['second']);
  await second;
  answers[0]?.(['first']);
  await first;
  const late = join.take(['c']);
  // An empty report is delivered at once without calling `complete`. That is why the read for 'c'
  // is `answers[2]`, and why its late answer no longer counts.
  await join.take([]);
  answers[2]?.(['late']);
  await late;
  expect(shown).toEqual([['second'], []]);
});

test('no follow of a creator stays behind', async () => {
  const { uid } = backend.createAccount();
  await signInAs(uid);
  // Two follows at the same time must not leave two records, or the single unfollow below would
  // miss one.
  await Promise.all([followCreator(uid, 'chef'), followCreator(uid, 'chef')]);
  await followCreator(uid, 'baker');
  await unfollowCreator(uid, 'chef');
  expect(await isFollowingCreator(uid, 'chef')).toBe(false);
  expect(await fetchFollowingIds(uid)).toEqual(['baker']);
});

test('a username is taken whatever its capitals', async () => {
  const { uid } = backend.createAccount();
  await signInAs(uid);
  expect(await checkUsernameAvailability('SpicyCook')).toBe(true);
  // Saved as 'SpicyCook' and asked for as 'spicyCOOK', which must count as the same name.
  await updateUserName(uid, 'SpicyCook');
  expect(await checkUsernameAvailability('spicyCOOK')).toBe(false);
});

test('the app understands why the back end refuses a referral code', async () => {
  const codeOfNew = async (username: string) => {
    const { uid } = backend.createAccount({ username });
    await signInAs(uid);
    return { uid, code: (await getUserReferralStatsFromFirestore(uid))?.referral_code ?? '' };
  };
  const host = await codeOfNew('host');
  // The guest has to come last: `codeOfNew` signs in the account it creates, and the codes below
  // are submitted in the guest's name.
  const guest = await codeOfNew('guest');
  const outcomes: string[] = [];
  // One after the other, since the last outcome depends on the one before: the host's code is
  // applied once and then refused.
  for (const code of ['no', '000000', guest.code, host.code, host.code]) {
    const result = await submitReferralCode(code);
    outcomes.push(result.success ? 'applied' : result.errorCode);
  }
  expect(outcomes).toEqual([
    'INVALID_FORMAT',
    'CODE_NOT_FOUND',
    'SELF_REFERRAL',
    'applied',
    'ALREADY_USED',
  ]);
  expect(await getUserReferralDataForOnboarding(guest.uid)).toMatchObject({
    referred_by_username: 'host',
  });
});

test('a long list of followers is read as far as one scrolls, and none is missing', async () => {
  const { uid } = backend.createAccount();
  await signInAs(uid);
  const { store } = backend.services;
  // Padding makes the order of the ids that of the places; without it 'f10' would sort before
  // 'f9'.
  const idOf = (place: number) => `f${String(place).padStart(3, '0')}`;
  for (let place = 0; place < 90; place++) {
    const id = idOf(place);
    // Some are followers, some friends, and some both.
    if (place % 3 < 2) store.set(`users/${uid}/user_followers/${id}`, { follower_uid: id });
    // Of each three places the first is a follower, the second both and the third a friend, which
    // makes 60 followers, 60 friends and 90 people in all.
    if (place % 3 > 0) store.set(`users/${uid}/friends/${id}`, { status: 'accepted' });
    store.set(`public/${id}`, { username: id });
  }
  const lengths: number[] = [];
  let list: FollowList | undefined;
  const stop = subscribeUserFollowers(
    uid,
    (next) => {
      list = next;
      // Notes a length only when it changes, as several reports may come with the same one.
      if (next.people.length !== lengths.at(-1)) lengths.push(next.people.length);
      // Asks for more at each report, like somebody who keeps scrolling; `more` is missing once
      // the list is whole.
      next.more?.();
    },
    jest.fn(),
  );
  await until(() => list && !list.more && list.people.length === 90);
  stop();
  expect(list?.people.map(({ uid: id }) => id)).toEqual(
    Array.from({ length: 90 }, (_, i) => idOf(i)),
  );
  // The first 20 followers end at f028 and the first 20 friends at f029. Nothing past the nearer
  // end is shown yet, which leaves f000 to f028, 29 people.
  expect(lengths[0]).toBeLessThan(40);
  // The list must not shrink for a moment while a longer one replaces it.
  expect(lengths).toEqual(lengths.toSorted((a, b) => a - b));

  const find = friendFinder(uid);
  // f000 only follows and 'nobody' has no entry, so f001 is the one friend among them.
  expect((await find([idOf(0), idOf(1), 'nobody'])).map(({ username }) => username)).toEqual([
    idOf(1),
  ]);
});
