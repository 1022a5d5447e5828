/*
 * Lets a person ask for a mail that resets the password. The form hands its address to sendLink,
 * which ends either in an error text at the form or in a dialogue that says the mail is sent. An
 * address without an account ends in the same dialogue.
 */
import { sendPasswordResetEmail } from 'firebase/auth';
import { useState } from 'react';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { callAuth } from '#/core/backend/services';
import { type TextKey, useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { authErrorCode } from '../auth/authErrors';
import { ForgotPasswordForm } from './ForgotPasswordForm';
import { PasswordPage } from './PasswordPage';

const logger = createLogger({ screen: 'ForgotPassword' });

/** Only some projects tell that an address has no account. The answer to the person is the same. */
const unlessUnknown = (error: unknown) => {
  // Other failures are thrown again, so that they reach the catch in sendLink.
  if (authErrorCode(error) !== 'auth/user-not-found') throw error;
};

export function ForgotPassword() {
  const { t } = useTranslation();
  // Holds the key and not the text, so the message is translated at each render.
  const [errorMessage, setErrorMessage] = useState<TextKey>();
  const [isSent, setIsSent] = useState(false);
  const oneAtATime = useOneAtATime();

  async function sendLink(email: string) {
    try {
      // The inner catch handles just the unknown address, after which the lines below run as for a
      // sent mail.
      await callAuth((auth) => sendPasswordResetEmail(auth, email)).catch(unlessUnknown);
      // Clears what an earlier failed try has left at the form.
      setErrorMessage(undefined);
      setIsSent(true);
    } catch (error) {
      setErrorMessage('AuthScreens.ForgotPassword.Error.Unknown');
      logger.error('Could not send the reset mail', { error });
    }
  }

  return (
    <PasswordPage>
      <ForgotPasswordForm
        submitForm={(email) => oneAtATime(() => sendLink(email))}
        errorMessage={errorMessage && t(errorMessage)}
      />
      <DialogueModal
        visible={isSent}
        title={t('AuthScreens.ForgotPassword.DialogueModal.Title')}
        body={t('AuthScreens.ForgotPassword.DialogueModal.Body')}
        primaryButtonText={t('AuthScreens.ForgotPassword.DialogueModal.PrimaryButtonText')}
        primaryButtonAction={() => setIsSent(false)}
      />
    </PasswordPage>
  );
}
