import { inferFileExtension } from './extensions';

const blob = (type: string, name?: string) =>
  Object.assign(new Blob([], { type }), name && { name });

test.each<[string, Parameters<typeof inferFileExtension>[0], string]>([
  ['an extension', { extension: '.JPEG', uri: 'file:///a.png' }, 'jpeg'],
  ['a file name in its place', { extension: 'IMG_1.2.HEIC' }, 'heic'],
  ['an address', { uri: 'file:///folder.d/IMG.HEIC' }, 'heic'],
  ['an address with a query', { uri: 'https://x.test/a.png?b=1', mimeType: 'image/webp' }, 'webp'],
  [
    "a browser's file",
    { uri: 'blob:http://x.test/a.png', blob: blob('image/png', 'a.gif') },
    'gif',
  ],
  [
    "a browser's contents",
    { uri: 'data:image/png;base64,AA', blob: blob(' Video/QuickTime ') },
    'mov',
  ],
  ['nothing', { uri: 'data:,' }, 'jpg'],
])('%s', (_, source, extension) => {
  expect(inferFileExtension(source)).toBe(extension);
});
