import type { Ingredient } from '#/core/recipes/records';

import { isBlankIngredient } from './isBlankIngredient';

test.each<[string, Ingredient, boolean]>([
  ['a section alone', { id: '1', section: 'Sauce', name: '' }, true],
  ['an amount of nothing', { amount: [{ quantity: 0, unit: 'g' }] }, true],
  ['a name', { name: 'salt' }, false],
  ['an amount', { amount: [{ quantity: 2, unit: 'g' }] }, false],
  ['a remark', { comment: { text: 'to taste', starting_index: 0 } }, false],
])('%s', (_, ingredient, isBlank) => expect(isBlankIngredient(ingredient)).toBe(isBlank));
