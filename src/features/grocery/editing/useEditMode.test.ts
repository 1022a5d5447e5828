import { act, renderHook } from '@testing-library/react-native';

import { eventBus } from '#/app/events';
import { addIngredientGroceryList, rewriteGroceryItem } from '#/core/grocery/items';
import type { GroceryItem } from '#/core/grocery/records';

import { useEditMode } from './useEditMode';

jest.mock('../handleError');
jest.mock('#/core/grocery/items', () => ({
  addIngredientGroceryList: jest.fn(),
  completeGroceryItem: jest.fn(async () => {}),
  rewriteGroceryItem: jest.fn(),
  withItemIds: (items: object[]) => items,
}));
const read = jest.mocked(addIngredientGroceryList);
const write = jest.mocked(rewriteGroceryItem);

const item = (name: string) => ({ uid: name, name, recipeId: 'soup', checked: false });
const [leek, salt, stock] = [item('leek'), item('salt'), item('stock')];
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const replacements = () => write.mock.calls.map(([, { uid, name }]) => [uid, name]);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  read.mockImplementation(async (name) => {
    if (name === 'unreadable') throw new Error('No');
    return { ok: true, data: { name } };
  });
  write.mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

function edit(...texts: [GroceryItem, string][]) {
  const hook = renderHook((items: GroceryItem[]) => useEditMode('week', 'anna', items), {
    initialProps: [leek, salt, stock],
  });
  const setEditMode = (isOn: boolean) => act(() => hook.result.current.handleSetEditMode(isOn));
  setEditMode(true);
  for (const [edited, text] of texts) hook.result.current.edits.note(edited, text, edited.uid);
  setEditMode(false);
  return { ...hook, setEditMode };
}

test('only texts that end up changed replace their items', async () => {
  edit([leek, ' 2 leeks '], [salt, 'sal'], [salt, 'salt'], [stock, ' ']);
  await pass(300);
  expect(replacements()).toEqual([['leek', '2 leeks']]);
});

test('"Edit" right after "Done" applies nothing and forgets nothing', async () => {
  const { setEditMode, rerender } = edit([leek, '2 leeks'], [salt, 'sea salt']);
  await pass(200);
  setEditMode(true);
  await pass(1000);
  expect(read).not.toHaveBeenCalled();

  // Somebody else deletes the salt meanwhile; it doesn't come back.
  setEditMode(false);
  rerender([leek, stock]);
  await pass(300);
  expect(replacements()).toEqual([['leek', '2 leeks']]);
});

test('an edit that is refused is kept, and one that hangs does not hold the screen', async () => {
  const dismissed = jest.fn();
  const stop = eventBus.subscribeToEventLoadingScreenDismissed(dismissed);
  write.mockImplementation((_, { uid }) =>
    uid === 'leek' ? Promise.reject(new Error('No')) : new Promise(() => {}),
  );
  const { result } = edit([leek, '2 leeks'], [salt, 'sea salt'], [stock, 'unreadable']);
  await pass(2000);
  stop();
  expect(dismissed).toHaveBeenCalled();
  expect([leek, salt, stock].map(result.current.edits.textOf)).toEqual([
    '2 leeks',
    undefined,
    undefined,
  ]);
  // Without a connection a line can't be read, and is stored as it was typed.
  expect(replacements()).toContainEqual(['stock', 'unreadable']);
});
