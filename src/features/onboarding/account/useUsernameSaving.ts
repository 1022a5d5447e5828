/*
 * Saves a username through the store and sorts whatever goes wrong into two problems the page can
 * show. The returned save runs attempt inside send; attempt checks that the name is free,
 * dispatches the update and reads its result. Problems that attempt returns reach onProblem from
 * save, while failures caught by useSending reach it from onFailure.
 */
import { AnalyticsEventName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { useSending } from '#/core/async/useSending';
import { isPermissionDeniedError } from '#/core/backend/errors';
import { checkUsernameAvailability } from '#/core/profile/profileDocuments';
import { selectCurrentUserProfile, updateProfile } from '#/core/store/profileSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { createLogger } from '#/platform/logger';

export type UsernameProblem = 'UsernameAlreadyTaken' | 'ErrorUnknown';

const logger = createLogger({ screen: 'OnboardingNewUserExperience', page: 'CreateUsername' });

const reportError = (error_type: string, details: Record<string, unknown>) =>
  trackEvent(AnalyticsEventName.ERROR_OCCURRED, {
    screen: 'CreateUsername',
    error_type,
    ...details,
  });

/** Takes a name that is free; the profile shows it as the person's name too. */
export function useUsernameSaving(onProblem: (problem: UsernameProblem) => void) {
  const dispatch = useAppDispatch();
  const current = useAppSelector(selectCurrentUserProfile)?.username;
  const { send, isSending } = useSending({
    onFailure: (error) => {
      reportError('username_submit_exception', { error_message: error.message });
      onProblem('ErrorUnknown');
    },
  });

  async function attempt(username: string): Promise<UsernameProblem | undefined> {
    // The check is skipped for the name the person already has, so sending it again isn't refused
    // here as taken.
    if (username !== current && !(await checkUsernameAvailability(username))) {
      return 'UsernameAlreadyTaken';
    }
    const result = await dispatch(updateProfile({ name: username, username }));
    // Dispatching a thunk resolves even when the thunk was rejected, so the outcome has to be read
    // from the result; a catch would not see it.
    if (updateProfile.fulfilled.match(result)) return undefined;
    // Somebody was quicker: the back end gives a name to one person only.
    if (isPermissionDeniedError(result.error)) return 'UsernameAlreadyTaken';
    logger.error('Failed to update username during onboarding', { result });
    reportError('update_profile_rejected', { username });
    return 'ErrorUnknown';
  }

  /** Tells whether the name is theirs now. */
  async function save(username: string): Promise<boolean> {
    let problem: UsernameProblem | undefined;
    const isAnswered = await send(async () => {
      problem = await attempt(username);
    });
    // Without an answer nothing is reported here, as failures go through onFailure; save still
    // returns false then.
    if (isAnswered && problem) onProblem(problem);
    return isAnswered && !problem;
  }

  return { save, isSaving: isSending };
}
