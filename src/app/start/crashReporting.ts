/*
 * Decides what reaches the crash reporter. The update channel is kept in the module as a label;
 * the environment's name comes from that label or else from the settings, and the name decides
 * whether levels below error are sent. The start hands over the ignored patterns and two
 * callbacks. The level check reads the label at each call, so a channel set after the start still
 * counts for it, while the reporter's own `environment` is the settings' value at the start.
 */
import {
  SENTRY_IGNORE_FIREBASE_PERMISSION_DENIED_PATTERNS,
  shouldDropSentryEventForFirebasePermissionDenied,
} from '#/core/backend/services';
import { crashReporter } from '#/platform/services/crashReporter';
import { settings } from '#/platform/settings';

/**
 * Compared with a trimmed, lowercased name, so entries have to be lowercase.
 */
const TESTING_ENVIRONMENTS = ['development', 'staging'];

/** Failures of networks, browsers and outside services that no change of the app can mend. */
export const SENTRY_IGNORE_NOISY_ERROR_PATTERNS = [
  /already presenting another view/i,
  /Unable to open URL: tavorecipes:\/\//i,
  /(was called but|Called logOut but) the current user is anonymous/i,
  /Network request failed/i,
  /fetch failed: /i,
  /Unable to resolve host/i,
  /Failed to connect to/i,
  /Software caused connection abort/i,
  /The request timed out/i,
  /internet connection appears to be offline/i,
  /FirebaseError: deadline-exceeded/i,
  /The network connection was lost/i,
  /A server with the specified hostname could not be found/i,
  /A TLS error caused the secure connection to fail/i,
  /ApiException: NETWORK_ERROR/,
  /client is offline/i,
  /Error: timeout/i,
  /Failed to get document from server\. \(However, this document/i,
  /Load failed/i,
  /Failed to fetch/i,
  /AbortError/i,
  /The user aborted a request/i,
  /Google Sign-In failed - no token/i,
  /auth\/user-token-expired/,
  /Java object is gone/i,
  /window\.webkit\.messageHandlers/,
  /Connection to Indexed Database server lost/i,
  /Database deleted by request of the user/i,
  /INTERNAL ASSERTION FAILED: Unexpected state/i,
  /Target ID already exists/i,
  /Error making request/i,
  /Error performing request/i,
  /FirebaseError: internal\b/i,
  /Response is not valid JSON object/i,
  /Error: bad URL/i,
  /is not a valid JavaScript MIME type/i,
  /Failed to fetch dynamically imported module/i,
  /error loading dynamically imported module/i,
  /Importing a module script failed/i,
  /Unable to preload CSS/i,
  /Failed to initialize Algolia client/i,
  /Failed to get referral stats/i,
  /profile not found after max retries/i,
  /Failed to load favorited plates/i,
];

/**
 * Stays empty until a channel is set, and an empty label lets the settings decide.
 */
let updateLabel = '';

/** Packages on a testing channel report more than those in people's hands. */
export function setSentryStructuredLogTierFromUpdateChannel(channel: unknown): void {
  // ' Staging ' becomes 'staging'; anything but a string clears the label, so an earlier channel
  // does not linger.
  updateLabel = typeof channel === 'string' ? channel.trim().toLowerCase() : '';
}

export function getAppDeploymentEnvironment(): string {
  // An empty string falls through to the next choice, so a channel of mere spaces counts as none.
  return updateLabel || settings.environment.trim().toLowerCase() || 'unknown';
}

export function shouldForwardNonErrorLevelsToSentry(): boolean {
  return TESTING_ENVIRONMENTS.includes(getAppDeploymentEnvironment());
}

/**
 * On 'preview', 'warning' is held back and ' Fatal ' goes out; on 'staging' both do.
 */
export function shouldSendSentryCaptureForMessageLevel(level: string): boolean {
  return (
    shouldForwardNonErrorLevelsToSentry() || ['error', 'fatal'].includes(level.trim().toLowerCase())
  );
}

export function startCrashReporter(): void {
  crashReporter.start({
    environment: settings.environment,
    ignoreErrors: [
      ...SENTRY_IGNORE_FIREBASE_PERMISSION_DENIED_PATTERNS,
      ...SENTRY_IGNORE_NOISY_ERROR_PATTERNS,
    ],
    shouldDropEvent: shouldDropSentryEventForFirebasePermissionDenied,
    shouldSendLog: shouldSendSentryCaptureForMessageLevel,
  });
}
