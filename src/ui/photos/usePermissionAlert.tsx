import { useState } from 'react';

import { useTranslation } from '#/i18n';
import { openSystemSettings } from '#/platform/device/links';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

type Texts = { title?: string; message?: string; cancelText?: string; settingsText?: string };

/** A dialogue that leads to the phone's settings. Whoever uses it draws `PermissionModal`. */
export function usePermissionAlert({ title, message, cancelText, settingsText }: Texts = {}) {
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  const hide = () => setIsVisible(false);
  return {
    showPermissionAlert: () => setIsVisible(true),
    PermissionModal: (
      <DialogueModal
        visible={isVisible}
        title={title ?? t('ScanScreen.PermissionRequired')}
        body={message ?? t('ScanScreen.PleaseAllowAccess')}
        primaryButtonText={settingsText ?? t('ScanScreen.OpenSettings')}
        primaryButtonAction={() => {
          hide();
          void openSystemSettings();
        }}
        secondaryButtonText={cancelText ?? t('ScanScreen.Cancel')}
        secondaryButtonAction={hide}
      />
    ),
  };
}
