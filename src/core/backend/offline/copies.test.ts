import {
  type Copy,
  copyOfDocument,
  copyOfList,
  KEPT_RECIPES,
  MOST_KEPT,
  outdated,
  withoutRoom,
} from './copies';
import { countArrived } from './unsentChanges';

const copy = (documents: Record<string, string> = {}, openedAt = 0): Copy => ({
  openedAt,
  documents: new Map(Object.entries(documents)),
});

test.each([
  ['users/anna', 'me'],
  ['users/anna/profile/preferences', 'me'],
  ['users/ben', undefined],
  ['users/anna/notifications/1', undefined],
  ['recipes/soup/content/latest', 'recipes/soup'],
  ['recipes_backup/soup', undefined],
])('the document %s is kept with %s', (path, name) => {
  expect(copyOfDocument(path, 'anna')).toBe(name);
});

test.each([
  ['folders', [['collaborators', 'array-contains', 'anna']], true],
  ['folders', [['collaborators', 'array-contains', 'ben']], false],
  ['groceryList/week/items', [], true],
  ['users/ben/recipes', [], false],
])('a live list of %s with %j is kept: %s', (collection, filters, isKept) => {
  expect(copyOfList(collection, 'anna', filters) !== undefined).toBe(isKept);
});

test('the recipes opened last stay, those on the first page too, and items of a lost list go', () => {
  const entry = JSON.stringify({ recipeRef: { referenceValue: 'projects/x/recipes/r1' } });
  const copies = new Map([
    ['users/anna/recipes', copy({ 'users/anna/recipes/e': entry })],
    ['groceryList', copy({ 'groceryList/week': '{}' })],
  ]);
  const recipes = Array.from({ length: KEPT_RECIPES + 5 }, (_, index) => `recipes/r${index}`);
  const lists = ['groceryList/week/items', 'groceryList/left/items'];
  // "r0" was only listed, "r1" to "r4" were opened before all others.
  expect(
    outdated([...copies.keys(), ...lists, ...recipes], copies, (name) => Number(name.slice(9))),
  ).toEqual(['groceryList/left/items', 'recipes/r0', 'recipes/r2', 'recipes/r3', 'recipes/r4']);
});

test.each([
  ['x', 1],
  ['だ', 3],
])('where room is short, the recipes opened longest ago give way to lists: %s', (letter, bytes) => {
  const ofSize = (size: number) => letter.repeat(size / bytes);
  const quarter = ofSize(MOST_KEPT / 4);
  const copies = new Map([
    ['recipes/old', copy({ a: quarter }, 1)],
    ['recipes/new', copy({ a: quarter }, 3)],
    ['recipes/newer', copy({ a: quarter }, 4)],
    ['groceryList/week/items', copy({ a: quarter })],
    ['folders', copy({ a: ofSize(MOST_KEPT / 3) })],
  ]);
  expect(withoutRoom(copies)).toEqual(['folders', 'recipes/old']);
});

test.each([
  ['nothing', [], 0],
  ['an earlier change', ['0'], 0],
  ['the first', ['1', undefined], 1],
  ['the second, which hides the first or whose item is the only one left', ['2', '0'], 2],
])('when %s has arrived, the other changes are sent again', (_, marks, arrived) => {
  expect(countArrived(['1', '2', '3'], marks)).toBe(arrived);
});
