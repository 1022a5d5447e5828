import { requestPermissionsAsync } from 'expo-notifications';

import { isOnErrand } from './appState';
import { promptForPush, pushPermission } from './push';

const mockAnswer = { status: 'denied', canAskAgain: false };
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => {},
  getPermissionsAsync: async () => mockAnswer,
  requestPermissionsAsync: jest.fn(async () => mockAnswer),
}));

test('"denied" counts once the app has asked, or where it cannot ask', async () => {
  expect(await pushPermission()).toBe('denied');
  mockAnswer.canAskAgain = true;
  expect(await pushPermission()).toBe('notDetermined');
  await promptForPush();
  expect(await pushPermission()).toBe('denied');
});

test('no update restarts the app while the system asks', async () => {
  jest.mocked(requestPermissionsAsync).mockImplementationOnce(async () => {
    expect(isOnErrand()).toBe(true);
    return mockAnswer as never;
  });
  await promptForPush();
  expect(isOnErrand()).toBe(false);
});
