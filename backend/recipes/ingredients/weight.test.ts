import { readIngredient } from '../ingredientLine';
import { findFood, foodWordsOf } from './foods';
import { gramsOf } from './weight';

function weigh(line: string) {
  const ingredient = readIngredient(line, undefined);
  const food = findFood(foodWordsOf({ ...ingredient, english_name: ingredient.name }));
  return food && gramsOf(ingredient, food);
}

test.each([
  ['4 leaves lettuce', 48],
  ['2 romaine lettuces', 600],
  ['3 leaves gelatine', 6],
  ['6 bay leaves', 6],
  ['50 g spinach leaves', 50],
  ['2 cloves garlic', 8],
  ['1 head garlic', 45],
  ['2 bulbs garlic', 90],
  ['1 head cauliflower', 575],
  ['1 bunch mint leaves', 60],
  ['7 pineapple slices', 175],
  ['4 thick slices of bread', 140],
  ['4 tomatoes cut into wedges', 480],
  ['2 medium yellow squash', 400],
  ['2 chicken bouillon cubes', 20],
  ['10 lasagna noodles', 180],
  ['8 chicken pieces', 880],
  ['4 pork loin chops', 640],
  ['3 whole cloves garlic', 12],
  ['2 sticks (1 cup) butter', 226.8],
  ['1 cup flour', 120],
  ['1 cup half & half', 242],
  ['1 dozen eggs', 600],
  ['1 loaf sourdough bread', 450],
  ['20 slices pepperoni', 40],
  // Of what is sold in a packet, one is less than that.
  ['1 box spaghetti', 454],
  ['2 packages hot dog buns', 960],
  ['1 punnet strawberries', 300],
  ['1 bunch asparagus', 350],
  ['2 cans tuna', 280],
  ['1 packet yeast', 7],
  ['1 packet Italian seasoning', 28],
  ['1 packet dried mushrooms', 28],
  // The spice is no vegetable.
  ['1 pepper, sliced', 160],
  ['3 sweet peppers', 480],
  ['2 jalapeño peppers', 30],
  ['1 scotch bonnet pepper', 15],
  ['1 tsp pepper', 2.3],
  ['3 turns pepper', 0],
  // A size that is said holds, whatever a piece mostly weighs.
  ['1 salmon fillet (about 3/4 lb)', 340],
  ['1 wild salmon, about 1½ lbs', 680],
  ['1 (3½- to 4-lb.) chicken', 1588],
  ['1 jar (4-1/2 ounces) mushrooms, undrained', 128],
  ['1 can (400g/14oz) tomatoes, drained (250 g)', 400],
  ['2 bags spinach (10 ounces total)', 283],
  ['4 salmon fillets, skin on (each 150g)', 600],
  // Of each where it stands at the number or in a packet, else whatever is likelier.
  ['2 (15 oz) cans chickpeas', 850],
  ['2 cans chickpeas (15 oz)', 850],
  ['2 cans chickpeas (800 g)', 800],
  ['1/6 can (~16 oz) pinto beans', 76],
  ['2 packages cream cheese (8 oz)', 454],
  ['2 (12- to 14-ounce) ribeye steaks', 680],
  ['4 chicken breasts (1 1/2 lb)', 680],
  ['4 salmon fillets (150 g)', 600],
  ['6 eggs (large, 60g)', 360],
  ['12 slices cheddar (about 6 ounces)', 170],
  ['15 sheets no-boil lasagna noodles (9 ounces)', 255],
  ['8 thin chicken cutlets (about 1 1/2 pounds)', 680],
  ['½ butternut squash (about 1 lb)', 454],
  ['8 baby potatoes (200g)', 200],
  // Cups and spoons are filled by all together.
  ['4 carrots, chopped (about 2 cups)', 256],
  ['1/2 onion (about 1/2 cup)', 80],
  ['6 cloves (2 tablespoons) garlic', 17],
  // These are no sizes.
  ['1 onion (e.g. red)', 110],
  ['8 tortillas (6-inch)', 360],
  ['3 eggs, beaten with 1 cup milk', 150],
  ['4 sprigs thyme, or 1 teaspoon dried', 8],
  ['1 bunch coriander, 1/4 cup reserved', 60],
  ['1 su bardağı flour', 101],
  ['1 çay bardağı flour', 51],
  ['1 szklanka flour', 127],
])('%s weighs %i g', (line, grams) => {
  expect(weigh(line)).toBeCloseTo(grams, 0);
});

test.each([
  '12 chicken nuggets',
  '8 pieces of chicken',
  '10 pineapple chunks',
  '1 bag lemons',
  '1 packet rice',
])('what %s weigh nobody can say', (line) => expect(weigh(line)).toBeUndefined());
