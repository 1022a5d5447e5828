import { act, renderHook } from '@testing-library/react-native';

import { heldAnswers } from '#/testing/answers';

import { useUsernameCheck } from './useUsernameCheck';

const mockBackEnd = heldAnswers<boolean>();
jest.mock('#/core/profile/profileDocuments', () => ({
  checkUsernameAvailability: (name: string) => mockBackEnd.ask(name),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const check = ({ name }: { name: string }) => useUsernameCheck(name, 'maria');
const pause = () => act(() => jest.advanceTimersByTimeAsync(300));

test('only the answer for the name in the field counts', async () => {
  const { result, rerender } = renderHook(check, {
    initialProps: { name: 'maria' },
  });
  await pause();
  rerender({ name: 'maria1' });
  await pause();
  expect(result.current).toMatchObject({ state: 'loading', isFree: false });

  rerender({ name: 'maria12' });
  await pause();
  await mockBackEnd.answer(0, true);
  expect(result.current).toMatchObject({ state: 'loading', isFree: false });
  await mockBackEnd.answer(1, false);
  expect(result.current).toMatchObject({ state: 'invalid', message: 'Username is already taken' });

  // A name of before, typed again, is asked for again.
  rerender({ name: 'maria1' });
  expect(result.current.isFree).toBe(false);
  await pause();
  await mockBackEnd.answer(2, true);
  expect(result.current).toMatchObject({ state: 'valid', isFree: true });

  act(() => result.current.refuse());
  expect(result.current).toMatchObject({ state: 'invalid', isFree: false });
  expect(mockBackEnd.ask.mock.calls).toEqual([['maria1'], ['maria12'], ['maria1']]);
});

test('a name that breaks a rule is not asked for, and an empty one is only missed on saving', async () => {
  mockBackEnd.ask.mockClear();
  const { result, rerender } = renderHook(check, {
    initialProps: { name: '12345' },
  });
  await pause();
  expect(result.current.message).toBe('Invalid format');
  rerender({ name: '' });
  await pause();
  expect(result.current.message).toBe('');
  act(() => result.current.judgeNow());
  expect(result.current.message).toBe('Username is required');
  expect(mockBackEnd.ask).not.toHaveBeenCalled();
});
