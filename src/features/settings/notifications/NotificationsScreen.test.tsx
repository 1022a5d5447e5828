import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { NotificationsScreen } from './NotificationsScreen';

const mockPhone = { permission: 'granted', registered: [] as boolean[] };
const mockEmails: boolean[] = [];
let mockStored: { push?: boolean; email?: boolean } | undefined;
const mockWrite = jest.fn();
const mockAlerts: string[] = [];

jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'ann' } }) }));
jest.mock('#/platform/screen/alert', () => ({
  showAlert: ({ title }: { title: string }) => mockAlerts.push(title),
}));
jest.mock('#/core/errorModal', () => ({ showTryLaterModal: () => mockAlerts.push('failed') }));
jest.mock('#/analytics/marketing', () => ({
  getPushPermissionStatus: async () => mockPhone.permission,
  enablePushNotifications: async () => {
    const isAllowed = mockPhone.permission === 'granted';
    if (isAllowed) mockPhone.registered.push(true);
    return isAllowed;
  },
  disablePushNotifications: async () => void mockPhone.registered.push(false),
  allowEmails: async (_: string, isOn: boolean) => void mockEmails.push(isOn),
}));
jest.mock('#/core/settings/userSettings', () => ({
  fetchUserConfiguredSettings: async () => {
    if (!mockStored) throw new Error('User configured settings doc does not exist');
    return { notifications: mockStored };
  },
  updateNotificationsPreferences: (pair: object) => mockWrite(pair),
}));

beforeEach(() => {
  mockPhone.registered = [];
  mockEmails.length = 0;
  mockAlerts.length = 0;
  mockWrite.mockReset().mockResolvedValue(true);
});

const switches = () => ['Push', 'Email'].map((name) => screen.getByLabelText(name).props.on);
const turn = (name: string, isOn: boolean) =>
  fireEvent(screen.getByLabelText(name), 'valueChange', isOn);
const settle = () => act(async () => {});

async function open(permission: string, stored?: typeof mockStored) {
  mockPhone.permission = permission;
  mockStored = stored;
  render(<NotificationsScreen />);
  await settle();
}

test.each([
  ['nothing was ever set', 'granted', undefined, [true, true]],
  ['the phone refuses', 'denied', { push: true, email: false }, [false, false]],
  ['the person has turned push off', 'granted', { push: false, email: true }, [false, true]],
])('what shows when %s', async (_, permission, stored, expected) => {
  await open(permission, stored);
  expect(switches()).toEqual(expected);
});

test('push that the phone refuses goes back, and e-mails can still be turned off', async () => {
  await open('denied');
  turn('Push', true);
  turn('Email', false);
  await settle();
  expect(mockAlerts).toEqual(['Permission Required']);
  expect(switches()).toEqual([false, false]);
  expect(mockWrite.mock.calls).toEqual([[{ email: false }]]);
  expect(mockEmails).toEqual([false]);
});

test('a change that could not be kept goes back, with the phone’s registration; later ones hold', async () => {
  await open('granted', { push: true, email: true });
  mockWrite.mockRejectedValueOnce(new Error('refused'));
  turn('Push', false);
  turn('Email', false);
  expect(switches()).toEqual([false, false]);
  await settle();
  expect(switches()).toEqual([true, false]);
  expect(mockAlerts).toEqual(['failed']);
  expect(mockPhone.registered).toEqual([false, true]);
  expect(mockWrite).toHaveBeenLastCalledWith({ email: false });
});

const wrote = () => mockWrite.mock.calls.map(([written]) => written);

test.each([
  ['e-mails were switched off on another phone', false, { push: false }, [false, true], []],
  ['they were, and the change is refused', true, { push: false }, [true, false], []],
])('push is switched off while %s', async (...row) => {
  const [, isRefused, written, shown, emails] = row;
  await open('granted', { push: true, email: true });
  mockStored = { push: true, email: false };
  if (isRefused) mockWrite.mockRejectedValueOnce(new Error('refused'));
  turn('Push', false);
  await settle();
  expect(wrote()).toEqual([written]);
  expect(switches()).toEqual(shown);
  expect(mockEmails).toEqual(emails);
});

test.each([
  ['kept', [false]],
  ['refused', []],
])('the service that sends the e-mails hears of a choice that was %s', async (end, heard) => {
  await open('granted', { push: true, email: true });
  if (end === 'refused') mockWrite.mockRejectedValueOnce(new Error('refused'));
  turn('Email', false);
  await settle();
  expect(mockEmails).toEqual(heard);
});
