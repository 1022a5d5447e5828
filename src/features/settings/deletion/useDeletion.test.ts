/*
 * Checks which steps of a deletion still run when one of them fails. The profile, accounts and
 * analytics calls are mocked, while the store is real, so the error text can be read from its
 * state. The tests cover a deletion that succeeds, one that fails, and one that was carried out
 * although its request was rejected.
 */
import { act, renderHook } from '@testing-library/react-native';
import { resetAnalyticsIdentity, trackEvent } from '#/analytics/track';
import { unreachable } from '#/core/backend/errors';
import { deleteProfile } from '#/core/profile/profileDocuments';
import { store } from '#/core/store/store';
import { clearLastSignedIn, isAccountGone, storeLastSignedIn } from '#/features/accounts';
import { useDeletion } from './useDeletion';

const mockRecord = { email: 'anna@example.com', provider: 'password' };
const mockLogout = jest.fn(async () => {});
jest.mock('#/core/profile/profileDocuments', () => ({ deleteProfile: jest.fn(async () => {}) }));
jest.mock('#/features/accounts', () => ({
  useAuth: () => ({ user: { uid: 'anna' }, logout: mockLogout }),
  clearLastSignedIn: jest.fn(async () => {}),
  // Gives the very record that the failing test expects to be stored again.
  getLastSignedIn: async () => mockRecord,
  storeLastSignedIn: jest.fn(async () => {}),
  isAccountGone: jest.fn(async () => false),
}));
jest.mock('#/analytics/track', () => ({
  trackEvent: jest.fn(),
  resetAnalyticsIdentity: jest.fn(async () => {}),
}));

/**
 * Runs one whole attempt and returns the hook's values as they are afterwards, so isDeleting can
 * be checked once all has settled.
 */
async function leave() {
  const { result } = renderHook(useDeletion);
  await act(() => result.current.deleteAccount('Moved'));
  return result.current;
}

// Forgets the recorded calls but keeps the implementations given to jest.fn, on which the tests
// rely.
beforeEach(() => jest.clearAllMocks());

test('nobody stays signed in to a deleted account, whatever else fails', async () => {
  // One step throws at once and the other rejects later; neither may keep the logout from being
  // reached.
  jest.mocked(trackEvent).mockImplementationOnce(() => {
    throw new Error('No analytics');
  });
  jest.mocked(resetAnalyticsIdentity).mockRejectedValueOnce(new Error('No connection'));
  await leave();
  expect(deleteProfile).toHaveBeenCalledWith('Moved');
  expect(trackEvent).toHaveBeenCalledWith('account_deleted', { reason: 'Moved' });
  expect(clearLastSignedIn).toHaveBeenCalled();
  expect(mockLogout).toHaveBeenCalledWith({ skipLogoutAnalytics: true });
});

test('an account that could not be deleted stays signed in, and one can try again', async () => {
  // isAccountGone keeps its usual answer, false, so the failure counts as real: the error is
  // shown, the sign-in record is put back and nobody is logged out.
  jest.mocked(deleteProfile).mockRejectedValueOnce(unreachable());
  expect((await leave()).isDeleting).toBe(false);
  expect(store.getState().error.texts?.body).toMatch(/internet connection/);
  for (const step of [trackEvent, mockLogout]) expect(step).not.toHaveBeenCalled();
  expect(storeLastSignedIn).toHaveBeenCalledWith(mockRecord);
});

test('an account whose deletion was done, but never answered, is left too', async () => {
  jest.mocked(deleteProfile).mockRejectedValueOnce(new Error('No answer'));
  // With the account gone, the rejected request is treated like a success: the record is not put
  // back and the logout follows.
  jest.mocked(isAccountGone).mockResolvedValueOnce(true);
  await leave();
  expect(storeLastSignedIn).not.toHaveBeenCalled();
  expect(mockLogout).toHaveBeenCalled();
});
