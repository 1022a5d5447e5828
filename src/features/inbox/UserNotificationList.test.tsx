/*
 * Runs the whole inbox screen against a test backend, with only the sign-in, the navigation and
 * the focus mocked. Each test calls open, which picks the person, stores their notifications,
 * signs in and waits for the first row. After that the tests compare two sides: what the list
 * holds and what the store holds.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { eventBus } from '#/app/events';
import { navigate } from '#/app/navigationRef';
import { startWithPeople } from '#/testing/people';
import { chooseOnPhones } from '#/testing/screenReader';
import type { Fields } from '../../../backend/types';

import { UserNotificationList } from './UserNotificationList';

/**
 * The mocked useAuth hands out this one object, and open writes the uid into it before it renders.
 */
const signedIn = { uid: '' };
jest.mock('#/features/accounts', () => ({
  ...jest.requireActual('#/features/accounts/people/notifications'),
  useAuth: () => ({ user: signedIn }),
}));
jest.mock('#/app/navigationRef', () => ({
  navigate: jest.fn(),
  // viewNotification compares this with the inbox's route after its look-up; with another name it
  // would return without opening or telling anything.
  getCurrentRouteName: () => 'UserNotificationList',
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // useMarkAsRead starts its timer only on a focused screen.
  useIsFocused: () => true,
  useNavigation: () => ({}),
}));

/**
 * One backend serves all tests and nothing here empties it in between. Anna's inbox may still hold
 * n1 to n4 of the first test when the second one opens it, so that test asks only about n0.
 */
let people: Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben' | 'carl'>>>;
beforeAll(async () => {
  people = await startWithPeople('anna', 'ben', 'carl');
});
afterAll(() => people.backend.close());

const inbox = () => `users/${signedIn.uid}/notifications`;
const stored = () => people.backend.services.store.query({ from: inbox() });

/** The first is the newest; each has its place as id and message. */
async function open(name: 'anna' | 'ben' | 'carl', notifications: Fields[]) {
  const { store } = people.backend.services;
  signedIn.uid = people.uidOf(name);
  // A welcome record would add to the counts that the last test checks.
  store.delete(`${inbox()}/welcome`);
  for (const [i, fields] of notifications.entries()) {
    // Day 100 of January rolls over into a later month, and each further entry is a day older: n0
    // gets day 100, n23 gets day 77.
    const created_at = new Date(2026, 0, 100 - i);
    store.set(`${inbox()}/n${i}`, { type: 'follow', message: `n${i}`, created_at, ...fields });
  }
  await people.signIn(name);
  render(<UserNotificationList />);
  await screen.findByText('n0');
}

/**
 * The tests call the list's props by hand, so they need no layout and no real scrolling.
 */
const list = () => screen.UNSAFE_getByType(FlatList);
const listed = () => list().props.data as { uid: string; read?: boolean }[];

test('buttons follow the stored status, and a refused invitation says so and stays', async () => {
  // Nothing here creates a folder with this id, so accepting the invitation has to fail.
  const invitation = { type: 'folder_invitation', metadata: { folderId: 'gone', token: 't' } };
  const statuses = ['pending', 'accept', 'reject', 'other'];
  await open('anna', [
    ...statuses.map((status) => ({ ...invitation, status })),
    { status: 'pending' },
  ]);
  const buttons = (name: string) => screen.queryAllByRole('button', { name });
  const names = ['Accept, n0', 'View, n1', 'Rejected, n2'];
  expect(names.map((name) => buttons(name).length)).toEqual([1, 1, 1]);
  expect(buttons('Rejected, n2')[0]).toBeDisabled();

  const onAlert = jest.fn();
  eventBus.subscribe('SHOW_ALERT', onAlert);
  fireEvent.press(screen.getByRole('button', { name: 'Accept, n0' }));
  await waitFor(() => expect(onAlert).toHaveBeenCalled());
  expect(onAlert.mock.calls).toEqual([[{ message: 'Failed to accept folder invite' }]]);
  // The status is amended only after a success, so the button still reads Accept and can be
  // pressed again once the request has ended.
  await waitFor(() => expect(buttons('Accept, n0')[0]).toBeEnabled());
});

test('who can’t swipe deletes by the screen reader', async () => {
  await open('anna', [{}]);
  chooseOnPhones('n0', 'Delete');
  await waitFor(() => expect(stored().map(({ path }) => path)).not.toContain(`${inbox()}/n0`));
  expect(listed().map(({ uid }) => uid)).not.toContain('n0');
});

test('a list that is gone, or no longer theirs, isn’t opened as another one', async () => {
  const { store } = people.backend.services;
  // The owner is the only collaborator, so Carl is refused when he looks up Ben's list.
  const listOf = (name: 'ben' | 'carl') => {
    const id = `of ${name}`;
    const uid = people.uidOf(name);
    store.set(`groceryList/${id}`, { listName: id, owner_uid: uid, collaborators: [uid] });
    return id;
  };
  const lists = ['gone', listOf('ben'), listOf('carl')];
  await open(
    'carl',
    lists.map((listId) => ({
      type: 'grocery_list_invitation',
      status: 'accept',
      metadata: { listId },
    })),
  );
  const told: unknown[] = [];
  eventBus.subscribe('SHOW_ALERT', (alert) => told.push(alert?.message));
  // All three look-ups run at once and may end in any order, which is why the alerts are sorted
  // before they are compared.
  for (const button of screen.getAllByRole('button', { name: /^View/ })) fireEvent.press(button);
  await waitFor(() => expect(navigate).toHaveBeenCalled());
  await waitFor(() => expect(told).toHaveLength(2));
  expect(told.sort()).toEqual(['This grocery list no longer exists.', 'You no longer have access']);
  // Only n2, which leads to Carl's own list, gets as far as navigating.
  expect(jest.mocked(navigate).mock.calls).toEqual([
    ['MainTabs', { screen: 'GroceryList', params: { listId: 'of carl' } }],
  ]);
});

test('older pages are marked as read and lose deleted rows, also past one that is gone', async () => {
  await open(
    'ben',
    Array.from({ length: 24 }, (_, i) => ({ read: i < 20 })),
  );
  await act(() => list().props.onEndReached());
  expect(listed()).toHaveLength(24);
  // The list isn't told of this: n20 is on an older page, which is not live, so its row stays and
  // marking it as read is refused.
  people.backend.services.store.delete(`${inbox()}/n20`);

  // The row is built by hand, since the list may not have drawn one so far down.
  const row = list().props.renderItem({ item: listed()[22] });
  await act(() => row.props.onDelete());
  expect(listed().map(({ uid }) => uid)).not.toContain('n22');

  // Of the unread n20 to n23, n22 is deleted and n21 and n23 are marked although n20 failed before
  // them. That leaves 24 - 2 = 22 stored records, all read.
  await waitFor(() => expect(listed().filter(({ read }) => !read)).toMatchObject([{ uid: 'n20' }]));
  expect(stored().map(({ fields }) => fields.read)).toEqual(Array(22).fill(true));
});
