/*
 * Records the attempt, asks the invite service for a deep link to the folder, and hands a
 * translated message with that link to the device's sharing. A missing link becomes an alert on
 * the event bus, whereas a thrown error is only logged.
 */
import { type ShareSource, ShareType } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { getBuildProfile } from '#/core/environment';
import type { Translate } from '#/i18n';
import { shareText } from '#/platform/device/share';
import { createLogger } from '#/platform/logger';

import { createAndGetShareFolderDeepLink } from './inviteService';

const logger = createLogger({ util: 'shareFolderInvite' });

type Folder = { t: Translate; folderId: string; folderName: string; shareSource?: ShareSource };

/** Offers a new invitation to the folder to other apps. It never fails. */
export async function shareFolderInvite({ t, folderId, folderName, shareSource }: Folder) {
  // Counted before the link exists, so attempts that fail later are included. An absent source
  // leaves the key out instead of sending it as undefined.
  trackEvent('share_event', {
    share_type: ShareType.Folder,
    ...(shareSource && { source: shareSource }),
  });
  try {
    const url = await createAndGetShareFolderDeepLink(folderId, folderName, getBuildProfile());
    if (url)
      await shareText({ message: t('FolderPresenter.ShareLink.message', { folderName }), url });
    else
      eventBus.publish('SHOW_ALERT', {
        message: t('GroceryListScreen.shareList.generateLinkError'),
      });
  } catch (error) {
    logger.error('Error sharing folder invite', { error, folderId });
  }
}
