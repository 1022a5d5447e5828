/*
 * Counts the attempt, requests a friend link, and shares the wording that `invitation` builds
 * around it. The caller gets the result of the sharing, or 'failed' when one of these later steps
 * throws.
 */
import { ShareType } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { APP_STORE_LINK } from '#/core/appLinks';
import { getBuildProfile, getDeeplinkDomain } from '#/core/environment';
import type { Translate } from '#/i18n';
import { type Sharing, type SharingResult, shareText } from '#/platform/device/share';
import { createLogger } from '#/platform/logger';
import { isIos } from '#/ui/layout';

import { createAndGetFriendInviteDeepLink } from './inviteService';

const logger = createLogger({ util: 'shareFriendInvite' });

function invitation(t: Translate, link: string | null, username = ''): Sharing {
  // Without a link, iOS gets the store address as a separate url; elsewhere the text goes out
  // alone, with the deep link domain inside it.
  if (!link) {
    const message = `Join me on Tavo! ${getDeeplinkDomain()}`;
    return isIos ? { message, url: APP_STORE_LINK } : { message };
  }
  const message = username
    ? t('Settings.Account.YourFriends.ShareInviteMessageWithUsername', { username }).trim()
    : t('Settings.Account.YourFriends.ShareInviteMessageIOS');
  return { message, url: link };
}

/** Offers an invitation to become friends to other apps; without one, the app's address. */
export async function shareFriendInvite(
  t: Translate,
  username?: string,
): Promise<SharingResult | 'failed'> {
  trackEvent('share_event', { share_type: ShareType.FriendInvite });
  try {
    const link = await createAndGetFriendInviteDeepLink(getBuildProfile());
    // The await keeps a rejection from `shareText` inside this try; returning the bare promise
    // would bypass the catch and its 'failed'.
    return await shareText(invitation(t, link, username));
  } catch (error) {
    logger.error('Error sharing friend invite', { error });
    return 'failed';
  }
}
