import { resetAnalyticsIdentity, trackEvent } from '#/analytics/track';
import { withTimeLimit } from '#/core/async/timeLimit';
import { useSending } from '#/core/async/useSending';
import { showTryLaterModal } from '#/core/errorModal';
import { EXTENDED_TIMEOUT_MS } from '#/core/http/httpApi';
import { deleteProfile } from '#/core/profile/profileDocuments';
import { resetAppState } from '#/core/store/actions';
import { store } from '#/core/store/store';
import {
  clearLastSignedIn,
  getLastSignedIn,
  isAccountGone,
  storeLastSignedIn,
  useAuth,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({
  screen: 'DeleteAccountConfirmation',
  component: 'DeleteAccountConfirmation',
});

/** Deletes the account, and then leaves nobody signed in to it. */
export function useDeletion() {
  const { user, logout } = useAuth();
  // The request has a time limit of its own.
  const { send, isSending } = useSending({
    timeLimitMs: EXTENDED_TIMEOUT_MS,
    onFailure: showTryLaterModal,
  });

  async function deleteAccount(reason: string) {
    const uid = user?.uid;
    if (!uid) return;
    await send(async () => {
      // Before the session can end: the welcome screen would offer the way back into the account.
      const lastSignedIn = await getLastSignedIn();
      await clearLastSignedIn();
      try {
        await deleteProfile(reason);
      } catch (error) {
        // A connection also breaks between the deletion and its answer.
        if (!(await isAccountGone())) {
          if (lastSignedIn) await storeLastSignedIn(lastSignedIn);
          logger.error('Failed to delete account', { error, uid });
          throw error;
        }
      }
      // The account is gone: whatever fails from here on mustn't keep the person on this screen.
      const steps = [
        () => trackEvent('account_deleted', { reason }),
        resetAnalyticsIdentity,
        () => logout({ skipLogoutAnalytics: true }),
        () => store.dispatch(resetAppState()),
      ];
      for (const step of steps) {
        try {
          await withTimeLimit(Promise.resolve(step()));
        } catch (error) {
          logger.errorNoReport('Could not clean up after the account', { error, uid });
        }
      }
      logger.info('Account deleted successfully', { uid });
    });
  }

  return { deleteAccount, isDeleting: isSending };
}
