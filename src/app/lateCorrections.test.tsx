import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';

import { addProcessedIngredientsToGroceryList } from '#/core/grocery/items';
import { store } from '#/core/store/store';
import { RecipeForm } from '#/features/editor/form/RecipeForm';
import { AddItemOverlay } from '#/features/grocery/adding/AddItemOverlay';
import { phoneField } from '#/testing/phoneField';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  const navigation = { addListener: () => () => {}, goBack: () => {} };
  const useFocusEffect = (effect: () => () => void) => useEffect(effect, [effect]);
  const actual = jest.requireActual('@react-navigation/native');
  return { ...actual, useNavigation: () => navigation, useFocusEffect };
});
jest.mock('#/features/recipe', () => ({ getTimeText: String }));
jest.mock('#/features/editor/details/TimeSheet', () => ({ TimeSheet: () => null }));
jest.mock('#/features/grocery/handleError');
jest.mock('#/features/grocery/openSheet');
jest.mock('#/features/grocery/tracking', () => ({ trackGroceryFeature: () => {} }));
jest.mock('#/core/grocery/items', () => ({
  addIngredientGroceryList: async (name: string) => ({ ok: true, data: { name, aisle: 'Dairy' } }),
  addProcessedIngredientsToGroceryList: jest.fn(async () => {}),
  withItemIds: (items: object[]) => items.map((item, index) => ({ ...item, uid: `id${index}` })),
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const ADD = '+ Add ingredient...';
const LIST = 'Add item to your list';

type Field = ReturnType<typeof phoneField>;

/** What an iPhone reports when the editing of "tomatos" ends while it offers "tomatoes". */
test.each<[string, (field: Field) => void | Promise<void>, string]>([
  [
    'return, together with it',
    (field) =>
      act(() => {
        field.fire('submitEditing');
        field.correct('tomatoes');
      }),
    'tomatoes',
  ],
  [
    'return, a moment later',
    async (field) => {
      field.fire('submitEditing');
      await pass(0);
      field.correct('tomatoes');
    },
    'tomatos',
  ],
  [
    'the press of another row',
    (field) => {
      fireEvent.press(screen.getByRole('button', { name: 'salt' }));
      field.correct('tomatoes');
      field.fire('endEditing');
      field.fire('blur');
    },
    'tomatos',
  ],
])('a word corrected at %s is one ingredient', async (_, endEditing, expected) => {
  let saved: unknown;
  render(
    <Provider store={store}>
      <RecipeForm
        recipe={{ uid: 'soup', name: 'Soup', ingredients: [{ user_input: 'salt' }] } as never}
        createButtonState="idle"
        onSaved={() => {}}
        onNext={async ({ recipe }) => {
          saved = recipe.ingredients.map(({ user_input }) => user_input);
          return false;
        }}
      />
    </Provider>,
  );
  const field = phoneField(ADD);
  field.type(...'tomatos');
  await endEditing(field);
  await pass(1000);
  expect(field.value()).toBe('');
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  await pass(1000);
  expect(saved).toEqual(['salt', expected]);
});

test('a word corrected at the press of the arrow goes to the grocery list once', async () => {
  const lists = [{ uid: 'l' }];
  render(<AddItemOverlay isOpen listId="l" lists={lists} userId="anna" onOpenChange={() => {}} />);
  const field = phoneField(LIST);
  const add = screen.getByRole('button', { name: 'Add' });
  field.type(...'tomatos');
  fireEvent.press(add);
  field.correct('tomatoes');
  await pass(5000);
  expect(field.value()).toBe('');
  fireEvent.press(add);
  await pass(5000);
  expect(addProcessedIngredientsToGroceryList).toHaveBeenCalledTimes(1);
});
