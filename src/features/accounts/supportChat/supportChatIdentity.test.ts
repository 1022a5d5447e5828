import { presentIntercomMessenger, syncIntercomForFirebaseUser } from './supportChatIdentity';

const mockAnna = { uid: 'anna', email: null, displayName: '' };
const mockChat = {
  initialize: jest.fn(),
  logIn: jest.fn(),
  logOut: jest.fn(),
  presentMessages: jest.fn(),
};

jest.mock('#/platform/services/supportChat', () => ({ loadSupportChat: () => mockChat }));
jest.mock('#/platform/settings', () => ({
  settings: { intercomAppId: 'app', intercomAndroidApiKey: 'key' },
}));
jest.mock('#/core/backend/services', () => ({
  FirebaseServices: {
    get auth() {
      return { currentUser: mockAnna };
    },
  },
}));

test('a chat that failed to start is tried again, and hears of each person once', async () => {
  mockChat.initialize.mockImplementationOnce(() => {
    throw new Error('Not ready');
  });
  expect(await presentIntercomMessenger()).toBe(false);
  await syncIntercomForFirebaseUser(null);
  expect(mockChat.logOut).not.toHaveBeenCalled();

  await syncIntercomForFirebaseUser(mockAnna);
  expect(await presentIntercomMessenger()).toBe(true);
  expect(mockChat.logIn.mock.calls).toEqual([[{ userId: 'anna' }]]);

  await syncIntercomForFirebaseUser(null);
  expect(mockChat.logOut).toHaveBeenCalledTimes(1);
});
