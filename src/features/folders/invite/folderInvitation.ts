import { eventBus } from '#/app/events';
import { observable } from '#/core/async/observable';
import { isPermissionDeniedError } from '#/core/backend/errors';
import { closeSheet, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import {
  getInviteErrorKind,
  getShareFolderInviteInfo,
  getTranslatedInviteErrorMessage,
  INVITE_PROCESSING_TIMEOUT_MS,
  FOLDER_INVITE_TRANSLATION_KEYS as KEYS,
  processShareFolderInvite,
} from '#/features/sharing';
import { t } from '#/i18n';
import { createLogger } from '#/platform/logger';

export const INVITE_SHEET = 'ACCEPT_FOLDER_SHARE_INVITE_SHEET';

const MOST_RETRIES = 3;
const RETRY_STEP_MS = 1500;

export type FolderShareInviteData = {
  isAlreadyFriends?: boolean;
  inviterName?: string;
  folderName?: string;
  /** From the press until the folder has come. */
  isProcessing: boolean;
  error?: string;
};

/** What the folder's own listener has to say. */
export type FolderReport = { folderLoaded: boolean; folderError: Error | null };

/** The texts stay when it is over: the sheet shows them while it slides away. */
type State = FolderShareInviteData & { step: 'reading' | 'asking' | 'joined' | 'over' };

const logger = createLogger({ hook: 'useFolderShareInvite' });

const textOf = (failure: { message?: string; errorCode?: string }) =>
  getTranslatedInviteErrorMessage({ t, keys: KEYS, ...failure });

/** One arrival by a folder's link, from reading the invitation until the folder can be shown. */
export function folderInvitation(folderId: string, token: string, retrySubscription: () => void) {
  const state = observable<State>({ step: 'reading', isProcessing: false });
  let isRunning = false;
  /** The sheet reports every closing, some of them twice. Only the person's first one counts. */
  let awaitsDismissal = false;
  let wasUsedBefore = false;
  let retries = 0;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;
  let timeLimit: ReturnType<typeof setTimeout> | undefined;

  function clearTimers() {
    clearTimeout(retryTimer);
    clearTimeout(timeLimit);
  }

  function showSheet(changes: Partial<State>) {
    if (!isRunning) return;
    awaitsDismissal = true;
    state.set(changes);
    store.dispatch(setActiveSheet({ sheet: INVITE_SHEET }));
  }

  function end() {
    clearTimers();
    state.set({ step: 'over' });
  }

  async function start() {
    isRunning = true;
    try {
      const info = await getShareFolderInviteInfo(folderId, token);
      if (info.alreadyCollaborator) return end();
      const { alreadyFriends: isAlreadyFriends, inviterName, folderName } = info;
      showSheet({ step: 'asking', isAlreadyFriends, inviterName, folderName });
    } catch (error) {
      const { message, errorCode } = Object(error);
      wasUsedBefore = getInviteErrorKind({ message, errorCode }) === 'alreadyProcessed';
      showSheet({ step: 'asking', error: textOf({ message, errorCode }) });
    }
  }

  function stop() {
    isRunning = false;
    clearTimers();
  }

  function beginProcessing() {
    state.set({ isProcessing: true, error: undefined });
    timeLimit = setTimeout(() => {
      logger.error('Invite processing timed out', { folderId });
      clearTimers();
      showSheet({ isProcessing: false, error: t('FolderPresenter.ShareInvite.timeoutError') });
    }, INVITE_PROCESSING_TIMEOUT_MS);
  }

  async function accept() {
    if (state.get().isProcessing) return;
    beginProcessing();
    const { success, message } = await processShareFolderInvite(folderId, token, 'accept');
    if (!success) {
      clearTimers();
      state.set({ isProcessing: false });
      return eventBus.publish('SHOW_ALERT', { message: textOf({ message }) });
    }
    // The person is a member now, however late the answer is.
    eventBus.publish('SHOW_ALERT', { message: t('FolderPresenter.ShareInvite.success') });
    eventBus.publishEventFriendsUpdated();
    eventBus.publishEventFolderUpdated({ folderId });
    if (!isRunning) return;
    awaitsDismissal = false;
    store.dispatch(closeSheet(INVITE_SHEET));
    if (!state.get().isProcessing) beginProcessing();
    retrySubscription();
    state.set({ step: 'joined' });
  }

  /** The access rules may take a moment to let a new member in. */
  function hear({ folderLoaded, folderError }: FolderReport) {
    const { step, isProcessing } = state.get();
    if (step !== 'joined' || !isProcessing) return;
    clearTimeout(retryTimer);
    if (folderLoaded) return end();
    if (!isPermissionDeniedError(folderError) || retries === MOST_RETRIES) return;
    const attempt = ++retries;
    logger.warn('Permission-denied after invite accept, retrying subscription', {
      attempt,
      folderId,
    });
    retryTimer = setTimeout(retrySubscription, RETRY_STEP_MS * attempt);
  }

  /** Whether the screen should stay; nothing for a closing that doesn't count. */
  function dismiss({ folderLoaded, folderError }: FolderReport) {
    if (!awaitsDismissal) return undefined;
    awaitsDismissal = false;
    const mayHaveAccess =
      state.get().step === 'joined' || (wasUsedBefore && !isPermissionDeniedError(folderError));
    if (!mayHaveAccess) return 'navigate_away';
    if (!folderLoaded) retrySubscription();
    end();
    return 'retry_subscription';
  }

  return { state, start, stop, accept, hear, dismiss };
}
