/*
 * Chooses between the folder and a waiting screen, and lays the invitation sheet over either. The
 * folder and its error come from one context, the token from the route's; useFolderShareInvite
 * takes them all and tells whether the invitation is open. While it is open the folder stays
 * hidden and its errors are held back.
 */
import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { useAuth } from '#/features/accounts';
import { SafeAreaContainerView } from '#/ui/layout';
import { useBottomSheetCleanup } from '#/ui/sheets/useBottomSheetCleanup';

import { AcceptFolderShareInviteSheet } from '../invite/AcceptFolderShareInviteSheet';
import { useFolderShareInvite } from '../invite/useFolderShareInvite';
import { FolderWaiting } from '../stack/FolderWaiting';
import { useFolderContext, useFolderNavigationContext } from '../stack/folderContext';
import { useCloseFolder } from '../stack/useCloseFolder';
import { FolderPresenter } from './FolderPresenter';
import { useFolderErrors } from './useFolderErrors';
import { useInitialScreen } from './useInitialScreen';

/** The first screen of a folder, and before it the invitation with which somebody has come. */
export function Folder() {
  const userId = useAuth().user?.uid;
  const { folder, error, retrySubscription } = useFolderContext();
  const { folderId, shareInviteToken, deeplinkTimestamp } = useFolderNavigationContext();
  const isFocused = useIsFocused();
  const close = useCloseFolder();
  const invite = useFolderShareInvite({
    folderId,
    shareInviteToken,
    deeplinkTimestamp,
    folderLoaded: folder !== null,
    folderError: error,
    retrySubscription,
  });
  // Needs the result of the invitation hook above, so the two can't change places.
  useFolderErrors(invite.isOpen);
  useInitialScreen();
  useBottomSheetCleanup();

  // An error without an open invitation puts an empty View into the waiting screen, so that no
  // dots go on running behind the message; `undefined` brings the dots. The `key` gives another
  // folder a new presenter with its own list and state. Dismissing the sheet closes the stack only
  // when the hook answers 'navigate_away'.
  return (
    <>
      {folder && userId && !invite.isOpen ? (
        <SafeAreaContainerView>
          <FolderPresenter
            key={folder.uid}
            folder={folder}
            userId={userId}
            arrivedViaShareLink={Boolean(shareInviteToken)}
          />
        </SafeAreaContainerView>
      ) : (
        <FolderWaiting>{error && !invite.isOpen ? <View /> : undefined}</FolderWaiting>
      )}
      {shareInviteToken && isFocused && (
        <AcceptFolderShareInviteSheet
          {...invite.inviteData}
          onAcceptPress={invite.handleAccept}
          onDismiss={() => invite.handleDismiss() === 'navigate_away' && close()}
        />
      )}
    </>
  );
}
