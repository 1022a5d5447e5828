import { storePendingDeepLink } from '#/features/accounts';
import { onAppState } from '#/platform/device/appState';
import { launchUrl } from '#/platform/device/links';
import { fetchUpdate, isUpdateAvailable, restartWithUpdate } from '#/platform/services/updates';

import { navigationRef } from '../navigationRef';

const UPDATE_CHECK_INTERVAL_MS = 900_000;

/** Looks for updates now and from time to time, until the returned function is called. */
export function followUpdates(): () => void {
  takeUpdate();
  const timer = setInterval(takeUpdate, UPDATE_CHECK_INTERVAL_MS);
  return () => clearInterval(timer);
}

async function takeUpdate() {
  try {
    if (!(await isUpdateAvailable())) return;
    const link = await launchUrl();
    if (link) await storePendingDeepLink(link);
    await fetchUpdate();
    // Behind the splash nobody notices; later somebody may be writing a recipe.
    if (navigationRef.isReady()) await untilBackground();
    await restartWithUpdate();
  } catch {
    // Offline, most likely. The next look will find it.
  }
}

function untilBackground() {
  return new Promise<void>((resolve) => {
    const stop = onAppState((state) => {
      if (state !== 'background') return;
      stop();
      resolve();
    });
  });
}
