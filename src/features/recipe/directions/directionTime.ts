const FRACTION_VALUES: Record<string, number> = {
  '½': 1 / 2,
  '⅓': 1 / 3,
  '⅔': 2 / 3,
  '¼': 1 / 4,
  '¾': 3 / 4,
};
const FRACTION = `[${Object.keys(FRACTION_VALUES).join('')}]`;
/** Between the whole number and the fraction: "1 1/2", "1 and 1/2", "1-1/2". */
const JOINT = String.raw`(?:\s+(?:and\s+)?|-)`;
const QUANTITY = [
  String.raw`(?:\d+${JOINT})?\d+\/\d+`,
  `(?:\\d+${JOINT}?)?${FRACTION}`,
  String.raw`\d+(?:\.\d+)?`,
].join('|');

const DIRECTION_TIME_UNIT_PATTERN = 'seconds?|sec|minutes?|min|hours?|hrs|hr|hs|h';
const DIRECTION_FUZZY_QUANTITY_PATTERN = String.raw`few|several|a\s+couple\s+of`;
const DIRECTION_TIME_RANGE_SEPARATOR = 'to|-';

/** Every way in which recipes write a time: "10 to 12 min", "1 1/2 hours", "a few minutes". */
export const DIRECTION_TIME_PATTERN = String.raw`(?:(${QUANTITY})\s*(?:(?:${DIRECTION_TIME_RANGE_SEPARATOR})\s*(?:${QUANTITY})\s*)?|(${DIRECTION_FUZZY_QUANTITY_PATTERN})\s+)?(${DIRECTION_TIME_UNIT_PATTERN})`;
const WHOLE_TIME = new RegExp(`^${DIRECTION_TIME_PATTERN}$`, 'i');

/** Seconds that a few of a unit stand for. */
const FUZZY_SECONDS = {
  couple: { s: 2, m: 120, h: 7200 },
  several: { s: 45, m: 300, h: 10_800 },
  few: { s: 30, m: 180, h: 7200 },
};
const SECONDS = { s: 1, m: 60, h: 3600 };
const DIRECTION_TIMER_MIN_SECONDS = 60;

/** Every dash becomes a hyphen. */
export const normalizeDirectionTimeText = (text: string) => text.replace(/[–—-]+/g, '-');

/** Of a range, the lower end: better to look too early than too late. */
export function parseDirectionTimeToSeconds(text: string): number | undefined {
  const match = WHOLE_TIME.exec(normalizeDirectionTimeText(text.trim()));
  if (!match) return undefined;
  const [, quantity, fuzzy, unit = ''] = match;
  const kind = unit.charAt(0).toLowerCase() as keyof typeof SECONDS;
  if (fuzzy) return FUZZY_SECONDS[fuzzyKind(fuzzy)][kind];
  const seconds = Math.round(readQuantity(quantity ?? '1') * SECONDS[kind]);
  return Number.isFinite(seconds) ? seconds : undefined;
}

/** How long to set the timer when this time is tapped; nothing where it says no length. */
export function resolveDirectionTimerSeconds(text: string): number | undefined {
  const seconds = parseDirectionTimeToSeconds(text);
  return seconds === 0 ? DIRECTION_TIMER_MIN_SECONDS : seconds;
}

function fuzzyKind(quantity: string): keyof typeof FUZZY_SECONDS {
  if (/couple/i.test(quantity)) return 'couple';
  return /several/i.test(quantity) ? 'several' : 'few';
}

function readQuantity(text: string): number {
  return text
    .replace(new RegExp(FRACTION), ' $&')
    .split(/[\s-]+(?:and\s+)?/i)
    .filter(Boolean)
    .reduce((sum, part) => sum + readNumber(part), 0);
}

function readNumber(part: string): number {
  const [numerator, denominator = 1] = part.split('/').map(Number);
  return FRACTION_VALUES[part] ?? Number(numerator) / denominator;
}
