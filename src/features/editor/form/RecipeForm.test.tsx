import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Recipe } from '#/core/recipes/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { DragHandle } from '#/ui/sorting/DragHandle';

import { RecipeForm } from './RecipeForm';
import type { RecipeFormValues } from './recipeFormValues';

let mockLoseFocus = () => {};
jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  const navigation = { addListener: () => () => {}, goBack: () => {} };
  const useFocusEffect = (effect: () => () => void) =>
    useEffect(() => {
      mockLoseFocus = effect();
    }, [effect]);
  const actual = jest.requireActual('@react-navigation/native');
  return { ...actual, useNavigation: () => navigation, useFocusEffect };
});
jest.mock('#/features/recipe', () => ({ getTimeText: String }));
jest.mock('../details/TimeSheet', () => ({ TimeSheet: () => null }));
// Every row has a handle, so these tell which rows were drawn.
jest.mock('#/ui/sorting/DragHandle', () => ({ DragHandle: jest.fn(() => null) }));

const lines = (...texts: string[]) =>
  texts.map((text) => {
    const [user_input, section] = text.split(' | ');
    return { user_input, section };
  });

/** Gives the way to press Next, which tells what would be saved. */
function open(recipe?: Partial<Recipe>) {
  let saved: RecipeFormValues['recipe'] | undefined;
  render(
    <Provider store={store}>
      <RecipeForm
        recipe={recipe && { uid: 'soup', name: 'Soup', ...recipe }}
        createButtonState="idle"
        onSaved={() => {}}
        onNext={async (values) => {
          saved = values.recipe;
          return false;
        }}
      />
    </Provider>,
  );
  return async () => {
    await press('Next');
    return saved;
  };
}

const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));
const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getAllByLabelText(label).at(-1) as never, text));
const tell = (label: string, event: string) =>
  act(async () => fireEvent(screen.getByLabelText(label), event));

const NAME = 'Write your recipe name';
const ADD = '+ Add ingredient...';
const REQUIRED = 'At least one ingredient is required';

test('a recipe needs a name and an ingredient, and a folded card opens to say so', async () => {
  const next = open();
  await type(NAME, '  ');
  await type('Ingredients (Section)', 'Broth');
  await tell('Ingredients (Section)', 'blur');
  expect(screen.queryByText(REQUIRED)).toBeNull();
  await press('Recipe Name?');
  expect(await next()).toBeUndefined();
  expect(screen.getByText('Name is required')).toBeTruthy();
  expect(screen.getByText(REQUIRED)).toBeTruthy();
});

test('whoever deletes the last ingredient hears at once that one is needed', async () => {
  open({ ingredients: lines('salt') });
  expect(screen.queryByText(REQUIRED)).toBeNull();
  await press('Delete salt');
  expect(screen.getByText(REQUIRED)).toBeTruthy();
});

test('Next takes what still stands in the fields', async () => {
  const next = open();
  await type(NAME, 'Soup');
  await type('Ingredients (Section)', ' Broth ');
  await type(ADD, ' 1 leek ');
  await type('+ Add direction...', 'Simmer.');
  await type('+ Add note', 'Freezes well.');
  expect(await next()).toMatchObject({
    ingredients: lines('1 leek | Broth'),
    directions: [{ text: 'Simmer.', section: '' }],
    notes: [{ text: 'Freezes well.' }],
  });
});

test('an older recipe with numbers as texts and empty fields keeps what it says', async () => {
  const next = open({
    description: null,
    servings: '4',
    times: { prep_time: '20', cook_time: null, total_time: '20' },
    media: [{ id: null, storage_path: null, thumbnails: null }],
    ingredients: [{ user_input: null, name: 'salt', section: null }],
    directions: [{ text: null, section: null }],
    notes: null,
  } as never);
  await press('More');
  expect(await next()).toMatchObject({
    servings: 5,
    times: { prep_time: 20, cook_time: 0, total_time: 20 },
    ingredients: [{ user_input: 'salt', section: '' }],
  });
});

test('a form in which nothing has changed saves nothing', async () => {
  const [salt] = lines('2 g salt | Dough');
  const amount = [{ quantity: 2, unit: 'g' }];
  const next = open({
    ingredients: [{ id: '1', ...salt, name: 'salt', aisle: 'Spices', amount }, { name: 'leek' }],
    directions: [
      { text: 'Stir.', length: 5 },
      { text: 'Eat.', section: ' Table ' },
    ],
    notes: [{ text: 'Hot.' }],
  });
  await press('2 g salt');
  await tell('Edit 2 g salt', 'submitEditing');
  expect(await next()).toBeUndefined();
});

test('Return and the end of editing add one row; blanks add and replace nothing', async () => {
  const next = open({ ingredients: lines('salt | A') });
  for (const text of ['1 leek', '   ', '1 leek']) {
    await type(ADD, text);
    await tell(ADD, 'submitEditing');
    await tell(ADD, 'blur');
  }
  await press('salt');
  await type('Edit salt', ' ');
  await tell('Edit salt', 'submitEditing');
  expect(screen.getByLabelText('Edit salt')).toBeTruthy();
  expect((await next())?.ingredients).toEqual(lines('salt | A', '1 leek | A', '1 leek | A'));
});

test('an open row stays itself while others go, and keeps its text when the next is opened', async () => {
  const next = open({ ingredients: lines('a | Sauce', 'x | Dough', 'b | Sauce', 'c | Sauce') });
  await press('b');
  await type('Edit b', 'bb');
  await press('Delete a');
  await press('c');
  await type('Edit c', 'cc');
  expect((await next())?.ingredients).toEqual(lines('bb | Sauce', 'cc | Sauce', 'x | Dough'));
});

test.each([
  ['Delete Dough', 'Yes, delete section', 'x'],
  ['Delete Stir.', 'Yes, delete direction', 'Stir.'],
  ['Delete Keeps.', 'Yes, delete', 'Keeps.'],
])('%s asks first', async (button, yes, row) => {
  open({
    ingredients: lines('a | Sauce', 'x | Dough'),
    directions: [{ text: 'Stir.' }],
    notes: [{ text: 'Keeps.' }],
  });
  await press(button);
  await press('Cancel');
  expect(screen.getByText(row)).toBeTruthy();
  await press(button);
  await press(yes);
  expect(screen.queryByText(row)).toBeNull();
});

test('typing in a recipe of 60 ingredients redraws no other row', async () => {
  open({ ingredients: lines(...Array.from({ length: 60 }, (_, i) => `${i} eggs`)) });
  await act(async () => fireEvent.press(screen.getByText('7 eggs')));
  expect(DragHandle).toHaveBeenCalled();
  jest.mocked(DragHandle).mockClear();
  for (const label of ['Edit 7 eggs', ADD, 'Ingredients (Section)']) await type(label, '8');
  expect(DragHandle).not.toHaveBeenCalled();
});

test('a sheet that is opened while the form slides away stays open', () => {
  const isOpen = () => store.getState().bottomSheetVisibility.visibility.ACTIONS;
  open();
  act(() => void store.dispatch(setActiveSheet({ sheet: 'ACTIONS' })));
  act(() => mockLoseFocus());
  expect(isOpen()).toBe(false);
  act(() => void store.dispatch(setActiveSheet({ sheet: 'ACTIONS' })));
  screen.unmount();
  expect(isOpen()).toBe(true);
});
