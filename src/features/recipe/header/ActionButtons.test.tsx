import { render, screen } from '@testing-library/react-native';

import { ActionButtons } from './ActionButtons';

test.each([
  ['with servings', 4, 3, '12 servings'],
  ['without, as written', undefined, 1, '-'],
  ['without, multiplied', undefined, 3, '3x'],
  ['without, halved', undefined, 0.5, '1/2x'],
])('how much is cooked: %s', (_, servings, scale, text) => {
  render(<ActionButtons servings={servings} scale={scale} onSharePress={() => {}} />);
  expect(screen.getByText(text)).toBeVisible();
});
