import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { joinPages } from './photoLines';
import { closeReaders, mendScan, readPhoto } from './reader';
import { readRecipeText } from './recipeText';

jest.setTimeout(120_000);
afterAll(() => closeReaders());

test.each([
  ['cookbook', 'Slow-Cooked Beef Stew', [11, 6], ['2 onions, chopped', 'Salt and pepper']],
  ['magazine-on-its-side', 'Lemon Ricotta Pancakes', [10, 5], ['250 g ricotta', '3/4 cup milk']],
  ['post', 'Classic Banana Bread', [9, 5], ['115 g butter, softened', 'Pinch of salt']],
  // The reader knows no such letters: what it guesses is no recipe.
  ['russian', 'Recipe', [0, 0], []],
])('a photo as people take it: %s', async (file, name, counts, some) => {
  const photo = readFileSync(join(__dirname, `../samples/photos/${file}.jpg`));
  const read = readRecipeText(await readPhoto(photo, { limitMs: 60_000 }));
  const ingredients = read.ingredients.map(({ text }) => text);
  expect(read.name).toBe(name);
  expect([ingredients.length, read.directions.length]).toEqual(counts);
  expect(ingredients).toEqual(expect.arrayContaining(some));
});

test.each([
  [
    'what both show, with the line that was cut',
    'Soup\n2 eggs\n1 cup milk\nl tcn calt',
    '2 eggs\n1 cup milk\n1 tsp salt',
    'Soup\n2 eggs\n1 cup milk\n1 tsp salt',
  ],
  [
    'nothing',
    'Soup\n2 eggs\n1 tsp salt',
    '1 tsp salt\n3 onions',
    'Soup\n2 eggs\n1 tsp salt\n1 tsp salt\n3 onions',
  ],
])('two pictures of one screen have %s twice', (_, first, second, whole) => {
  expect(joinPages([first, second])).toBe(whole);
});

test.each([
  ['21b beef', '2 lb beef'],
  ['1 Ib potatoes', '1 lb potatoes'],
  ['2 1/2 b onions', '2 1/2 lb onions'],
  ['4, Pour in the wine.', '4. Pour in the wine.'],
  ['e 2 eggs\ne 1 egg yolk\ne 3 figs\ne Salt', '2 eggs\n1 egg yolk\n3 figs\nSalt'],
  ['sale e pepe\ne 2 uova', 'sale e pepe\ne 2 uova'],
  ['1 Bund glatte Petersilie, sehr fein gehackt', '1 Bund glatte Petersilie, sehr fein gehackt'],
])('look-alike letters: %s', (read, meant) => {
  expect(mendScan(read)).toBe(meant);
});
