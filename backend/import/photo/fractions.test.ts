import { amountIn, withFractions } from './fractions';

test.each([
  // What the reader took it for, and which count and fraction it looks like, how surely
  ['%', ['', '½'], 0.99, '½'],
  ['15', ['', '½'], 0.99, '½'],
  ['134', ['1', '¾'], 0.99, '1¾'],
  ['(%', ['', '⅔'], 0.99, '(⅔'],
  // Better a strange sign than a wrong amount
  ['4', ['', '¼'], 0.9, '%'],
  ['Ya', ['', '¼'], 0.9, '%'],
  ['1%', ['1', '½'], 0.9, '1%'],
  ['10%', ['many', '½'], 0.99, '10%'],
  ['1-2%', ['2', '½'], 0.99, '1-2%'],
  ['81/2', ['', '½'], 0.99, '81/2'],
  // These are what they look like.
  ['(14', ['1', '¼'], 0.9, '(14'],
  ['2.', ['', '½'], 0.9, '2.'],
  ['9:41', ['', '½'], 0.9, '9:41'],
  ['1/2', ['', '½'], 0.99, '1/2'],
  ['3/4', ['', '¼'], 0.9, '3/4'],
  ['of', ['', '⅛'], 0.9, 'of'],
  ['2', ['', ''], 0.99, '2'],
])('"%s", which looks like %s to %d, is %s', (text, [count = '', fraction = ''], share, meant) => {
  const seen = {
    fraction: { name: fraction, share },
    count: { name: count, share: 0.99 },
    none: fraction ? 0.01 : share,
  };
  expect(amountIn({ text, confidence: 80 }, seen)).toBe(meant);
});

test.each([
  [13, '2'],
  [24, '%'],
])('a "2" that is %d wide and 20 high is "%s": it may be what is left of "12"', (x1, meant) => {
  const word = { text: '2', confidence: 90, bbox: { x0: 0, x1, y0: 0, y1: 20 } };
  const blank = { width: 40, shades: new Uint8Array(40 * 40).fill(255) };
  expect(withFractions([[word]], blank)[0]?.[0]?.text).toBe(meant);
});
