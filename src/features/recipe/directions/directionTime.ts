import {
  AND_A_PART,
  AND_A_PART_ELSEWHERE,
  QUANTITY,
  QUANTITY_ELSEWHERE,
  readQuantity,
  readQuantityElsewhere,
} from './directionQuantity';
import { ANY_UNIT, TIME_WORDS, type TimeUnit, timeUnit } from './timeWords';

const DIRECTION_FUZZY_QUANTITY_PATTERN = String.raw`few|several|a\s+couple(?:\s+of)?`;
const DIRECTION_TIME_RANGE_SEPARATOR = 'to|or|bis|oder|à|a|ou|o|tot|till|til|do|до|-|~|〜';
const DIRECTION_TIMER_MIN_SECONDS = 60;

const UNIT = `(${ANY_UNIT})`;
// Without "second", which after an article counts leeks and eggs.
const ONE_UNIT = '(minute|hour)';
const MORE = String.raw`(?:(?:more|additional|extra|further|full)\s+)?`;
const PART_MORE = `(${AND_A_PART}|${AND_A_PART_ELSEWHERE})?`;

const SECONDS = { s: 1, m: 60, h: 3600 };
/** Seconds that a few of a unit stand for. */
const FUZZY_SECONDS = {
  couple: { s: 2, m: 120, h: 7200 },
  several: { s: 45, m: 300, h: 10_800 },
  few: { s: 30, m: 180, h: 7200 },
};

// After "2 hours, 10 minutes before serving" the minutes are a time of their own.
const JOINT = String.raw`(?:(?<=std|hrs?|min|ч)\.)?(?:\s*,(?!\s*\d+\s*\S+\s+(?:before|after|later|into|vor)))?\s*(?:(?:and|&|und|et|y|e|en|och|og|i|и|ve)\s+)?`;

/** "1 hour 30 minutes", "1hr 20mins", "1 Std. 15 Min.", "1h30", "1h 5m" and "1:30 hours" are each one time. */
const JOINED: [pattern: string, larger: TimeUnit, smaller: TimeUnit][] = [
  [
    String.raw`(${QUANTITY}|an?|${QUANTITY_ELSEWHERE})\s*(?:${TIME_WORDS.h})${JOINT}(${QUANTITY})\s*(?:${TIME_WORDS.m})`,
    'h',
    'm',
  ],
  [
    String.raw`(${QUANTITY}|an?)\s*(?:${TIME_WORDS.m})${JOINT}(${QUANTITY})\s*(?:${TIME_WORDS.s})`,
    'm',
    's',
  ],
  [String.raw`(\d+)\s*h\s*(\d\d|\d(?=\s*m))(?:\s*m)?`, 'h', 'm'],
  [String.raw`(\d+):(\d\d)\s*(?:${TIME_WORDS.h})`, 'h', 'm'],
];

/** A pattern catches the quantity, the unit and perhaps an "and a half" behind it. */
const FORMS: [pattern: string, seconds: (quantity: string, unit: TimeUnit) => number][] = [
  // "10 to 12 min", "8 more minutes", "1/2 an hour", "a 10-minute rest"
  [
    String.raw`(${QUANTITY})\s*(?:(?:${DIRECTION_TIME_RANGE_SEPARATOR})\s*(?:${QUANTITY})\s*)?(?:-|(?:of\s+)?an\s+(?=hour))?${MORE}${UNIT}${PART_MORE}`,
    (quantity, unit) => readQuantity(quantity) * SECONDS[unit],
  ],
  // "eine halbe Stunde", "une heure et demie", "mezz'ora"
  [
    String.raw`(${QUANTITY_ELSEWHERE})\s*(${TIME_WORDS.m}|${TIME_WORDS.h})${PART_MORE}`,
    (quantity, unit) => readQuantityElsewhere(quantity) * SECONDS[unit],
  ],
  [
    String.raw`between\s+(${QUANTITY})\s+and\s+(?:${QUANTITY})\s*${UNIT}`,
    (quantity, unit) => readQuantity(quantity) * SECONDS[unit],
  ],
  [
    String.raw`(${DIRECTION_FUZZY_QUANTITY_PATTERN})\s+${MORE}${UNIT}`,
    (quantity, unit) => FUZZY_SECONDS[fuzzyKind(quantity)][unit],
  ],
  // "half an hour", "a half-hour", "three quarters of an hour"
  [
    String.raw`(half|third|quarter|two[\s-]thirds?|three[\s-]quarters?)[\s-](?:(?:of\s+)?an?\s+)?${ONE_UNIT}`,
    (part, unit) => shareOf(part) * SECONDS[unit],
  ],
  // "a minute", "another hour", "an hour and a half"
  [String.raw`(an?|another)\s+${MORE}${ONE_UNIT}${PART_MORE}`, (_, unit) => SECONDS[unit]],
];

/** Every way in which recipes write a time. A time word without a number says no length. */
export const DIRECTION_TIME_PATTERN = [
  ...JOINED.map(([pattern]) => pattern),
  ...FORMS.map(([pattern]) => pattern),
].join('|');

/** Every dash becomes a hyphen. */
export const normalizeDirectionTimeText = (text: string) => text.replace(/[–—−-]+/g, '-');

/** Of a range, the lower end: better to look too early than too late. */
export function parseDirectionTimeToSeconds(text: string): number | undefined {
  const time = normalizeDirectionTimeText(text.trim()).toLowerCase();
  for (const [pattern, larger, smaller] of JOINED) {
    const [, first, second] = new RegExp(`^(?:${pattern})$`).exec(time) ?? [];
    if (!first) continue;
    const count = /^an?$/.test(first) ? 1 : readQuantity(first) || readQuantityElsewhere(first);
    return Math.round(count * SECONDS[larger] + readQuantity(second ?? '') * SECONDS[smaller]);
  }
  for (const [pattern, secondsOf] of FORMS) {
    const [, quantity, word, part = ''] = new RegExp(`^${pattern}$`).exec(time) ?? [];
    const unit = word && timeUnit(word);
    if (!quantity || !unit) continue;
    const seconds = Math.round(secondsOf(quantity, unit) + readQuantity(part) * SECONDS[unit]);
    return Number.isFinite(seconds) ? seconds : undefined;
  }
  return undefined;
}

/** How long to set the timer when this time is tapped; nothing where it says no length. */
export function resolveDirectionTimerSeconds(text: string): number | undefined {
  const seconds = parseDirectionTimeToSeconds(text);
  return seconds === 0 ? DIRECTION_TIMER_MIN_SECONDS : seconds;
}

function fuzzyKind(quantity: string): keyof typeof FUZZY_SECONDS {
  if (quantity.includes('couple')) return 'couple';
  return quantity === 'several' ? 'several' : 'few';
}

function shareOf(part: string): number {
  if (part === 'half') return 1 / 2;
  if (part.includes('third')) return part === 'third' ? 1 / 3 : 2 / 3;
  return part === 'quarter' ? 1 / 4 : 3 / 4;
}
