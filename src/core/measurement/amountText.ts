const FRACTIONS: [value: number, text: string][] = [
  [1 / 2, '1/2'],
  [1 / 4, '1/4'],
  [1 / 8, '1/8'],
  [1 / 16, '1/16'],
  [1 / 32, '1/32'],
  [3 / 4, '3/4'],
  [1 / 3, '1/3'],
  [2 / 3, '2/3'],
  [3 / 8, '3/8'],
  [5 / 8, '5/8'],
  [7 / 8, '7/8'],
];

/** Thirds are stored cut off, so three times 0.333 has to count as 1. */
const NEARLY_WHOLE = 0.005;

/** As kitchen spoons and cups are marked: 1 1/2. */
export function formatNumberToFraction(amount: number): string {
  const nearest = Math.round(amount);
  if (Math.abs(amount - nearest) <= NEARLY_WHOLE) return String(nearest);
  const whole = Math.floor(amount);
  const distance = ([value]: [number, string]) => Math.abs(amount - whole - value);
  const [, fraction] = FRACTIONS.reduce((best, next) =>
    distance(next) < distance(best) ? next : best,
  );
  return whole === 0 ? fraction : `${whole} ${fraction}`;
}

/** As scales show it: 12.5. */
export function formatNumberToDecimal(amount: number): string {
  const precision = amount < 0.1 ? 10_000 : 100;
  return String(Math.round(amount * precision) / precision);
}

/** For bold type, in which "1 1/2" reads like "11/2". */
export const spreadMixedNumbers = (text: string) => text.replace(/(\d) (?=\d+\/\d)/g, '$1\u2004');
