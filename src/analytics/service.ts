/*
 * Sends what happens in the app to product analytics, marketing, attribution and error logging.
 * Events pass through `track`, which drops them during impersonation, queues them until the
 * service is ready, and then hands them to `trackEvent`, where common properties are added before
 * product analytics and marketing get them. Identity changes and session properties go straight to
 * the clients, not through the queue. First opens take a path of their own, with a stored mark
 * against repeats. Failed client calls are logged rather than passed to the caller, and remote
 * configuration is consulted before each product analytics call.
 */
import { remoteConfigDefaults } from '#/core/remoteConfigDefaults';
import { store } from '#/core/store/store';
import { appVersion } from '#/platform/device/appInfo';
import { getItem, setItem } from '#/platform/device/keyValue';
import { clearSentryUserIdentity, createLogger, setSentryUserIdentity } from '#/platform/logger';
import { attribution } from '#/platform/services/attribution';
import { updateId } from '#/platform/services/updates';
import { settings } from '#/platform/settings';
import { addDuration, readTimeStats, screenStatsKey, sessionStatsKey } from './averageTimes';
import { fetchOsDeviceIdentifiers, type OsDeviceIdentifiers } from './deviceIdentifiers';
import { AnalyticsEventName, type AuthMethod, type FeatureName, type ProductEvent } from './events';
import { isEligibleForFirstOpenAttribution } from './firstOpens';
import { isImpersonationActive, setImpersonationActive } from './impersonation';
import {
  forgetUserCustomerIO,
  identifyUserCustomerIO,
  initializeCustomerIO,
  trackEventCustomerIO,
} from './marketing';
import * as productClient from './productClient';

export type EventProperties = Record<string, unknown>;

const logger = createLogger({ component: 'analytics' });

const now = () => new Date().toISOString();
const textOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Runs at once; one failing service never keeps an event from the others. */
async function attempt(
  work: () => unknown,
  message: string,
  details?: Record<string, unknown>,
): Promise<void> {
  try {
    // Awaited inside the `try`, so a rejected promise is logged just like a direct throw; callers
    // can therefore leave the result unawaited.
    await work();
  } catch (error) {
    logger.error(message, { error, ...details });
  }
}

/** Configuration that can't be read leaves product analytics on. */
function parseAnalyticsConfig(text: string | undefined): { posthog: boolean } {
  try {
    // A missing or empty text falls back to the built-in default. `{"posthog_enabled":0}` gives
    // false and `{}` gives true, while the text `null` throws at the property access and ends in
    // the `catch`.
    const config = JSON.parse(text || remoteConfigDefaults.analytics_config);
    return { posthog: Boolean(config.posthog_enabled ?? true) };
  } catch {
    return { posthog: true };
  }
}

export class AnalyticsService {
  private isReady = false;
  private initPromise?: Promise<void>;
  private eventQueue: { name: ProductEvent; properties: EventProperties }[] = [];
  private osDeviceIdentifiers: OsDeviceIdentifiers | null = null;
  /** Kept for the process: signing in leaves traces that would make a new install look old. */
  private eligibilityCache?: Promise<boolean>;
  private readonly firstOpensUnderWay = new Set<string>();

  isAnalyticsReady(): boolean {
    return this.isReady;
  }

  /** Remote configuration can switch product analytics off. */
  isPostHogEnabled(): boolean {
    return parseAnalyticsConfig(store.getState().remoteConfig.values.analytics_config).posthog;
  }

  /**
   * The flag is module state shared by all instances; `track` and `identify` read it at each call,
   * so events already queued still go out.
   */
  setImpersonationMode(on: boolean): void {
    setImpersonationActive(on);
  }

  /** Runs once per process; the service is ready afterwards whatever failed. */
  initialize(): Promise<void> {
    this.initPromise ??= this.runInitialize();
    return this.initPromise;
  }

  /** Never waits and never fails. Events from before the start are sent, in order, at the start. */
  track(name: ProductEvent, properties: EventProperties = {}): void {
    // Checked before queueing: an event dropped here does not come back when impersonation ends.
    if (isImpersonationActive()) return;
    if (this.isReady) this.trackEvent(name, properties);
    else this.queueEvent(name, properties);
  }

