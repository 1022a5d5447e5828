import { createThreads, GivenUp } from './threads';

test.each([
  ['before it is asked for', 0],
  ['while its thread starts', 20],
])('work that is given up %s is not begun', async (_, afterMs) => {
  const given = new AbortController();
  const giveUp = () => given.abort();
  if (afterMs) setTimeout(giveUp, afterMs);
  else giveUp();

  let stand = (_thread: string) => {};
  const started = new Promise<string>((resolve) => {
    stand = resolve;
  });
  const end = jest.fn(async () => {});
  const work = jest.fn(async () => 'done');
  const asked = createThreads(() => started, end).use(work, {
    limitMs: 10_000,
    signal: given.signal,
  });
  if (!afterMs) stand('thread');
  await expect(asked).rejects.toThrow(GivenUp);
  stand('thread');
  await new Promise((resolve) => setTimeout(resolve));
  expect(end).toHaveBeenCalledWith('thread');
  expect(work).not.toHaveBeenCalled();
});

test('however much is asked for at once, few threads run, and each piece has its own time', async () => {
  let [running, most, started] = [0, 0, 0];
  const threads = createThreads(
    async () => {
      most = Math.max(most, ++running);
      return ++started;
    },
    async () => running--,
  );
  const work = () => new Promise<string>((resolve) => setTimeout(resolve, 20, 'done'));
  const pieces = Array.from({ length: 60 }, () => threads.use(work, { limitMs: 100 }));
  const given = new AbortController();
  const last = threads.use(work, { limitMs: 100, signal: given.signal });
  given.abort();
  await expect(last).rejects.toThrow(GivenUp);
  expect(most).toBeLessThanOrEqual(8);
  expect(new Set(await Promise.all(pieces))).toEqual(new Set(['done']));
  expect(most).toBeLessThanOrEqual(8);
  // A piece that fails leaves its place to the others.
  const failing = Array.from({ length: 20 }, () =>
    threads.use(() => Promise.reject(new Error('broken')), { limitMs: 100 }),
  );
  await Promise.allSettled(failing);
  await expect(threads.use(work, { limitMs: 100 })).resolves.toBe('done');
});
