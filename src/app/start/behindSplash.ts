/*
 * Sets up backend, plural rules, language and consent in turn, then starts two lasting followers,
 * one counting opened sheets and one looking for updates. The returned function stops those two
 * and undoes none of the steps before them.
 */
import { consentManager } from '#/analytics/consent';
import { countOpenedSheets } from '#/analytics/openedSheets';
import { environmentSelectFirebase } from '#/core/backend/services';
import { addPluralRules, initializeLanguage } from '#/i18n';
import { currentAppState } from '#/platform/device/appState';
import { setWindowBackground } from '#/platform/screen/systemUi';

import { followUpdates } from './updates';

/** What the app sets going once, behind the splash. Nothing here waits for anything else. */
export function startBehindSplash(): () => void {
  environmentSelectFirebase();
  addPluralRules();
  initializeLanguage();
  consentManager.initialize();
  if (currentAppState() === 'active') setWindowBackground('#ffffff');
  const stops = [countOpenedSheets(), followUpdates()];
  return () => {
    for (const stop of stops) stop();
  };
}
