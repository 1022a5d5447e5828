import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AdminImpersonation } from './AdminImpersonation';

const mockStart = jest.fn();
let mockAuth: Record<string, unknown> = {};
const mockHits = ['Anna', 'Bert', 'Cleo', 'Dora'].map((username) => ({
  uid: `id-${username}`,
  username,
}));
jest.mock('#/features/accounts', () => ({
  useAuth: () => ({ isSuperAdmin: true, startImpersonation: mockStart, ...mockAuth }),
}));
jest.mock('#/core/search/useAppSearch', () => ({
  useAppSearchUsers: (_: string, { enabled }: { enabled: boolean }) => ({
    hits: enabled ? mockHits : [],
  }),
}));

beforeEach(() => {
  mockAuth = {};
  mockStart.mockReset();
});

test('nobody but a super administrator finds anything here', () => {
  mockAuth = { isSuperAdmin: false, isImpersonating: true };
  render(<AdminImpersonation />);
  expect(screen.getByText('Only super admins can access this screen.')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByPlaceholderText(/Target/)).toBeNull();
});

test('a running session is shown with its id, and can only be ended', () => {
  mockAuth = { isImpersonating: true, impersonationSessionId: 's1' };
  render(<AdminImpersonation />);
  expect(screen.getByText('Session ID: s1')).toBeTruthy();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test.each([
  ['User not found', 'User not found'],
  [undefined, 'Failed to start impersonation'],
])('a refusal (%s) is told, and the reason is optional', async (error, told) => {
  mockStart.mockResolvedValue({ success: false, error });
  render(<AdminImpersonation />);
  const target = screen.getByPlaceholderText(/Target/);
  fireEvent.changeText(target, ' a');
  expect(screen.queryByText('Anna')).toBeNull();
  fireEvent.changeText(target, ' an');
  expect(screen.queryByText('Dora')).toBeNull();
  fireEvent.press(screen.getByText('Cleo'));
  fireEvent.changeText(screen.getByPlaceholderText(/Reason/), '  ');
  fireEvent.press(screen.getByText('Start Impersonation'));
  await waitFor(() => expect(screen.getByText(told)).toBeTruthy());
  expect(mockStart).toHaveBeenCalledWith('id-Cleo', undefined);
});
