/*
 * Checks where ticks end up after the rows are edited; rows are written as words.
 */
import { rowsAfterEdit } from './useTicks';

test.each([
  ['a new row above moves them down', 'salt egg', 'oil salt egg', [1], [2]],
  ['rows may change places', 'salt egg', 'egg salt', [0], [1]],
  ['a row that says something else is open again', 'salt egg', 'sugar egg', [0, 1], [1]],
  ['equal rows keep theirs', 'salt egg salt', 'egg salt salt', [2], [2]],
  ['until one of them goes', 'salt egg salt', 'egg salt', [1, 2], [0]],
])('%s', (_, before, after, ticked, expected) => {
  const rows = (text: string) => text.split(' ');
  // In the last case "egg" moves from 1 to 0, while "salt" drops from two rows to one and loses
  // its tick.
  expect([...rowsAfterEdit(new Set(ticked), rows(before), rows(after))]).toEqual(expected);
});
