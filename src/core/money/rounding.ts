/** Halves upward: 1.005 is a little less than that in binary, and still becomes 1.01. */
export const roundToCents = (amount: number): number => roundTo(amount * 100) / 100;

export const roundToWhole = (amount: number): number => roundTo(amount);

// Adding 0 turns a negative zero into a plain one.
const roundTo = (units: number) => Math.round(Number(units.toPrecision(14))) + 0;
