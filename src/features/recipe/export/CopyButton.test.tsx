/*
 * Presses the button twice against a mocked clipboard, checking the label and the error state in
 * the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';

import { store } from '#/core/store/store';

import { CopyButton } from './CopyButton';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));

test('a copy that the system refuses is a failure, and only the next one says "Copied!"', async () => {
  // Each answer serves one call, in this order: the first press meets false, the second true.
  jest.mocked(setStringAsync).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  const copy = () => act(async () => fireEvent.press(screen.getByRole('button')));
  render(<CopyButton text="Soup" />);

  await copy();
  expect(screen.queryByText('Copied!')).toBeNull();
  expect(store.getState().error.visible).toBe(true);

  await copy();
  expect(screen.getByText('Copied!')).toBeTruthy();
});
