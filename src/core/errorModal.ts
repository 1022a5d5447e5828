import { t } from '#/i18n';
import { failureText } from './failureText';
import { type ErrorModalTexts, setError } from './store/errorModalSlice';
import { store } from './store/store';

type Question = {
  title: string;
  message: string;
  onPrimary?: () => void;
  onSecondary?: () => void;
  primaryText?: string;
  secondaryText?: string;
};

/** Tells the person what failed and lets them choose, by default between trying again and not. */
export function showErrorModal({
  title,
  message,
  onPrimary,
  onSecondary,
  primaryText = t('ErrorMessages.Buttons.tryAgain'),
  secondaryText = t('ErrorMessages.Buttons.cancel'),
}: Question): void {
  store.dispatch(
    setError({
      visible: true,
      texts: {
        title,
        body: message,
        primaryButtonText: primaryText,
        secondaryButtonText: secondaryText,
      },
      onPrimaryAction: onPrimary,
      onSecondaryAction: onSecondary,
    }),
  );
}

/**
 * For work that waits on the person. "closed" is every end but the two buttons, also another
 * dialogue taking this one's place.
 */
export function askInErrorModal(texts: ErrorModalTexts) {
  return new Promise<'primary' | 'secondary' | 'closed'>((resolve) => {
    const onPrimaryAction = () => resolve('primary');
    const onSecondaryAction = () => resolve('secondary');
    store.dispatch(setError({ visible: true, texts, onPrimaryAction, onSecondaryAction }));
    const stop = store.subscribe(() => {
      if (store.getState().error.texts === texts) return;
      stop();
      // A button closes the dialogue first and acts after.
      void Promise.resolve().then(() => resolve('closed'));
    });
  });
}

/** Tells the person what failed; there is one button. */
export function showSimpleErrorModal({
  title,
  message,
  onClose,
}: {
  title: string;
  message: string;
  onClose?: () => void;
}): void {
  store.dispatch(
    setError({
      visible: true,
      texts: { title, body: message, primaryButtonText: t('ErrorMessages.Buttons.ok') },
      onPrimaryAction: onClose,
    }),
  );
}

/** For a failure that has no text of its own. Says so when it was the connection. */
export function showGeneralErrorModal(error?: unknown): void {
  const texts = {
    title: t('ErrorMessages.General.title'),
    body: failureText(error, t('ErrorMessages.General.body')),
    primaryButtonText: t('ReportAnIssue.DialogueModal.primaryButtonText'),
  };
  store.dispatch(setError({ visible: true, texts, onPrimaryAction: undefined }));
}

/** For an action that may well work another time. Says so when it was the connection. */
export function showTryLaterModal(error?: unknown): void {
  showSimpleErrorModal({
    title: t('GeneralErrorModal.title'),
    message: failureText(error, t('GeneralErrorModal.body')),
  });
}
