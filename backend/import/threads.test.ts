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
