/*
 * Checks how the push and identity helpers turn a person's choice and the phone's permission into
 * service calls. Both services are replaced by fakes that write their calls into one shared list,
 * so a test can compare not only which calls were made but in what order. The phone's token and
 * permission are set by the tests, with `token-1` as the default token.
 */
import { deviceToken, pushPermission } from '#/platform/device/push';
import {
  disablePushNotifications,
  enablePushNotifications,
  followPushChoice,
  identifyUserCustomerIO,
  registerDeviceToken,
  setupPushNotifications,
} from './marketing';

const mockCalls: unknown[][] = [];
let mockAttributionFails = false;

jest.mock('#/platform/device/push', () => ({ pushPermission: jest.fn(), deviceToken: jest.fn() }));
jest.mock('#/platform/services/marketing', () => ({
  marketing: new Proxy(
    {},
    {
      // Whatever method is asked for exists, succeeds and writes down its own name with its
      // arguments.
      get:
        (_, call) =>
        async (...values: unknown[]) =>
          void mockCalls.push([call, ...values]),
    },
  ),
}));
jest.mock('#/platform/services/attribution', () => ({
  attribution: {
    setUninstallToken: async (token: string) => {
      if (mockAttributionFails) throw new Error('no attribution');
      mockCalls.push(['setUninstallToken', token]);
    },
  },
}));

beforeEach(() => {
  // Emptied in place, because the fakes push into this same constant array.
  mockCalls.length = 0;
  mockAttributionFails = false;
  jest.mocked(deviceToken).mockResolvedValue('token-1');
});

test('a person is described only by what is known', async () => {
  await identifyUserCustomerIO({ uid: 'ann', email: 'a@b.c', name: '', notifications_push: false });
  expect(mockCalls).toEqual([['identify', 'ann', { email: 'a@b.c', notifications_push: false }]]);
});

test.each([
  [
    'granted',
    true,
    [
      ['registerDeviceToken', 'token-1'],
      ['setUninstallToken', 'token-1'],
    ],
  ],
  ['denied', false, []],
  ['notDetermined', false, []],
] as const)('turning push on while it is %s', async (permission, on, calls) => {
  jest.mocked(pushPermission).mockResolvedValue(permission);
  expect(await setupPushNotifications()).toBe(on);
  // Registration is started without being awaited, so its calls are complete only after a turn of
  // the event loop.
  await new Promise(setImmediate);
  expect(mockCalls).toEqual(calls);
});

test('a phone without a token cannot be registered; one without attribution can', async () => {
  mockAttributionFails = true;
  await registerDeviceToken();
  expect(mockCalls).toEqual([['registerDeviceToken', 'token-1']]);
  jest.mocked(deviceToken).mockResolvedValue(undefined);
  await expect(registerDeviceToken()).rejects.toThrow('Device token is empty or undefined');
});

test('turning push off first takes the token away', async () => {
  await disablePushNotifications('ann');
  expect(mockCalls).toEqual([
    ['deleteDeviceToken'],
    ['identify', 'ann', { pushNotificationsEnabled: false }],
  ]);
});

test('turning push on takes back that it was off, where the phone allows it', async () => {
  const isOn = ['identify', 'ann', { pushNotificationsEnabled: true }];
  jest.mocked(pushPermission).mockResolvedValue('denied');
  expect(await enablePushNotifications('ann')).toBe(false);
  expect(mockCalls).toEqual([]);
  jest.mocked(pushPermission).mockResolvedValue('granted');
  expect(await enablePushNotifications('ann')).toBe(true);
  // Registration runs in the background next to this call, so only its presence is checked, not
  // its place.
  expect(mockCalls).toContainEqual(isOn);
});

test('push that was switched off stays off, though the service registers the phone at its start', async () => {
  let arrive = (_token: string) => {};
  const token = new Promise<string>((resolve) => {
    arrive = resolve;
  });
  jest.mocked(deviceToken).mockReturnValue(token);
  void token.then(() => mockCalls.push(['registered by the service']));
  const following = followPushChoice(false, 'ann');
  // Lets the choice run as far as it can while the token is held back; a deletion that did not
  // wait would be recorded first and fail the final comparison.
  await new Promise(setImmediate);
  arrive('token-1');
  await following;
  expect(mockCalls).toEqual([['registered by the service'], ['deleteDeviceToken']]);
});
