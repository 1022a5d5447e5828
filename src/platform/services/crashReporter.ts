import type { Breadcrumb } from '@sentry/react-native';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import type { LogReporter } from '../logger';
import { settings } from '../settings';
import { crashReporter as recorded } from './crashReporter.web';

type CrashEvent = { message?: string; exception?: { values?: { value?: string }[] } };

/** What is worth reporting. */
export type CrashRules = {
  environment: string;
  ignoreErrors: RegExp[];
  shouldDropEvent: (event: CrashEvent, hint?: { originalException?: unknown }) => boolean;
  shouldSendLog: (level: string) => boolean;
};

export type CrashReporter = Omit<LogReporter, 'captureError'> & {
  start: (rules: CrashRules) => void;
  /** Follows touches and drawing times of everything inside. */
  wrapRoot: (root: ComponentType) => ComponentType;
  /** Gives the id under which the failure is found again. */
  captureError: (error: unknown, details?: Record<string, unknown>) => string;
};

export const crashReporter: CrashReporter = settings.sentryDsn ? createSentry() : recorded;

function createSentry(): CrashReporter {
  const Sentry = require('@sentry/react-native') as typeof import('@sentry/react-native');
  return {
    start({ environment, ignoreErrors, shouldDropEvent, shouldSendLog }) {
      Sentry.init({
        dsn: settings.sentryDsn,
        environment,
        tracesSampleRate: 0.1,
        // On Android the app can crash after a session that was profiled (sentry-react-native 5441).
        ...(Platform.OS !== 'android' && { profilesSampleRate: 0.1 }),
        replaysSessionSampleRate: 0.02,
        replaysOnErrorSampleRate: 0.1,
        integrations: (defaults) => [
          ...defaults.filter(({ name }) => name !== 'ConsoleLogs'),
          Sentry.mobileReplayIntegration({
            maskAllText: true,
            maskAllImages: true,
            maskAllVectors: true,
            // Of text in the brand's gradient, neither an iPhone nor Android knows that it is text.
            maskedViewClasses: ['RNCMaskedView', 'org.reactnative.maskedview.RNCMaskedView'],
            // An iPhone may otherwise end the app as somebody comes back to it (sentry-react-native 6701).
            avoidForegroundResumeHang: true,
          }),
        ],
        enableAutoSessionTracking: true,
        sessionTrackingIntervalMillis: 60_000,
        enableNative: true,
        debug: false,
        enableLogs: true,
        // An iPhone's own half would ask `beforeSendLog` too, which ends the app (mended in 8.30).
        logsOrigin: 'js',
        beforeSendLog: (log) => (shouldSendLog(log.level) ? log : null),
        ignoreErrors,
        // An iPhone would note each photo that it loads, with the token that opens it for anybody.
        enableNetworkBreadcrumbs: false,
        beforeBreadcrumb: (step) => withoutSecrets(step),
        beforeSend: (event, hint) => (shouldDropEvent(event, hint) ? null : event),
      });
    },
    wrapRoot: (root) => Sentry.wrap(root as ComponentType<Record<string, unknown>>),
    captureError: (error, details) => Sentry.captureException(error, { extra: details }),
    log: (level, message, details) => Sentry.logger[level](message, details),
    setUser: (user) => Sentry.setUser(user),
  };
}

/** The last steps go out with each fault, to whoever mends it. */
function withoutSecrets(step: Breadcrumb): Breadcrumb {
  const { path, url } = step.data ?? {};
  // What was touched comes with its label, which may be a person's name or a recipe's.
  if (Array.isArray(path)) {
    const touched = path.flatMap(({ name }) => (name ? [{ name }] : []));
    return { ...step, message: `Touched ${touched[0]?.name}`, data: { path: touched } };
  }
  // The query of an address may hold what opens a private file.
  return typeof url === 'string'
    ? { ...step, data: { ...step.data, url: url.replace(/\?.*/, '') } }
    : step;
}
