import { scaleAndConvertProcessedIngredientToGroceryItemIngredient as toItems } from './fromIngredients';
import { migrateGroceryListStructure, type StoredGroceryList } from './migration';

test.each<[string, object, object]>([
  [
    'ids and roles',
    { collaboratorIds: ['a', 'b'], collaboratorRoles: { a: 'admin', b: 'viewer' } },
    { collaborators: ['a', 'b'], permissions: { a: 'admin', b: 'viewer' } },
  ],
  [
    'embedded members',
    { collaborators: [{ uid: 'a', permissions: 'admin' }], permissions: { b: 'editor' } },
    { collaborators: ['a'], permissions: { a: 'admin' } },
  ],
  [
    'no members',
    { collaborators: [], permissions: { a: 'admin' } },
    { collaborators: [], permissions: {} },
  ],
  ['ids without roles', { collaboratorIds: ['a'] }, { collaboratorIds: ['a'] }],
])('a list stored with %s is read', (_, stored, read) => {
  expect(migrateGroceryListStructure(stored as StoredGroceryList)).toEqual(read);
});

const none = { amount: 0, unit_short: '', unit_long: '' };

test.each<[string, object, object]>([
  [
    'a range',
    { amount: [{ quantity: 1.5, quantity_max: 2, unit: 'cups', text: '1½-2 cups' }] },
    { amount: [{ quantity: 3, quantity_max: 4, unit: 'cups', text: '3 cups' }] },
  ],
  ['a count', { amount: [{ quantity: 2 }] }, { amount: [{ quantity: 4, text: '4' }] }],
  ['a text', { amount: [{ quantity: '2' }] }, { amount: [{ quantity: 4, text: '4' }] }],
  ['words', { amount: [{ text: 'a pinch' }] }, { amount: [{ text: 'a pinch' }] }],
  ['a bare name', {}, { amount: null, aisle: 'Other', measures: { us: none, metric: none } }],
  [
    'a measure in one system only',
    { measures: { us: { amount: 1, unit_short: 'oz' } } },
    { measures: { us: { amount: 2, unit_short: 'oz' }, metric: none } },
  ],
])('doubling %s', (_, ingredient, doubled) => {
  expect(toItems([ingredient], 2, 'soup', 'anna')).toMatchObject([
    { ...doubled, recipeId: 'soup', userId: 'anna', checked: false },
  ]);
});

test('an ingredient that is not scaled stays as it was written', () => {
  const flour = { name: 'flour', amount: [{ quantity: 0.5, text: '½ cup' }] };
  expect(toItems([flour])).toEqual([{ ...flour, recipeId: '', checked: false }]);
});
