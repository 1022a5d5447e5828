import { useRef, useState } from 'react';
import { fetchCurrentUserById } from '#/core/store/profileSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { useAuth } from '../auth/useAuth';
import { useResetLoadingOnAuthSettled } from '../auth/useResetLoadingOnAuthSettled';
import { getResendCodeErrorMessage, getVerifyCodeErrorMessage } from './emailCodeMessages';
import { resendVerificationCode, verifyEmailCode } from './emailCodeService';

export const CODE_LENGTH = 6;

const logger = createLogger({ screen: 'PasswordlessVerifyCode' });

type Options = { email: string; isNewAccount: boolean; onSignedIn: () => void };

/** The code as it is typed, sent as soon as it is whole, and what came of it. */
export function useCodeSignIn({ email, isNewAccount, onSignedIn }: Options) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { signInWithCustomToken } = useAuth();
  const [code, setCode] = useState('');
  const [errorMessage, setErrorMessage] = useState<string>();
  const [isVerifying, setIsVerifying] = useState(false);
  const [isResending, setIsResending] = useState(false);
  // The same digits are sent once, unless something was changed after a failure.
  const lastSubmitted = useRef('');
  useResetLoadingOnAuthSettled(() => setIsVerifying(false));

  function changeCode(next: string) {
    setCode(next);
    if (errorMessage) {
      setErrorMessage(undefined);
      lastSubmitted.current = '';
    }
    if (next.length === CODE_LENGTH && !isVerifying) void submit(next);
  }

  async function submit(submitted: string) {
    if (submitted === lastSubmitted.current) return;
    lastSubmitted.current = submitted;
    setIsVerifying(true);
    setErrorMessage(undefined);
    const failure = await verify(submitted);
    if (!failure) return; // Busy until the app has taken in who signed in.
    setErrorMessage(failure);
    setIsVerifying(false);
  }

  async function verify(submitted: string): Promise<string | undefined> {
    try {
      const { success, customToken, ...refusal } = await verifyEmailCode({
        email,
        code: submitted,
      });
      if (!success) return getVerifyCodeErrorMessage(refusal);
      if (!customToken) return t('PasswordlessAuth.VerifyCode.errorNoToken');
      return await signIn(customToken);
    } catch (error) {
      logger.error('Could not check the code', { error, email });
      return t('PasswordlessAuth.VerifyCode.errorGeneric');
    }
  }

  async function signIn(customToken: string): Promise<string | undefined> {
    try {
      const { uid } = await signInWithCustomToken(customToken, isNewAccount);
      void dispatch(fetchCurrentUserById({ userId: uid }));
      onSignedIn();
      return undefined;
    } catch (error) {
      logger.error('Could not sign in with the code', { error, email });
      return t('PasswordlessAuth.VerifyCode.errorAuthFailed');
    }
  }

  async function resend() {
    if (isResending) return;
    setCode('');
    setIsResending(true);
    setErrorMessage(undefined);
    lastSubmitted.current = '';
    try {
      const { success, error } = await resendVerificationCode(email);
      if (!success) setErrorMessage(getResendCodeErrorMessage(error));
    } catch (error) {
      logger.error('Could not send another code', { error, email });
      setErrorMessage(t('PasswordlessAuth.VerifyCode.errorResendFailed'));
    }
    setIsResending(false);
  }

  return { code, changeCode, errorMessage, isVerifying, isResending, resend };
}
