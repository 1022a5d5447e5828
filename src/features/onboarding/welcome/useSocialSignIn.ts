/*
 * Runs a social sign-in for the component that offers it and holds which provider is being tried.
 * Attempts go through `oneAtATime`; a success starts loading the profile and calls `onDismiss`,
 * while a failure is handled by provider in the `catch`, so callers needn't deal with a failed
 * sign-in themselves.
 */
import { useState } from 'react';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { showSimpleErrorModal } from '#/core/errorModal';
import { fetchCurrentUserById } from '#/core/store/profileSlice';
import { useAppDispatch } from '#/core/store/store';
import {
  AuthProviderType,
  isGoogleCancellation,
  type SocialProvider,
  useAuth,
  useResetLoadingOnAuthSettled,
} from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';

/** Signs in with an account elsewhere; `inProgress` is the one that is being tried. */
export function useSocialSignIn({
  component,
  onDismiss,
}: {
  component: string;
  /** Closes the sheet that offers the sign-in; a page stays until the person is signed in. */
  onDismiss?: () => void;
}) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { handleSocialLogin } = useAuth();
  const [inProgress, setInProgress] = useState<SocialProvider>();
  const oneAtATime = useOneAtATime();
  // After a success `attempt` leaves `inProgress` set; this callback clears it.
  useResetLoadingOnAuthSettled(() => setInProgress(undefined));

  async function attempt(provider: SocialProvider) {
    setInProgress(provider);
    try {
      const { uid } = await handleSocialLogin(provider);
      // Not awaited, so the sheet closes without waiting for the profile.
      void dispatch(fetchCurrentUserById({ userId: uid }));
      if (onDismiss) onDismiss();
    } catch (error) {
      setInProgress(undefined);
      // A failed Apple attempt just closes the sheet. A cancelled Google attempt leaves it open
      // without a message; other failures are logged and shown.
      if (provider === AuthProviderType.Apple) {
        if (onDismiss) onDismiss();
      } else if (!isGoogleCancellation(error)) {
        createLogger({ component }).error('Could not sign in', { error, provider });
        showSimpleErrorModal({
          title: t('GlobalErrorModal.GenericError.title'),
          message: t('GlobalErrorModal.GenericError.body'),
        });
      }
    }
  }
  return {
    inProgress,
    signInWith: (provider: SocialProvider) => oneAtATime(() => attempt(provider)),
  };
}