  /**
   * `extra` is spread last and wins: the action `open` with `{ action: 'search' }` is reported as
   * `search`. The other event methods that take `extra` work the same way.
   */
  feature(featureName: FeatureName, action: string, extra: EventProperties = {}): void {
    this.track(AnalyticsEventName.FEATURE_USED, { feature_name: featureName, action, ...extra });
  }

  button(buttonId: string, extra: EventProperties = {}): void {
    this.track(AnalyticsEventName.BUTTON_CLICKED, { button_id: buttonId, ...extra });
  }

  tasteProfileLockedViewed(saveCount: number): void {
    this.track(AnalyticsEventName.TASTE_PROFILE_LOCKED_VIEWED, { save_count: saveCount });
  }

  tasteProfileProgressTapped(saveCount: number): void {
    this.track(AnalyticsEventName.TASTE_PROFILE_PROGRESS_TAPPED, { save_count: saveCount });
  }

  tasteProfileUnlocked(saveCount: number): void {
    this.track(AnalyticsEventName.TASTE_PROFILE_UNLOCKED, { save_count: saveCount });
  }

  tasteProfileViewed(): void {
    this.track(AnalyticsEventName.TASTE_PROFILE_VIEWED);
  }

  error(error: Error, extra: EventProperties = {}): void {
    this.track(AnalyticsEventName.ERROR_OCCURRED, {
      error_message: error.message,
      error_stack: error.stack,
      ...extra,
    });
  }

  screen(screenName: string, extra: EventProperties = {}): void {
    this.toPostHog(
      () => productClient.captureScreen(screenName),
      'Error registering PostHog screen',
      { screenName },
    );
    this.track(AnalyticsEventName.SCREEN_VIEWED, { screen_name: screenName, ...extra });
  }

  login(method: AuthMethod, userId: string, extra: EventProperties = {}): void {
    this.track(AnalyticsEventName.USER_LOGIN, { method, user_id: userId, ...extra });
  }

  signup(method: AuthMethod, userId: string, extra: EventProperties = {}): void {
    this.track(AnalyticsEventName.USER_SIGNUP, { method, user_id: userId, ...extra });
    attempt(
      () => attribution.recordSignUp({ userId, method }),
      'Error tracking sign up in AppsFlyer',
      { userId },
    );
  }

  async logout(): Promise<void> {
    // Must come before the reset, or the event would no longer be sent under the identity of the
    // person who is leaving.
    this.track(AnalyticsEventName.USER_LOGOUT);
    await this.reset();
  }

  identify(userId: string, traits: EventProperties = {}): void {
    if (isImpersonationActive()) return;
    logger.debug('Identifying user across platforms', { userId });
    const email = textOrNothing(traits.email);
    const name = textOrNothing(traits.name);

    this.toPostHog(
      () =>
        productClient.identifyUser(userId, {
          ...traits,
          platform: 'mobile',
          environment: settings.environment,
          identifiedAt: now(),
        }),
      'Error identifying user in PostHog',
      { userId },
    );
    setSentryUserIdentity({ id: userId, email, username: name });
    // Marketing learns of a person only with an e-mail; attribution below gets the id either way.
    if (email) {
      const language = textOrNothing(traits.language);
      const push = traits.notifications_push;
      // An unknown push choice stays undefined and is left out of the traits, whereas false is a
      // choice and is sent.
      const notifications_push = typeof push === 'boolean' ? push : undefined;
      attempt(
        () => identifyUserCustomerIO({ uid: userId, email, name, language, notifications_push }),
        'Error identifying user in Customer.io',
        { userId },
      );
    }
    attempt(() => attribution.setCustomerUserId(userId), 'Error identifying user in AppsFlyer', {
      userId,
    });
  }

  /** At once at every service: whoever signs in next must not be forgotten with the last person. */
  async reset(): Promise<void> {
    logger.debug('Resetting user across platforms');
    // None of these calls is awaited, so all have begun before control returns to the caller; only
    // the device identifiers are waited for.
    this.toPostHog(productClient.resetIdentity, 'Error resetting user in PostHog');
    attempt(forgetUserCustomerIO, 'Error resetting user in Customer.io');
    clearSentryUserIdentity();
    await this.applyOsDeviceIdentifiers('Could not re-apply OS device identifiers after reset');
  }

