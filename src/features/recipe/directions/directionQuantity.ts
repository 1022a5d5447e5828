const FRACTIONS: Record<string, number> = {
  '½': 1 / 2,
  '⅓': 1 / 3,
  '⅔': 2 / 3,
  '¼': 1 / 4,
  '¾': 3 / 4,
};
const UP_TO_NINETEEN = [
  ...['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten', 'eleven'],
  ...['twelve', 'thirteen', 'fourteen', 'fifteen', 'sixteen', 'seventeen', 'eighteen', 'nineteen'],
];
const TENS = ['twenty', 'thirty', 'forty', 'fifty', 'sixty', 'seventy', 'eighty', 'ninety'];

const HALVES_ELSEWHERE = ['media', 'demie', 'demi', 'mezza', 'mezzo', 'meia'];
const QUARTERS_ELSEWHERE = ['cuarto', 'quart', 'quarto'];

const VALUES: Record<string, number> = {
  ...FRACTIONS,
  ...Object.fromEntries(UP_TO_NINETEEN.map((word, index) => [word, index + 1])),
  ...Object.fromEntries(TENS.map((word, index) => [word, (index + 2) * 10])),
  half: 1 / 2,
  quarter: 1 / 4,
  and: 0,
  a: 0,
  // "1 hora y media", "2 heures et quart"
  ...Object.fromEntries(['y', 'et', 'e', 'un'].map((word) => [word, 0])),
  ...Object.fromEntries(HALVES_ELSEWHERE.map((word) => [word, 1 / 2])),
  ...Object.fromEntries(QUARTERS_ELSEWHERE.map((word) => [word, 1 / 4])),
};

const FRACTION = `[${Object.keys(FRACTIONS).join('')}]`;
/** Between the whole number and the fraction: "1 1/2", "1 and 1/2", "1-1/2". */
const JOINT = String.raw`(?:\s+(?:and\s+)?|-)`;
const ONES = UP_TO_NINETEEN.slice(0, 9).join('|');
// The end of "a hundred and twenty" is no twenty.
const IN_WORDS = String.raw`(?<!hundred\s(?:and\s)?(?:\w+ty[\s-])?)(?:(?:${TENS.join('|')})(?:[\s-](?:${ONES}))?|${UP_TO_NINETEEN.join('|')})`;

export const AND_A_PART = String.raw`[\s-]and[\s-]a[\s-](?:half|quarter)`;

/** The same behind the hours of other languages. */
export const AND_A_PART_ELSEWHERE = String.raw`\s(?:y|et|e)\s(?:un\s)?(?:${[...HALVES_ELSEWHERE, ...QUARTERS_ELSEWHERE].join('|')})`;

/** "1 1/2", "1½", "1.5", "1,5", "twenty-five", "two and a half" */
export const QUANTITY = [
  String.raw`(?:\d+${JOINT})?\d+\/\d+`,
  `(?:\\d+${JOINT}?)?${FRACTION}`,
  String.raw`(?:\d+(?:[.,]\d+)?|${IN_WORDS})(?:${AND_A_PART})?`,
].join('|');

/** How the app's other languages write a number of hours in words. */
const WORDS_ELSEWHERE: [words: string, value: number][] = [
  [
    String.raw`(?:eine[rn]?\s+)?halben?|(?:une\s+)?demi[\s-]|(?:una\s+)?media|mezz['’]|meia|een\s+half|yarım`,
    1 / 2,
  ],
  ['eine[rn]?|une|una|uma|een|bir', 1],
  ['eineinhalb|anderthalb|anderhalf|bir\\s+buçuk', 3 / 2],
  ['zwei|deux|dos|duas|iki', 2],
  ['drei|trois|tres|üç', 3],
];
export const QUANTITY_ELSEWHERE = WORDS_ELSEWHERE.map(([words]) => words).join('|');
export const readQuantityElsewhere = (text: string): number =>
  WORDS_ELSEWHERE.find(([words]) => new RegExp(`^(?:${words})$`).test(text))?.[1] ?? Number.NaN;

/** Of a text that `QUANTITY` matches. All its parts add up. */
export const readQuantity = (text: string): number =>
  text
    .toLowerCase()
    .replace(new RegExp(FRACTION), ' $&')
    .split(/[\s-]+/)
    .filter(Boolean)
    .reduce((sum, part) => sum + (VALUES[part] ?? readDigits(part)), 0);

function readDigits(part: string): number {
  const [numerator, denominator = 1] = part.replace(',', '.').split('/').map(Number);
  // Nobody times in sixths or twelfths: "10/12 minutes" is a range.
  const isRange = Number(numerator) > 1 && denominator > 4;
  return Number(numerator) / (isRange ? 1 : denominator);
}
