import { consumePendingDeepLink, storePendingDeepLink } from '#/features/accounts';
import { getItem, removeItem, setItem } from '#/platform/device/keyValue';
import { launchUrl } from '#/platform/device/links';
import { isOpenedByLink } from '#/platform/screen/pageAddress';

import { isColdStartMarketingLaunchUrl } from './linkAddress';

const STORAGE_KEY = 'TAVO_LAST_CONSUMERD_KEY';
const SKIPPED_KEY = 'TAVO_SKIPPED_LAUNCH_LINK';
const SAME_LAUNCH_MS = 300_000;

type ConsumedLaunchDeepLink = { url: string; consumedAt: number };

function isConsumedLaunchDeepLink(value: unknown): value is ConsumedLaunchDeepLink {
  const { url, consumedAt } = (value ?? {}) as Partial<ConsumedLaunchDeepLink>;
  return typeof url === 'string' && typeof consumedAt === 'number';
}

async function readLastLaunch(): Promise<unknown> {
  try {
    return JSON.parse((await getItem(STORAGE_KEY)) ?? 'null');
  } catch {
    return null;
  }
}

/** The system names the link that opened the app again after a restart within the app. */
export async function shouldHandleLaunchDeepLink(url: string): Promise<boolean> {
  const last = await readLastLaunch();
  const now = Date.now();
  if (
    isConsumedLaunchDeepLink(last) &&
    last.url === url &&
    now - last.consumedAt < SAME_LAUNCH_MS
  ) {
    return false;
  }
  try {
    await setItem(STORAGE_KEY, JSON.stringify({ url, consumedAt: now }));
  } catch {
    // The link may open twice, which is better than never.
  }
  return true;
}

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

/** The link that started the app, or the one that was saved before an update restarted it. */
export async function findStartLink(isSignedIn: boolean): Promise<string | null | undefined> {
  const url = isOpenedByLink() ? await launchUrl() : null;
  const skipped = await takeSkippedLink().catch(() => null);
  if (!isColdStartMarketingLaunchUrl(url) || url === skipped) return consumePendingDeepLink();
  if (await shouldHandleLaunchDeepLink(url)) {
    // An update may have saved the same link before anybody asked for it.
    const saved = await consumePendingDeepLink();
    if (saved && saved !== url) await storePendingDeepLink(saved);
    return url;
  }
  // Someone who is signed in and taps the same link a second time wants to see it again.
  return (await consumePendingDeepLink()) ?? (isSignedIn ? url : null);
}
