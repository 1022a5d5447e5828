/*
 * Runs the analytics service with its product, marketing and attribution clients replaced by
 * recorders, so that tests read one ordered list of what was sent. Device storage is a map that
 * outlives a service instance, which lets a second instance stand for the next start of the app.
 * Each test gets a new service that is not started yet; those that need it ready call `initialize`
 * themselves. Failures and the remote configuration are set through shared variables that the
 * mocks read at the time of each call.
 */
import { setItem } from '#/platform/device/keyValue';
import { AnalyticsEventName, FeatureName } from './events';
import { AnalyticsService } from './service';

type Call = [service: string, call: string, ...values: unknown[]];
let mockCalls: Call[] = [];
let mockFailing: string[] = [];
const mockStored = new Map<string, string>();
let mockConfig: string | undefined;

/** Any call works and is written down, in order. */
function mockRecording(service: string) {
  return new Proxy(
    {},
    {
      get:
        (_, call: string) =>
        (...values: unknown[]) => {
          // Product calls other than these two fail by throwing at once, the rest by a rejected
          // promise, so both ways of failing are exercised.
          const later = service !== 'product' || ['register', 'unregister'].includes(call);
          const fails = mockFailing.includes(service);
          const error = fails && new Error(`${service} is down`);
          if (error && !later) throw error;
          if (!error) mockCalls.push([service, call, ...values]);
          return error ? Promise.reject(error) : Promise.resolve();
        },
    },
  );
}

jest.mock('#/platform/services/productAnalytics', () => ({
  productAnalytics: mockRecording('product'),
}));
jest.mock('#/platform/services/marketing', () => ({ marketing: mockRecording('marketing') }));
jest.mock('#/platform/services/attribution', () => ({ attribution: mockRecording('attribution') }));
jest.mock('#/platform/device/push', () => ({}));
jest.mock('#/platform/services/updates', () => ({}));
jest.mock('#/platform/device/appInfo', () => ({ appVersion: '1.2.0', androidId: () => 'phone-1' }));
jest.mock('#/platform/device/keyValue', () => ({
  getItem: async (key: string) => mockStored.get(key) ?? null,
  setItem: jest.fn(async (key: string, value: string) => void mockStored.set(key, value)),
  multiGet: async (keys: string[]) =>
    Object.fromEntries(keys.map((key) => [key, mockStored.get(key) ?? null])),
  getAllKeys: async () => [...mockStored.keys()],
}));
jest.mock('#/core/store/store', () => ({
  store: { getState: () => ({ remoteConfig: { values: { analytics_config: mockConfig } } }) },
}));

let service: AnalyticsService;

beforeEach(() => {
  mockCalls = [];
  mockFailing = [];
  mockConfig = undefined;
  mockStored.clear();
  // An install that has reported its first opens, so that other tests see only their own events.
  mockStored.set('TAVO_analytics_v1_app_first_open_recorded', '1');
  service = new AnalyticsService();
  // The flag is module state shared by all instances, so a new service alone would not clear it.
  service.setImpersonationMode(false);
});

/** Names of the events that a service was told, in order. */
const eventsOf = (name: string) =>
  mockCalls
    .filter(([to, call]) => to === name && ['capture', 'track'].includes(call))
    .map(([, , event]) => event);

test('events from before the start arrive first, in order, as sent at the start', async () => {
  jest.useFakeTimers({ now: new Date('2026-05-01T10:00:00Z'), doNotFake: ['nextTick'] });
  // The caller's `platform` must lose to the common one, while `place` is kept.
  service.track(AnalyticsEventName.CONTACT_US, { platform: 'mine', place: 'home' });
  service.track(AnalyticsEventName.RECIPE_VIEWED);
  expect(mockCalls).toEqual([]);

  jest.setSystemTime(new Date('2026-05-01T10:00:05Z'));
  const start = service.initialize();
  service.track(AnalyticsEventName.SHARE_EVENT);
  // `share_event` was tracked while the start was under way and so still went into the queue; the
  // second `initialize` joins the first.
  await Promise.all([start, service.initialize()]);
  service.track(AnalyticsEventName.PLATE_VIEWED);
  jest.useRealTimers();

  const inOrder = ['contact_us', 'recipe_viewed', 'share_event', 'plate_viewed'];
  expect(eventsOf('product')).toEqual(inOrder);
  expect(eventsOf('marketing')).toEqual(inOrder);
  expect(mockCalls.filter(([, call]) => call === 'initialize')).toHaveLength(1);
  // Position 3 holds the properties, after service, call and event name. The event was tracked at
  // 10:00:00 but carries 10:00:05, the time it left the queue.
  expect(mockCalls.find(([, call]) => call === 'capture')?.[3]).toEqual({
    place: 'home',
    platform: 'mobile',
    timestamp: '2026-05-01T10:00:05.000Z',
    environment: 'production',
    appVersion: '1.2.0',
    device_os_vendor_id: 'phone-1',
    device_os_id_type: 'android_id',
  });
});

test('what a super administrator does as another user is never sent', async () => {
  // Queued before impersonation, so it is sent although the flag is on when the queue is emptied;
  // `recipe_viewed` is dropped on arrival instead of queued.
  service.track(AnalyticsEventName.CONTACT_US);
  service.setImpersonationMode(true);
  service.track(AnalyticsEventName.RECIPE_VIEWED);
  await service.initialize();
  service.identify('ann', { email: 'ann@example.com' });
  service.track(AnalyticsEventName.PLATE_VIEWED);
  service.setImpersonationMode(false);
  service.track(AnalyticsEventName.SHARE_EVENT);

  expect(eventsOf('product')).toEqual(['contact_us', 'share_event']);
  expect(mockCalls.some(([, call]) => call === 'identify')).toBe(false);
});

