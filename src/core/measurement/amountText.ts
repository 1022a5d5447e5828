import { convertStringToUnit, isMetricUnit, measureOf, unitText } from './units';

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

/** What measures are marked with, the simplest first. What has a smaller one needs no finer marks. */
const QUARTERS = [1, 2, 3, 4];
const partsOf = (unit: string): number[][] => {
  if (unit === 'tbsp') return [[1, 2]];
  return SMALLER.has(unit) ? [QUARTERS] : [QUARTERS, [8], [6, 12, 16]];
};

type Marked = { value: number; text: string };

/** The mark that is nearest: the first that is near enough, else the best of the finest. */
function nearest(amount: number, parts: number[][]): Marked {
  let best: Marked = { value: 0, text: '0' };
  for (const group of parts) {
    const marks = group.map((part) => {
      const count = Math.round(amount * part);
      const value = count / part;
      // Halves are the plainest marks.
      const effort = Math.abs(value - amount) + (part > 2 ? 0.01 * amount : 0);
      return { value, text: mixed(count, part), effort };
    });
    best = marks.reduce((a, b) => (b.effort < a.effort ? b : a));
    if (isNear(best.value, amount)) return best;
  }
  return best;
}

const isWhole = (number: number) => Math.abs(number - Math.round(number)) < 1e-6;
const isNear = (value: number, amount: number) => Math.abs(value - amount) <= NEAR * amount;

function mixed(count: number, part: number): string {
  const [whole, rest] = [Math.floor(count / part), count % part];
  if (rest === 0) return String(whole);
  return whole === 0 ? `${rest}/${part}` : `${whole} ${rest}/${part}`;
}

/** As kitchen spoons and cups are marked: 1 1/2. */
export function formatNumberToFraction(amount: number): string {
  const { value, text } = nearest(amount, partsOf(''));
  return isNear(value, amount) ? text : formatNumberToDecimal(amount);
}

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
export function amountText({ ends, unit: given, words }: Amount): string {
  const unit = (!words && convertStringToUnit(given)) || given;
  const [smaller, count] = (!words && SMALLER.get(unit)) || ['', 0];
  const inSmaller = () => amountText({ ends: ends.map((end) => end * count), unit: smaller });
  const write = (numbers: string[]) =>
    // Of what was rounded to one there is one.
    together(
      numbers.join('-'),
      unitText(unit, numbers.at(-1) === '1' ? 1 : (ends.at(-1) ?? 0), words),
    );
  if (isMetricUnit(unit)) {
    // 0.125 kg are 125 g.
    const isCutOff = ends.some((end) => end < 1 && !isWhole(end * 100));
    return smaller && isCutOff ? inSmaller() : write(ends.map(formatNumberToDecimal));
  }
  // "1.2 oz" stay what they are.
  if (measureOf(unit) === 'mass' && ends.some((end) => isWhole(end * 10) && !isWhole(end * 2))) {
    return write(ends.map(formatNumberToDecimal));
  }
  const parts = partsOf(words ? '' : unit);
  const marked = ends.map((end) => nearest(end, parts));
  const isMarked = marked.every(({ value }, index) => isNear(value, ends[index] ?? 0));
  if (!isMarked && smaller) {
    if (ends.every((end) => end * 4 < 1)) return inSmaller();
    if (ends.length === 1) return inBoth({ amount: ends[0] ?? 0, unit, smaller, count });
  }
  return write(isMarked ? marked.map(({ text }) => text) : ends.map(formatNumberToFraction));
}

type Split = { amount: number; unit: string; smaller: string; count: number };

/** "1/2 cup + 2 tbsp": the larger is filled to the mark that leaves the plainest rest. */
function inBoth({ amount, unit, smaller, count }: Split): string {
  const write = (end: number, of: string) => amountText({ ends: [end], unit: of });
  const fillings = (unit === 'tbsp' ? [1] : QUARTERS).map((part) => {
    const filled = Math.floor(amount * part + 1e-9) / part;
    const rest = (amount - filled) * count;
    const effort = Math.abs(rest - Math.round(rest * 2) / 2) + (part > 2 ? 0.2 : 0);
    return { filled, rest, effort: Math.round(effort * 100) };
  });
  const [best] = fillings
    .filter(({ filled }) => filled > 0 && (unit === 'tbsp' || amount - filled < 0.249))
    .sort((a, b) => a.effort - b.effort || b.filled - a.filled);
  if (!best) return write(amount * count, smaller);
  // Half a spoon is handier than a third, but below a spoon the smaller one is exact.
  const step = smaller === 'tsp' ? 4 : 2;
  const plain = Math.round(best.rest * step) / step;
  const isPlainEnough =
    plain * step > (step === 4 ? 0 : 2) && Math.abs(plain - best.rest) <= NEAR * amount * count;
  return `${write(best.filled, unit)} + ${write(isPlainEnough ? plain : best.rest, smaller)}`;
}

/** Chinese, Japanese and Korean put no space between the two, and a Japanese spoon first: 大さじ2. */
function together(numbers: string, unit: string): string {
  if (unit.endsWith('さじ')) return unit + numbers;
  return /^[\u3040-\ud7af]/.test(unit) ? numbers + unit : `${numbers} ${unit}`.trim();
}

/** Whether the unit's own marks show the amount. */
export const isPlain = (amount: number, unit: string) =>
  isNear(nearest(amount, partsOf(unit)).value, amount);

/** For bold type, in which "1 1/2" reads like "11/2". */
export const spreadMixedNumbers = (text: string) => text.replace(/(\d) (?=\d+\/\d)/g, '$1\u2004');
