import { waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';

type Event = { event: string; distinct_id: string };

const mockStartRecording = jest.fn();
jest.mock('posthog-react-native-session-replay', () => ({
  start: async (...values: unknown[]) => mockStartRecording(...values),
  isEnabled: async () => false,
  identify: async () => {},
  startSession: async () => {},
  endSession: async () => {},
}));
jest.mock('../settings', () => ({
  settings: { posthogProjectKey: 'phc_test', posthogHost: 'https://analytics.example' },
}));

const asked = new Set<string>();
const received: Event[] = [];

globalThis.fetch = async (url, request) => {
  asked.add(new URL(String(url)).pathname);
  received.push(...(JSON.parse(String(request?.body ?? '{}')).batch ?? []));
  return { status: 200, text: async () => '{}', json: async () => ({}) } as Response;
};

// With the installed library, as an iPhone runs it.
test('what is still unsent at a log-out counts for the person who did it', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { productAnalytics } = require('./productAnalytics');
  await waitFor(() => expect(mockStartRecording).toHaveBeenCalled());
  productAnalytics.identify('ann', {});
  productAnalytics.capture('user_logout', {});
  productAnalytics.reset();
  productAnalytics.identify('ben', {});
  for (let count = 0; count < 20; count++) productAnalytics.capture('recipe_viewed', {});
  await waitFor(() => expect(received).not.toEqual([]));

  const whose = (name: string) => received.find(({ event }) => event === name)?.distinct_id;
  expect([whose('user_logout'), whose('recipe_viewed')]).toEqual(['ann', 'ben']);
  expect([...asked]).toEqual(['/array/phc_test/config', '/batch/']);
});

test('a recording holds no addresses of photos, and no texts or pictures', () => {
  expect(mockStartRecording.mock.lastCall?.[2]).toMatchObject({
    captureNetworkTelemetry: false,
    captureLog: false,
    maskAllTextInputs: true,
    maskAllImages: true,
  });
});

test('an Android phone makes no film of the screens, which could freeze the app', () => {
  const PostHog = jest.fn();
  jest.doMock('posthog-react-native', () => ({ PostHog }));
  jest.isolateModules(() => require('./productAnalytics'));
  expect(PostHog.mock.lastCall?.[1]).toMatchObject({ enableSessionReplay: false });
});
