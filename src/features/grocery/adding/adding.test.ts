import { readFileSync } from 'node:fs';
import { act, renderHook } from '@testing-library/react-native';

import {
  addIngredientGroceryList,
  addProcessedIngredientsToGroceryList,
  completeGroceryItem,
} from '#/core/grocery/items';

import { handleError } from '../handleError';
import { openSheet } from '../openSheet';
import { processLines } from './typedLines';
import { parseIngredientLines } from './typedText';
import { useTypedItems } from './useTypedItems';

jest.mock('../handleError');
jest.mock('../openSheet');
jest.mock('#/core/grocery/items', () => ({
  addIngredientGroceryList: jest.fn(),
  addProcessedIngredientsToGroceryList: jest.fn(),
  completeGroceryItem: jest.fn(async () => {}),
  withItemIds: (items: object[]) => items.map((item, index) => ({ ...item, uid: `id${index}` })),
}));
const read = jest.mocked(addIngredientGroceryList);
const write = jest.mocked(addProcessedIngredientsToGroceryList);

const inMs = <Value>(ms: number, value: Value) =>
  new Promise<Value>((resolve) => setTimeout(resolve, ms, value));
const understood = (line: string) => ({ ok: true, data: { name: line, aisle: 'Dairy' } });
const TIMED_OUT = Promise.reject(new Error('Request timed out'));
TIMED_OUT.catch(() => {});
const REFUSED = Promise.reject(new Error('No'));
REFUSED.catch(() => {});
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  read.mockImplementation(async (line) => understood(line));
});
afterEach(() => jest.useRealTimers());

