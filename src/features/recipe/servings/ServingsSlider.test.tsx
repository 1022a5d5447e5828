/*
 * Drives the slider by accessibility actions, as a screen reader does, and checks both the text it
 * announces and the scales it reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ServingsSlider } from './ServingsSlider';

test('a screen reader hears the servings and turns them, from the least to the most', () => {
  const choose = jest.fn();
  render(<ServingsSlider scaleValues={[0.5, 1, 2]} defaultServings={8} onSliderEnd={choose} />);
  const turn = (actionName: string) =>
    fireEvent(screen.getByLabelText('Servings'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  const expectServings = (text: string) =>
    expect(screen.getByLabelText('Servings')).toHaveAccessibilityValue({ text });

  // The default index is 1, so the scale is 1 and the 8 servings stand unchanged.
  expectServings('8');
  // The second increment is already at the end and stays at 16.
  for (const servings of ['16', '16']) {
    turn('increment');
    expectServings(servings);
  }
  for (const servings of ['8', '4', '4']) {
    turn('decrement');
    expectServings(servings);
  }
  // The callback gets scales, not servings, and is called even for turns that move nothing.
  expect(choose.mock.calls.flat()).toEqual([2, 2, 1, 0.5, 0.5]);
});

// Zero counts as a given number: 0 * 2 is "0", not "2x".
test.each([
  ['how many times the recipe is cooked', undefined, '2x'],
  ['the number that it is given', 0, '0'],
])('it says %s', (_, defaultServings, text) => {
  const sizes = { scaleValues: [0.5, 1, 2], defaultServings };
  render(<ServingsSlider {...sizes} defaultIndex={2} onSliderEnd={() => {}} />);
  expect(screen.getByLabelText('Servings')).toHaveAccessibilityValue({ text });
});
