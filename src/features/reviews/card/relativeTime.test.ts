import { formatRelativeTime } from './relativeTime';

const DAY = 86_400;

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-01T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

test.each([
  [-3600, 'just now'],
  [59, 'just now'],
  [60, '1 minute ago'],
  [89 * 60, '1 hour ago'],
  [29 * DAY, '29 days ago'],
  [30 * DAY, '1 month ago'],
  [364 * DAY, '12 months ago'],
  [365 * DAY, '1 year ago'],
  [800 * DAY, '2 years ago'],
])('%d seconds ago', (seconds, text) => {
  const date = new Date(Date.now() - seconds * 1000);
  expect(formatRelativeTime(date)).toBe(text);
  expect(formatRelativeTime(date.toISOString())).toBe(text);
});

test.each([[undefined], [null], ['no date']])('%s says nothing', (date) => {
  expect(formatRelativeTime(date)).toBe('');
});