test.each([
  [undefined, true],
  ['not JSON', true],
  ['null', true],
  ['{}', true],
  ['{"posthog_enabled":false}', false],
  ['{"posthog_enabled":0}', false],
])('with the configuration %s, product analytics on: %s', async (config, on) => {
  await service.initialize();
  mockCalls = [];
  // Read again at each call, so it takes effect without a new start. The text `null` parses but
  // has no properties to read, `{}` takes the default of true, and 0 counts as off.
  mockConfig = config;
  service.feature(FeatureName.SEARCH, 'open', { action: 'search' });
  service.identify('ann', { email: 'ann@example.com' });

  expect(new Set(mockCalls.map(([to]) => to))).toEqual(
    new Set([...(on ? ['product'] : []), 'marketing', 'attribution']),
  );
  expect(mockCalls.find(([, call]) => call === 'track')?.[3]).toMatchObject({
    feature_name: 'search',
    action: 'search',
  });
});

test.each([
  ['product', 'marketing'],
  ['marketing', 'product'],
])('while the %s service is down, the %s service still gets everything', async (down, up) => {
  mockFailing = [down];
  service.track(AnalyticsEventName.CONTACT_US);
  await service.initialize();
  service.identify('ann', { email: 'ann@example.com' });
  service.track(AnalyticsEventName.SHARE_EVENT);
  expect(eventsOf(up)).toEqual(['contact_us', 'share_event']);
  expect(mockCalls.some(([to, call]) => to === up && call === 'identify')).toBe(true);
});

describe('first opens', () => {
  // Runs after the outer hook and removes the mark it set, so the app's first open is unreported
  // again.
  beforeEach(() => mockStored.clear());

  test('are reported once for a new install and for its first user', async () => {
    await service.initialize();
    // Signing in leaves traces that make the install look old.
    mockStored.set('KIRO_LAST_SIGNED_IN_EMAIL', 'ann@example.com');
    // Two calls at once meet the guard for work under way; the third, later one finds the stored
    // mark.
    await Promise.all([1, 2].map(() => service.recordUserFirstOpenIfNeeded('ann')));
    await service.recordUserFirstOpenIfNeeded('ann');
    const nextStart = new AnalyticsService();
    await nextStart.initialize();
    await nextStart.recordUserFirstOpenIfNeeded('ann');

    expect(eventsOf('marketing')).toEqual(['app_first_opened', 'user_first_opened']);
    const [opened] = mockCalls.filter(([, call]) => call === 'capture');
    expect(opened?.[3]).toMatchObject({
      $set_once: { app_first_opened_at: expect.stringMatching(/Z$/) },
    });
  });

  test.each([
    ['KIRO_LAST_SIGNED_IN_EMAIL', 'ann@example.com', []],
    ['SESSION_STATS_ann', '{}', []],
    ['KIRO_LAST_SIGNED_IN_EMAIL', '', ['app_first_opened']],
  ])('an install that holds %s "%s" reports %j', async (key, value, events) => {
    // An empty e-mail is no trace of use, so that install still counts as new.
    mockStored.set(key, value);
    await service.initialize();
    expect(eventsOf('product')).toEqual(events);
  });

  test('wait for the next start when they cannot be noted down', async () => {
    // The mark is written before the event is sent, so a failed write sends nothing and leaves the
    // next instance to try again.
    jest.mocked(setItem).mockRejectedValueOnce(new Error('disk full'));
    await service.initialize();
    expect(eventsOf('product')).toEqual([]);
    await new AnalyticsService().initialize();
    expect(eventsOf('product')).toEqual(['app_first_opened']);
  });
});

test('the average session time is reported when it has changed enough', async () => {
  const averages = [];
  for (const seconds of [30, 60, 50, 40, 20, 100]) {
    // The averages are 30/1, 90/2, 140/3 rounded to 47, 180/4, 200/5 and 300/6. After 45 was
    // reported, 47 and 45 are too close to be reported again; 40 and 50 are not.
    averages.push(await service.updateAverageTime('ann', seconds * 1000));
  }
  expect(averages).toEqual([30, 45, 47, 45, 40, 50]);
  expect(mockCalls.map(([, , properties]) => properties)).toEqual([
    { AverageSessionTime: 30, TotalSessions: 1 },
    { AverageSessionTime: 45, TotalSessions: 2 },
    { AverageSessionTime: 40, TotalSessions: 5 },
    { AverageSessionTime: 50, TotalSessions: 6 },
  ]);
});

test('a damaged average is left alone', async () => {
  mockStored.set('SESSION_STATS_ann', '{broken');
  // 0 is only the answer to the caller; the unreadable text is not overwritten with a fresh count.
  expect(await service.updateAverageTime('ann', 30_000)).toBe(0);
  expect(mockStored.get('SESSION_STATS_ann')).toBe('{broken');
});

test('logging out ends the identity everywhere at once, after its last event', async () => {
  await service.initialize();
  mockCalls = [];
  // Not awaited: the list is compared before any promise settles, so it shows that all five calls
  // were made synchronously.
  void service.logout();
  expect(mockCalls.map(([to, call]) => `${to} ${call}`)).toEqual([
    'product capture',
    'marketing track',
    'product reset',
    'marketing forgetUser',
    'product register',
  ]);
});
