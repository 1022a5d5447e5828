import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import type { ReactTestInstance } from 'react-test-renderer';

import { addProcessedIngredientsToGroceryList } from '#/core/grocery/items';
import { store } from '#/core/store/store';
import { RecipeForm } from '#/features/editor/form/RecipeForm';
import { AddItemOverlay } from '#/features/grocery/adding/AddItemOverlay';
import { SearchInput } from '#/ui/search/SearchInput';

jest.mock('#/ui/layout/device', () => ({ isIos: true, isAndroid: false }));
jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  const navigation = { addListener: () => () => {}, goBack: () => {} };
  const useFocusEffect = (effect: () => () => void) => useEffect(effect, [effect]);
  return { useNavigation: () => navigation, useFocusEffect };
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

function Search() {
  const [text, setText] = useState('');
  return <SearchInput isClearable placeholder="Find" textInput={text} setTextInput={setText} />;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const lastOf = (found: ReactTestInstance[]) => found.at(-1) as ReactTestInstance;
const field = (label: string) => lastOf(screen.getAllByLabelText(label));
const type = (label: string, text: string) => fireEvent.changeText(field(label), text);
const lastButton = () => lastOf(screen.getAllByRole('button'));

const ADD = '+ Add ingredient...';
const LIST = 'Add item to your list';

/** What an iPhone reports when the editing of "tomatos" ends while it offers "tomatoes". */
test.each([
  [
    'return, together with it',
    () =>
      act(() => {
        fireEvent(field(ADD), 'submitEditing');
        type(ADD, 'tomatoes');
      }),
    'tomatoes',
  ],
  [
    'return, a moment later',
    async () => {
      fireEvent(field(ADD), 'submitEditing');
      await pass(0);
      type(ADD, 'tomatoes');
    },
    'tomatos',
  ],
  [
    'the press of another row',
    () => {
      fireEvent.press(screen.getByRole('button', { name: 'salt' }));
      type(ADD, 'tomatoes');
      fireEvent(field(ADD), 'blur');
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
  type(ADD, 'tomatos');
  await endEditing();
  await pass(1000);
  expect(field(ADD).props.value).toBe('');
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  await pass(1000);
  expect(saved).toEqual(['salt', expected]);
});

test('a word corrected at the press of the arrow goes to the grocery list once', async () => {
  const lists = [{ uid: 'l' }];
  render(<AddItemOverlay isOpen listId="l" lists={lists} userId="anna" onOpenChange={() => {}} />);
  type(LIST, 'tomatos');
  fireEvent.press(lastButton());
  type(LIST, 'tomatoes');
  await pass(5000);
  expect(field(LIST).props.value).toBe('');
  fireEvent.press(lastButton());
  await pass(5000);
  expect(addProcessedIngredientsToGroceryList).toHaveBeenCalledTimes(1);
});

test('a field that is cleared stays empty until somebody types again', () => {
  render(<Search />);
  type('Find', 'tomatos');
  fireEvent.press(lastButton());
  type('Find', 'tomatoes');
  expect(field('Find').props.value).toBe('');
  type('Find', 'l');
  type('Find', 'le');
  expect(field('Find').props.value).toBe('le');
});
