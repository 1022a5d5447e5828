/*
 * Decides whether an install counts as new by looking for traces of earlier use in key-value
 * storage. Fixed keys are read first; only if none holds a value are the key names scanned for
 * prefixes. Either kind of trace answers false, and a failed read answers true.
 */
import { getAllKeys, multiGet } from '#/platform/device/keyValue';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ component: 'analytics' });

/** What the app has always written in the course of use: an install that holds any is not new. */
const TRACES_OF_USE = [
  'ONBOARDING_STARTED',
  'ONBOARDING_CURRENT_PAGE',
  'KIRO_AUTH_STORAGE',
  'KIRO_LAST_SIGNED_IN_EMAIL',
];
const PREFIXES_OF_USE = ['SESSION_STATS_', 'SCREEN_STATS_'];

export async function isEligibleForFirstOpenAttribution(): Promise<boolean> {
  try {
    const values = await multiGet(TRACES_OF_USE);
    // An empty string counts as no trace.
    if (TRACES_OF_USE.some((key) => values[key])) return false;
  } catch (error) {
    logger.warn('First-open legacy multiGet failed; allowing attribution', { error });
    return true;
  }
  try {
    const keys = await getAllKeys();
    return !keys.some((key) => PREFIXES_OF_USE.some((prefix) => key.startsWith(prefix)));
  } catch (error) {
    logger.warn('First-open legacy getAllKeys scan failed; continuing without prefix check', {
      error,
    });
    return true;
  }
}
