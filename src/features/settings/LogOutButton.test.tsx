/*
 * Checks that the log-out dialogue warns of unsent changes exactly when there are some. It runs
 * against the real store, with the offline check and the accounts mocked.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { hasUnsentThings } from '#/core/backend/offline';
import { store } from '#/core/store/store';

import { LogOutButton } from './LogOutButton';

jest.mock('#/core/backend/offline', () => ({ hasUnsentThings: jest.fn() }));
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ logout: jest.fn() }) }));

const warning = "Changes that haven't been sent yet will be lost.";

test.each([true, false])('what would be lost is said before logging out: %s', async (isLost) => {
  jest.mocked(hasUnsentThings).mockResolvedValue(isLost);
  render(
    <Provider store={store}>
      <LogOutButton />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Log out'));
  await screen.findByText('Yes, I want to log out');
  // The dialogue is on screen by now, so a missing warning is really missing and not just late.
  expect(screen.queryByText(warning) !== null).toBe(isLost);
});
