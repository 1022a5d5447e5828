import { dirname, join } from 'node:path';
import { createWorker, PSM } from 'tesseract.js';
import {
  clarityOf,
  isLegible,
  photoText,
  type ScannedLine,
  topToReadAgain,
  withTitle,
} from './photoLines';
import { pointsOf } from './pictureSize';
import { createThreads, createWorkers, type Patience } from './threads';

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
    // By itself it takes a page for one column, and reads across all that stand on it.
    await reader.setParameters({
      tessedit_pageseg_mode: PSM.AUTO,
      // Its remarks about each photo
      ['debug_file' as string]: '/dev/null',
    });
    return reader;
  },
  (reader) => reader.terminate(),
);
type Preparation = { turn?: 90 | 270; top?: number };
const preparers = createWorkers<Preparation & { bytes: Buffer }, Uint8Array | undefined>(
  join(__dirname, 'scanPreparer.cjs'),
);
export const closeReaders = () => Promise.all([readers.close(), preparers.close()]);

/** What the preparer would need gigabytes for; the letters are high enough there. */
const MANY_POINTS = 12_000_000;

/** The text of a photo, line by line; empty where the reader has only guessed. */
export async function readPhoto(photo: Uint8Array, patience: Patience): Promise<string> {
  const bytes = Buffer.from(photo);
  const canPrepare = pointsOf(bytes) < MANY_POINTS;
  const read = async (how: Preparation): Promise<ScannedLine[]> => {
    const made = canPrepare ? await preparers.ask({ bytes, ...how }, patience) : undefined;
    if (!made && (how.turn || how.top)) return [];
    const picture = made ? Buffer.from(made) : bytes;
    const output = { text: false, blocks: true };
    const { data } = await readers.use((reader) => reader.recognize(picture, {}, output), patience);
    return (data.blocks ?? []).flatMap(({ paragraphs }) =>
      paragraphs.flatMap(({ lines }) => lines),
    );
  };
  const readings = [{ turn: undefined as 90 | 270 | undefined, lines: await read({}) }];
  if (canPrepare && !isLegible(readings[0]?.lines ?? [])) {
    // Held over a table, a phone often doesn't know which side is up.
    for (const turn of [90, 270] as const) readings.push({ turn, lines: await read({ turn }) });
  }
  const [best] = readings.sort((a, b) => clarityOf(b.lines) - clarityOf(a.lines));
  if (!best || !isLegible(best.lines)) return '';
  const top = canPrepare && topToReadAgain(best.lines);
  const title = top ? await read({ turn: best.turn, top }) : [];
  return mendScan(photoText(withTitle(best.lines, title)));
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

const COUNTED = /^\d{1,2} (?=\p{Lu}\p{Ll}+(?: \S+){4})/gmu;

/** "1 Mix …", "2 Bake …": numbers that stand apart from their steps have no full stop. */
function withStops(text: string): string {
  const numbers = text.match(COUNTED) ?? [];
  const counts = numbers.length > 2 && numbers.every((number, i) => Number(number) === i + 1);
  return counts ? text.replace(COUNTED, (number) => `${number.trim()}. `) : text;
}

/** What the reader regularly takes for something else. */
export function mendScan(text: string): string {
  return (
    withStops(text)
      // "11/2 cups" was "1 1/2 cups": nobody measures eleven halves.
      .replace(
        /(?<![\d./])(\d{1,2})([1-7]\/[2-8])(?![\d/])/g,
        (whole, count: string, part: string) => {
          const [top = 0, bottom = 1] = part.split('/').map(Number);
          return top < bottom ? `${count} ${part}` : whole;
        },
      )
      .replace(/^[ \t]*[©®¢°«»*+•·○o-][ \t]+(?=\S)/gm, '')
      // A list's round dots, as one letter in front of many lines
      .replace(/^e (?=\S)/gm, (dot, _at: number, whole: string) =>
        (whole.match(/^e \d/gm) ?? []).length > 2 ? '' : dot,
      )
      .replace(/^\. (?=\p{Lu})/gmu, '')
      .replace(/^(\d{1,2}), ?(?=\p{Lu}\p{Ll})/gmu, '$1. ')
      .replace(/^(\d{1,2}?(?: ?\d\/\d)?) ?[1Il|]?b(?= \p{Ll})/gmu, '$1 lb')
      .replace(/(?<=\d ?)thsp\b/g, 'tbsp')
      .replace(/^[%¥Y]{1,2}2(?= )/gm, '½')
      // It knows no "ó" and "ł": without these headings a list has no end.
      .replace(/(?<=[ai]|[Cc]oc)cién\b/g, 'ción')
      .replace(/^Sktadniki\b/gm, 'Składniki')
      .replace(/^Sposéb\b/gm, 'Sposób')
      .replace(
        /\b[lI|](?=\s(?:cups?|tbsp|tsp|tablespoons?|teaspoons?|lb|oz|large|small|medium)\b)/g,
        '1',
      )
      .replace(/(\d)\s?[°º]\s?([CF])\b/g, '$1°$2')
      .replace(/[|]/g, '')
  );
}
