import { consentManager } from '#/analytics/consent';
import { environmentSelectFirebase } from '#/core/backend/services';
import { addPluralRules, initializeLanguage } from '#/i18n';
import { currentAppState } from '#/platform/appState';
import { setWindowBackground } from '#/platform/systemUi';

import { followUpdates } from './updates';

/** What the app sets going once, behind the splash. Nothing here waits for anything else. */
export function startUp(): () => void {
  environmentSelectFirebase();
  addPluralRules();
  initializeLanguage();
  consentManager.initialize();
  if (currentAppState() === 'active') setWindowBackground('#ffffff');
  return followUpdates();
}
