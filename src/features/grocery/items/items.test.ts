/*
 * Exercises how a grocery list is grouped, titled, written out as text and turned into products
 * for a shop, and how tapped rows leave the screen. Most tests pass hand-made records straight to
 * plain functions. Where an ingredient line matters, it first goes through the back end's own
 * reader, so the reader and the shop conversion are checked together. The last two tests run the
 * hook for leaving rows under fake timers.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import type { GroceryItem } from '#/core/grocery/records';
import { setLanguage, t } from '#/i18n';
import { readIngredient } from '../../../../backend/recipes/ingredientLine';
import { AISLE_TABLE } from '../../../../backend/recipes/ingredients/aisleTable';
import { FOOD_TABLE } from '../../../../backend/recipes/ingredients/foodTable';
import { FOREIGN_FOOD_TABLE } from '../../../../backend/recipes/ingredients/foreignFoodTable';
import { transformGroceryItems } from '../delivery/shopping';
import { GROUP_BY_ENUM, groupByGroceryItems } from './grouping';
import { getListContent } from './itemText';
import { getSectionTitle } from './sectionTitle';
import { useLeavingItems } from './useLeavingItems';

/**
 * The name doubles as the uid, so two items of one list need different names wherever the uid
 * counts. `fields` is spread last and so replaces the defaults.
 */
const item = (name: string, fields: Partial<GroceryItem> = {}): GroceryItem => ({
  uid: name,
  name,
  recipeId: '',
  checked: false,
  ...fields,
});

test.each([
  [GROUP_BY_ENUM.BY_AISLE, ['Dairy: milk', 'Other: soap, foil', 'Produce: pears, apples']],
  [GROUP_BY_ENUM.BY_RECIPE, ['Others: soap, foil, apples', 'Pancakes: pears, milk']],
])('open items are grouped %s', (sortOption, expected) => {
  // Both recipes are called Pancakes, so pears of `one` and milk of `two` share a section.
  // `manual` and `unreadable` match neither uid and fall under Others. Sections are expected in
  // alphabetical order, but items keep the order of the list: pears before apples.
  const sections = groupByGroceryItems({
    sortOption,
    recipes: ['one', 'two'].map((uid) => ({ uid, name: 'Pancakes' })),
    groceryItemList: [
      item('pears', { aisle: 'Produce', recipeId: 'one' }),
      item('soap', { recipeId: 'manual' }),
      item('milk', { aisle: 'Dairy', recipeId: 'two' }),
      item('foil', { aisle: 'Other' }),
      item('apples', { aisle: 'Produce', recipeId: 'unreadable' }),
      item('beer', { aisle: 'Drinks', checked: true }),
    ],
  });
  expect(
    sections.map(({ name, groceryItemList: of }) => `${name}: ${of.map((i) => i.name).join(', ')}`),
  ).toEqual(expected);
});

test.each([
  ['Canned goods', GROUP_BY_ENUM.BY_AISLE, 'Konserven'],
  ['Other', GROUP_BY_ENUM.BY_AISLE, 'Sonstiges'],
  ['An aisle of a newer back end', GROUP_BY_ENUM.BY_AISLE, 'An aisle of a newer back end'],
  ['Snacks for Dairy Lovers', GROUP_BY_ENUM.BY_RECIPE, 'Snacks for Dairy Lovers'],
  ['Drinks', GROUP_BY_ENUM.BY_RECIPE, 'Drinks'],
  ['Others', GROUP_BY_ENUM.BY_RECIPE, 'Weitere'],
])('in German, the section %s sorted %s reads %s', async (name, sortOption, expected) => {
  await setLanguage('de');
  expect(getSectionTitle(name, sortOption, t)).toBe(expected);
  // The language is shared by all tests of this module, and later ones expect English.
  await setLanguage('en');
});

