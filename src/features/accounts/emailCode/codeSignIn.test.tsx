import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { signOut } from 'firebase/auth';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { FirebaseServices } from '#/core/backend/services';
import { store } from '#/core/store/store';
import { backend, withBackend } from '#/testing/backend';
import { AuthProvider } from '../auth/AuthProvider';
import { useAuth } from '../auth/useAuth';
import { PasswordlessEmailInput } from './PasswordlessEmailInput';
import { PasswordlessVerifyCode } from './PasswordlessVerifyCode';

let mockParams: object | undefined;
const mockNavigate = jest.fn();

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
  useRoute: () => ({ params: mockParams }),
}));
jest.mock('#/platform/device/secureStore', () => ({
  setSecret: async () => {},
  getSecret: async () => null,
  deleteSecret: async () => {},
}));

withBackend();
afterEach(() => act(() => signOut(FirebaseServices.auth)));

function SignedInAs() {
  const { user, isAuthenticated } = useAuth();
  return <Text>{isAuthenticated && user?.email}</Text>;
}
const expectSignedIn = (email: string) => screen.findByText(email);

const show = (ui: ReactNode) =>
  render(
    <Provider store={store}>
      <AuthProvider>
        {ui}
        <SignedInAs />
      </AuthProvider>
    </Provider>,
  );

async function mailsTo(email: string): Promise<{ code: string }[]> {
  const answer = await act(() =>
    fetch(`${backend.urls.console}/mail?to=${encodeURIComponent(email)}`),
  );
  return answer.json();
}

/** Asks for a code with two quick taps, and opens the screen that takes it. */
async function requestCode(email: string): Promise<string> {
  mockParams = { isSignUp: true, prefillEmail: email };
  show(<PasswordlessEmailInput />);
  const button = screen.getByRole('button', { name: 'Continue' });
  fireEvent.press(button);
  fireEvent.press(button);
  await waitFor(() => expect(mockNavigate).toHaveBeenCalled());
  screen.unmount();
  const [[, params]] = mockNavigate.mock.calls as [[string, { email: string }]];
  mockNavigate.mockClear();
  mockParams = params;
  show(<PasswordlessVerifyCode />);
  const mails = await mailsTo(params.email);
  expect(mails).toHaveLength(1);
  return mails[0]?.code ?? '';
}

const enter = (code: string) => fireEvent.changeText(screen.getByLabelText('1 / 6'), code);
const wrongCode = (code: string, by = 1) =>
  String((Number(code) + by) % 1_000_000).padStart(6, '0');

test('a person signs in with the code from their mail', async () => {
  const code = await requestCode('Anna@Example.com');
  screen.getByText(/an••••@example.com/);
  enter(wrongCode(code));
  await screen.findByText('You entered an incorrect code. Please try again.');

  enter(code);
  await screen.findByText('Verifying...');
  await expectSignedIn('anna@example.com');
});

test('a wrong code can be typed over digit by digit without using up the tries', async () => {
  const code = await requestCode('typing@example.com');
  enter([...code].map((digit) => (Number(digit) + 1) % 10).join(''));
  await screen.findByText('You entered an incorrect code. Please try again.');
  for (const [box, digit] of [...code].entries()) {
    fireEvent.changeText(screen.getByLabelText(`${box + 1} / 6`), digit);
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  }
  await expectSignedIn('typing@example.com');
});

const codes = () => backend.services.store.query({ from: 'email_codes' });

test.each<[string, string, (code: string) => Promise<void>]>([
  [
    'a code that is too old',
    'This verificaton code has expired. Please request a new one.',
    async (code) => {
      for (const { path } of codes()) backend.services.store.update(path, { expires: 0 });
      enter(code);
    },
  ],
  [
    'the right code after too many wrong ones',
    'Too many failed attempts. Please request a new code.',
    async (code) => {
      for (let by = 1; by <= 5; by++) {
        enter(wrongCode(code, by));
        await screen.findByText('You entered an incorrect code. Please try again.');
      }
      enter(code);
    },
  ],
  [
    'a code without a connection',
    'Something went wrong. Please try again.',
    async (code) => {
      const offline = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
      enter(code);
      await screen.findByText('Something went wrong. Please try again.');
      offline.mockRestore();
    },
  ],
  [
    'a code on a line that leads nowhere',
    'Something went wrong. Please try again.',
    async (code) => {
      const mute = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
      jest.useFakeTimers();
      enter(code);
      await act(() => jest.advanceTimersByTimeAsync(20_000));
      jest.useRealTimers();
      mute.mockRestore();
    },
  ],
])('%s can be followed by a new one', async (name, message, attempt) => {
  const email = `${name.replaceAll(' ', '-')}@example.com`;
  await attempt(await requestCode(email));
  await screen.findByText(message);

  const resend = screen.getByRole('button', { name: 'Resend' });
  fireEvent.press(resend);
  fireEvent.press(resend);
  await screen.findByText('Resending...');
  await screen.findByText('Resend');
  const mails = await mailsTo(email);
  expect(mails).toHaveLength(2);
  enter(mails[0]?.code ?? '');
  await expectSignedIn(email);
});