  setOnboardingVariant(variant: string): void {
    this.toPostHog(
      () => {
        // Set on the person as well as on later events. Only the second call gives a promise,
        // which is returned so that a rejection gets logged.
        productClient.setUserProperties({ onboarding_variant: variant });
        return productClient.registerSuperProperties({ onboarding_variant: variant });
      },
      'Error registering onboarding variant in PostHog',
      { variant },
    );
  }

  /** Until the session ends, every product event carries what it started with. */
  sessionStart(userId: string | undefined, extra: EventProperties = {}): void {
    const properties = {
      user_id: userId ?? 'anonymous',
      session_start_time: now(),
      ...extra,
    };
    this.toPostHog(
      () => productClient.registerSuperProperties(properties),
      'Error registering session super properties in PostHog',
    );
    this.track(AnalyticsEventName.SESSION_STARTED, properties);
  }

  sessionEnd(userId: string | undefined, durationMs: number, extra: EventProperties = {}): void {
    // Tracked before the session's properties are taken off below. The seconds are rounded: 1499
    // ms gives 1 and 1500 ms gives 2.
    this.track(AnalyticsEventName.SESSION_ENDED, {
      user_id: userId ?? 'anonymous',
      session_duration_ms: durationMs,
      session_duration_seconds: Math.round(durationMs / 1000),
      ...extra,
    });
    // Properties that `sessionStart` got in its own `extra` are removed only when the same keys
    // are given here.
    const keys = ['user_id', 'session_start_time', ...Object.keys(extra)];
    this.toPostHog(
      () => Promise.all(keys.map(productClient.unregisterSuperProperty)),
      'Error unregistering session super properties in PostHog',
    );
  }

  /**
   * The mark is per user, so a second account on the phone is judged by itself; it is reported
   * only if the install counted as new when this instance first asked.
   */
  async recordUserFirstOpenIfNeeded(userId: string): Promise<void> {
    await attempt(
      () =>
        this.recordOnce(`kiro_analytics_v1_user_first_open_${userId}`, () =>
          this.trackFirstOpenEvent(AnalyticsEventName.USER_FIRST_OPENED, 'first_user_open_at', {
            user_id: userId,
          }),
        ),
      'Error recording user first open',
      { userId },
    );
  }

  /** Gives the new average in seconds. The person's copy follows only when it changed enough. */
  async updateAverageTime(
    userId: string | undefined,
    durationMs: number,
    screen = 'overall',
  ): Promise<number> {
    if (!userId) {
      logger.debug('Skipping average time update for anonymous user');
      return 0;
    }
    try {
      const overall = screen === 'overall';
      // The name `overall` is reserved for the session record; any other name selects a record for
      // that screen.
      const key = overall ? sessionStatsKey(userId) : screenStatsKey(userId, screen);
      const { stats, reportReason } = await addDuration(key, durationMs, overall);
      // `addDuration` decides whether the change is worth sending, and the average is returned in
      // either case: sessions of 30, 60 and 50 s give 30, 45 and 47, of which 47 is not sent.
      if (reportReason) {
        this.toPostHog(
          () =>
            productClient.setUserProperties({
              AverageSessionTime: stats.averageTimeSeconds,
              TotalSessions: stats.count,
            }),
          'Error updating PostHog user properties for session time',
          { userId },
        );
      }
      return stats.averageTimeSeconds;
    } catch (error) {
      logger.error('Error updating average time', { error, userId, durationMs, context: screen });
      return 0;
    }
  }

  async getAverageScreenTime(userId: string | undefined, screenName: string): Promise<number> {
    if (!userId) return 0;
    try {
      return (await readTimeStats(screenStatsKey(userId, screenName))).averageTimeSeconds;
    } catch (error) {
      logger.error('Error getting average screen time', { error, userId, screenName });
      return 0;
    }
  }

  private async runInitialize() {
    logger.info('Initializing unified analytics service');
    // Marketing gets its chance to start and the identifiers are fetched before the queue is
    // emptied, because waiting events are sent to the one and carry the other.
    await attempt(initializeCustomerIO, 'Error initializing CustomerIO');
    this.osDeviceIdentifiers = await fetchOsDeviceIdentifiers();
    await this.applyOsDeviceIdentifiers('Could not load OS device identifiers for analytics');
    // No wait between these two, or a later event could overtake the waiting ones.
    this.isReady = true;
    this.processEventQueue();
    logger.info('Analytics service initialized successfully');
    // Comes last, so waiting events precede the first open, and a failure here leaves the service
    // ready.
    await attempt(() => this.recordAppFirstOpenIfNeeded(), 'Error recording app first open');
  }

