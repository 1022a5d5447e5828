import { isConnectionFailure } from './errors';
import { reachServer } from './reachServer';
import { withPatience } from './withPatience';

jest.mock('./reachServer');
const mockStep = { ms: Infinity };
jest.mock('./atomicWrites', () => ({
  confirmedWrites: () => Math.floor(Date.now() / mockStep.ms),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const after = <Outcome>(ms: number, end: () => Outcome) =>
  new Promise<Outcome>((resolve, reject) =>
    setTimeout(() => {
      try {
        resolve(end());
      } catch (error) {
        reject(error);
      }
    }, ms),
  );
const lost = () => {
  throw new Error('No server');
};

test('work that gets on step by step is waited for to its end', async () => {
  jest.mocked(reachServer).mockImplementation(() => after(1000, () => {}));
  mockStep.ms = 30_000;
  const told = withPatience(after(100_000, () => 'stored'));
  await jest.advanceTimersByTimeAsync(100_000);
  expect(await told).toBe('stored');
  mockStep.ms = Infinity;
});

test.each([
  ['over a slow line a change is waited for', 15_000, () => {}, 'stored'],
  ['but not without end', 60_000, () => {}, 'lost'],
  ['nor where no server answers', 15_000, lost, 'lost'],
  ['unless it is done before that is known', 10_500, lost, 'stored'],
])('%s', async (_, ms, answer, outcome) => {
  jest.mocked(reachServer).mockImplementation(() => after(1000, answer));
  const told = withPatience(after(ms, () => 'stored')).catch((error) =>
    isConnectionFailure(error) ? 'lost' : error,
  );
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await told).toBe(outcome);
});
