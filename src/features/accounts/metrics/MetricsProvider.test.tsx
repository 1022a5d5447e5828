import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { useAuth } from '../auth/useAuth';

import { MetricsProvider } from './MetricsProvider';
import { useMetrics } from './useMetrics';
import { getUserMetrics, type UserMetrics } from './userMetrics';

jest.mock('../auth/useAuth', () => ({ useAuth: jest.fn() }));
jest.mock('./userMetrics', () => ({ getUserMetrics: jest.fn() }));

const answers = new Map<string, (metrics: UserMetrics | null) => void>();
jest
  .mocked(getUserMetrics)
  .mockImplementation((uid) => new Promise((resolve) => answers.set(uid, resolve)));

function Savings() {
  const { isMetricsLoaded, userLifetimeSavingsUsd } = useMetrics();
  return <Text>{isMetricsLoaded ? `Saved ${userLifetimeSavingsUsd}` : 'Loading'}</Text>;
}

const appOf = (uid: string) => {
  jest.mocked(useAuth).mockReturnValue({ user: { uid } } as never);
  return (
    <MetricsProvider>
      <Savings />
    </MetricsProvider>
  );
};
const answer = (uid: string, user_lifetime_savings_usd: number) =>
  act(async () => answers.get(uid)?.({ uid: 'usage', user_lifetime_savings_usd }));

test("nobody sees another person's savings", async () => {
  const { rerender } = render(appOf('ana'));
  rerender(appOf('ben'));
  await answer('ben', 12.5);
  await answer('ana', 99);
  screen.getByText('Saved 12.5');
  rerender(appOf('ana'));
  screen.getByText('Loading');
});
