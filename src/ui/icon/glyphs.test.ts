import { glyphTint } from './GlyphDrawing';
import { glyphs } from './glyphs';

test('every glyph has a drawing', () => {
  const parts = Object.entries(glyphs).flatMap(([name, glyph]) =>
    glyph.parts.map(({ d }) => ({ name, d })),
  );
  expect(parts.filter(({ d }) => !/^M/i.test(d))).toEqual([]);
});

test.each([
  ['the usual dark', {}, undefined, '#222222'],
  ['its own colour', {}, '#FF5059', '#FF5059'],
  ['a fill', { fill: 'white' }, '#FF5059', 'white'],
  [
    'a colour when only the outline is asked for',
    { fill: 'transparent', color: 'red' },
    undefined,
    'red',
  ],
  [
    'something to see in any case',
    { fill: 'transparent', color: 'transparent' },
    undefined,
    '#222222',
  ],
])('a glyph is drawn in %s', (_, asked, own, expected) => {
  expect(glyphTint(asked, own)).toBe(expected);
});
