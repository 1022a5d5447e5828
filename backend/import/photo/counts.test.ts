import { lacksCounts, withCounts } from './counts';

/** Lines of words in which each sign is 10 wide; a dot is low, and of a "7" the reader is never sure. */
const linesOf = (text: string) =>
  text.split('\n').map((line, row) =>
    [...line.matchAll(/\S+/g)].map(({ 0: word, index }) => {
      const [x0, y0] = [10 * index, 30 * row];
      const bbox = { x0, x1: x0 + 10 * word.length, y0, y1: y0 + (word === '4' ? 8 : 18) };
      return { text: word, confidence: word === '7' ? 60 : 90, bbox };
    }),
  );
const textOf = (lines: ReturnType<typeof linesOf>) =>
  lines.map((words) => words.map(({ text }) => text).join(' ')).join('\n');

test('figures that stand apart are taken from the second look, for ingredients only', () => {
  const seen = `
        cups flour
        eggs, beaten
        cup sugar
        eggs
        salt
      3 carrots
        Mix it all and let it stand`;
  const rows = `
  *   2 cups flour
  8   3 eggs, beaten
    1 % cup sugar
      7 eggs
  4     salt
      3 carrots
  1     Mix it all and let it stand`;
  expect(lacksCounts(linesOf(seen))).toBe(true);
  expect(textOf(withCounts(linesOf(seen), linesOf(rows)))).toBe(`
2 cups flour
3 eggs, beaten
1 % cup sugar
% eggs
salt
3 carrots
Mix it all and let it stand`);
});

test('the numbers of a list are no amounts', () => {
  const seen = `
    Cups of flour
    Cup of water
    Salt`;
  const rows = `
1   Cups of flour
2   Cup of water
3   Salt`;
  expect(withCounts(linesOf(seen), linesOf(rows))).toEqual(linesOf(seen));
});

test('a whole page with its comments gets no second look, which would take too long', () => {
  expect(lacksCounts(linesOf('cups flour\n'.repeat(10)))).toBe(true);
  expect(lacksCounts(linesOf('cups flour\n'.repeat(1000)))).toBe(false);
});
