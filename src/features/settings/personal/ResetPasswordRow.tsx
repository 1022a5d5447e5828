import { sendPasswordResetEmail } from 'firebase/auth';
import { useState } from 'react';

import { useSending } from '#/core/async/useSending';
import { callAuth } from '#/core/backend/services';
import { showTryLaterModal } from '#/core/errorModal';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

import { ProfileRow } from './ProfileCard';

export function ResetPasswordRow({ email }: { email: string }) {
  const { t } = useTranslation();
  const [isSent, setIsSent] = useState(false);
  const { send } = useSending({ onFailure: showTryLaterModal });
  return (
    <>
      <ProfileRow
        title={t('Settings.Account.PersonalInfo.ResetPassword')}
        iconName="LockCircle"
        onPress={async () =>
          setIsSent(await send(() => callAuth((auth) => sendPasswordResetEmail(auth, email))))
        }
      />
      <DialogueModal
        visible={isSent}
        title={t('Settings.Account.PersonalInfo.DialogueModal.title')}
        body={t('Settings.Account.PersonalInfo.DialogueModal.body')}
        primaryButtonText={t('Settings.Account.PersonalInfo.DialogueModal.primaryButtonText')}
        primaryButtonAction={() => setIsSent(false)}
      />
    </>
  );
}
