import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ActionMenuSheet } from './ActionMenuSheet';

jest.useFakeTimers();

test('a dismissed menu rolls up before it reports', () => {
  const onDismiss = jest.fn();
  const share = jest.fn();
  render(
    <ActionMenuSheet
      visible
      menuOptions={[{ text: 'Share', onPress: share }]}
      dimensions={{ width: 200, height: 65 }}
      onDismiss={onDismiss}
    />,
  );
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByRole('button', { name: 'Share' }));
  expect(share).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(1000));
  expect(onDismiss).not.toHaveBeenCalled();

  fireEvent(screen.getByText('Share'), 'requestClose');
  expect(onDismiss).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
