/*
 * Turns the folder context's error into a modal or an alert and closes the folder's stack.
 * `explain` is an effect event, so it reads the latest texts and load flag without their changes
 * running the effect again.
 */
import { useEffect, useEffectEvent } from 'react';

import { eventBus } from '#/app/events';
import { isPermissionDeniedError } from '#/core/backend/errors';
import { showErrorModal, showSimpleErrorModal } from '#/core/errorModal';
import { useTranslation } from '#/i18n';

import { useFolderContext } from '../stack/folderContext';
import { FolderError } from '../stack/liveFolder';
import { useCloseFolder } from '../stack/useCloseFolder';

/** Says why the folder can't be shown, and closes it. An open invitation speaks for itself. */
export function useFolderErrors(isInvitationOpen: boolean) {
  const { t } = useTranslation();
  const { error, hasLoadedSuccessfully } = useFolderContext();
  const close = useCloseFolder();

  const explain = useEffectEvent((reason: Error) => {
    const texts = (name: 'FolderDeleted' | 'FolderLoadTimeout' | 'FolderNotFound') => ({
      title: t(`GlobalErrorModalText.${name}.title`),
      message: t(`GlobalErrorModalText.${name}.body`),
    });
    // Returns early because here the stack closes together with the modal, and not at once as
    // below.
    if (reason.message === FolderError.DELETED) {
      return showSimpleErrorModal({ ...texts('FolderDeleted'), onClose: close });
    }
    // A folder that never loaded gets one of two texts: anything but a timeout, a refusal
    // included, reads as not found.
    if (!hasLoadedSuccessfully) {
      const isSlow = reason.message === FolderError.TIMEOUT;
      showErrorModal(texts(isSlow ? 'FolderLoadTimeout' : 'FolderNotFound'));
    } else if (isPermissionDeniedError(reason)) {
      eventBus.publish('SHOW_ALERT', { message: t('FolderPresenter.AccessLost') });
    }
    close();
  });

  // When the invitation closes while the error still stands, the effect runs again and explains it
  // then.
  useEffect(() => {
    if (error && !isInvitationOpen) explain(error);
  }, [error, isInvitationOpen]);
}
