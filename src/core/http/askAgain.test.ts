import { httpApi } from './httpApi';
import { postChange } from './post';

const late = { ok: false, error: 'Request timed out' };

test.each([
  ['a late answer is asked for once more', [late, { ok: true, code: 200 }], 'done', 2],
  ['a second one tells of the lost connection', [late, late], 'unavailable', 2],
  ['a refusal counts at once', [{ ok: false, code: 403 }], undefined, 1],
])('of a change, %s', async (_, answers, outcome, times) => {
  const post = jest.spyOn(httpApi, 'post').mockReset();
  for (const answer of answers) post.mockResolvedValueOnce(answer);
  const told = await postChange('/join', {}).then(
    () => 'done',
    ({ code }) => code,
  );
  expect(told).toBe(outcome);
  expect(post).toHaveBeenCalledTimes(times);
});
