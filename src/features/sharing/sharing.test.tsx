/*
 * Tests the friend picker, the share prompt, the invitation text, the managing rule and the member
 * details. The picker runs against the real store, while accounts, screen focus and the bottom
 * sheets are mocked. The mocked hooks read `signedIn` and `place`, which is how a test or the
 * setup changes the user and the focus. Timers are fake, so delays run out without real waiting.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { eventBus } from '#/app/events';
import { unreachable } from '#/core/backend/errors';
import { closeAllSheets, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { fetchFriends, updateUserPreferences } from '#/features/accounts';
import { t } from '#/i18n';

import { AddCollaborators } from './friendPicker/AddCollaborators';
import { mayManage } from './members/collaborators';
import { useCollaboratorDetails } from './members/useCollaboratorDetails';
import { invitedMessage } from './prompts/invitedMessage';
import { useShareModalSession } from './prompts/useShareModalSession';

const signedIn = { uid: '' };
const place = { isFocused: true };
jest.mock('#/features/accounts', () => ({
  useAuth: () => ({ user: signedIn }),
  usePreferences: () => ({ isLoading: false }),
  updateUserPreferences: jest.fn(),
  fetchFriends: jest.fn(async () =>
    ['ben', 'carl', 'dora'].map((uid) => ({ uid, username: uid, status: 'accepted' })),
  ),
  // Three outcomes by id: 'unreadable' rejects, 'gone' resolves to null, and other ids give a
  // profile.
  getPublicProfile: async (uid: string) => {
    if (uid === 'unreadable') throw new Error('Refused');
    return uid === 'gone' ? null : { uid };
  },
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => place.isFocused,
}));
jest.mock('@gorhom/bottom-sheet', () => ({
  BottomSheetFlatList: require('react-native').FlatList,
}));
jest.mock('#/ui/sheets/CommonBottomSheet', () => ({
  // Draws its content only while visible, so the tests can tell a closed sheet by its missing
  // buttons and names.
  CommonBottomSheet: (sheet: { isVisible: boolean; children: ReactNode; footer: ReactNode }) =>
    sheet.isVisible && (
      <>
        {sheet.children}
        {sheet.footer}
      </>
    ),
}));

jest.useFakeTimers();
/**
 * The async variant lets promises settle as well, so `pass(0)` is enough for a mocked invitation
 * to finish.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  // Forgets the calls but keeps the implementations, so the friends from the mock above remain
  // available.
  jest.clearAllMocks();
  // A uid of its own for each test keeps what is remembered per user from reaching the next one.
  signedIn.uid = expect.getState().currentTestName ?? '';
  place.isFocused = true;
});

describe('the friend picker', () => {
  const open = () => act(() => store.dispatch(setActiveSheet({ sheet: 'ADD_COLLABORATORS' })));
  const pick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
  const invite = () => fireEvent.press(screen.getByRole('button', { name: 'Invite' }));

  async function mount(members: string[], onInvite = jest.fn()) {
    render(
      <Provider store={store}>
        <AddCollaborators existingCollaborators={members} onInvite={onInvite} />
      </Provider>,
    );
    open();
    // Gives the picker time to read the friends before a test looks for them.
    await pass(1000);
  }

  test('sends in the order of picking, and keeps the picks when that fails', async () => {
    // The first two attempts fail in different ways, one for an unreachable backend and one for
    // another error; later ones succeed.
    const onInvite = jest
      .fn()
      .mockRejectedValueOnce(unreachable())
      .mockRejectedValueOnce(new Error('Refused'))
      .mockResolvedValue(null);
    await mount(['carl'], onInvite);
    // `carl` is a friend but already a member, so the picker doesn't offer him.
    expect(screen.queryByText('carl')).toBeNull();
    // A pick toggles: `ben` goes in, out and in again, which puts him behind `dora`.
    for (const name of ['ben', 'dora', 'ben', 'ben']) pick(name);
    invite();
    await pass(0);
    expect(store.getState().error.texts.body).toContain('check your internet connection');

    invite();
    await pass(0);
    expect(store.getState().error.texts.title).toBe('Error inviting friend');

    invite();
    await pass(0);
    // Nobody was picked again after the failures, so this also proves that the picks and their
    // order survived them.
    expect(onInvite.mock.lastCall[0]).toMatchObject([{ uid: 'dora' }, { uid: 'ben' }]);
    expect(screen.queryByText('ben')).toBeNull();
    open();
    await pass(0);
    // Reopened after a success, the picker starts without picks, and the button is disabled.
    expect(screen.getByRole('button', { name: 'Invite' })).toBeDisabled();
  });

  test('reads friends once a minute, unless they have changed', async () => {
    await mount(['ben', 'carl', 'dora']);
    screen.getByText('All your friends are already collaborating on this list.');
    // Returns the total of reads since the test began, not only those of this opening.
    async function readsAfterOpeningIn(ms: number) {
      act(() => store.dispatch(closeAllSheets()));
      await pass(ms);
      open();
      await pass(1000);
      return jest.mocked(fetchFriends).mock.calls.length;
    }
    // This opening comes about 51 seconds after the first and reads nothing. The next comes at
    // about 62 seconds, past the minute, and reads again.
    expect(await readsAfterOpeningIn(50_000)).toBe(1);
    expect(await readsAfterOpeningIn(10_000)).toBe(2);
    // The last read is only about a second old here, so the third one is due to the event alone.
    act(() => eventBus.publishEventFriendsUpdated());
    expect(await readsAfterOpeningIn(0)).toBe(3);
  });

  test('of a screen that lies below another stays closed', async () => {
    place.isFocused = false;
    // The sheet is still opened in the store; only the missing focus keeps it off the screen.
    await mount([]);
    expect(screen.queryByRole('button', { name: 'Invite' })).toBeNull();
  });
});

test('a prompt shows after a moment, and once answered no more, even if that is not stored', async () => {
  // The write fails, so only the dismissal held in memory can keep the prompt away.
  jest.mocked(updateUserPreferences).mockRejectedValue(new Error('Offline'));
  const prompt = (currentUserId: string) =>
    renderHook(() =>
      useShareModalSession({
        shouldShow: true,
        currentUserId,
        preferenceKey: 'hideFolderShareModal',
      }),
    ).result;
  const first = prompt('anna');
  // Checks both sides of the 300 ms delay: hidden at 299, visible one later.
  await pass(299);
  expect(first.current.isVisible).toBe(false);
  await pass(1);
  expect(first.current.isVisible).toBe(true);

  await act(() => first.current.dismiss());
  expect(updateUserPreferences).toHaveBeenCalledWith(
    'anna',
    { hideFolderShareModal: true },
    expect.anything(),
  );
  // A second hook for `anna` shows that the dismissal reaches beyond the hook that made it; the
  // one for `ben` shows that it is kept per user.
  const prompts = [first, prompt('anna'), prompt('ben')];
  await pass(300);
  expect(prompts.map(({ current }) => current.isVisible)).toEqual([false, false, true]);
});

// The second row covers the singular "other", the third the plural.
test.each([
  [['ben'], 'ben'],
  [['ben', 'carl'], 'ben + 1 other'],
  [['ben', 'carl', 'dora', 'eve'], 'ben + 3 others'],
])('having invited %j reads "%s"', (invitedNames, names) => {
  expect(invitedMessage(t, { invitedNames, type: 'folder' })).toBe(
    `You invited ${names} to your shared folder`,
  );
});

// The owner needs no role to manage, an admin manages neither the owner nor themselves, and an
// editor manages nobody.
test.each([
  ['owner', undefined, ['admin', 'other']],
  ['admin', 'admin', ['other']],
  ['other', 'editor', []],
] as const)('%s with the role %s manages %j', (currentUserId, currentUserRole, managed) => {
  const viewpoint = { ownerId: 'owner', currentUserId, currentUserRole };
  expect(['owner', 'admin', 'other'].filter((uid) => mayManage(uid, viewpoint))).toEqual(managed);
});

test('members leave out who cannot be read, and stay on screen while a newcomer is read', async () => {
  const { result, rerender } = renderHook(
    (ids: string[]) => useCollaboratorDetails(ids, { anna: 'admin' }),
    { initialProps: ['unreadable', 'ben', 'gone', 'anna'] },
  );
  await waitFor(() => expect(result.current.loading).toBe(false));
  // Only `anna` has a stored role, so `ben` shows that a missing one becomes editor. The order is
  // that of the ids.
  expect(result.current.collaboratorDetails).toEqual([
    { uid: 'ben', permissions: 'editor' },
    { uid: 'anna', permissions: 'admin' },
  ]);
  rerender(['anna', 'carl']);
  // Looked at before the new read is through: `anna` stays, `ben` is gone at once because the ids
  // no longer name him, and `carl` is still to come.
  expect(result.current).toMatchObject({ loading: false, collaboratorDetails: [{ uid: 'anna' }] });
  await waitFor(() => expect(result.current.collaboratorDetails).toHaveLength(2));
});
