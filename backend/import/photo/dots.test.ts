import { withoutDots } from './dots';
import { lineOf, textOf, type Word } from './scan';

test.each([
  ['•', 8, 8, '2 eggs'],
  // A small dot, a round box and a square one
  ['Ld', 9, 9, '2 eggs'],
  ['O', 30, 30, '2 eggs'],
  ['(1)', 32, 32, '2 eggs'],
  ['J', 29, 3, '2 eggs'],
  // These are what they look like.
  ['O', 19, 20, 'O 2 eggs'],
  ['a', 11, 13, 'a 2 eggs'],
  ['%', 20, 30, '% 2 eggs'],
  ['%', 45, 20, '% 2 eggs'],
  ['⅛', 11, 11, '⅛ 2 eggs'],
])('"%s", %d wide and %d high, in front of "2 eggs"', (text, width, height, left) => {
  const wordOf = (read: string, x0: number, wide: number, high: number): Word => ({
    text: read,
    confidence: 90,
    bbox: { x0, x1: x0 + wide, y0: 0, y1: high },
  });
  const line = lineOf([
    wordOf(text, 0, width, height),
    wordOf('2', 40, 12, 20),
    wordOf('eggs', 60, 50, 20),
  ]);
  expect(withoutDots([line]).map(textOf)).toEqual([left]);
});
