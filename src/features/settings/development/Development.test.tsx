import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';

import { Development } from './Development';

const mockSteps: unknown[] = [];
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ goBack() {} }) }));
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'ann' } }) }));
jest.mock('#/features/import', () => ({
  clearFirstRecipeSavedCelebrationShown: async (uid: string) => mockSteps.push(['clear', uid]),
}));
jest.mock('#/analytics/track', () => ({
  analyticsService: { track: (name: string) => mockSteps.push(['track', name]) },
}));
jest.mock('#/analytics/marketing', () => ({
  trackEventCustomerIO: async (...event: unknown[]) => mockSteps.push(['marketing', ...event]),
}));
jest.mock('#/platform/screen/alert', () => ({
  showAlert: ({ title }: { title: string }) => mockSteps.push(['alert', title]),
}));

class Boundary extends Component<{ children: ReactNode }> {
  static getDerivedStateFromError = ({ message }: Error) => ({ message });
  override state = { message: '' };
  override render() {
    const { message } = this.state;
    return message ? <Text>{message}</Text> : this.props.children;
  }
}

test('each row does what it tests and says so; the last one breaks the screen', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <Boundary>
      <Development />
    </Boundary>,
  );
  const press = (name: string) =>
    act(async () => void fireEvent.press(screen.getByRole('button', { name })));
  for (const name of [
    'Test PostHog',
    'Test CustomerIO',
    'Trigger Handled Error',
    'Reset 1st Recipe Celebration',
  ]) {
    await press(name);
  }
  expect(mockSteps).toEqual([
    ['track', 'test_posthog'],
    ['alert', 'PostHog Event Sent'],
    ['marketing', 'test_customerio', { test: 'test' }],
    ['alert', 'CustomerIO Event Sent'],
    ['alert', 'Handled Error Sent'],
    ['clear', 'ann'],
    ['alert', 'State Reset'],
  ]);
  await press('Trigger Error Boundary');
  expect(screen.getByText('Test error for Sentry Error Boundary - Render Error')).toBeOnTheScreen();
});
