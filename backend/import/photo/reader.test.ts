import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readRecipeText } from '../recipeText';
import { closeReaders, scanPhoto } from './reader';
import { textOfPhotos } from './textOfPhotos';

afterAll(() => closeReaders());

test.each([
  ['cookbook', 'Slow-Cooked Beef Stew', [11, 6], ['2 onions, chopped', 'Salt and pepper']],
  ['magazine-on-its-side', 'Lemon Ricotta Pancakes', [10, 5], ['250 g ricotta', '3/4 cup milk']],
  ['post', 'Classic Banana Bread', [9, 5], ['115 g butter, softened', 'Pinch of salt']],
  ['fractions', 'Oat Cookies', [6, 2], ['¾ cup plain flour', '1½ cups rolled oats']],
  // Of "1½ tbsp" the reader tells only "1 tbsp".
  ['small-print', 'Roast Lamb with Mint', [8, 4], ['½ tsp ground cumin', '1 ½ tbsp caster sugar']],
  // The reader knows no such letters: what it guesses is no recipe.
  ['russian', 'Recipe', [0, 0], []],
])('a photo as people take it: %s', async (file, name, counts, some) => {
  const photo = readFileSync(join(__dirname, `../../samples/photos/${file}.jpg`));
  const scan = await scanPhoto(photo, { limitMs: 170_000 });
  const read = readRecipeText(textOfPhotos([scan]));
  const ingredients = read.ingredients.map(({ text }) => text);
  expect(read.name).toBe(name);
  expect([ingredients.length, read.directions.length]).toEqual(counts);
  expect(ingredients).toEqual(expect.arrayContaining(some));
});
