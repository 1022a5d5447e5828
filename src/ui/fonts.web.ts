import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import arabic from '@fontsource-variable/noto-sans-arabic/files/noto-sans-arabic-arabic-wght-normal.woff2';
import devanagari from '@fontsource-variable/noto-sans-devanagari/files/noto-sans-devanagari-devanagari-wght-normal.woff2';
import hebrew from '@fontsource-variable/noto-sans-hebrew/files/noto-sans-hebrew-hebrew-wght-normal.woff2';
import { Asset } from 'expo-asset';

import { createLogger } from '#/platform/logger';

import blankCjk from './blankCjk.woff2';
import { fontFiles } from './fontFiles';

const logger = createLogger({ module: 'fonts' });

type Face = { family: string; file: number; weight: string; unicodeRange?: string };
type Letters = Pick<Face, 'file' | 'unicodeRange'>;
type Style = Pick<Face, 'family' | 'weight'>;

const faceOf = ({ family, file, ...descriptors }: Face) =>
  new FontFace(family, `url(${Asset.fromModule(file).uri})`, descriptors);

async function load(faces: Face[]) {
  try {
    await Promise.all(
      faces.map(faceOf).map(async (face) => {
        document.fonts.add(face);
        await face.load();
      }),
    );
  } catch (error) {
    logger.error('Fonts failed to load', { error });
  }
}

/**
 * Any weight asked of these families is the one that they have, never a thickened copy of it. Fonts
 * of other scripts hold all weights and show the lowest of the range.
 */
const weights = {
  'Satoshi-Bold': '700 900',
  'Satoshi-Medium': '500 900',
  'Satoshi-Regular': '400 900',
  'Satoshi-Light': '300 900',
  DMSerifDisplay: '400 900',
};

/** Numbers come after the first screen, so their larger files don't hold it up. */
const numbers = [
  { family: 'Inter', file: Inter_500Medium, weight: '500' },
  { family: 'Inter', file: Inter_600SemiBold, weight: '600' },
  { family: 'Inter', file: Inter_700Bold, weight: '700' },
];

/** Greek, Cyrillic and Vietnamese, for which a browser would fall back on a serif. */
const FURTHER_LETTERS = 'U+0370-052F, U+01A0-01B0, U+1EA0-1EF9';
const furtherLetters = {
  'Satoshi-Bold': Inter_700Bold,
  'Satoshi-Medium': Inter_500Medium,
  'Satoshi-Regular': Inter_400Regular,
  'Satoshi-Light': Inter_400Regular,
};

const scripts: Letters[] = [
  { file: arabic, unicodeRange: 'U+0600-06FF, U+0750-077F, U+200C-200E, U+FB50-FDFF, U+FE70-FEFC' },
  { file: hebrew, unicodeRange: 'U+0590-05FF, U+FB1D-FB4F' },
  { file: devanagari, unicodeRange: 'U+0900-097F, U+A8E0-A8FF' },
];

const textStyles: Style[] = [
  ...Object.entries(weights).map(([family, weight]) => ({ family, weight })),
  ...numbers.map(({ family, weight }) => ({ family, weight })),
];

/** A file is only fetched when one of its letters shows. */
function offer(letters: Letters[], style: Style) {
  for (const font of letters) document.fonts.add(faceOf({ ...style, ...font }));
}

/** Without a font for them, all letters are the same box. */
function canDraw(letters: string[]) {
  const context = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!context) return true;
  const { canvas } = context;
  const pictureOf = (letter: string) => {
    context.clearRect(0, 0, canvas.width, canvas.height);
    context.font = '32px sans-serif';
    context.fillText(letter, 8, 40);
    return canvas.toDataURL();
  };
  const box = pictureOf('\u{10FFFD}');
  return letters.every((letter) => pictureOf(letter) !== box);
}

const CJK =
  'U+2E80-A4CF, U+A960-A97F, U+AC00-D7FF, U+F900-FAFF, U+FE10-FE1F, U+FE30-FE4F, U+FF00-FFEF, U+20000-323AF';

/**
 * Whoever reads Chinese, Japanese or Korean has fonts for it; other devices may not. Hundreds of
 * files hold their letters, so a font of blanks stands in for them until it is asked for one.
 */
async function offerMissingCjk(style: Style) {
  const blank = faceOf({ ...style, file: blankCjk, unicodeRange: CJK });
  document.fonts.add(blank);
  await blank.loaded.catch(() => {});
  try {
    offer((await import('./cjkFonts')).cjkSlices, style);
  } catch (error) {
    logger.error('Fonts failed to load', { error });
  }
  document.fonts.delete(blank);
}

/** Resolves when text can be drawn without a later jump. */
export async function fontsReady(): Promise<void> {
  for (const [family, file] of Object.entries(furtherLetters)) {
    const weight = weights[family as keyof typeof weights];
    document.fonts.add(faceOf({ family, file, weight, unicodeRange: FURTHER_LETTERS }));
  }
  for (const style of textStyles) offer(scripts, style);
  const families = Object.entries(fontFiles) as [keyof typeof fontFiles, number][];
  await load(families.map(([family, file]) => ({ family, file, weight: weights[family] })));
  void load(numbers);
  if (!canDraw(['们', 'あ', '한'])) textStyles.forEach(offerMissingCjk);
}
