/** Whole amounts are grouped, others have their cents. */
export function rewardText(amount: number, language?: string): string {
  const digits = Number.isInteger(amount) ? 0 : 2;
  const text = amount.toLocaleString(language, {
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
    useGrouping: digits === 0,
    numberingSystem: 'latn',
  });
  return `$${text.replace(/\.00$/, '')}`;
}
