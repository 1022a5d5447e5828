import {
  getUserProfileVisibility,
  PROFILE_VISIBILITY_PUBLIC,
  type ProfileVisibility,
} from '#/features/accounts';
import { type TextKey, t } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { showAlert } from '#/platform/screen/alert';

const logger = createLogger({ screen: 'Privacy' });

export const showFailure = (message: TextKey) =>
  showAlert({ title: t('Settings.Account.Privacy.errorTitle'), message: t(message) });

export async function loadVisibility(): Promise<ProfileVisibility> {
  try {
    return await getUserProfileVisibility();
  } catch (error) {
    logger.error('Could not load the visibility', { error, function: 'getUserProfileVisibility' });
    showFailure('Settings.Account.Privacy.loadError');
    return PROFILE_VISIBILITY_PUBLIC;
  }
}
