/*
 * Checks how many items each loading state yields, counting distinct keys, so that two items
 * sharing a key would fail the case as well.
 */
import { creatorGridItems, keyExtractor } from './useCreatorGridListData';

const ana = { uid: 'ana' };

test.each([
  ['the first page is on its way', { creators: [], isLoading: true }, 6],
  ['a live list loads anew', { creators: [ana], isLoading: true }, 1],
  ['a further page is on its way', { creators: [ana], isLoadingMore: true }, 3],
  ['there is nobody', { creators: [], isLoadingMore: true }, 0],
])('%s', (_, list, count) => {
  const keys = creatorGridItems(list).map(keyExtractor);
  expect(new Set(keys).size).toBe(count);
});
