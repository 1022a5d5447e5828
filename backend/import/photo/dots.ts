import { heightOf, type Line, lineOf, medianOf, type Word, widthOf } from './scan';

/** The parts without a list's dots and boxes, and without what the reader saw in pictures. */
export function withoutDots(parts: Line[]): Line[] {
  const usual = medianOf(parts.map(heightOf));
  return parts.flatMap(({ words }) => {
    const isDot = (word: Word, i: number) => {
      const besides = words.slice(i + 1).map(heightOf);
      return isSign(word) || isStroke(word) || isUnlike(word, medianOf(besides) || usual);
    };
    const begin = words.findIndex((word, i) => !isDot(word, i));
    return begin < 0 ? [] : [lineOf(words.slice(begin))];
  });
}

/** "%" and "¥" may be a half. */
const isSign = ({ text }: Word) => /^[^\p{L}\p{N}%¥]+$/u.test(text);

/** The edge of a box may pass for "J" or "L_"; but "%" may be "2¾". */
const isStroke = (word: Word) =>
  widthOf(word) > 2 * word.text.replace(/^[%¥]/, '10½').length * heightOf(word);

/** A dot or a box may pass for letters, but is as wide as it is high, and smaller or larger than any. */
function isUnlike(word: Word, usual: number): boolean {
  const shape = widthOf(word) / heightOf(word);
  const size = heightOf(word) / usual;
  return (
    !/^[\p{N}%¥]/u.test(word.text) && shape > 0.85 && shape < 1.15 && (size < 0.6 || size > 1.25)
  );
}