test('every aisle of the back end has its words in each language', async () => {
  // One table is text whose aisles are the lines that start with `# `; the other two are objects
  // with the aisles as keys. The set drops the repeats.
  const aisles = new Set([
    ...(FOOD_TABLE.match(/(?<=^# ).+/gm) ?? []),
    ...[AISLE_TABLE, FOREIGN_FOOD_TABLE].flatMap(Object.keys),
  ]);
  // If no aisle were read, the last expectation would pass on an empty list.
  expect(aisles).toContain('Chilled');
  await setLanguage('ru');
  const titles = [...aisles].map((aisle) => getSectionTitle(aisle, GROUP_BY_ENUM.BY_AISLE, t));
  await setLanguage('en');
  // An aisle without a translation comes back under its English name, which is itself in the set.
  expect(titles.filter((title) => aisles.has(title))).toEqual([]);
});

/**
 * Mehl keeps its own name in the text but goes to a shop as flour.
 */
const list = [
  item('eggs', { checked: true, amount: [{ quantity: 2 }] }),
  item('milk', { brand_name: 'Moo' }),
  item('Mehl', {
    english_name: 'flour',
    amount: [{ quantity: 200, quantity_max: 300, unit: 'g', markers: ['RANGE'] }],
  }),
];

test('as text, a list has its ticks and the upper ends of ranges', () => {
  expect(getListContent('Weekly', list)).toBe('# Weekly\n✓ 2 eggs\nmilk (Moo)\n300 g Mehl');
});

test('a shop gets what is open and has a name, in English and with numbers', () => {
  // The cast lets in a quantity that is a string, which must come out as the number 3.
  const old = item('limes', { amount: [{ quantity: '3' as unknown as number, unit: '' }] });
  // Checked eggs and the nameless item are left out, and milk without an amount counts as 1 each.
  expect(transformGroceryItems([...list, item(''), old])).toEqual([
    { name: 'milk', quantity: 1, unit: 'each' },
    { name: 'flour', quantity: 300, unit: 'g' },
    { name: 'limes', quantity: 3, unit: 'each' },
  ]);
});

test('a shop gets each food that the list names', () => {
  const dough = item('', readIngredient('1 cup flour, 2 eggs, 1 tsp salt'));
  expect(getListContent('', [dough])).toContain('1 cup flour, 2 eggs, 1 tsp salt');
  expect(transformGroceryItems([dough])).toEqual([
    { name: 'flour', quantity: 1, unit: 'cup' },
    { name: 'eggs', quantity: 2, unit: 'each' },
    { name: 'salt', quantity: 1, unit: 'tsp' },
  ]);
});

// A range gives its upper end, so 3-4 becomes 4, and 1/4 becomes 0.25 without the weight in
// brackets. The 4 inside the French phrase belongs to the lemons, so the juice is bought once.
test.each([
  ['ja', '木綿豆腐 4丁', { name: '木綿豆腐', quantity: 4, unit: '丁' }],
  ['ko', '김치 1/4포기 (300g)', { name: '김치', quantity: 0.25, unit: '포기' }],
  ['ch', '香菜 3-4 棵', { name: '香菜', quantity: 4, unit: '棵' }],
  ['fr', 'le jus de 4 citrons', { name: 'le jus de 4 citrons', quantity: 1, unit: 'each' }],
])('%s: a shop gets as many as "%s" says', (language, line, bought) => {
  expect(transformGroceryItems([item('', readIngredient(line, '', language))])).toEqual([bought]);
});

test('a tapped row stays away until its own write has ended, whatever the others do', async () => {
  jest.useFakeTimers();
  const [milk, eggs] = [item('milk'), item('eggs')];
  const { result } = renderHook(useLeavingItems);
  act(() => result.current.leave(milk, 500, async () => {}));
  await act(() => jest.advanceTimersByTimeAsync(300));
  // This report never settles, so eggs must stay after its 500 ms, while milk goes once its own
  // report has ended.
  act(() => result.current.leave(eggs, 500, () => new Promise(() => {})));
  expect(result.current.leaving).toEqual([milk, eggs]);

  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current.leaving).toEqual([eggs]);
  jest.useRealTimers();
});

test('a row that is tapped as the phone is locked is reported at once, and once', async () => {
  jest.useFakeTimers();
  const report = jest.fn(async () => {});
  const { result } = renderHook(useLeavingItems);
  act(() => result.current.leave(item('milk'), 500, report));
  // The listener is the second argument of the latest call, so it can be read only after `leave`
  // has registered it.
  const [, hear] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
  await act(async () => hear?.('background'));
  expect(report).toHaveBeenCalledTimes(1);
  expect(result.current.leaving).toEqual([]);
  // This runs past the 500 ms of the pause, which must not report a second time.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(report).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
