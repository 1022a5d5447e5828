/*
 * Feeds `post` one canned answer per row and checks the error it rejects with: the message taken
 * from the answer, the answer itself, and whether the error counts as a lost connection.
 */
import { isConnectionFailure } from '#/core/backend/errors';

import { httpApi, REQUEST_CANCELLED } from './httpApi';
import { post } from './post';

test.each([
  ['a refusal', { ok: false, code: 403, error: 'Members only' }, 'Members only', false],
  [
    'a refusal within a yes',
    { ok: true, code: 200, success: false, message: 'Full' },
    'Full',
    false,
  ],
  ['a record as reason', { ok: false, code: 400, error: { message: 'No name' } }, 'No name', false],
  ['a lost connection', { ok: false, error: 'Failed to fetch' }, 'Failed to fetch', true],
  [
    'the person’s own cancelling',
    { ok: false, error: REQUEST_CANCELLED },
    REQUEST_CANCELLED,
    false,
  ],
])('%s rejects, and a lost connection keeps its name', async (_, answer, message, isLost) => {
  jest.spyOn(httpApi, 'post').mockResolvedValueOnce(answer as never);
  // Turns a rejection into a value; a call that resolved would give undefined and fail below.
  const failure = await post('/join', {}).then(
    () => undefined,
    (error) => error,
  );
  expect(failure).toMatchObject({ message, answer });
  expect(isConnectionFailure(failure)).toBe(isLost);
});
