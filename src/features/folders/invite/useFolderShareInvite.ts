import { useEffect, useSyncExternalStore } from 'react';

import { usePerSource } from '#/core/async/usePerSource';
import { getInviteUIState, InviteUIState } from '#/features/sharing';

import { type FolderReport, folderInvitation } from './folderInvitation';

type Arrival = FolderReport & {
  folderId: string;
  shareInviteToken?: string;
  /** Tells one opening of a link from the next. */
  deeplinkTimestamp?: number;
  retrySubscription: () => void;
};

/** Leads somebody who has come by an invitation's link into the folder. */
export function useFolderShareInvite(arrival: Arrival) {
  const { folderId, shareInviteToken = '', deeplinkTimestamp, folderLoaded, folderError } = arrival;
  const hasToken = Boolean(folderId && shareInviteToken);
  const invitation = usePerSource([folderId, shareInviteToken, deeplinkTimestamp], () =>
    folderInvitation(folderId, shareInviteToken, arrival.retrySubscription),
  );
  const { step, ...inviteData } = useSyncExternalStore(
    invitation.state.subscribe,
    invitation.state.get,
  );

  useEffect(() => {
    if (!hasToken) return;
    void invitation.start();
    return invitation.stop;
  }, [invitation, hasToken]);

  useEffect(() => {
    if (step === 'joined') invitation.hear({ folderLoaded, folderError });
  }, [invitation, step, folderLoaded, folderError]);

  const isRunning = step !== 'over';
  const uiState = getInviteUIState({
    hasToken,
    isFetchingInfo: step === 'reading',
    isProcessing: isRunning && inviteData.isProcessing,
    hasError: isRunning && inviteData.error !== undefined,
    hasInviteData: isRunning,
    // With no step left to take, a folder that fails is the screen's business again.
    hasResourceLoaded: folderLoaded || folderError !== null,
  });

  return {
    inviteData,
    uiState,
    /** The folder waits for the invitation. */
    isOpen: uiState !== InviteUIState.None && uiState !== InviteUIState.Completed,
    handleAccept: invitation.accept,
    handleDismiss: () => invitation.dismiss({ folderLoaded, folderError }),
  };
}
