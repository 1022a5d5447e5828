import { record } from '../console/recorder';
import { uuid } from '../device/uuid';
import type { CrashReporter, CrashRules } from './crashReporter';

let rules: CrashRules | undefined;

function captureError(error: unknown, details: Record<string, unknown> = {}): string {
  const eventId = uuid();
  const text = String(error);
  const isNoise = rules?.ignoreErrors.some((pattern) => pattern.test(text));
  if (!isNoise)
    record('crashReporter', 'captureError', { eventId, text, message: details.message });
  return eventId;
}

/** Without a reporting service: failures show in the console of the local back end. */
export const crashReporter: CrashReporter = {
  start(next) {
    rules = next;
  },
  wrapRoot: (root) => root,
  captureError,
  log() {},
  setUser: (user) => record('crashReporter', 'setUser', { ...user }),
};
