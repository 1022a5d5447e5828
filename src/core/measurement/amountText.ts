import { isMetricUnit, unitText } from './units';

/** Thirds are stored cut off, so 0.333 has to count as one. */
const EXACT = 0.003;
/** A cook doesn't taste the difference. */
const NEAR = 0.025;

/** The next smaller measure in a kitchen's drawer, and how many of it fill one. */
const SMALLER = new Map<string, [unit: string, count: number]>([
  ['gal', ['qt', 4]],
  ['qt', ['cup', 4]],
  ['pint', ['cup', 2]],
  ['cup', ['tbsp', 16]],
  ['tbsp', ['tsp', 3]],
  ['lb', ['oz', 16]],
  ['kg', ['g', 1000]],
  ['l', ['ml', 1000]],
  ['dl', ['ml', 100]],
  ['cl', ['ml', 10]],
]);
/** More spoons than this nobody counts. */
const MOST_SPOONS = 8;

/** What spoons and cups are marked with, the simplest first. */
const PARTS = [[1, 2], [3, 4], [8]];
const FINE_PARTS = [[6], [16], [12]];

type Fits = (distance: number, amount: number) => boolean;
const within =
  (share: number): Fits =>
  (distance, amount) =>
    distance <= share * amount;

function fraction(amount: number, parts: number[][], fits: Fits): string | undefined {
  for (const group of parts) {
    const [best] = group
      .map((part) => ({ part, count: Math.round(amount * part) }))
      .map((one) => ({ ...one, distance: Math.abs(amount - one.count / one.part) }))
      .sort((a, b) => a.distance - b.distance);
    if (best && best.count > 0 && fits(best.distance, amount)) return mixed(best.count, best.part);
  }
  return undefined;
}

function mixed(count: number, part: number): string {
  const [whole, rest] = [Math.floor(count / part), count % part];
  if (rest === 0) return String(whole);
  return whole === 0 ? `${rest}/${part}` : `${whole} ${rest}/${part}`;
}

/** As kitchen spoons and cups are marked: 1 1/2. */
export const formatNumberToFraction = (amount: number): string =>
  fraction(amount, PARTS, within(NEAR)) ??
  fraction(amount, FINE_PARTS, within(NEAR)) ??
  formatNumberToDecimal(amount);

/** As scales show it: 12.5, and whole grams from a hundred on. */
function formatNumberToDecimal(amount: number): string {
  const precision = amount < 0.1 ? 10_000 : amount < 100 ? 100 : 1;
  return String(Math.round(amount * precision) / precision);
}

/** One number, or the two ends of a range. `words` are its unit's own, where it isn't English. */
export type Amount = { ends: number[]; unit: string; words?: string[] };

/**
 * The amount with its unit behind. What a unit's marks can't show is measured with the next smaller
 * one: half of 1/3 cup is 2 tbsp + 2 tsp.
 */
export function amountText({ ends, unit, words }: Amount): string {
  const [smaller, count] = (!words && SMALLER.get(unit)) || ['', 0];
  const below = { ends: ends.map((end) => end * count), unit: smaller };
  const write = (numbers: string[]) =>
    // Of what was rounded to one there is one.
    together(
      numbers.join('-'),
      unitText(unit, numbers.at(-1) === '1' ? 1 : (ends.at(-1) ?? 0), words),
    );
  if (isMetricUnit(unit)) {
    return smaller && ends.some(isCutOff)
      ? amountText(below)
      : write(ends.map(formatNumberToDecimal));
  }
  const isFew = smaller !== '' && below.ends.every((end) => end <= MOST_SPOONS);
  for (const share of [EXACT, NEAR]) {
    const numbers = fractions(ends, unit, share);
    if (numbers) return (!words && inWholeSpoons(numbers, unit)) || write(numbers);
    if (isFew && fractions(below.ends, smaller, share)) return amountText(below);
  }
  const [amount = 0, isRange] = ends;
  if (isFew) return amountText(below);
  // A scale shows tenths of an ounce; spoons have finer marks.
  const finely = (end: number) =>
    unit === 'oz' ? String(Number(end.toPrecision(2))) : formatNumberToFraction(end);
  if (!smaller || isRange) return write(ends.map(finely));
  const filled = Math.floor(amount * 4) / 4;
  const exact = (amount - filled) * count;
  const plain = Math.round(exact * 2) / 2;
  // Below a spoon the smaller one is exact; above, half a spoon is handier than a third.
  const share = exact < 1 ? 0.005 : 0.0126;
  const rest = Math.abs(plain - exact) < share * amount * count ? plain : exact;
  return `${amountText({ ends: [filled], unit })} + ${amountText({ ends: [rest], unit: smaller })}`;
}

/** No spoon holds a third of a tablespoon: 2 2/3 tbsp are 2 tbsp and 2 tsp. */
function inWholeSpoons([number = '', end]: string[], unit: string): string | undefined {
  const [, whole, rest] = /^(\d+) ([12])\/3$/.exec(number) ?? [];
  return unit === 'tbsp' && !end && whole ? `${whole} tbsp + ${rest} tsp` : undefined;
}

/** Chinese, Japanese and Korean put no space between the two, and a Japanese spoon first: 大さじ2. */
function together(numbers: string, unit: string): string {
  if (unit.endsWith('さじ')) return unit + numbers;
  return /^[\u3040-\ud7af]/.test(unit) ? numbers + unit : `${numbers} ${unit}`.trim();
}

const isCutOff = (amount: number) =>
  amount < 0.1 || Math.abs(Number(formatNumberToDecimal(amount)) - amount) > EXACT * amount;

function fractions(ends: number[], unit: string, share: number): string[] | undefined {
  const texts = ends.flatMap((end) => fraction(end, partsOf(unit, end), within(share)) ?? []);
  return texts.length === ends.length ? texts : undefined;
}

/** Whether the unit's own marks show the amount. */
export const isPlain = (amount: number, unit: string) =>
  fractions([amount], unit, NEAR) !== undefined;

/** An eighth of a pound is two ounces, and a third of a tablespoon a teaspoon. */
function partsOf(unit: string, amount: number): number[][] {
  if (unit === 'tbsp' && amount < 1) return [[1, 2], [4]];
  return unit === 'tbsp' || unit === 'lb' || (unit === 'oz' && amount > 2)
    ? PARTS.slice(0, 2)
    : PARTS;
}

/** For bold type, in which "1 1/2" reads like "11/2". */
export const spreadMixedNumbers = (text: string) => text.replace(/(\d) (?=\d+\/\d)/g, '$1\u2004');
