import { act, renderHook, waitFor } from '@testing-library/react-native';
import { disableNetwork } from 'firebase/firestore';

import { eventBus } from '#/app/events';
import type { GroceryListParams } from '#/app/routes';
import { FirebaseServices } from '#/core/backend/services';
import { showTryLaterModal } from '#/core/errorModal';
import { connectStore } from '#/testing/backend';
import { startWithPeople } from '#/testing/people';
import { handleError } from '../handleError';
import { checkAllItems, toggleItemChecked } from '../items/itemActions';
import { handleLeaveOrDeleteList } from '../lists/listActions';
import { checkInvitation, handleAcceptGroceryListInvitation } from '../share/invitation';
import { GroceryListProvider } from './GroceryListProvider';
import { useActiveList } from './useActiveList';

let mockUid = '';
jest.mock('#/features/accounts', () => ({
  ...jest.requireActual('#/features/accounts/people/publicProfiles'),
  useAuth: () => ({ user: { uid: mockUid } }),
}));
jest.mock('../handleError', () => ({ handleError: jest.fn() }));
jest.mock('#/core/errorModal', () => ({ showTryLaterModal: jest.fn() }));

let people: Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben' | 'carl'>>>;
const store = () => people.backend.services.store;

beforeAll(async () => {
  people = await startWithPeople('anna', 'ben', 'carl');
  const [anna, ben] = [people.uidOf('anna'), people.uidOf('ben')];
  for (const id of ['a', 'b', 'c', 'invited']) {
    const collaborators = id === 'invited' ? [ben] : [ben, anna];
    store().set(`groceryList/${id}`, {
      listName: id,
      owner_uid: ben,
      collaborators,
      permissions: {},
    });
    store().set(`groceryList/${id}/items/one`, { name: `of ${id}`, checked: false });
  }
});
afterAll(() => people.backend.close());
afterEach(() => jest.mocked(handleError).mockClear());

async function openTab(params?: GroceryListParams, name: 'anna' | 'carl' = 'anna') {
  await people.signIn(name);
  mockUid = people.uidOf(name);
  const tab = renderHook((given?: GroceryListParams) => useActiveList(given, true), {
    initialProps: params,
    wrapper: GroceryListProvider,
  });
  const shows = (id: string) =>
    waitFor(() =>
      expect(tab.result.current).toMatchObject({
        list: { uid: id },
        items: [{ name: `of ${id}` }],
      }),
    );
  return { ...tab, shows };
}

test('the tab follows its route, and stays where it is for a list that is not theirs', async () => {
  const { shows, rerender } = await openTab({ listId: 'nobody’s' });
  await shows('a');
  rerender({ listId: 'c' });
  await shows('c');
  rerender({ listId: 'invited' });
  await shows('c');
});

test('a refused deletion is told, and brings the list back', async () => {
  const deleted = jest.fn();
  const stop = eventBus.subscribeToEventGroceryListDeleted(deleted);
  const { shows } = await openTab({ listId: 'b' });
  await shows('b');
  await act(() => handleLeaveOrDeleteList({ uid: 'b', listName: 'B' }, 'delete'));
  stop();
  await shows('b');
  expect(handleError).toHaveBeenCalledTimes(1);
  expect(deleted).not.toHaveBeenCalled();

  await act(() => handleLeaveOrDeleteList({ uid: 'b', listName: 'B' }, 'leave'));
  await shows('a');
  expect(handleError).toHaveBeenCalledTimes(1);
});

test('ticking what somebody has just deleted is no failure', async () => {
  await people.signIn('anna');
  const open = (uid: string) => ({ uid, recipeId: '', checked: false });
  await toggleItemChecked('a', open('gone'));
  expect(await checkAllItems('a', [open('gone'), open('one')])).toBe(true);
  expect(store().get('groceryList/a/items/one')?.fields.checked).toBe(true);
  expect(handleError).not.toHaveBeenCalled();
});

test('having no lists is not believed without a connection', async () => {
  await people.signIn('carl');
  await disableNetwork(FirebaseServices.firestore);
  const { result } = await openTab(undefined, 'carl');
  await waitFor(() => expect(showTryLaterModal).toHaveBeenCalled());
  expect(result.current).toMatchObject({ list: null, isLoading: true });
  await connectStore();
  await waitFor(() => expect(result.current.isLoading).toBe(false));
});

test('a stored invitation is checked, and its list shows once it is accepted', async () => {
  const invite = (token: string, days: number) => {
    store().set(`groceryList/invited/invites/${token}`, {
      status: 'pending',
      expiration: new Date(Date.now() + days * 86_400_000),
      listName: 'Party',
      inviterUid: people.uidOf('ben'),
      invitedUid: '',
    });
  };
  const check = (token: string) =>
    checkInvitation({ listId: 'invited', token, isUnifiedShareInvite: false });
  invite('old', -1);
  invite('good', 1);
  const { shows } = await openTab({ listId: 'invited', token: 'good' });
  await shows('a');

  expect((await check('none')).error).toBe('Invitation not found');
  expect((await check('old')).error).toBe('This invitation has expired');
  const good = await check('good');
  expect(good).toMatchObject({ listName: 'Party', inviterName: 'ben' });
  await act(() => handleAcceptGroceryListInvitation(good));
  await shows('invited');
  expect((await check('good')).error).toBe('This invitation is no longer valid');
});
