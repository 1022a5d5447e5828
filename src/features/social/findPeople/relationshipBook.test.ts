/*
 * Tests what a book of relationship statuses shows when answers come late, cross each other or
 * fail. Reads and changes are held back, and each test answers or refuses them by index in the
 * order it needs.
 */
import { showTryLaterModal } from '#/core/errorModal';
import { followUser, readRelationshipStatuses, unfollowUser } from '#/features/accounts';
import { heldAnswers } from '#/testing/answers';

import { relationshipBook } from './relationshipBook';

jest.mock('#/core/errorModal');
jest.mock('#/features/accounts', () => ({
  RelationshipStatus: { NOT_FRIENDS: 'not_friends' },
  // Passes the mutation straight through, so a refusal reaches the book unchanged.
  runFriendMutation: (mutation: () => unknown) => mutation(),
  followUser: jest.fn(),
  unfollowUser: jest.fn(),
  readRelationshipStatuses: jest.fn(),
}));

type Answer = Awaited<ReturnType<typeof readRelationshipStatuses>>;

/**
 * Follows and unfollows share one list of held changes and are numbered together; reads are
 * numbered apart.
 */
function open() {
  const reads = heldAnswers<Answer>();
  const changes = heldAnswers<Awaited<ReturnType<typeof followUser>>>();
  jest.mocked(readRelationshipStatuses).mockImplementation(reads.ask);
  jest.mocked(followUser).mockImplementation(changes.ask);
  jest.mocked(unfollowUser).mockImplementation(changes.ask);
  const book = relationshipBook('anna');
  const asked = () => reads.ask.mock.calls.map(([, uids]) => String(uids));
  return { ...book, reads, changes, asked, shown: () => book.book.get().statuses };
}

const done = { ok: true, code: 200 } as Awaited<ReturnType<typeof followUser>>;

test('only of strangers it is read what they are', async () => {
  const { meet, reads, asked, shown } = open();
  // Ben brings his status along, so only the other two are read. The second call comes before the
  // answer, and the open question about carl keeps him from being asked about again.
  meet([{ uid: 'ben', relationshipStatus: 'friends' }, { uid: 'carl' }, { uid: 'dora' }]);
  meet([{ uid: 'carl' }, { uid: 'ben' }]);
  await reads.answer(0, { carl: 'following', dora: 'not_friends' });
  meet([{ uid: 'dora' }]);
  expect(asked()).toEqual(['carl,dora']);
  expect(shown()).toEqual({ ben: 'friends', carl: 'following', dora: 'not_friends' });
});

test('an answer from before a follow doesn’t undo it', async () => {
  const { refresh, follow, reads, changes, shown } = open();
  void refresh([{ uid: 'ben' }, { uid: 'carl' }]);
  // This makes ben 'loading' and outdates the open read for him, though not for carl. The second
  // follow finds him loading and does nothing, hence the single call at the end.
  void follow('ben');
  void follow('ben');
  await reads.answer(0, { ben: 'not_friends', carl: 'friends' });
  expect(shown()).toEqual({ ben: 'loading', carl: 'friends' });
  // Sends no read, as ben is still loading, so the read after the change is number 1.
  await refresh([{ uid: 'ben' }]);
  await changes.answer(0, done);
  await reads.answer(1, { ben: 'following' });
  expect(shown().ben).toBe('following');
  expect(changes.ask).toHaveBeenCalledTimes(1);
});

test('a refusal is told and shows what is true, and a lost connection what was', async () => {
  const { meet, unfollow, reads, changes, shown } = open();
  meet([{ uid: 'ben', relationshipStatus: 'friends' }]);
  void unfollow('ben');
  await changes.refuse(0);
  expect(showTryLaterModal).toHaveBeenCalledTimes(1);
  // A read follows even a refused change, and its 'following' replaces the 'friends' from before.
  await reads.answer(0, { ben: 'following' });
  expect(shown().ben).toBe('following');
  void unfollow('ben');
  await changes.refuse(1);
  // Now the read fails too, so the status from before the change comes back.
  await reads.refuse(1);
  expect(shown().ben).toBe('following');
});
