import { render, screen } from '@testing-library/react-native';

import { Avatar } from './Avatar';
import { getUserInitials } from './getUserInitials';

test.each([
  ['  maria lund ', 1, 'M'],
  ['ma', 3, 'MA'],
  ['maria', 0, 'MA'],
  ['maria', -1, 'MA'],
  ['   ', 1, '??'],
  [undefined, 1, '??'],
])('initials of %p, %p long: %s', (name, count, expected) => {
  expect(getUserInitials(name, count)).toBe(expected);
});

test('without a photo the letters show in capitals, and a blank address is no photo', () => {
  render(<Avatar src="  " fallbackText="ab" />);
  expect(screen.getByText('AB')).toBeOnTheScreen();
});
