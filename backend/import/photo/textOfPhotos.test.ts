import type { Box, Word } from './scan';
import { type Scan, textOfPhotos } from './textOfPhotos';

/** What the reader finds in a photo of this text, in which three blanks are a gap. */
const photoOf = (text: string, turn = (box: Box) => box): Scan =>
  text.split('\n').map((line, row) =>
    [...line.matchAll(/\S+/g)].map(({ 0: word, index }): Word => {
      const bbox = {
        x0: 10 * index,
        x1: 10 * (index + word.length),
        y0: 30 * row,
        y1: 30 * row + 18,
      };
      // It is never sure of a fraction.
      return { text: word, confidence: word === '½' ? 60 : 95, bbox: turn(bbox) };
    }),
  );

const BESIDE = `
Beef Stew
Serves 6                   Directions
Ingredients                1. Heat the oil in a pot and brown
2 lb beef, cut into        the beef.
  cubes                    2. Add the rest. Let it cook for
1 tbsp olive oil           60 minutes.
Salt                       3. Serve.`;
const READ = `Beef Stew
Serves 6
Ingredients
2 lb beef, cut into cubes
1 tbsp olive oil
Salt
Directions
1. Heat the oil in a pot and brown the beef.
2. Add the rest. Let it cook for 60 minutes.
3. Serve.`;

test.each([
  ['the list beside the steps', BESIDE, READ],
  [
    'the list on the right, without headings',
    `
Beef Stew
Heat the oil in a pot and brown    2 lb beef
the beef.                          1 tbsp olive oil
Add the rest and let it simmer.    4 carrots, sliced`,
    `Beef Stew
2 lb beef
1 tbsp olive oil
4 carrots, sliced
Heat the oil in a pot and brown the beef.
Add the rest and let it simmer.`,
  ],
  [
    'a list and steps in two columns each',
    `
Ingredients
• 2 eggs, beaten          • 1 cup milk, warm
• 3 tbsp sugar            • 200 g plain flour
• 1 tsp baking soda       Salt
Directions
1. Beat the eggs with     2. Fold in the flour and
the sugar.                bake it.`,
    `Ingredients
2 eggs, beaten
3 tbsp sugar
1 tsp baking soda
1 cup milk, warm
200 g plain flour
Salt
Directions
1. Beat the eggs with the sugar.
2. Fold in the flour and bake it.`,
  ],
  [
    'steps in boxes below a list in two columns',
    `
Ingredients
2 eggs, beaten                           1 cup milk, warm
3 tbsp sugar                             200 g plain flour
Directions
1. Beat the eggs with    2. Fold in the flour    3. Bake it for an hour
the sugar and milk.      and let it rise.        until it is golden.`,
    `Ingredients
2 eggs, beaten
3 tbsp sugar
1 cup milk, warm
200 g plain flour
Directions
1. Beat the eggs with the sugar and milk.
2. Fold in the flour and let it rise.
3. Bake it for an hour until it is golden.`,
  ],
  [
    'two recipes beside each other',
    `
Salsa                       Guacamole
Ingredients                 Ingredients
4 ripe tomatoes             3 ripe avocados
2 onions                    1 clove garlic
Method                      Method
Chop it all finely.         Mash it with a fork.`,
    `Salsa
Ingredients
4 ripe tomatoes
2 onions
Method
Chop it all finely.
Guacamole
Ingredients
3 ripe avocados
1 clove garlic
Method
Mash it with a fork.`,
  ],
  [
    'a table of names and amounts',
    `
self-raising flour      350 g
caster sugar           3 tbsp
cold butter, diced       85 g`,
    `self-raising flour 350 g
caster sugar 3 tbsp
cold butter, diced 85 g`,
  ],
  [
    'a list in small letters',
    `
2 cups flour, sifted
salt
a pinch of sugar, more to taste
butter`,
    `2 cups flour, sifted
salt
a pinch of sugar, more to taste
butter`,
  ],
  [
    "a post, without the phone's and the app's own lines",
    `
9:41                                  5G 82%
<              Posts
miaskitchen • Follow
1,284 likes
miaskitchen Banana Bread
3 ripe bananas
View all 48 comments
annabakes Lovely, made it with 2 eggs`,
    `Banana Bread
3 ripe bananas`,
  ],
  [
    'steps whose heading and numbers stand out, beside amounts that stand apart',
    `
Ingredients              Method
½   cup sugar, packed    1   Beat the eggs with half of the
3   eggs                     sugar, then add the butter.
2   tbsp butter          2   Fold in the flour and bake it
Salt                         for an hour.`,
    `Ingredients
½ cup sugar, packed
3 eggs
2 tbsp butter
Salt
Method
1 Beat the eggs with half of the sugar, then add the butter.
2 Fold in the flour and bake it for an hour.`,
  ],
  [
    'a list in two columns whose measures have capitals',
    `
Ingredients
4 Cups of White Flour, sifted      1 Teaspoon of Baking Powder
2 Cups of Brown Sugar, packed      2 Tablespoons of Soft Butter
Instructions
Mix it all and bake it.`,
    `Ingredients
4 Cups of White Flour, sifted
2 Cups of Brown Sugar, packed
1 Teaspoon of Baking Powder
2 Tablespoons of Soft Butter
Instructions
Mix it all and bake it.`,
  ],
  [
    'a step that begins like an amount',
    `
3 Slice the bread and toast it in the oven for
10 minutes.`,
    '3 Slice the bread and toast it in the oven for 10 minutes.',
  ],
  [
    'a list whose items begin like steps',
    `
Zutaten
1 Bund glatte Petersilie, sehr fein gehackt
2 Eier
1 Zwiebel`,
    `Zutaten
1 Bund glatte Petersilie, sehr fein gehackt
2 Eier
1 Zwiebel`,
  ],
  [
    'a blog, which names its author again and has its comments above the recipe',
    `
9:41                                  5G 82%
Banana Bread
Anna Follow
View all 48 comments
3 ripe bananas
2 eggs
Anna lives by the sea.`,
    `Banana Bread
Anna Follow
View all 48 comments
3 ripe bananas
2 eggs
Anna lives by the sea.`,
  ],
  [
    'a table whose first amount looks like a time',
    `
plain flour               1.25 kg
3 eggs`,
    `plain flour 1.25 kg
3 eggs`,
  ],
  [
    'a menu, which is no recipe',
    `
Starters
Tomato soup, basil       6.50
2 eggs, sunny side up    7,20
Grilled sea bass       $21.00`,
    '',
  ],
  [
    'a page whose title has a time',
    `
Ready at 7:30 with the family around the table
2 eggs`,
    `Ready at 7:30 with the family around the table
2 eggs`,
  ],
])('%s', (_, page, text) => {
  expect(textOfPhotos([photoOf(page)])).toBe(text);
});

