import { dirname, join } from 'node:path';
import { createWorker, PSM, type Worker } from 'tesseract.js';
import {
  digitsApart,
  FRACTION_DIGITS,
  likelyFractions,
  type Picture,
  withFraction,
} from './photo/fractions';
import { confidenceOf } from './photo/scan';
import { isOnItsSide } from './photo/straight';
import type { Scan } from './photo/textOfPhotos';
import { hasTitle, withLightLines, withoutMuddle } from './photo/title';
import { pointsOf } from './pictureSize';
import { createThreads, createWorkers, type Patience } from './threads';

const DATA = '4.0.0_best_int';

/** What counts as dark: on a page, what is darker than all around it */
const HALF_IN_THE_SHADE = { thresholding_method: '2' };
const EVENLY_LIT = { thresholding_method: '0' };

const readers = createThreads(
  async () => {
    const reader = await createWorker('eng', 1, {
      langPath: join(dirname(require.resolve('@tesseract.js-data/eng/package.json')), DATA),
      cacheMethod: 'none',
      gzip: true,
      // The call that failed is told as well. Without a handler, a broken file ends the process.
      errorHandler: () => {},
    });
    await reader.setParameters({
      ...HALF_IN_THE_SHADE,
      // Its remarks about each photo
      ['debug_file' as string]: '/dev/null',
    });
    return reader;
  },
  (reader) => reader.terminate(),
);

type Prepared = Record<'upright' | 'upsideDown' | 'lightLetters', Uint8Array> & {
  width: number;
  height: number;
};
const preparers = createWorkers<Buffer, Prepared | undefined>(join(__dirname, 'scanPreparer.cjs'));

export const closeReaders = () => Promise.all([readers.close(), preparers.close()]);

/** The app sends them 600 wide. Larger ones take gigabytes, and some files only claim to be one. */
const MOST_POINTS = 16_000_000;
/** Below it the reader has guessed: another script than it knows, or a page that isn't upright. */
const LEAST_CONFIDENCE = 50;
/** It is never sure of two digits alone; but where it errs, it isn't sure at all. */
const LEAST_FOR_DIGITS = 10;

/** The first way finds most, the second also reads what lies on one side. */
const WAYS = [
  [PSM.SPARSE_TEXT, 'upright'],
  [PSM.AUTO, 'upright'],
  [PSM.AUTO, 'upsideDown'],
] as const;

/** The words of a photo; none where the reader can only guess. */
export async function scanPhoto(photo: Uint8Array, patience: Patience): Promise<Scan> {
  const bytes = Buffer.from(photo);
  const points = pointsOf(bytes);
  if (points === 0 || points > MOST_POINTS) return [];
  return readers.use(async (reader) => {
    const made = await preparers.ask(bytes, patience);
    // The reader knows WebP by itself.
    if (!made) {
      const found = await scan(reader, bytes, PSM.SPARSE_TEXT);
      return isLegible(found) ? found : [];
    }
    for (const [mode, side] of WAYS) {
      const seen = await scan(reader, made[side], mode);
      const found = withoutMuddle(seen);
      if (!isLegible(found)) continue;
      await readFractions(reader, found, {
        width: made.width,
        shades: made[side].subarray(-made.width * made.height),
      });
      const isWhole = found.length === seen.length && hasTitle(found);
      if (side === 'upsideDown' || isWhole) return found;
      return withLightLines(found, await scan(reader, made.lightLetters, mode));
    }
    return [];
  }, patience);
}

const isLegible = (found: Scan) => confidenceOf(found.flat()) >= LEAST_CONFIDENCE;

async function scan(reader: Worker, picture: Uint8Array, mode: PSM): Promise<Scan> {
  await reader.setParameters({ tessedit_pageseg_mode: mode });
  const output = { text: false, blocks: true };
  const { data } = await reader.recognize(Buffer.from(picture), {}, output);
  return (data.blocks ?? []).flatMap(({ paragraphs }) =>
    paragraphs.flatMap(({ lines }) =>
      lines.map(({ words }) =>
        words.map(({ text, confidence, bbox }) => ({ text, confidence, bbox })),
      ),
    ),
  );
}

async function readFractions(reader: Worker, found: Scan, picture: Picture): Promise<void> {
  if (isOnItsSide(found)) return;
  await reader.setParameters({
    tessedit_pageseg_mode: PSM.SINGLE_LINE,
    tessedit_char_whitelist: FRACTION_DIGITS,
    ...EVENLY_LIT,
  });
  for (const word of likelyFractions(found.flat())) {
    const { data } = await reader.recognize(digitsApart(picture, word));
    word.text = withFraction(word, data.confidence < LEAST_FOR_DIGITS ? '' : data.text);
  }
  await reader.setParameters({ tessedit_char_whitelist: '', ...HALF_IN_THE_SHADE });
  // "3/4", too: better a strange sign than a wrong amount.
  for (const word of found.flat()) {
    if (/^\d\/\d$/.test(word.text) && word.confidence < LEAST_CONFIDENCE) word.text = '%';
  }
}

/** The picture as PNG. The reader also knows WebP, which the resizer doesn't. */
export async function toPng(picture: Uint8Array, patience: Patience): Promise<Buffer> {
  const output = { text: false, imageColor: true };
  const { data } = await readers.use(
    (reader) => reader.recognize(Buffer.from(picture), {}, output),
    patience,
  );
  return Buffer.from(data.imageColor?.split(',')[1] ?? '', 'base64');
}
