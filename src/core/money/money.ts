import { roundToCents, roundToWhole } from './rounding';

const WRITTEN_WHOLE = new Set('JPY KRW VND IDR IRR COP CLP PYG ARS VES'.split(' '));

const isWrittenWhole = (currency: string) => WRITTEN_WHOLE.has(currency);

/** As it is written: whole units in some currencies, cents in the others. */
export const roundAsShown = (amount: number, currency: string): number =>
  isWrittenWhole(currency) ? roundToWhole(amount) : roundToCents(amount);

/** An amount as money, with decimals only where it isn't whole. */
export function formatRecipeCostAmount(amount: number, currency: string, locale = 'en-US'): string {
  const shown = roundAsShown(amount, currency);
  const decimals = Number.isInteger(shown) ? 0 : 2;
  try {
    return new Intl.NumberFormat(locale, {
      style: 'currency',
      currency: currency || 'USD',
      minimumFractionDigits: decimals,
      maximumFractionDigits: decimals,
    }).format(shown);
  } catch {
    return `$${shown.toFixed(decimals)}`;
  }
}

const unitOf = (currency: string) => (isWrittenWhole(currency) ? 1 : 0.01);

/** Whether two figures differ only because so many parts were rounded one by one. */
export const isRoundingApart = (a: number, b: number, parts: number, currency: string) =>
  Math.abs(a - b) < unitOf(currency) * (parts / 2 + 1);

/**
 * Parts that were converted one by one can show a little more or less together than their total
 * does. The largest make up for it, a cent each, so that whoever adds them up finds the total.
 */
export function addingUpTo(total: number, parts: number[], currency: string): number[] {
  const shown = (amount: number) => roundAsShown(amount, currency);
  const sum = parts.reduce((all, part) => all + shown(part), 0);
  if (!isRoundingApart(shown(total), sum, parts.length, currency)) return parts;
  const unit = unitOf(currency);
  const gap = Math.round((shown(total) - sum) / unit);
  const largest = parts
    .map((part, index) => ({ part, index }))
    .sort((a, b) => b.part - a.part)
    .slice(0, Math.abs(gap))
    .map(({ index }) => index);
  return parts.map((part, index) =>
    largest.includes(index) ? roundToCents(part + Math.sign(gap) * unit) : part,
  );
}
