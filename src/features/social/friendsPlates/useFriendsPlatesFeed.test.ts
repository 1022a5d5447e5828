/*
 * Runs the feed hook against the test back end, from stored entries to the names it shows. `open`
 * signs in a new account, stores its entries and its friendship with ben, and only then renders
 * the hook, so that the first read finds them. It returns once the first load is over. Pages have
 * the default size of 20 entries, on which the counts in the cases depend.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { backend, signInAs, withBackend } from '#/testing/backend';

import { useFriendsPlatesFeed } from './useFriendsPlatesFeed';

// Every page goes through the back end.
withBackend();

function befriend(viewer: string, uid: string, username: string) {
  backend.services.store.set(`users/${viewer}/friends/${uid}`, { status: 'accepted' });
  backend.services.store.set(`public/${uid}`, { username });
}

const entriesOf = (friends: string) => friends.split(' ').map((uid) => ({ uid }));

/** The newest entry first; "ben*3" are three plates of Ben, "?" has no picture. */
function fillFeed(viewer: string, entries: string) {
  const owners = entries.split(' ').flatMap((entry) => {
    const [owner = '', count = '1'] = entry.split('*');
    return Array.from({ length: Number(count) }, () => owner);
  });
  // The place serves as id and as age: each entry is one minute older than the one before, so
  // reading by descending upload time gives back the order of the string.
  for (const [place, owner] of owners.entries()) {
    backend.services.store.set(`users/${viewer}/social_plates_feed/${place}`, {
      plate_id: `plate_${place}`,
      owner_uid: owner.replace('?', ''),
      media: owner.endsWith('?') ? null : { id: 'photo', type: 'photo', storage_path: 'a/b' },
      uploaded_at: new Date(2026, 0, 1, 0, -place).toISOString(),
      friend_username: `old ${owner}`,
    });
  }
}

async function open(entries: string, username = 'ben') {
  const { uid } = backend.createAccount();
  await signInAs(uid);
  fillFeed(uid, entries);
  befriend(uid, 'ben', username);
  const feed = renderHook((friends: string) => useFriendsPlatesFeed(uid, entriesOf(friends)), {
    initialProps: 'ben',
  });
  await waitFor(() => expect(feed.result.current.isInitialLoading).toBe(false));
  const shown = () => feed.result.current.feedItems.map((item) => item.friendUsername);
  return { uid, feed, shown };
}

// After 45 entries of carl the first two pages yield nobody, and the third holds ben at place 45.
// After 100, carl has used up the five pages of the first load, so ben at place 100 is not
// reached.
test.each([
  ['plates of former friends are passed over', 'carl*45 ben carl', ['ben']],
  ['as far as the hundredth', 'carl*100 ben', []],
  ['an entry without a picture has no card', 'ben? ben', ['ben']],
])('%s', async (_, entries, names) => {
  const { shown } = await open(entries);
  expect(shown()).toEqual(names);
});

test('a feed that is refused counts as empty, and nobody waits for it without end', async () => {
  // The feed asked for belongs to this account, while the next line signs in another one.
  const { uid } = backend.createAccount();
  await signInAs(backend.createAccount().uid);
  const feed = renderHook(() => useFriendsPlatesFeed(uid, entriesOf('ben')));
  await waitFor(() => expect(feed.result.current.isInitialLoading).toBe(false));
  expect(feed.result.current.feedItems).toEqual([]);
});

// The 24 entries make a page of 20 and one of 4, and the short one ends the feed.
test('pages follow each other, under today’s names, and a return brings what is new', async () => {
  const { uid, feed, shown } = await open('ben*24', 'benjamin');
  expect(shown()).toEqual(Array(20).fill('benjamin'));
  await act(() => feed.result.current.loadMore());
  expect(shown()).toHaveLength(24);
  expect(feed.result.current.hasMore).toBe(false);

  const { store } = backend.services;
  for (const { path } of store.query({ from: `users/${uid}/social_plates_feed` }))
    store.delete(path);
  await act(() => feed.result.current.refresh());
  expect(shown()).toEqual([]);
  expect(feed.result.current.isInitialLoading).toBe(false);

  fillFeed(uid, 'carl ben');
  // With no present username, ben appears under the name stored in the entry, 'old ben'.
  befriend(uid, 'ben', '');
  befriend(uid, 'carl', 'carl');
  // Another set of friends makes the first load count as outstanding again, in the very render
  // that brings it.
  await feed.rerender('ben carl');
  expect(feed.result.current.isInitialLoading).toBe(true);
  await waitFor(() => expect(shown()).toEqual(['carl', 'old ben']));
});