test.each([
  ['1,5 kg flour, 2 onions, milk', ['1,5 kg flour', '2 onions', 'milk']],
  ['milk,2 eggs\n\n tea ', ['milk', '2 eggs', 'tea']],
  ['size 2, 3 eggs', ['size 2', '3 eggs']],
  ['flour 12,6 kg, Mehl 1,5 Tassen', ['flour 12,6 kg', 'Mehl 1,5 Tassen']],
  // No price and no bottle is torn for the sake of whoever leaves out a space.
  ['Wein 0,7 Flasche, Milch 1,19 bei Aldi', ['Wein 0,7 Flasche', 'Milch 1,19 bei Aldi']],
  ['eggs 12,6 apples, Kürbis 4,2 kg', ['eggs 12', '6 apples', 'Kürbis 4,2 kg']],
  ['حليب، خبز', ['حليب', 'خبز']],
  ['牛奶，鸡蛋、米', ['牛奶', '鸡蛋', '米']],
  [' , ,\n,', []],
  ['milk, , tea; jam,', ['milk', 'tea', 'jam']],
  ['milk, eggs, and fish and chips', ['milk', 'eggs', 'fish and chips']],

  // What is said of a thing stays with it.
  ['12 Burger-Brötchen, groß, Ketchup', ['12 Burger-Brötchen, groß', 'Ketchup']],
  [
    'beans (white, dried), cherries, 2 jars, tea',
    ['beans (white, dried)', 'cherries, 2 jars', 'tea'],
  ],
  [
    '2 lbs beef, ground\nfromage, râpé\nпетрушка, по желанию, лук',
    ['2 lbs beef, ground', 'fromage, râpé', 'петрушка, по желанию', 'лук'],
  ],
  ['bread, rolls, 🥚', ['bread', 'rolls', '🥚']],
  ['حليب 1،5 لتر، خبز', ['حليب 1،5 لتر', 'خبز']],
  ['鸡蛋，2盒，米', ['鸡蛋，2盒', '米']],
  [
    '1 lb beef, cut into 1 inch cubes\nЛук 2 шт, полукольцами\nсоль 5 г, сахар 9 г\nsalt, oil',
    [
      '1 lb beef, cut into 1 inch cubes',
      'Лук 2 шт, полукольцами',
      'соль 5 г',
      'сахар 9 г',
      'salt',
      'oil',
    ],
  ],
  ['2 eggs, milk\n\ntea\njam', ['2 eggs', 'milk', 'tea', 'jam']],
  ['tuna, in brine, 6 rolls, ghee, or butter', ['tuna, in brine', '6 rolls', 'ghee, or butter']],
  ['lapte, ou, en gurka, 2 or 3 figs', ['lapte', 'ou', 'en gurka', '2 or 3 figs']],
  [
    '1 ui, gepeld en fijngehakt\nser, np. gouda, mleko\nמלח, לפי הטעם\ngaram, secukupnya\nsal, q.b.',
    [
      '1 ui, gepeld en fijngehakt',
      'ser, np. gouda',
      'mleko',
      'מלח, לפי הטעם',
      'garam, secukupnya',
      'sal, q.b.',
    ],
  ],
  ['עגבניות, 2 ק"ג, חלב\nпомидоры, 200 гр', ['עגבניות, 2 ק"ג', 'חלב', 'помидоры, 200 гр']],
  [
    'yogurt, plain, 2 tubs, salsa, mild, Mehl, Type 405, Eier',
    ['yogurt, plain, 2 tubs', 'salsa, mild', 'Mehl, Type 405', 'Eier'],
  ],
  ['Milch\nUnd Butter\nsusu, dan roti', ['Milch', 'Butter', 'susu', 'roti']],
  ['mælk\nAnd 3 kg', ['mælk', 'And 3 kg']],
  ['flour: 1kg, lait : 1 l, Eier: 10 Stück', ['flour: 1kg', 'lait : 1 l', 'Eier: 10 Stück']],
  ['melk, room, butter, room temperature', ['melk', 'room', 'butter, room temperature']],
  [
    '3 eggs, room-temp, 200 g room temperature butter',
    ['3 eggs, room-temp', '200 g room temperature butter'],
  ],
  ['1 basil leaf, torn, 4 buns, split', ['1 basil leaf, torn', '4 buns, split']],

  ['1. milk\n2. 6 eggs\n3) bread', ['milk', '6 eggs', 'bread']],
  ['Fruit:\n۱. pears\n۲. figs\nDairy:\n1- 6 eggs', ['Fruit:', 'pears', 'figs', 'Dairy:', '6 eggs']],
  ['1. milk, 2. eggs', ['milk', 'eggs']],
  ['1、牛奶', ['牛奶']],
  ['2. eggs', ['2. eggs']],
  ['1 - can corn\n2 - cans peas', ['1 - can corn', '2 - cans peas']],
  ['1 - can corn\n1 - can peas', ['1 - can corn', '1 - can peas']],
  ['1 - leite\n2 - ovos\n3 - pão', ['leite', 'ovos', 'pão']],
  ['2. eggs\n2. milk', ['2. eggs', '2. milk']],
  ['1 - 15 oz can corn\n2 - 15 oz cans peas', ['1 - 15 oz can corn', '2 - 15 oz cans peas']],
  ['- butter\n• 2 eggs\n- [ ] bread\n-50% ham', ['butter', '2 eggs', 'bread', '-50% ham']],
  ['-butter\n☑ eggs\n●2 rolls\n- [ ]\n----\n*Dairy*', ['butter', 'eggs', '2 rolls', '*Dairy*']],
  ['▢ 2 carrots\n→ tea\n🔸 rice\n*figs', ['2 carrots', 'tea', 'rice', 'figs']],
  ['①牛奶 ②鸡蛋', ['牛奶', '鸡蛋']],
  ['\u200f- חלב\n\u200f- לחם', ['חלב', 'לחם']],
  // A list as the app copies it
  ['# Week\n✓ 2 eggs\n1 cup flour, 2 eggs', ['2 eggs', '1 cup flour, 2 eggs']],
  ['# milk', ['# milk']],

  ['[10:32, 12/3/2025] Mum: milk\n[10:33, 12/3/2025] Mum: tea', ['milk', 'tea']],
  ['[12.03.25, 10:32:15] Mama: Milch, Tee\nSaft', ['Milch', 'Tee', 'Saft']],
  ['3/12/25, 10:32 AM - Mum: milk\n12.3.2025 10.33 - Mor: te', ['milk', 'te']],
  [
    '3/12/25, 18:17 - Ben: <Media omitted>\n3/12/25, 18:18 - Ben: 2 figs <This message was edited>',
    ['2 figs'],
  ],
  ['[10:32 AM] Mum: milk\n[Yesterday 9:05 PM] Mum: tea', ['milk', 'tea']],
  ['[١٠:٣٢ ص، ١٢/٣/٢٠٢٥] أمي: حليب', ['حليب']],
  ['١٢\u200f/٣\u200f/٢٠٢٥، ١٠:٣٢ ص - أمي: حليب', ['حليب']],
  ['Мама, [12.03.2025 10:32]\nмолоко', ['молоко']],
  ['[엄마] [오전 10:32] 우유', ['우유']],
])('%j is cut into its lines', (text, lines) => {
  expect(parseIngredientLines(text)).toEqual(lines);
});

test('no everyday grocery of any language is taken for a remark on the one before', () => {
  const lists = readFileSync('backend/api/groceryLines.txt', 'utf8').replace(/^.*?: /gm, '');
  for (const list of lists.trim().split('\n\n')) {
    const names = list.split('\n').slice(1).join(', ');
    const counted = names.replaceAll(', ', ', 2 ');
    expect(parseIngredientLines(names)).toEqual(names.split(', '));
    expect(parseIngredientLines(counted)).toEqual(counted.split(', '));
  }
});

test.each([
  'milk, a loaf of bread, fresh or frozen peas, small to medium potatoes, for tacos: salsa',
  'Milch, ein Brot, frische oder gefrorene Erbsen',
  'melk, rode en witte uien',
  'mælk, to agurker, røde eller grønne æbler',
  'o leite, as maçãs',
  'mleko, duże i małe jajka',
  'süt, on yumurta, et',
  'gatas, at tinapay, hinog na mangga',
  'chantilly, half and half, B12',
])('nothing of %j is hidden in the item before', (text) => {
  expect(parseIngredientLines(text)).toEqual(text.split(', '));
  expect(parseIngredientLines(text.replace(/, (?=[^,]*$)/, ', and '))).toEqual(text.split(', '));
});

