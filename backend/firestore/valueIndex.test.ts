import { Reference } from '../types';
import { Documents } from './documents';
import { LocalStore } from './store';

const store = new LocalStore(new Documents([], () => {}));
const soup = new Reference('recipes/soup');

/** Who keeps the soup in the kitchen, in which folders it is, and whose it is. */
const found = () =>
  [
    store.query({ from: 'recipes', group: true, where: [['recipeRef', '==', soup]] }),
    store.query({ from: 'folders', where: [['recipes', 'array-contains', 'soup']] }),
    store.query({ from: 'recipes', where: [['fork.of', '==', 'anna']] }),
  ].map((snapshots) => snapshots.map(({ path }) => path).join(' '));

test('a search by a value knows of every change since the one before', () => {
  expect(found()).toEqual(['', '', '']);
  store.set('users/anna/recipes/1', { recipeRef: soup });
  store.set('users/ben/recipes/2', { recipeRef: soup, fork: { of: 'anna' } });
  store.set('folders/week', { recipes: ['cake', 'soup', 'soup'] });
  store.set('recipes/soup', { fork: { of: 'anna' } });
  const all = ['users/anna/recipes/1 users/ben/recipes/2', 'folders/week', 'recipes/soup'];
  expect(found()).toEqual(all);

  const fail = () =>
    store.transaction(() => {
      store.delete('users/anna/recipes/1');
      store.set('folders/week', { recipes: [] });
      throw new Error('No');
    });
  expect(fail).toThrow('No');
  expect(found()).toEqual(all);

  store.update('users/anna/recipes/1', { recipeRef: new Reference('recipes/cake') });
  store.update('folders/week', { recipes: ['cake'] });
  store.deleteTree('recipes/soup');
  expect(found()).toEqual(['users/ben/recipes/2', '', '']);
});
