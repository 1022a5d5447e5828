import { Keyboard } from 'react-native';

import { untilWritesAreSent } from '#/core/backend/documents';
import { selectIsSheetOpen } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { storePendingDeepLink } from '#/features/accounts';
import { currentAppState, isOnErrand, onAppState } from '#/platform/device/appState';
import { launchUrl } from '#/platform/device/links';
import { fetchUpdate, isUpdateAvailable, restartWithUpdate } from '#/platform/services/updates';

import { eventBus } from '../events';
import { skipLaunchLinkOnce } from '../links/launchLink';
import { getCurrentRouteName, navigationRef } from '../navigationRef';
import { MAIN_TAB_NAV_ROUTES } from '../routes';

const UPDATE_CHECK_INTERVAL_MS = 900_000;

/**
 * Looks for updates now and from time to time, until the returned function is called. One that finds
 * no moment to restart the app is there at the next start.
 */
export function followUpdates(): () => void {
  let isFetched = false;
  let isImporting = false;

  async function look() {
    if (isFetched || !(await isUpdateAvailable())) return;
    await fetchUpdate();
    isFetched = true;
    // Behind the splash nobody notices, and the link that opened the app has yet to be shown.
    if (navigationRef.isReady() || isOnErrand()) return;
    const link = await launchUrl();
    if (link) await storePendingDeepLink(link);
    await restartWithUpdate();
  }

  async function restartIfLeft() {
    if (!isFetched) return;
    await untilWritesAreSent();
    if (isImporting || !isLeftAtRest()) return;
    await skipLaunchLinkOnce();
    await restartWithUpdate();
  }

  // Offline, most likely: the next try will do.
  const attempt = (step: () => Promise<void>) => void step().catch(() => {});
  attempt(look);
  const timer = setInterval(() => attempt(look), UPDATE_CHECK_INTERVAL_MS);
  const stops = [
    () => clearInterval(timer),
    onAppState((state) => state === 'background' && attempt(restartIfLeft)),
    eventBus.subscribeToEventRecipeImportLoadingScreenShown(() => {
      isImporting = true;
    }),
    eventBus.subscribeToEventRecipeImportLoadingScreenHidden(() => {
      isImporting = false;
    }),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

/** The person has gone from a main tab on which nothing is open, typed or picked. */
function isLeftAtRest(): boolean {
  const state = store.getState();
  const isBusy = selectIsSheetOpen(state) || state.error.visible || Keyboard.isVisible();
  const isOnTab = MAIN_TAB_NAV_ROUTES.some((tab) => tab === getCurrentRouteName());
  return currentAppState() === 'background' && !isOnErrand() && isOnTab && !isBusy;
}
