import { readIngredient } from '../ingredientLine';
import { findFood } from './foods';
import { gramsOf } from './weight';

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
  ['2 sticks (1 cup) butter', 226.8],
  ['1 cup flour', 120],
  ['1 su bardağı flour', 101],
  ['1 çay bardağı flour', 51],
  ['1 szklanka flour', 127],
])('%s weighs %i g', (line, grams) => {
  const ingredient = readIngredient(line, undefined);
  const food = findFood(ingredient.name ?? '');
  expect(food && gramsOf(ingredient, food)).toBeCloseTo(grams, 0);
});
