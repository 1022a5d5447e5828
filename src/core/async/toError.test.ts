import { toError } from './toError';

// An empty message lets a screen show its own text, in place of "[object Object]".
test.each([
  ['Refused', 'Refused'],
  [{ message: 'Recipe not found' }, 'Recipe not found'],
  [{ code: 7 }, ''],
  [null, ''],
])('%j is thrown', (thrown, message) => {
  expect(toError(thrown).message).toBe(message);
});
