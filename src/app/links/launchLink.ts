import { consumePendingDeepLink } from '#/features/accounts';
import { getItem, removeItem, setItem } from '#/platform/device/keyValue';
import { launchUrl } from '#/platform/device/links';
import { isOpenedByLink } from '#/platform/screen/pageAddress';

import { isColdStartMarketingLaunchUrl } from './linkAddress';

const SKIPPED_KEY = 'TAVO_SKIPPED_LAUNCH_LINK';

/** Before a restart within the app, for a launch link that the person has seen. */
export async function skipLaunchLinkOnce(): Promise<void> {
  const url = await launchUrl();
  if (url) await setItem(SKIPPED_KEY, url);
}

async function takeSkippedLink() {
  const url = await getItem(SKIPPED_KEY);
  if (url) await removeItem(SKIPPED_KEY);
  return url;
}

/**
 * The link that started the app, or the one that had still been waiting when it ended. The system
 * names the first again after a restart within the app.
 */
export async function findStartLink(): Promise<string | undefined> {
  const url = isOpenedByLink() ? await launchUrl() : null;
  const skipped = await takeSkippedLink().catch(() => null);
  const waiting = await consumePendingDeepLink();
  return isColdStartMarketingLaunchUrl(url) && url !== skipped ? url : waiting;
}
