import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { fetchCurrentUserById } from '#/core/store/profileSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { useAuth } from '../auth/useAuth';
import { useResetLoadingOnAuthSettled } from '../auth/useResetLoadingOnAuthSettled';
import { getResendCodeErrorMessage, getVerifyCodeErrorMessage } from './emailCodeMessages';
import { resendVerificationCode, verifyEmailCode } from './emailCodeService';

const CODE_LENGTH = 6;
const CORRECTION_PAUSE_MS = 1000;

const logger = createLogger({ screen: 'PasswordlessVerifyCode' });

type Options = { email: string; isNewAccount: boolean };

/** The code as it is typed, sent as soon as it is whole, and what came of it. */
export function useCodeSignIn({ email, isNewAccount }: Options) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { signInWithCustomToken } = useAuth();
  const [code, setCode] = useState('');
  // The same digits are sent once, unless something was changed after a failure.
  const [submitted, setSubmitted] = useState('');
  const pauseMs = useRef(0);
  const [errorMessage, setErrorMessage] = useState<string>();
  const [isVerifying, setIsVerifying] = useState(false);
  const [isResending, setIsResending] = useState(false);
  const oneAtATime = useOneAtATime();
  useResetLoadingOnAuthSettled(() => setIsVerifying(false));

  function changeCode(next: string) {
    // Who types over a whole code has more digits to come, and each wrong try counts.
    const isMidway = code.length === CODE_LENGTH && next.at(-1) === code.at(-1);
    pauseMs.current = isMidway ? CORRECTION_PAUSE_MS : 0;
    setCode(next);
    if (!errorMessage) return;
    setErrorMessage(undefined);
    setSubmitted('');
  }

  async function verify(typed: string): Promise<string | undefined> {
    try {
      const { success, customToken, ...refusal } = await verifyEmailCode({
        email,
        code: typed,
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
      return undefined;
    } catch (error) {
      logger.error('Could not sign in with the code', { error, email });
      return t('PasswordlessAuth.VerifyCode.errorAuthFailed');
    }
  }

  const submit = useEffectEvent(async () => {
    setSubmitted(code);
    setIsVerifying(true);
    setErrorMessage(undefined);
    const failure = await verify(code);
    if (!failure) return; // Busy until the app has taken in who signed in.
    setErrorMessage(failure);
    setIsVerifying(false);
  });
  useEffect(() => {
    if (isVerifying || code.length < CODE_LENGTH || code === submitted) return;
    const timer = setTimeout(() => submit(), pauseMs.current);
    return () => clearTimeout(timer);
  }, [code, submitted, isVerifying]);

  async function resend() {
    setCode('');
    setIsResending(true);
    setErrorMessage(undefined);
    setSubmitted('');
    try {
      const { success, error } = await resendVerificationCode(email);
      if (!success) setErrorMessage(getResendCodeErrorMessage(error));
    } catch (error) {
      logger.error('Could not send another code', { error, email });
      setErrorMessage(t('PasswordlessAuth.VerifyCode.errorResendFailed'));
    }
    setIsResending(false);
  }

  return {
    code,
    onCodeChange: changeCode,
    errorMessage,
    isVerifying,
    isResending,
    onResend: () => oneAtATime(resend),
  };
}
