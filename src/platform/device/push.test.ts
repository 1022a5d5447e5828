import { promptForPush, pushPermission } from './push';

const mockAnswer = { status: 'denied', canAskAgain: false };
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => {},
  getPermissionsAsync: async () => mockAnswer,
  requestPermissionsAsync: async () => mockAnswer,
}));

test('"denied" counts once the app has asked, or where it cannot ask', async () => {
  expect(await pushPermission()).toBe('denied');
  mockAnswer.canAskAgain = true;
  expect(await pushPermission()).toBe('notDetermined');
  await promptForPush();
  expect(await pushPermission()).toBe('denied');
});