test.each<[string, (box: Box) => Box]>([
  ['on its side', ({ x0, y0, x1, y1 }) => ({ x0: -y1, x1: -y0, y0: x0, y1: x1 })],
  ['askew', ({ x0, y0, x1, y1 }) => ({ x0, x1, y0: y0 + x0 / 20, y1: y1 + x0 / 20 })],
])('a page that lies %s', (_, turn) => {
  expect(textOfPhotos([photoOf(BESIDE, turn)])).toBe(READ);
});

test('the amounts of a list that runs down towards the spine of a book', () => {
  const page = `
2   pounds of lean beef, cut into cubes     Heat the oil and brown the beef.
1   tablespoon of olive oil or of butter    Add the rest and let it simmer.
                                            Serve it with bread and butter.`;
  const bent = ({ x0, x1, y0, y1 }: Box) => {
    const lower = x0 < 420 ? x0 / 15 : 0;
    return { x0, x1, y0: y0 + lower, y1: y1 + lower };
  };
  expect(textOfPhotos([photoOf(page, bent)])).toBe(`2 pounds of lean beef, cut into cubes
1 tablespoon of olive oil or of butter
Heat the oil and brown the beef.
Add the rest and let it simmer.
Serve it with bread and butter.`);
});

test.each([
  [
    'what both show, with the lines that were cut',
    'Soup\n2 eggs\n1 cup milk\n3 onions\nl tcn calt',
    '9 aqqs\n1 cup milk\n3 onions\n1 tsp salt',
    'Soup\n2 eggs\n1 cup milk\n3 onions\n1 tsp salt',
  ],
  [
    'nothing',
    'Soup\n2 eggs\n1 tsp salt',
    '1 tsp salt\n3 onions',
    'Soup\n2 eggs\n1 tsp salt\n1 tsp salt\n3 onions',
  ],
])('two pictures of one screen have %s twice', (_, first, second, whole) => {
  expect(textOfPhotos([photoOf(first), photoOf(second)])).toBe(whole);
});
