import { useState } from 'react';

import { updateUserPreferences, useAuth } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'ScanImageUpload' });

/** The box that keeps a screen from showing again; it starts empty at every opening. */
export function useHideInstructions(preference: 'hideScanInfoPopup' | 'hideUploadImageInfoPopup') {
  const { user } = useAuth();
  const [isChecked, setIsChecked] = useState(false);

  function toggleCheckbox() {
    setIsChecked(!isChecked);
    if (!user) return;
    updateUserPreferences(user.uid, { [preference]: !isChecked }, { mayWait: true }).catch(
      (error) => logger.error('Error updating profile in ScanImageUpload', { error }),
    );
  }
  return { isChecked, onCheckboxPress: toggleCheckbox };
}
