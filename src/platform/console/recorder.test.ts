import { record } from './recorder';

jest.mock('../settings', () => ({
  settings: { useEmulators: true, consoleUrl: 'http://console' },
}));

const sent: { call: string; place?: string }[][] = [];
let answer: () => void = () => {};
let nobodyThere = false;

beforeAll(() => {
  jest.useFakeTimers();
  global.fetch = jest.fn(async (_, { body }: { body: string }) => {
    sent.push(JSON.parse(body));
    await new Promise<void>((resolve, reject) => {
      answer = nobodyThere ? reject : resolve;
    });
  }) as unknown as typeof fetch;
});
afterAll(() => jest.useRealTimers());

const calls = () => sent.map((batch) => batch.map(({ call }) => call));

test('calls reach the console in order, and it may be away for a while', async () => {
  record('marketing', 'one', { place: 'home' });
  record('marketing', 'two');
  record('productAnalytics', 'three');
  expect(calls()).toEqual([['one']]);
  expect(sent[0]?.[0]).toMatchObject({ service: 'marketing', place: 'home' });

  nobodyThere = true;
  answer();
  await jest.advanceTimersByTimeAsync(0);
  expect(calls()).toEqual([['one'], ['two', 'three']]);

  answer();
  await jest.advanceTimersByTimeAsync(0);
  record('marketing', 'four');
  expect(sent).toHaveLength(2);

  await jest.advanceTimersByTimeAsync(30_000);
  record('marketing', 'five');
  expect(calls().at(-1)).toEqual(['five']);
});
