import { setupPushNotifications, showPromptForPushNotifications } from '#/analytics/marketing';
import {
  readOsPushGranted,
  setPendingOsPushPreference,
  syncOsPushPreferenceFromOs,
} from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'OnboardingNewUserExperience' });

/** Shows the phone's question and keeps the answer; nothing when the phone couldn't ask. */
export async function askForPush(userId: string | undefined): Promise<boolean | undefined> {
  try {
    await showPromptForPushNotifications();
    const isGranted = await readOsPushGranted();
    void setupPushNotifications();
    if (!userId) await setPendingOsPushPreference(isGranted);
    // Without a connection this write takes until there is one again.
    else void syncOsPushPreferenceFromOs(userId);
    return isGranted;
  } catch (error) {
    logger.error('Could not ask for push', { error, function: 'showNotificationPermissionPopup' });
    return undefined;
  }
}
