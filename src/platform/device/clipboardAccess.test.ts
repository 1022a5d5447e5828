import * as Clipboard from 'expo-clipboard';
import { AppState, Platform } from 'react-native';
import { lookAtClipboard, onReturnFromOtherApp } from './clipboardAccess';

jest.mock('expo-clipboard', () => ({ hasUrlAsync: jest.fn(), getUrlAsync: jest.fn() }));

test('an iPhone asks about pasting only for a link, and once for each return from elsewhere', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const question = jest.mocked(Clipboard.getUrlAsync).mockResolvedValue('https://a.example');
  const isLink = jest.mocked(Clipboard.hasUrlAsync).mockResolvedValue(false);
  onReturnFromOtherApp(() => {});
  const [, hear] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
  const go = (...states: ('inactive' | 'background' | 'active')[]) => {
    for (const state of states) hear?.(state);
  };

  expect(await lookAtClipboard()).toBe('');
  expect(question).not.toHaveBeenCalled();

  isLink.mockResolvedValue(true);
  go('inactive', 'background', 'active');
  expect(await lookAtClipboard()).toBe('https://a.example');
  go('inactive', 'active');
  expect(await lookAtClipboard()).toBe('https://a.example');
  expect(question).toHaveBeenCalledTimes(1);

  go('inactive', 'background', 'active');
  await lookAtClipboard();
  expect(question).toHaveBeenCalledTimes(2);
});
