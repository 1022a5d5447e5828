import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import Jimp from 'jimp-compact';
import { readRecipeText } from '../recipeText';
import { closeReaders, scanPhoto } from './reader';
import { textOfPhotos } from './textOfPhotos';

const photoOf = (file: string) => join(__dirname, `../../samples/photos/${file}.jpg`);

async function readPhoto(photo: Buffer) {
  const scan = await scanPhoto(photo, { limitMs: 170_000 });
  return readRecipeText(textOfPhotos([scan]));
}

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
  const read = await readPhoto(readFileSync(photoOf(file)));
  const ingredients = read.ingredients.map(({ text }) => text);
  expect(read.name).toBe(name);
  expect([ingredients.length, read.directions.length]).toEqual(counts);
  expect(ingredients).toEqual(expect.arrayContaining(some));
});

test('a photo of faint print', async () => {
  const photo = (await Jimp.read(photoOf('cookbook'))).contrast(-0.5);
  const read = await readPhoto(await photo.getBufferAsync('image/jpeg'));
  expect([read.ingredients.length, read.directions.length]).toEqual([11, 6]);
});
