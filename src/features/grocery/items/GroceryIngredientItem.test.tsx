/*
 * Presses two items in turn at the same coordinates, as happens when the next row moves up into
 * the place of a removed one. The second press has to count for a check box, but not for a delete
 * button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { GroceryItem } from '#/core/grocery/records';

import { editQueue } from '../editing/editQueue';
import { GroceryIngredientItem } from './GroceryIngredientItem';

// Without preferred units, the texts fall back to 'Original'.
jest.mock('#/features/accounts', () => ({ usePreferences: () => ({ userPreferences: {} }) }));

test.each([
  ['ticks that too', false, ['milk', 'rice']],
  ['deletes nothing more', true, ['milk']],
])('a tap at the same spot where the next item has moved %s', (_, isEditMode, pressed) => {
  // Lets 600 ms pass between the taps without a real wait.
  jest.useFakeTimers();
  const onPress = jest.fn();
  for (const name of ['milk', 'rice']) {
    const item = { uid: name, name } as GroceryItem;
    render(
      <GroceryIngredientItem
        item={item}
        isEditMode={isEditMode}
        isRemoved={false}
        edits={editQueue()}
        onPress={onPress}
      />,
    );
    const control = screen.getByRole(isEditMode ? 'button' : 'checkbox');
    fireEvent.press(control, { nativeEvent: { pageX: 40, pageY: 300 } });
    jest.advanceTimersByTime(600);
    screen.unmount();
  }
  expect(onPress.mock.calls.map(([{ name }]) => name)).toEqual(pressed);
});