  private async applyOsDeviceIdentifiers(warning: string) {
    if (!this.osDeviceIdentifiers || !this.isPostHogEnabled()) return;
    try {
      await productClient.applyOsDeviceIdentifiers(this.osDeviceIdentifiers);
    } catch (error) {
      logger.warn(warning, { error });
    }
  }

  private queueEvent(name: ProductEvent, properties: EventProperties) {
    this.eventQueue.push({ name, properties });
    logger.debug('Event queued', { eventName: name, queueLength: this.eventQueue.length });
  }

  private processEventQueue() {
    const waiting = this.eventQueue.splice(0);
    if (waiting.length) logger.info(`Processing ${waiting.length} queued events`);
    for (const { name, properties } of waiting) this.trackEvent(name, properties);
  }

  private async toPostHog(work: () => unknown, message: string, details?: EventProperties) {
    // Asked each time, so a remote change takes effect with the next call; work refused here is
    // dropped, not kept for later.
    if (this.isPostHogEnabled()) await attempt(work, message, details);
  }

  private trackEvent(name: ProductEvent, properties: EventProperties) {
    const enriched = this.enrichEventProperties(properties);
    this.toPostHog(
      () => productClient.trackEvent(name, enriched),
      'Error tracking event in PostHog',
      { eventName: name },
    );
    attempt(() => trackEventCustomerIO(name, enriched), 'Error tracking event in Customer.io', {
      eventName: name,
    });
  }

  /**
   * The common fields come after the caller's and overwrite any with the same name. The timestamp
   * is that of sending: an event queued at 10:00:00 and released at 10:00:05 carries the latter.
   * An empty `updateId` leaves its field out, and identifiers that are null add nothing.
   */
  private enrichEventProperties(properties: EventProperties): EventProperties {
    return {
      ...properties,
      timestamp: now(),
      platform: 'mobile',
      environment: settings.environment,
      appVersion: appVersion || 'unknown',
      ...(updateId && { updateVersion: updateId }),
      ...this.osDeviceIdentifiers,
    };
  }

  private async recordAppFirstOpenIfNeeded() {
    await this.recordOnce('TAVO_analytics_v1_app_first_open_recorded', () =>
      this.trackFirstOpenEvent(AnalyticsEventName.APP_FIRST_OPENED, 'app_first_opened_at', {}),
    );
  }

  /**
   * Two steps prevent repeats: the set covers calls that overlap within this instance, the stored
   * mark covers later calls and later starts. An overlapping call returns without waiting for the
   * first one's result.
   */
  private async recordOnce(key: string, send: () => void) {
    // Two sign-in runs may ask at the same moment, and would both find nothing written yet.
    if (this.firstOpensUnderWay.has(key)) return;
    this.firstOpensUnderWay.add(key);
    try {
      this.eligibilityCache ??= isEligibleForFirstOpenAttribution();
      const isNew = await this.eligibilityCache;
      if ((await getItem(key)) === '1') return;
      // Written before sending: if this fails nothing is sent and a later call tries again, while
      // an interruption after it loses the event rather than repeating it. An install that is not
      // new gets the mark too, without an event.
      await setItem(key, '1');
      if (isNew) send();
    } finally {
      this.firstOpensUnderWay.delete(key);
    }
  }

  /** Neither queued nor dropped while a super administrator acts as the user. */
  private trackFirstOpenEvent(
    name: ProductEvent,
    personProperty: string,
    properties: EventProperties,
  ) {
    const enriched = this.enrichEventProperties(properties);
    this.toPostHog(
      () => productClient.trackEventWithSetOnce(name, enriched, { [personProperty]: now() }),
      `Error tracking ${name} in PostHog`,
    );
    attempt(() => trackEventCustomerIO(name, enriched), `Error tracking ${name} in Customer.io`);
  }
}

/**
 * Share this one: a second instance would have its own queue and would run the start again.
 */
export const analyticsService = new AnalyticsService();
