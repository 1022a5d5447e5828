import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { eventBus } from '#/app/events';
import { sendFolderInvitationToFriend } from '#/core/folders/folders';
import type { CollaboratorRole } from '#/core/folders/records';
import { store } from '#/core/store/store';
import { AddCollaborators } from '#/features/sharing';

import { FolderSharingSheets } from './FolderSharingSheets';

jest.mock('#/core/folders/folders', () => ({ sendFolderInvitationToFriend: jest.fn() }));
jest.mock('#/features/accounts', () => ({ usePreferences: () => ({ userPreferences: {} }) }));
jest.mock('#/features/sharing', () => ({
  AddCollaborators: jest.fn(() => null),
  InviteSuccessModal: () => null,
  InviteSuccessModalType: {},
  ShareModal: () => null,
  SourceScreen: {},
  useShareModalSession: () => ({}),
}));

test.each<[CollaboratorRole, string[], string[]]>([
  ['viewer', [], ["Viewers can't invite"]],
  ['editor', ['carl', 'dora'], []],
])(
  'someone who is %s and has picked friends invites %j and hears %j',
  async (role, invited, heard) => {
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
    expect(invite.mock.calls.map(([, , , friendId]) => friendId)).toEqual(invited);
    expect(alerts).toEqual(heard);
  },
);
