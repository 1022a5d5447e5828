import { type Word, wordsOf } from './stepWords';
import { is, isOne, type Read, readCount, skip } from './timeNumbers';

type Time = {
  /** Where it stands in the text. */
  start: number;
  end: number;
  seconds: number;
};

/** Seconds that a few of a unit stand for. */
const FUZZY_SECONDS: Record<number, Record<number, number>> = {
  2: { 1: 2, 60: 120, 3600: 7200 },
  3: { 1: 30, 60: 180, 3600: 7200 },
  5: { 1: 45, 60: 300, 3600: 10_800 },
};

/** "10 minutes", "8 to 10 more minutes", "an hour", "three quarters of an hour", "a few seconds" */
function readPart(words: Word[], at: number): Read | undefined {
  const first = words[at];
  const isFew = is(first, 'few');
  const count = isFew ? { value: first.value, next: at + 1 } : readCount(words, at);
  const place = count ? skip(words, skip(words, count.next, '-'), 'filler') : at;
  const unit = words[place];
  if (!is(unit, 'time') && !(count && is(unit, 'unit', 'hour'))) return undefined;
  // "A second egg"
  if (unit.value === 1 && isOne(first)) return undefined;
  const seconds = isFew
    ? (FUZZY_SECONDS[first.value]?.[unit.value] ?? Number.NaN)
    : (count?.value ?? 1) * unit.value;
  return { value: seconds, next: place + 1 };
}

const lengthOf = (word?: Word) => (word ? word.end - word.start : 0);

/** Whether nothing follows that a number before it might count, as in "after 1 hour 20 rolls". */
const isClosed = (words: Word[], next: number) =>
  words[next]?.start === words[next - 1]?.end ||
  words[next] === undefined ||
  is(words[next], 'and', 'to', 'break');

/** "1 hour 30 minutes", "1h30", "an hour and a half". Not a number where that isn't sure. */
function readTime(words: Word[], at: number): Read | undefined {
  const isLoneHour = is(words[at], 'hour');
  const first = isLoneHour ? { value: 3600, next: at + 1 } : readPart(words, at);
  if (!first) return undefined;
  const { next } = first;
  const unit = words[next - 1];
  const size = [3600, 60].find((seconds) => seconds <= (unit?.value ?? 0)) ?? 1;
  const plus = (seconds: number, end: number, isSure: boolean) => ({
    value: isSure ? first.value + seconds : Number.NaN,
    next: end,
  });

  const joint = words[next];
  if (is(joint, 'less')) return plus(0, readPart(words, next + 1)?.next ?? next + 1, false);
  // "5 minuti e mezza cipolla" has half an onion.
  if (is(joint, 'further')) {
    return plus(joint.value * size, next + 1, size === 3600 || isClosed(words, next + 1));
  }
  const isJoined = is(joint, ',') || (is(joint, '.') && unit?.isShort);
  const place = skip(words, isJoined ? next + 1 : next, 'and');
  const rest = readPart(words, place);
  if (rest && (words[rest.next - 1]?.value ?? size) < size) {
    // "Stew 2 hours, 10 minutes before the end stir" has two times.
    return plus(rest.value, rest.next, !is(joint, ',') || isClosed(words, rest.next));
  }
  const minutes = words[place];
  if (size === 3600 && is(minutes, 'number') && minutes.isFigure && minutes.value < 60) {
    if (is(words[place + 1], 'm')) return plus(minutes.value * 60, place + 2, true);
    if (lengthOf(minutes) === 2 && minutes.value % 1 === 0 && !is(joint, ',')) {
      const isSure = (lengthOf(unit) === 1 && joint === minutes) || isClosed(words, place + 1);
      return plus(minutes.value * 60, place + 1, isSure);
    }
  }
  return isLoneHour ? undefined : first;
}

/** Whether this number may count something: "at 350 30 minutes" has a heat, and "a" is an article. */
const isCount = (word?: Word) =>
  is(word, 'number') && !isOne(word) && !(word.isFigure && word.value >= 100);

/** Whether the time may have begun before: "5 10 minutes", "2 days and 3 hours", "1 tima 15 min". */
function hasMoreInFront(words: Word[], at: number, lastEnd: number): boolean {
  const isJoined = is(words[at - 1], 'and', 'to', '-');
  const place = isJoined ? at - 2 : at - 1;
  if (place < lastEnd) return false;
  const [before, front] = [words[place - 1], words[place]];
  if (!is(front, 'other')) return isCount(front) || is(front, 'unit', 'hour', 'time', 'few');
  return is(before, 'number') && !(before.value > 24) && (isJoined || !isOne(before));
}

/** Whether the time may go on: "1 hour 12", "1 ora e venticinque minuti". */
function hasMoreBehind(words: Word[], next: number): boolean {
  const place = skip(words, next, 'and', '-');
  const [word, behind] = [words[place], words[place + 1]];
  if (readPart(words, place)) return false;
  return (
    isCount(word) ||
    is(word, 'unit', 'hour', 'further', 'few') ||
    (is(word, 'other') && is(behind, 'unit', 'hour'))
  );
}

/**
 * The times in a text. One that may be longer than what was understood is left out.
 * Some words for hours say something else in other languages: the step that the text is from decides.
 */
export function findTimes(text: string, step?: string): Time[] {
  const words = wordsOf(text, step);
  const times: Time[] = [];
  let lastEnd = 0;
  for (let at = 0; at < words.length; at++) {
    const time = readTime(words, at);
    const [first, last] = [words[at], words[(time?.next ?? 0) - 1]];
    if (!time || !first || !last) continue;
    const isWhole = !hasMoreInFront(words, at, lastEnd) && !hasMoreBehind(words, time.next);
    if (isWhole && !Number.isNaN(time.value)) {
      times.push({ start: first.start, end: last.end, seconds: time.value });
    }
    lastEnd = time.next;
    at = lastEnd - 1;
  }
  return times;
}
