import { AppState, Share } from 'react-native';
import { isOnErrand } from './appState';
import { shareText } from './share';

test('no update restarts the app under the share sheet, which Android calls shared at once', async () => {
  jest.spyOn(Share, 'share').mockResolvedValueOnce({ action: Share.sharedAction });
  await shareText({ message: 'Soup' });
  expect(isOnErrand()).toBe(true);
  const [, hear] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
  hear?.('background');
  expect(isOnErrand()).toBe(true);
  hear?.('active');
  expect(isOnErrand()).toBe(false);
});

test('a share sheet that does not open holds up nothing', async () => {
  jest.spyOn(Share, 'share').mockRejectedValueOnce(new Error('No activity'));
  await expect(shareText({ message: 'Soup' })).rejects.toThrow('No activity');
  expect(isOnErrand()).toBe(false);
});