test('two lines are read at a time, and keep their order whichever answer is first', async () => {
  read.mockImplementation((line) => inMs(line === 'a' ? 900 : 100, understood(line)));
  const items = processLines(['a', 'b', 'c', 'd'], 'anna');
  await pass(50);
  expect(read).toHaveBeenCalledTimes(2);
  await pass(900);
  expect((await items).map(({ name }) => name)).toEqual(['a', 'b', 'c', 'd']);
});

test.each([
  ['one time-out', [TIMED_OUT, understood('milk')], 'Dairy'],
  ['two time-outs', [TIMED_OUT, TIMED_OUT], undefined],
  ['a refusal', [REFUSED], undefined],
  ['an empty answer', [{ ok: true }], undefined],
])('after %s the line is still an item', async (_, answers, aisle) => {
  for (const answer of answers) read.mockImplementationOnce(async () => answer);
  const items = processLines(['milk'], 'anna');
  await pass(250);
  expect((await items).map((item) => [item.name, item.aisle])).toEqual([['milk', aisle]]);
  expect(read).toHaveBeenCalledTimes(answers.length);
});

describe('the field', () => {
  const onRestored = jest.fn();
  const open = (listId?: string) =>
    renderHook(
      (shown?: string) =>
        useTypedItems({
          listId: shown,
          lists: shown ? [{ uid: shown }] : [],
          userId: 'anna',
          onRestored,
        }),
      { initialProps: listId },
    );
  async function send(text: string, listId?: string) {
    const { result } = open(listId);
    act(() => result.current.setText(text));
    await act(async () => void result.current.handleAddIngredient());
    return result;
  }

  test('gets back the lines that were refused, and only those', async () => {
    write.mockImplementation(async (_, items) => {
      if (items.some(({ name }) => name !== 'eggs')) throw new Error('No');
    });
    const field = await send('milk, eggs, tea', 'week');
    expect(field.current).toMatchObject({ text: 'milk\ntea', ingredientToasts: [] });
    expect(handleError).toHaveBeenCalledTimes(1);
  });

  test('is free while the store hangs, and a late refusal joins what was typed since', async () => {
    write.mockImplementation(() => inMs(30_000, 0).then(() => Promise.reject(new Error('No'))));
    const field = await send('milk', 'week');
    await pass(2000);
    expect(field.current).toMatchObject({ text: '', isAdding: false });

    act(() => field.current.setText('2 oni'));
    await pass(60_000);
    expect(field.current.text).toBe('milk\n2 oni');
    expect(onRestored).toHaveBeenCalled();
  });

  test('puts lines on the list as typed while reading hangs, and completes them later', async () => {
    read.mockImplementation((line) =>
      inMs(5000, line).then(() => (line === 'milk' ? understood(line) : TIMED_OUT)),
    );
    write.mockResolvedValue();
    const field = await send('eggs, tea, milk', 'week');
    await pass(2000);
    expect(write.mock.calls[0]?.[1].map(({ name }) => name)).toEqual(['eggs', 'tea', 'milk']);
    expect(field.current.isAdding).toBe(false);

    await pass(20_000);
    expect(write).toHaveBeenCalledTimes(1);
    expect(jest.mocked(completeGroceryItem).mock.calls).toEqual([
      [
        'week',
        expect.objectContaining({ uid: 'id2' }),
        expect.objectContaining({ aisle: 'Dairy' }),
      ],
    ]);
  });

  test('keeps its text when the list has gone, and only once that was told another gets it', async () => {
    write.mockResolvedValue();
    const { result, rerender } = open('week');
    act(() => result.current.setText('milk'));
    rerender('party');
    act(() => result.current.setText('milk, eggs'));
    const press = () => act(async () => void result.current.handleAddIngredient());
    await press();
    expect(result.current.text).toBe('milk, eggs');
    expect(handleError).toHaveBeenCalledWith(
      expect.any(Error),
      'This grocery list no longer exists.',
    );
    expect(write).not.toHaveBeenCalled();
    await press();
    expect(write.mock.calls.map(([listId]) => listId)).toEqual(['party']);
  });

  test('keeps its text when there is no list left, for the one that is named then', async () => {
    write.mockResolvedValue();
    const { result, rerender } = open('week');
    act(() => result.current.setText('milk'));
    rerender(undefined);
    const press = () => act(async () => void result.current.handleAddIngredient());
    await press();
    await press();
    expect(openSheet).toHaveBeenCalledWith('ADD_NEW_SHAREABLE_ITEM');
    rerender('new');
    await press();
    expect(write.mock.calls.map(([listId]) => listId)).toEqual(['new']);
  });
});
