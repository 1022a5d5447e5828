import { likelyFractions, withFraction } from './fractions';
import type { Word } from './scan';

const wordOf = (text: string, width: number): Word => ({
  text,
  confidence: 90,
  bbox: { x0: 0, x1: width, y0: 0, y1: 20 },
});

test.each([
  ['%', 20, '12', '½'],
  ['1%', 34, '1 2', '1½'],
  ['¥5', 20, '13', '⅓'],
  ['Ya', 20, '34', '¾'],
  // Too wide for a digit: better a strange sign than a wrong amount.
  ['2', 20, '12', '½'],
  ['2', 20, '4', '%'],
  ['%', 20, '32', '%'],
  ['3%', 20, '34', '¾'],
  ['1%', 20, '', '%'],
  // These are what they look like.
  ['2', 13, undefined, '2'],
  ['48%', 44, undefined, '48%'],
  ['Your', 40, undefined, 'Your'],
])('"%s", %d wide, with the digits %s is %s', (text, width, digits, meant) => {
  const word = wordOf(text, width);
  const others = ['tsp', ...'23456'].map((other) => wordOf(other, 13));
  const found = likelyFractions([word, ...others]);
  expect(found).toEqual(digits === undefined ? [] : [word]);
  if (digits !== undefined) expect(withFraction(word, digits)).toBe(meant);
});

test('a word of another language is no fraction', () => {
  expect(likelyFractions([wordOf('Ya', 20), wordOf('están', 50)])).toEqual([]);
});
