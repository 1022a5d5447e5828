/*
 * Tests the provider through a small consumer that prints the savings and refreshes on a press.
 * Requests to the faked getUserMetrics stay open until a test answers them by uid, so the tests
 * choose the order in which answers arrive.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { connectionWatch } from '#/core/backend/connection';
import { unreachable } from '#/core/backend/errors';
import { useAuth } from '../auth/useAuth';

import { MetricsProvider } from './MetricsProvider';
import { useMetrics } from './useMetrics';
import { getUserMetrics, type UserMetrics } from './userMetrics';

jest.mock('../auth/useAuth', () => ({ useAuth: jest.fn() }));
jest.mock('./userMetrics', () => ({ getUserMetrics: jest.fn() }));

/**
 * Holds the resolver of the latest request for each uid; a new request replaces the one before.
 */
const answers = new Map<string, (metrics: UserMetrics | Promise<never>) => void>();
jest
  .mocked(getUserMetrics)
  .mockImplementation((uid) => new Promise((resolve) => answers.set(uid, resolve)));

function Savings() {
  const { isMetricsLoaded, userLifetimeSavingsUsd, refreshMetrics } = useMetrics();
  return (
    <Text onPress={refreshMetrics}>
      {isMetricsLoaded ? `Saved ${userLifetimeSavingsUsd}` : 'Loading'}
    </Text>
  );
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
  // Ana's answer comes after Ben has taken over, so it must not replace his 12.5. Back at Ana, his
  // answer isn't shown either.
  await answer('ana', 99);
  screen.getByText('Saved 12.5');
  rerender(appOf('ana'));
  screen.getByText('Loading');
});

test('without a connection what was saved stays, and is never nothing', async () => {
  // Resolving with a rejected promise makes the open request fail.
  const lose = () => act(async () => answers.get('ana')?.(Promise.reject(unreachable())));
  render(appOf('ana'));
  await lose();
  screen.getByText('Loading');

  const speak = connectionWatch();
  // Sets off the read that was waiting for the connection. Only that new request can take the
  // 12.5, since the first has already failed.
  act(() => speak(false));
  await answer('ana', 12.5);
  fireEvent.press(screen.getByText('Saved 12.5'));
  await lose();
  screen.getByText('Saved 12.5');
});
