import { mendScan } from './reader';
import { readRecipeText } from './recipeText';

const texts = (list: { text: string }[]) => list.map(({ text }) => text);

test('a text with headings, sections, facts and notes', () => {
  const recipe = readRecipeText(`Weeknight Ramen!

Warm, quick and better than the packet.
Prep: 10 mins | Cook Time: 1 hr 5 min | Yield: 4 bowls

INGREDIENTS (for 4 people):
For the broth
• 1.5 l stock
• 2 tbsp miso
TOPPINGS:
• 4 eggs

Method
Broth:
Step 1: Simmer the stock with the
miso for 1 hour.
Step 2: Boil the eggs. Share between four bowls. Tag us @ramen!

Recipe notes:
- Keeps for three days.
Print Recipe
Subscribe to our newsletter`);
  expect(recipe).toMatchObject({
    name: 'Weeknight Ramen!',
    description: 'Warm, quick and better than the packet.',
    servings: 4,
    times: { prep_time: 10, cook_time: 65, total_time: 75 },
    ingredients: [
      { text: '1.5 l stock', section: 'For the broth' },
      { text: '2 tbsp miso', section: 'For the broth' },
      { text: '4 eggs', section: 'TOPPINGS' },
    ],
    directions: [
      { text: 'Simmer the stock with the miso for 1 hour.', section: 'Broth' },
      { text: 'Boil the eggs. Share between four bowls.', section: 'Broth' },
    ],
    notes: ['Keeps for three days.'],
  });
});

test('a text without headings', () => {
  const recipe = readRecipeText(`Tomato toast
2 slices bread
1 ripe tomato
1 clove garlic
salt
1. The bread gets toasted
2. Garlic and then tomato go on top
Eat at once.`);
  expect(recipe.name).toBe('Tomato toast');
  expect(texts(recipe.ingredients)).toEqual([
    '2 slices bread',
    '1 ripe tomato',
    '1 clove garlic',
    'salt',
  ]);
  expect(recipe.directions).toHaveLength(3);
});

test('headings in another language, and ingredients in one line', () => {
  const recipe = readRecipeText(`Pfannkuchen
Zutaten für 4 Personen: 250 g Mehl, 500 ml Milch, 4 Eier
Zubereitung: Alles verrühren und in Butter backen.`);
  expect(texts(recipe.ingredients)).toEqual(['250 g Mehl', '500 ml Milch', '4 Eier']);
  expect(texts(recipe.directions)).toEqual(['Alles verrühren und in Butter backen.']);
});

test.each([
  ['11/2 cups flour', '1 1/2 cups flour'],
  ['21/4 tsp salt', '2 1/4 tsp salt'],
  ['1/2 cup and 3/4 cup', '1/2 cup and 3/4 cup'],
  ['baked on 12/25/2020', 'baked on 12/25/2020'],
  ['l cup milk', '1 cup milk'],
  ['© 2 eggs', '2 eggs'],
  ['350 ° F', '350°F'],
])('what the photo reader gets wrong: %s', (read, meant) => {
  expect(mendScan(read)).toBe(meant);
});
