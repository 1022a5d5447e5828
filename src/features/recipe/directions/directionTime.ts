import { plain, rowsOf, type Token } from './timeRows';
import { timeWord } from './timeWords';

type Time = {
  /** Where it stands in the text. */
  start: number;
  end: number;
  seconds: number;
};

const DIRECTION_TIMER_MIN_SECONDS = 60;

/** Every dash becomes a hyphen. */
export const normalizeDirectionTimeText = (text: string) => text.replace(/[–—−-]+/g, '-');

// The patterns look over a row of words, with the letter of each: see TimeWord.

/** "10", "twenty-five", "eine halbe", "two and a half" */
const COUNT = '(?:(?:n&d|o-?d|t[-&]?[vo]|[nNvtdo])p?|p)';
/** "10 to 12", "between 5 and 10", "8 more" */
const COUNTS = `(?:(?:b${COUNT}[-&>]${COUNT}|${COUNT}(?:(?:(?<=[nNd])-(?=[nNd])|>)${COUNT})?)-?e?)`;
/** "an hour and a half", "1 heure 30", "1h 5m", "2 hours, 10 minutes" */
const BEHIND_HOURS = `p|[.,]?&?${COUNTS}[ml]|&?ni|&?n(?!(?:[->]n)?-?e?[ms])`;
const TIME = new RegExp(
  `(?:${COUNTS}[hg]|${COUNTS}?l|d?u|g(?=[&p]))(?:${BEHIND_HOURS})?|${COUNTS}m(?:p|[.,]?&?${COUNTS}s)?|(?!os)${COUNTS}s|fe?[hms]`,
  'g',
);

/** Seconds that a few of a unit stand for. */
const FUZZY_SECONDS: Record<number, Record<number, number>> = {
  2: { 1: 2, 60: 120, 3600: 7200 },
  3: { 1: 30, 60: 180, 3600: 7200 },
  5: { 1: 45, 60: 300, 3600: 10_800 },
};

/** Of a range, the lower end: better to look too early than too late. */
function secondsIn(tokens: Token[]): number {
  const [first] = tokens;
  if (first?.kind === 'f') return FUZZY_SECONDS[first.value]?.[tokens.at(-1)?.value ?? 0] ?? 0;
  let [seconds, size, count, least] = [0, 0, 0, 0];
  tokens.forEach(({ kind, value }, place) => {
    const before = tokens[place - 1]?.kind;
    const isTo =
      kind === '>' || (kind === '-' && before !== 't') || (kind === '&' && first?.kind === 'b');
    if (/[hglumsi]/.test(kind)) {
      // "Stufe 7-5 Minuten" is no range.
      seconds += least > count && count > 0 ? Number.NaN : (least || count || 1) * value;
      [size, count, least] = [value, 0, 0];
    } else if (isTo && count > 0) [least, count] = [count, 0];
    else if (kind === 'p' && size > 0 && count === 0) seconds += value * size;
    else if (kind === 'd' && before === 'o') count = value;
    else if (/[nNvtdop]/.test(kind)) count += value;
  });
  return seconds + count * 60;
}

/** Whether a number without a unit is minutes: "1 heure 30", but not "after 1 hour 12 rolls". */
function areMinutes(number: Token, before: Token | undefined, text: string): boolean {
  const behind = text.slice(number.end, number.end + 5);
  if (!/(?:[^\d\s][0-5]\d|\s[0-5][05])$/.test(text.slice(0, number.end).slice(-3))) return false;
  if (before?.kind === '&') return /^\s*(?:$|[.,;:)])/.test(behind);
  return !/^\s?(?:[°º℃%×/]|(?:k?g|[mcd]?l|[cm]m)(?!\p{L}))/u.test(behind);
}

/** What may stand beside a time in its row and is no part of it; with the time's own nearest word. */
const APART_IN_FRONT = /^(?:.*[N,.][-&>]*|[-&>ebms]*|.*[vtdo](?=n)).$/;
const APART_BEHIND = /^.(?:[-&>oeb.,]*|[->,].*|&?N.*|(?<=[ms])(?:\.|[vtd]).*)$/;

/** What joins a time to a number that has nothing to do with it: "gas mark 4 for 20 minutes". */
const FOR =
  /^(?:x|for|then|about|für|etwa|noch|in|ca|circa|cirka|pendant|environ|durante|por|unos|per|voor|ongeveer|przez|na|ok|około|timp|pentru|на|около|için|selama|sekitar|ng|nang|तक|لمدة|مدت|במשך|למשך)$/;

/** Whether a unit stands before the row that nobody here knows: "1 tima 15 min". */
function isBehindUnread(start: number, text: string): boolean {
  const front = text.slice(Math.max(0, start - 30), start);
  const [, number, word = ''] =
    /(?<!\d)(\d\d?)\s?([a-zß-\u06ff\u0900-\u097f]+)(?:(?<=\s\S{1,3})\.)?\s*$/.exec(front) ?? [];
  const [behind = ''] = /\d+/.exec(text.slice(start, start + 30)) ?? [];
  return (
    !FOR.test(word) && !timeWord(word) && (Number(number) <= 24 || Number(number) < Number(behind))
  );
}

/** The times of a row, if all of it is understood. */
function timesIn(row: Token[], text: string): Time[] {
  const kinds = row.map(({ kind }) => kind).join('');
  const found = [...kinds.matchAll(TIME)].map(({ 0: { length }, index }) => [
    index,
    index + length,
  ]);
  const isUnderstood = found.every(([from = 0, to = 0], place) => {
    const [, lastTo = 0] = found[place - 1] ?? [];
    const [next = kinds.length] = found[place + 1] ?? [];
    return (
      APART_IN_FRONT.test(kinds.slice(lastTo, from + 1)) &&
      APART_BEHIND.test(kinds.slice(to - 1, next))
    );
  });
  const [first] = row;
  if (!first || found.length === 0 || !isUnderstood || isBehindUnread(first.start, text)) return [];
  return found.flatMap(([from, to]) => {
    const tokens = row.slice(from, to);
    const [{ start } = first] = tokens;
    const last = tokens.at(-1) ?? first;
    const isSure = last.kind !== 'n' || areMinutes(last, tokens.at(-2), text);
    const seconds = isSure ? secondsIn(tokens) : Number.NaN;
    return Number.isNaN(seconds) ? [] : { start, end: last.end, seconds };
  });
}

const readTimes = (written: string, step?: string) => {
  const text = plain(written);
  return rowsOf(text, step).flatMap((row) => timesIn(row, text));
};

/** The times in a step. One that may be longer than what was understood is left out. */
export const findTimes = (step: string) => readTimes(step, step);

/** How long to set the timer when this time is tapped. */
export function resolveDirectionTimerSeconds(text: string): number | undefined {
  const [time] = readTimes(normalizeDirectionTimeText(text));
  return time && (Math.round(time.seconds) || DIRECTION_TIMER_MIN_SECONDS);
}
