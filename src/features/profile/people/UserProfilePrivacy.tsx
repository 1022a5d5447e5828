import { useTranslation } from '#/i18n';

import { LockContainer } from './LockContainer';

/** What visitors find below the card of a private profile. */
export function UserProfilePrivacy() {
  const { t } = useTranslation();
  return (
    <LockContainer
      title={t('UserProfile.Privacy.Private')}
      subtitle={t('UserProfile.Privacy.Follow')}
      iconMarginTop={70}
    />
  );
}
