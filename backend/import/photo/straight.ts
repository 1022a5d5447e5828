import { type Box, heightOf, lineOf, medianOf, middleOf, type Word, widthOf } from './scan';

/** The words as if the page had been held straight; `lines` as the reader found them. */
export function straightened(lines: Word[][]): Word[] {
  const upright = isOnItsSide(lines)
    ? // The reader turns its head to one side only: there the lines run downwards.
      lines.map((words) =>
        moved(words, ({ x0, y0, x1, y1 }) => ({ x0: y0, x1: y1, y0: -x1, y1: -x0 })),
      )
    : lines;
  const slope = slopeOf(upright);
  return moved(upright.flat(), ({ x0, y0, x1, y1 }) => ({
    x0: x0 + slope * y0,
    x1: x1 + slope * y0,
    y0: y0 - slope * x0,
    y1: y1 - slope * x0,
  }));
}

const moved = (words: Word[], move: (box: Box) => Box) =>
  words.map((word) => ({ ...word, bbox: move(word.bbox) }));

export function isOnItsSide(lines: Word[][]): boolean {
  const long = lines.filter((words) => words.length > 1).map(lineOf);
  return long.filter((line) => heightOf(line) > widthOf(line)).length > long.length / 2;
}

function slopeOf(lines: Word[][]): number {
  const long = lines.filter((words) => {
    const line = lineOf(words);
    return words.length > 2 && widthOf(line) > 8 * heightOf(line);
  });
  return medianOf(
    long.map((words) => {
      const [first, last] = [words[0] as Word, words.at(-1) as Word];
      return (middleOf(last) - middleOf(first)) / (last.bbox.x0 - first.bbox.x0);
    }),
  );
}
