/*
 * Brings the profile of a person who has just signed in into the store, waiting until the back end
 * has its document. authStateChanged starts checkAndFetchProfile, which checks, pauses and finally
 * hands over to fetchCurrentUserById. Failures end in the log.
 */
import type { User } from 'firebase/auth';
import { checkProfileExists } from '#/core/profile/profileDocuments';
import { createLogger } from '#/platform/logger';
import { fetchCurrentUserById, isSignedIn } from './profileSlice';
import type { AppThunk } from './store';

const DOCUMENT_CHECKS = 10;
const DOCUMENT_PAUSE_MS = 2000;

const logger = createLogger({ module: 'authThunks' });

/** Loads the profile of whoever signed in; doesn't wait for it. */
export const authStateChanged =
  (user: Pick<User, 'uid'> | null): AppThunk =>
  (dispatch) => {
    if (user) dispatch(checkAndFetchProfile(user.uid));
  };

/** The back end makes the document of a new account within moments. */
export const checkAndFetchProfile =
  (userId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      for (let attempt = 1; attempt <= DOCUMENT_CHECKS; attempt++) {
        // Asked before each check, because the person may sign out or switch accounts during a
        // pause.
        if (!isSignedIn(userId)) return;
        if (await profileExists(userId, attempt)) {
          // Without unwrap a failed fetch would resolve quietly and never reach the catch below.
          await dispatch(fetchCurrentUserById({ userId })).unwrap();
          return;
        }
        await new Promise((resolve) => setTimeout(resolve, DOCUMENT_PAUSE_MS));
      }
      logger.error('checkAndFetchProfile: profile not found after max retries', { userId });
    } catch (error) {
      logger.error('Failed to load the profile', {
        error,
        function: 'checkAndFetchProfile',
        userId,
      });
    }
  };

async function profileExists(userId: string, attempt: number) {
  try {
    return await checkProfileExists(userId);
  } catch (error) {
    logger.warn('checkAndFetchProfile: checkProfileExists attempt failed', {
      userId,
      attempt,
      error,
    });
    // A check that fails counts as "not there yet": it uses up one attempt but doesn't end the
    // loop.
    return false;
  }
}
