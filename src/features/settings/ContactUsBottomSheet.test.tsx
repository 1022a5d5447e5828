/*
 * Checks what happens, and in which order, when a contact option is pressed. The mocks write their
 * calls into mockSteps and the tests compare the whole array, so a missing, extra or misplaced
 * step fails.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ContactUsBottomSheet } from './ContactUsBottomSheet';

const mockSteps: unknown[] = [];
const mockChat = { isAvailable: true };
/**
 * Makes a function that notes its name and arguments and returns the given answer:
 * mockStep('mail')('Idea') adds ['mail', 'Idea'].
 */
const mockStep =
  (name: string, answer?: unknown) =>
  (...given: unknown[]) => {
    mockSteps.push([name, ...given]);
    return answer;
  };

jest.mock('#/ui/sheets/CommonBottomSheet', () => ({
  CommonBottomSheet: ({ children }: { children: React.ReactNode }) => children,
}));
jest.mock('#/ui/sheets/useNamedSheet', () => ({
  useNamedSheet: () => ({ close: mockStep('close'), frame: {} }),
}));
jest.mock('#/features/accounts', () => ({
  isIntercomAvailable: () => mockChat.isAvailable,
  // The answer false stands for a chat that did not open, which leads to the alert.
  presentIntercomMessenger: async () => mockStep('chat', false)(),
}));
jest.mock('#/analytics/track', () => ({ trackEvent: (name: string) => mockStep('event')(name) }));
jest.mock('#/platform/screen/interactions', () => ({
  afterInteractions: (work: () => void) => work(),
}));
jest.mock('#/platform/screen/alert', () => ({
  showAlert: ({ title }: { title: string }) => mockStep('alert')(title),
}));
jest.mock('#/platform/device/mail', () => ({
  composeMail: async ({ subject }: { subject: string }) => {
    mockStep('mail')(subject);
    throw new Error('No mail app');
  },
}));

/**
 * The async act lets the promises started by the press settle before the steps are compared.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  // Emptied in place, as the mocks hold this very array. mockChat is not reset, so the test that
  // turns the chat off comes last.
  mockSteps.length = 0;
});

test('the chat opens after the sheet has gone, and says when it cannot', async () => {
  render(<ContactUsBottomSheet />);
  await press('Chat with support');
  expect(mockSteps).toEqual([
    ['event', 'intercom_messenger_opened'],
    ['close'],
    ['chat'],
    ['alert', 'Could not open chat'],
  ]);
});

test('without a chat there are the mails, and the sheet stays when none can be written', async () => {
  mockChat.isAvailable = false;
  render(<ContactUsBottomSheet />);
  expect(screen.getAllByRole('button')).toHaveLength(3);
  await press('Report a bug');
  // There is no 'close' here, although composeMail has rejected by now.
  expect(mockSteps).toEqual([
    ['event', 'contact_us'],
    ['mail', 'Bug Report'],
  ]);
});
