import { shownItems, visibilityLabel } from './kitchenViews';

const items = [
  { name: 'Ramen', visibility: 'public' as const },
  { name: 'Secret ramen', visibility: 'private' as const },
  { name: 'Toast', visibility: 'public-free' as const },
  { name: 'Old toast' },
  { name: 'Crème brûlée 🍮' },
];

test.each([
  ['All', '', ['Ramen', 'Secret ramen', 'Toast', 'Old toast', 'Crème brûlée 🍮']],
  ['All', ' RAMEN ', ['Ramen', 'Secret ramen']],
  ['All', 'brulee creme', ['Crème brûlée 🍮']],
  ['All', '🍮', ['Crème brûlée 🍮']],
  ['Private', '', ['Secret ramen']],
  ['Private', 'toast', []],
  ['Free', '', ['Ramen', 'Toast']],
  ['Free', 'toast', ['Toast']],
] as const)('%s with "%s" shows %j', (filter, search, names) => {
  expect(shownItems(items, filter, search).map(({ name }) => name)).toEqual(names);
});

test('a visibility from another version has no label', () => {
  expect(visibilityLabel('friends')).toBe('Friends');
  expect(visibilityLabel('toString')).toBeUndefined();
  expect(visibilityLabel(undefined)).toBeUndefined();
});
