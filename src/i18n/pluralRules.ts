/*
 * Finds the plural category of a count in a given app language. `pluralCategory` splits the count
 * into its integer and fraction digits and passes them to the language's rule, which it takes from
 * one table. Languages that count alike share a rule.
 */
import type { AppLanguageCode } from './languages';

export type PluralCategory = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

/** `whole` is false for 1.5; `integer` is its 1 and `fraction` its 5. */
type Amount = { n: number; whole: boolean; integer: number; fraction: number };
type Rule = (amount: Amount) => PluralCategory;

const between = (value: number, low: number, high: number) => value >= low && value <= high;

const always: Rule = () => 'other';
const exactlyOne: Rule = ({ n }) => (n === 1 ? 'one' : 'other');
const zeroToOne: Rule = ({ n }) => (n <= 1 ? 'one' : 'other');

/**
 * Zero is a multiple of a million too; without its exclusion `oneOrMillions` would answer "many"
 * for 0.
 */
const wholeMillions = ({ n, whole }: Amount) => whole && n !== 0 && n % 1_000_000 === 0;
/**
 * 1.5 has the integer 1 and gives "one"; 2 gives "other" and 3000000 "many".
 */
const belowTwo: Rule = (amount) => {
  if (amount.integer < 2) return 'one';
  return wholeMillions(amount) ? 'many' : 'other';
};
const oneOrMillions: Rule = (amount) => {
  if (amount.n === 1) return 'one';
  return wholeMillions(amount) ? 'many' : 'other';
};

const arabic: Rule = ({ n, whole }) => {
  if (n === 0) return 'zero';
  if (n === 1) return 'one';
  if (n === 2) return 'two';
  // Only the last two digits count from here: 102 gives "other", 103 "few" and 111 "many".
  if (!whole || n % 100 < 3) return 'other';
  return n % 100 <= 10 ? 'few' : 'many';
};

const hebrew: Rule = ({ n, whole, integer }) => {
  if (n === 1 || (integer === 0 && !whole)) return 'one';
  return n === 2 ? 'two' : 'other';
};

/**
 * 22 passes, while 12 ends in 2 but is held back by its last two digits.
 */
const fewAfterTwoToFour = (n: number) => between(n % 10, 2, 4) && !between(n % 100, 12, 14);

const polish: Rule = ({ n, whole }) => {
  if (!whole) return 'other';
  if (n === 1) return 'one';
  return fewAfterTwoToFour(n) ? 'few' : 'many';
};

const russian: Rule = ({ n, whole }) => {
  if (!whole) return 'other';
  // 21 gives "one", but 11 falls through to "many".
  if (n % 10 === 1 && n % 100 !== 11) return 'one';
  return fewAfterTwoToFour(n) ? 'few' : 'many';
};

const romanian: Rule = ({ n, whole }) => {
  if (n === 1) return 'one';
  // Zero needs its own check because its remainder lies outside 1 to 19; 119 gives "few" and 120
  // "other".
  return !whole || n === 0 || between(n % 100, 1, 19) ? 'few' : 'other';
};

const danish: Rule = ({ n, whole, integer }) =>
  n === 1 || (!whole && integer < 2) ? 'one' : 'other';

const filipino: Rule = ({ whole, integer, fraction }) => {
  if (whole && between(integer, 1, 3)) return 'one';
  // 5 gives "one" and 14 "other"; for 1.4 the fraction digit 4 decides, so "other".
  return [4, 6, 9].includes((whole ? integer : fraction) % 10) ? 'other' : 'one';
};

const rules: Record<AppLanguageCode, Rule> = {
  'en-GB': exactlyOne,
  en: exactlyOne,
  he: hebrew,
  es: oneOrMillions,
  ko: always,
  fa: zeroToOne,
  ja: always,
  ch: always,
  ru: russian,
  ar: arabic,
  de: exactlyOne,
  nl: exactlyOne,
  pt: belowTwo,
  tr: exactlyOne,
  fr: belowTwo,
  it: oneOrMillions,
  hi: zeroToOne,
  fil: filipino,
  da: danish,
  id: always,
  ms: always,
  no: exactlyOne,
  pl: polish,
  ro: romanian,
  sv: exactlyOne,
};

/** The phone's script engine has no `Intl.PluralRules`, so the rules of our languages stand here. */
export function pluralCategory(code: AppLanguageCode, count: number): PluralCategory {
  // The sign is dropped, so -1 takes the same form as 1.
  const n = Math.abs(count);
  const [integer = '0', fraction = '0'] = String(n).split('.');
  return rules[code]({
    n,
    whole: Number.isInteger(n),
    integer: Number(integer),
    fraction: Number(fraction),
  });
}
