import { readSharedContent } from './sharedContent';

const recipe = 'Two eggs, one cup of flour';

test.each([
  ['photos', { type: 'media', files: [{ path: '/a.jpg' }, { path: '/b.jpg' }] }, '/a.jpg'],
  [
    'a text with a link',
    { type: 'text', text: `${recipe}: https://a.example/soup` },
    'https://a.example/soup',
  ],
  ['a text', { type: 'text', text: recipe }, recipe],
  ['20 letters', { type: 'text', text: 'x'.repeat(20) }, 'x'.repeat(20)],
  ['19 letters', { type: 'text', text: 'x'.repeat(19) }, undefined],
  ['nothing', { type: 'media', files: [] }, undefined],
] as const)('%s', (_, share, expected) => {
  expect(
    readSharedContent({ ...share, files: 'files' in share ? [...share.files] : null })?.key,
  ).toBe(expected);
});
