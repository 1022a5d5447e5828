import { dirname, join } from 'node:path';
import { createWorker } from 'tesseract.js';
import { createThreads, type Patience } from './threads';

const DATA = '4.0.0_best_int';

const readers = createThreads(
  () =>
    createWorker('eng', 1, {
      langPath: join(dirname(require.resolve('@tesseract.js-data/eng/package.json')), DATA),
      cacheMethod: 'none',
      gzip: true,
      // The call that failed is told as well. Without a handler, a broken file ends the process.
      errorHandler: () => {},
    }),
  (reader) => reader.terminate(),
);
export const closeReaders = readers.close;

/** The text of a photo, line by line. */
export async function readPhoto(photo: Uint8Array, patience: Patience): Promise<string> {
  const { data } = await readers.use((reader) => reader.recognize(Buffer.from(photo)), patience);
  return mendScan(data.text);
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

/** What the reader regularly takes for something else. */
export function mendScan(text: string): string {
  return (
    text
      // "11/2 cups" was "1 1/2 cups": nobody measures eleven halves.
      .replace(
        /(?<![\d./])(\d{1,2})([1-7]\/[2-8])(?![\d/])/g,
        (whole, count: string, part: string) => {
          const [top = 0, bottom = 1] = part.split('/').map(Number);
          return top < bottom ? `${count} ${part}` : whole;
        },
      )
      .replace(/^[ \t]*[©®¢°«»*+•·○o-][ \t]+(?=\S)/gm, '')
      .replace(
        /\b[lI|](?=\s(?:cups?|tbsp|tsp|tablespoons?|teaspoons?|lb|oz|large|small|medium)\b)/g,
        '1',
      )
      .replace(/(\d)\s?[°º]\s?([CF])\b/g, '$1°$2')
      .replace(/[|]/g, '')
  );
}
