/*
 * Checks how ratings turn into star fills, and which rating the control reports when a screen
 * reader steps it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { starFill } from '../stars/starFill';
import { StarRating } from './StarRating';

test.each([
  [3.5, 'full full full half empty'],
  [3.7, 'full full full half empty'],
  [0.5, 'half empty empty empty empty'],
  [0, 'empty empty empty empty empty'],
])('a rating of %d', (rating, stars) => {
  expect([1, 2, 3, 4, 5].map((star) => starFill(star, rating)).join(' ')).toBe(stars);
});

// A step is half a star, clamped to 1 through 5: from 0 it would give 0.5 but reports 1, and from
// 5 it stays at 5.
test.each([
  [0, 'increment', 1],
  [3.5, 'increment', 4],
  [5, 'increment', 5],
  [1, 'decrement', 1],
])('from %d a screen reader can %s to %d', (stars, actionName, expected) => {
  const select = jest.fn();
  render(<StarRating label="How was it?" stars={stars} onSelectStars={select} />);
  fireEvent(screen.getByLabelText('How was it?'), 'accessibilityAction', {
    nativeEvent: { actionName },
  });
  expect(select).toHaveBeenCalledWith(expected);
});
