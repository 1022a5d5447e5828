/*
 * Checks what happens once friends have been picked: who is invited, which alert is heard and
 * whether the success sheet opens. The sharing components are replaced by empty ones, and the test
 * calls the onInvite that FolderSharingSheets gave to AddCollaborators. Store and event bus are
 * the real ones.
 */
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { eventBus } from '#/app/events';
import { sendFolderInvitationToFriend } from '#/core/folders/folders';
import type { CollaboratorRole } from '#/core/folders/records';
import { closeAllSheets } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { AddCollaborators } from '#/features/sharing';

import { FolderSharingSheets } from './FolderSharingSheets';

/**
 * Jest lifts the mock calls above the imports and lets their factories use outer variables only if
 * the name starts with "mock". It is read when useNavigation runs, by which time it is set.
 */
const mockNavigation = { isFocused: jest.fn(() => true) };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));
jest.mock('#/core/folders/folders', () => ({ sendFolderInvitationToFriend: jest.fn() }));
jest.mock('#/features/accounts', () => ({ usePreferences: () => ({ userPreferences: {} }) }));
// AddCollaborators is a jest.fn so that its props can be read back.
jest.mock('#/features/sharing', () => ({
  AddCollaborators: jest.fn(() => null),
  InviteSuccessModal: () => null,
  InviteSuccessModalType: {},
  ShareModal: () => null,
  SourceScreen: {},
  useShareModalSession: () => ({}),
}));

test.each<[CollaboratorRole, string[], string[], boolean]>([
  ['viewer', [], ["Viewers can't invite"], true],
  ['editor', ['carl', 'dora'], [], true],
  ['editor', ['carl', 'dora'], [], false],
])(
  'someone who is %s and has picked friends invites %j and hears %j; still there: %s',
  async (role, invited, heard, isThere) => {
    mockNavigation.isFocused.mockReturnValue(isThere);
    // The second case leaves the success sheet open in the shared store, and the third expects it
    // closed.
    store.dispatch(closeAllSheets());
    const invite = jest.mocked(sendFolderInvitationToFriend).mockReset().mockResolvedValue('token');
    const alerts: unknown[] = [];
    const heeding = eventBus.subscribe('SHOW_ALERT', (alert) => alerts.push(alert?.message));
    const folder = {
      uid: 'suppers',
      name: 'Suppers',
      owner_uid: 'anna',
      collaborators: ['anna', 'ben'],
      permissions: { ben: role },
      recipes: [],
    };
    render(
      <Provider store={store}>
        <FolderSharingSheets folder={folder} userId="ben" suggestsSharing={false} />
      </Provider>,
    );
    const { onInvite } = jest.mocked(AddCollaborators).mock.lastCall?.[0] ?? {};
    await onInvite?.(['carl', 'dora'].map((uid) => ({ uid, friend_uid: uid, status: 'accepted' })));
    heeding.unsubscribe();
    // The friend's uid is the fourth argument of the call.
    expect(invite.mock.calls.map(([, , , friendId]) => friendId)).toEqual(invited);
    expect(alerts).toEqual(heard);
    const { visibility } = store.getState().bottomSheetVisibility;
    // In the third case both friends are invited, yet no sheet opens, because the screen has lost
    // focus.
    expect(visibility.INVITE_SUCCESS_MODAL).toBe(role === 'editor' && isThere);
  },
);
