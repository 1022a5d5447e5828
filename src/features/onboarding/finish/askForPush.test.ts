/*
 * Checks that a granted permission, given by the mocked device, comes back as true and sends the
 * device token to marketing.
 */
import { waitFor } from '@testing-library/react-native';

import { marketing } from '#/platform/services/marketing';
import { askForPush } from './askForPush';

jest.mock('#/platform/device/push', () => ({
  promptForPush: async () => 'granted',
  pushPermission: async () => 'granted',
  deviceToken: async () => 'token-1',
}));

test('a yes registers the phone for push', async () => {
  const register = jest.spyOn(marketing, 'registerDeviceToken').mockResolvedValue();
  expect(await askForPush(undefined)).toBe(true);
  // The registration isn't awaited by askForPush, so it may come after the answer.
  await waitFor(() => expect(register).toHaveBeenCalledWith('token-1'));
});
