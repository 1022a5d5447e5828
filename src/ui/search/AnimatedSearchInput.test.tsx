import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AnimatedSearchInput } from './AnimatedSearchInput';

jest.useFakeTimers();
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Find'), text);

const field = (onSearch: (text: string) => void) => (
  <AnimatedSearchInput focused isClearButtonVisible placeholder="Find" onSearch={onSearch} />
);

test('searches once typing has paused, with the newest handler', () => {
  const first = jest.fn();
  const newest = jest.fn();
  render(field(first));
  pass(300);
  expect(first.mock.calls).toEqual([['']]);

  type('p');
  pass(200);
  type('pa');
  screen.rerender(field(newest));
  pass(299);
  expect(newest).not.toHaveBeenCalled();
  pass(1);
  expect(newest.mock.calls).toEqual([['pa']]);
  expect(first).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByRole('button', { name: 'Clear search' }));
  expect(newest).toHaveBeenLastCalledWith('');
  expect(newest).toHaveBeenCalledTimes(2);

  type('late');
  screen.unmount();
  pass(1000);
  expect(newest).toHaveBeenCalledTimes(2);
});
