/*
 * Runs the hook against a faked back end and checks, row by row, what validateEmail answers and
 * that isValidating is down again afterwards. Each row gives the address, the replies by function
 * name and the error to expect, where undefined means the address is let in.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEmailValidation } from './useEmailValidation';

let mockReplies: Record<string, object | undefined>;

jest.mock('#/core/backend/services', () => ({
  // A name without a reply rejects, so an empty set of replies plays a back end that can't be
  // reached.
  callFunction: async (name: string) => mockReplies[name] ?? Promise.reject(new Error('offline')),
}));

const deadDomain = {
  checkEmailExists: { exists: false },
  validateEmailAddress: { isValid: false },
};
const NO_DOMAIN = 'Unable to verify email domain. Please try again.';

test.each([
  ['a domain without mail', 'jo@nowhere.org', deadDomain, NO_DOMAIN],
  ['a listed prefix, in capitals', ' QA.User7@nowhere.org', deadDomain, undefined],
  ['a listed prefix further in', 'the.tester@nowhere.org', deadDomain, NO_DOMAIN],
  [
    'an address that has an account',
    'jo@nowhere.org',
    { ...deadDomain, checkEmailExists: { exists: true } },
    undefined,
  ],
  ['a check that fails itself', 'jo@nowhere.org', {}, undefined],
  ['255 characters', `${'j'.repeat(243)}@nowhere.org`, {}, 'Please enter a valid email address.'],
])('with the domain check on: %s', async (_, email, replies, error) => {
  // The row of 255 characters also has no replies: had it got as far as the back end, the failed
  // check would have let it in.
  mockReplies = replies;
  const { result } = renderHook(() => useEmailValidation({ shouldValidateDomain: true }));
  const validation = await act(() => result.current.validateEmail(email));
  expect(validation).toEqual({ isValid: !error, error });
  expect(result.current.isValidating).toBe(false);
});
