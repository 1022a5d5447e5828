import japanese from '@fontsource-variable/noto-sans-jp/unicode.json';
import korean from '@fontsource-variable/noto-sans-kr/unicode.json';
import chinese from '@fontsource-variable/noto-sans-sc/unicode.json';

type Ranges = Record<string, string>;
type Files = { keys: () => string[]; (path: string): unknown };

/** Latin letters and their punctuation stay with the app's own fonts. */
const FIRST_LETTER = 0x2e80;
const isCjk = (range: string) => Number.parseInt(range.replace('U+', ''), 16) >= FIRST_LETTER;

/** Each font comes in some hundred slices, of which a browser fetches those whose letters show. */
function slicesOf(files: Files, ranges: Ranges) {
  return files.keys().flatMap((path) => {
    const slice = /-(\d+)-wght/.exec(path)?.[1];
    const unicodeRange = ranges[`[${slice}]`]?.split(',').filter(isCjk).join(',');
    return unicodeRange ? [{ file: files(path) as number, unicodeRange }] : [];
  });
}

/** Of letters that several have, the last one's show. */
export const cjkSlices = [
  ...slicesOf(
    require.context(
      '../../node_modules/@fontsource-variable/noto-sans-kr/files',
      false,
      /-\d+-wght-normal\.woff2$/,
    ),
    korean,
  ),
  ...slicesOf(
    require.context(
      '../../node_modules/@fontsource-variable/noto-sans-sc/files',
      false,
      /-\d+-wght-normal\.woff2$/,
    ),
    chinese,
  ),
  ...slicesOf(
    require.context(
      '../../node_modules/@fontsource-variable/noto-sans-jp/files',
      false,
      /-\d+-wght-normal\.woff2$/,
    ),
    japanese,
  ),
];
