import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { APP_LANGUAGE_CODES } from '#/i18n/languages';

import { startTestBackend, type TestBackend } from '../testing';
import { readGroceryLine } from './groceryLines';
import { signedIn, type TestCaller } from './testCalls';

let backend: TestBackend;
let anna: TestCaller;
beforeAll(async () => {
  backend = await startTestBackend();
  anna = await signedIn(backend, backend.createAccount({ username: 'anna' }).uid);
});
afterAll(() => backend.close());

const read = (ingredient: unknown) => anna('POST process_ingredient_ai', { ingredient });

test.each<[string, object]>([
  [
    '1,5 kg flour',
    {
      name: 'flour',
      aisle: 'Baking',
      amount: [{ quantity: 1.5, unit: 'kg' }],
    },
  ],
  ['500 g sugar (2 1/2 cups)', { measures: { us: { amount: 2.5 } } }],
  ['dozen eggs', { name: 'dozen eggs', aisle: 'Dairy' }],
  ['milk', { name: 'milk', aisle: 'Dairy', amount: [] }],
  ['6 eggs (free range)', { name: 'eggs (free range)', english_name: 'eggs' }],
  ['birthday card for Tom', { name: 'birthday card for Tom', aisle: 'Other' }],
  ['42', { name: '42', amount: [] }],
  ['6 to 8 bananas', { name: '6 to 8 bananas', amount: [] }],
])('%j becomes an item that hides nothing', async (line, item) => {
  expect((await read(line)).body.data).toMatchObject({ ...item, user_input: line });
});

test.each([
  ['eggs 12', '12 eggs'],
  ['milk 1 l', '1 l milk'],
  ['خبز، ٢', '2 خبز'],
  ['2 litres of milk', '2 l milk'],
  ['half a lemon', '1/2 lemon'],
  ['1 half-and-half', '1 half-and-half'],
  ['farina gr. 500', '500 g farina'],
  ['2 dozen eggs', '2 dozen eggs'],
  ['10 Eier', '10 Eier'],
  ['1/2 kg de tomates', '0.5 kg tomates'],
  ['1 1/2 l milk', '1.5 l milk'],
  ['2 onions, chopped', '2 onions (chopped)'],
  ['2 x 400 g tins chopped tomatoes', '2 tins chopped tomatoes (400 g)'],
  ['2 - 15 oz cans pumpkin puree', '2 cans pumpkin puree (15 oz)'],
  ['2 fillet steaks', '2 fillet steaks'],
  ['6 jar lids', '6 jar lids'],
])('%j is understood as %j', (line, item) => {
  const { amount, name } = readGroceryLine(line);
  expect(`${amount?.[0]?.text} ${name}`).toBe(item);
});

test.each([
  ['chicken 2 breasts', 'Meat'],
  ['toilet paper 12 rolls', 'Household'],
  ['Weizenmehl 550', 'Baking'],
  ['A4 paper', 'Other'],
  ['9V battery', 'Household'],
  ['up to 3 lemons', 'Produce'],
  ['bread for 6 people', 'Bakery'],
  ['size 4 nappies', 'Baby'],
  ['Pampers 4', 'Other'],
  ['6 pack beer', 'Drinks'],
  ['6 pack of beer', 'Drinks'],
  ['six pack of beer', 'Drinks'],
  ['half & half', 'Dairy'],
  ['10er Eier', 'Dairy'],
  ['🥚 2 eggs', 'Dairy'],
  ['3 in 1 shampoo', 'Personal care'],
  ['about 500 g mince', 'Meat'],
  ['1 lb 2 oz flour', 'Baking'],
  ['牛奶 2盒', 'Dairy'],
  ['Windeln Gr. 4', 'Baby'],
  ['Pannolini tg. 4', 'Baby'],
  ['پوشک سایز ۴', 'Baby'],
  ['3m tape', 'Household'],
  ['50/50 bread', 'Bakery'],
  ['Fanta 0,33', 'Other'],
  ['Spaghetti n. 5', 'Pasta, rice and grains'],
  ['Penne n° 12', 'Pasta, rice and grains'],
  ['4 mm screws', 'Other'],
  ['Cola 6 x 1.5 l', 'Drinks'],
  ['2. eggs', 'Dairy'],
])('%j stays as typed, under %s', (line, aisle) => {
  const { amount, name, ...item } = readGroceryLine(line);
  expect([name, amount, item.aisle]).toEqual([line, [], aisle]);
});

test.each([[' '], [7], [undefined]])('%j is no line', async (line) => {
  expect((await read(line)).status).toBe(400);
});

/** A hundred things of every household in each language, by aisle. */
const groceries = new Map(
  readFileSync(join(__dirname, 'groceryLines.txt'), 'utf8')
    .trim()
    .split('\n\n')
    .map((block) => {
      const [title = '', ...rows] = block.split('\n');
      return [title.slice(2), rows.map((row) => row.split(': '))];
    }),
);

test.each(APP_LANGUAGE_CODES)('everyday groceries find their aisle: %s', (language) => {
  const rows = groceries.get(language === 'en-GB' ? 'en' : language) ?? [];
  const named = rows.flatMap(([aisle, names = '']) =>
    names.split(', ').map((name) => `${name}: ${aisle}`),
  );
  const found = named.map((line) => {
    const [name = ''] = line.split(': ');
    return `${name}: ${readGroceryLine(name, language).aisle}`;
  });
  expect(named).toHaveLength(100);
  expect(found).toEqual(named);
});

test('the language decides what a word means, and without it only what is certain counts', async () => {
  const answerTo = async (ingredient: string, language?: string) =>
    (await anna('POST process_ingredient_ai', { ingredient, language })).body;
  expect(await answerTo('Paprika', 'de')).toMatchObject({ data: { aisle: 'Produce' } });
  expect(await answerTo('paprika', 'en')).toMatchObject({ data: { aisle: 'Spices' } });
  expect(await answerTo('pan', 'es')).toMatchObject({ data: { aisle: 'Bakery' } });
  expect(await answerTo('Orangen', 'en')).toMatchObject({ data: { aisle: 'Produce' } });
  expect(await answerTo('Orangen')).toMatchObject({ data: { aisle: 'Produce' } });
  expect(await answerTo('Alufolie')).toMatchObject({ data: { aisle: 'Household' } });
  expect(await answerTo('pasta de dientes')).toMatchObject({ data: { aisle: 'Personal care' } });
  expect(await answerTo('glas', 'xx')).toMatchObject({ data: { aisle: 'Other' } });
});
