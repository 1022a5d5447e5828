import type { Word } from './stepWords';
import type { Meaning } from './timeWords';

type Kind = Meaning['kind'];
export const is = <K extends Kind>(
  word: Word | undefined,
  ...kinds: K[]
): word is Word & { kind: K } => kinds.some((kind) => kind === word?.kind);
export const skip = (words: Word[], at: number, ...kinds: Kind[]) =>
  is(words[at], ...kinds) ? at + 1 : at;

/** "one" or "eine", which may also be an article */
export const isOne = (word?: Word) => is(word, 'number') && word.value === 1 && !word.isFigure;
const isHalf = (word?: Word) => is(word, 'number') && word.value < 1;

/** What the words from a place on say, and which is the next behind them. */
export type Read = { value: number; next: number };

/** "10", "twenty-five", "eine halbe", "two and a half" */
function readNumber(words: Word[], at: number): Read | undefined {
  const first = words[at];
  if (!is(first, 'number', 'further')) return undefined;
  let { value } = first;
  let next = at + 1;
  if (!first.isFigure && value >= 10 && value < 100 && value % 10 === 0) {
    const place = skip(words, next, 'and', '-');
    const ones = words[place];
    if (is(ones, 'number') && !ones.isFigure && ones.value >= 1 && ones.value < 10) {
      value += ones.value;
      next = place + 1;
    }
  }
  const [behind, half] = words.slice(next, next + 2);
  if (is(behind, 'further')) return { value: value + behind.value, next: next + 1 };
  if (isOne(first) && behind && isHalf(behind)) return { value: behind.value, next: next + 1 };
  if (is(behind, 'and') && half && isHalf(half)) {
    return { value: value + half.value, next: next + 2 };
  }
  return { value, next };
}

/** "10 to 12", "between 5 and 10". The lower end counts: better to look too early than too late. */
export function readCount(words: Word[], at: number): Read | undefined {
  const isBetween = is(words[at], 'between');
  const first = readNumber(words, isBetween ? at + 1 : at);
  if (!first) return undefined;
  const joint = words[first.next];
  const second = readNumber(words, first.next + 1);
  const isRange =
    is(joint, 'to') ||
    (isBetween && is(joint, 'and')) ||
    (is(joint, '-', '、') && words[first.next - 1]?.isFigure && words[first.next + 1]?.isFigure);
  if (!isRange || !second) return isBetween ? undefined : first;
  // "Stufe 7-5 Minuten" is no range.
  return { value: first.value < second.value ? first.value : Number.NaN, next: second.next };
}
