import { dirname, join } from 'node:path';
import { createWorker, PSM, type Worker } from 'tesseract.js';
import { pointsOf } from '../pictureSize';
import { createThreads, createWorkers, type Patience } from '../threads';
import { lacksCounts, withCounts } from './counts';
import { withFractions } from './fractions';
import { clearLettersIn, confidenceOf, isLong } from './scan';
import type { Scan } from './textOfPhotos';
import { hasTitle, withLightLines, withoutMuddle } from './title';

const DATA = '4.0.0_best_int';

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
      // On a page that lies half in the shade, dark is what is darker than all around it.
      thresholding_method: '2',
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
      const { seen, contrast } = await look(reader, made[side], mode);
      const told = withoutMuddle(seen);
      if (!isLegible(told)) continue;
      const found = lacksCounts(told)
        ? withCounts(told, await scan(reader, made[side], PSM.SINGLE_BLOCK, contrast))
        : told;
      const isWhole = found.length === seen.length && hasTitle(found);
      const shades = made[side].subarray(-made.width * made.height);
      const read = withFractions(found, { width: made.width, shades });
      if (side === 'upsideDown' || isWhole) return read;
      return withLightLines(read, await scan(reader, made.lightLetters, mode));
    }
    return [];
  }, patience);
}

/** How much darker than what is around them letters must be. Of blurred or grey ones, the first finds few. */
const [PLAIN, FAINT] = ['0.34', '0.15'];

async function look(reader: Worker, picture: Uint8Array, mode: PSM) {
  const plain = { seen: await scan(reader, picture, mode), contrast: PLAIN };
  const words = plain.seen.flat();
  const isCrisp = words.length > 50 && confidenceOf(words) > 92;
  if (isCrisp || isLong(plain.seen) || !isLegible(withoutMuddle(plain.seen))) return plain;
  const faint = { seen: await scan(reader, picture, mode, FAINT), contrast: FAINT };
  return clearLettersIn(faint.seen) > 1.1 * clearLettersIn(plain.seen) ? faint : plain;
}

const isLegible = (found: Scan) => confidenceOf(found.flat()) >= LEAST_CONFIDENCE;

async function scan(
  reader: Worker,
  picture: Uint8Array,
  mode: PSM,
  contrast = PLAIN,
): Promise<Scan> {
  await reader.setParameters({
    tessedit_pageseg_mode: mode,
    ['thresholding_kfactor' as string]: contrast,
  });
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

/** The picture as PNG. The reader also knows WebP, which the resizer doesn't. */
export async function toPng(picture: Uint8Array, patience: Patience): Promise<Buffer> {
  const output = { text: false, imageColor: true };
  const { data } = await readers.use(
    (reader) => reader.recognize(Buffer.from(picture), {}, output),
    patience,
  );
  return Buffer.from(data.imageColor?.split(',')[1] ?? '', 'base64');
}
