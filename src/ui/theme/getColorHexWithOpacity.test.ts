import { getColorHexWithOpacity } from './getColorHexWithOpacity';

test.each([
  ['#FF5059', 0.2, '#FF505933'],
  ['#ff5059', 2, '#ff5059ff'],
  ['#FF5059', -1, '#FF505900'],
  ['#FF505910', 0.5, '#FF505980'],
  ['#F00', 0.5, '#F00'],
  ['rgba(255, 0, 0, 1)', 0.5, 'rgba(255, 0, 0, 1)'],
])('%s at %d is %s', (color, opacity, expected) => {
  expect(getColorHexWithOpacity(color, opacity)).toBe(expected);
});
