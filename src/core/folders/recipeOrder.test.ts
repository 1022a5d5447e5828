/*
 * Checks how one person's edit of a recipe list is merged with what others made of it meanwhile.
 * Each letter is one recipe id: 'abc' is spread into three ids, and the result is joined again.
 */
import { applyRecipeEdits } from './recipeOrder';

test.each([
  ['a removal keeps what others added', 'abc', 'ac', 'abcd', 'acd'],
  ['a new order keeps what others added', 'abc', 'cab', 'abcd', 'cabd'],
  ['what others removed does not come back', 'abc', 'cba', 'ac', 'ca'],
  ['a removal alone leaves the order that others made', 'abcd', 'abd', 'dcba', 'dba'],
  ['what others put in between keeps its place', 'abc', 'cba', 'axbc', 'cxba'],
  ['removing all leaves only the new ones', 'ab', '', 'abx', 'x'],
])('%s', (_, before, after, current, expected) => {
  expect(applyRecipeEdits([...before], [...after], [...current]).join('')).toBe(expected);
});
