import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { SlideToSaveButton } from './SlideToSaveButton';

jest.useFakeTimers();

// An iPhone tells of a double tap by the first event alone, Android by the second.
test.each([
  ['accessibilityTap', undefined],
  ['accessibilityAction', { nativeEvent: { actionName: 'activate' } }],
])('who can’t slide saves by the screen reader: %s', (event, details) => {
  const onSlideComplete = jest.fn();
  render(<SlideToSaveButton label="Slide to save" isEnabled onSlideComplete={onSlideComplete} />);
  fireEvent(screen.getByRole('button', { name: 'Slide to save' }), event, details);
  act(() => jest.runAllTimers());
  expect(onSlideComplete).toHaveBeenCalledTimes(1);
});
