/*
 * Saves the chosen age range to the account and then calls the two callbacks in order. A failed
 * connection counts as saved, while any other error sets the failed state, is logged and tracked,
 * and stops the flow.
 */
import { useEffect, useRef } from 'react';

import { trackEvent } from '#/analytics/track';
import { withTimeLimit } from '#/core/async/timeLimit';
import { useSending } from '#/core/async/useSending';
import { isConnectionFailure } from '#/core/backend/errors';
import { saveUserPreferences, type UserPreferenceAgeRange, useAuth } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'OnboardingNewUserExperience', page: 'HowOldAreYou' });

/**
 * How long the person waits for the account before the save is left to finish by itself.
 */
const PATIENCE_MS = 5000;

type Callbacks = {
  onAgeSaved: (ageRange: UserPreferenceAgeRange) => void;
  onComplete: () => void;
};

/** Keeps the answer in the account, and leads on only then. */
export function useAgeSave({ onAgeSaved, onComplete }: Callbacks) {
  const { user } = useAuth();
  const { send, status, isSending, reset } = useSending({
    logFailure: report,
    // The page says it.
    onFailure: () => {},
  });
  const isShown = useRef(true);
  useEffect(() => {
    // Set again here because React may run the cleanup and then the effect once more on the same
    // component, which would leave the ref false.
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  async function save(ageRange: UserPreferenceAgeRange | undefined) {
    // Without an age or a user nothing is sent, and no failure is shown.
    if (!ageRange || !user) return;
    const isSaved = await send(() =>
      orSentLater(saveUserPreferences({ userUid: user.uid, userPreferences: { ageRange } })),
    );
    // After a failure neither callback runs, so the page stays and the person can try again.
    if (!isSaved) return;
    onAgeSaved(ageRange);
    // Whoever went back meanwhile stays where they are.
    if (isShown.current) onComplete();
  }

  return { save, isSaving: isSending, hasFailed: status === 'failed', forgetFailure: reset };
}

/** Without a connection the document store holds the answer until there is one. */
async function orSentLater(saving: Promise<void>) {
  try {
    await withTimeLimit(saving, PATIENCE_MS);
  } catch (error) {
    // Swallowing the error lets the send succeed; anything else is thrown on and becomes a
    // failure.
    if (!isConnectionFailure(error)) throw error;
  }
}

function report(error: Error) {
  logger.error('Failed to save age bracket during onboarding.', { error });
  trackEvent('error_occurred', {
    screen: 'HowOldAreYou',
    error_type: 'save_age_bracket_failed',
    error_message: error.message,
  });
}
