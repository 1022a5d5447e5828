/*
 * Checks how an update channel turns into an environment name and a threshold for reports, and
 * which messages count as noise. The channel is set first and then read through two other
 * functions, since the module keeps it between calls.
 */
import {
  getAppDeploymentEnvironment,
  SENTRY_IGNORE_NOISY_ERROR_PATTERNS,
  setSentryStructuredLogTierFromUpdateChannel,
  shouldSendSentryCaptureForMessageLevel,
} from './crashReporting';

// Without a channel, the expected 'production' has to come from the settings.
test.each([
  [' Staging ', 'staging', true],
  ['development', 'development', true],
  ['preview', 'preview', false],
  [undefined, 'production', false],
])('on the channel %j only testers report warnings', (channel, environment, sendsWarnings) => {
  setSentryStructuredLogTierFromUpdateChannel(channel);
  expect(getAppDeploymentEnvironment()).toBe(environment);
  expect(shouldSendSentryCaptureForMessageLevel('warning')).toBe(sendsWarnings);
  expect(shouldSendSentryCaptureForMessageLevel(' Fatal ')).toBe(true);
});

// The ApiException pattern has no `i` flag, so its lowercase twin is not noise; 'internals'
// escapes `internal\b` because a letter follows.
test.each([
  ['TypeError: network request failed', true],
  ['ApiException: NETWORK_ERROR', true],
  ['Unable to download a file: Unable to resolve host "example.com"', true],
  ['failed to connect to example.com/192.0.2.1 (port 443) after 10000ms', true],
  ['fetch failed: La requête a expiré.', true],
  ['apiexception: network_error', false],
  ['FirebaseError: internals are broken', false],
  ["Cannot read properties of undefined (reading 'uid')", false],
])('%s is noise: %s', (message, isNoise) => {
  expect(SENTRY_IGNORE_NOISY_ERROR_PATTERNS.some((pattern) => pattern.test(message))).toBe(isNoise);
});
