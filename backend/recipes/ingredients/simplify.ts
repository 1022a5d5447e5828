import type { AmountMarker } from '#/core/recipes/records';
import { add } from './measures';
import {
  inEnglishUnits,
  NUMBER,
  plainNumbers,
  QUANTITY,
  withHyphen,
  withNumberInFront,
  wordNumber,
} from './numbers';

const SIZE_UNIT =
  'kg|g|grams?|ml|cl|dl|l|litres?|liters?|fl\\.? ?oz|oz|ounces?|lbs?|pounds?|cm|inch(?:es)?|in|cups?|pints?|quarts?|gallons?|tbsp|tablespoons?|tsp|teaspoons?';
const MEASURE = String.raw`${NUMBER}\s*-?\s*(?:${SIZE_UNIT})\b\.?`;
const POUNDS = String.raw`\d+ ?lbs?\.? \d+ ?oz\b\.?`;
const STICKS = `${NUMBER} sticks?\\b`;

export const PART =
  '(?:finely )?(?:grated |pared )?(?:zest|juice|peel|rind)(?: and (?:zest|juice))?';

const SPOONS =
  't|tsp|teaspoon|tbsp|tablespoon|cup|handful|pinch|dash|bunch|knob|splash|drizzle|EL|TL|Prise|Tasse|Handvoll';
/** "Scant 1 cup", "up to 3 tbsp", "optional: 2 tbsp", "a heaping tablespoon" */
const QUALIFIED = new RegExp(
  String.raw`^(?:an? )?\(?(scant|heap(?:ing|ed)|generous|rounded|level|good|big|large|small|up to|at least|another|(?:an )?additional|(?:an )?extra|optional(?:ly)?|je|jeweils|knappe?|gute?|gehäufter?|gestrichener?|bis zu|weitere|evtl\.|jusqu['’]à|environ)\)?:? (?=[\d¼-¾⅐-⅞]|(?:one|two|three|four|half)\b|((?:${SPOONS})s?\b))`,
  'i',
);

export type Reading = {
  text: string;
  markers: AmountMarker[];
  comments: string[];
  /** What it is counted in, in a language that the parser doesn't know. */
  counted?: string;
  /** Its unit as the line has it, in any language. */
  written?: string;
};

/** Takes out of the line what the parser can't read, and remembers it. */
export function simplify(sentence: string, language = 'en'): Reading {
  const reading: Reading = { text: plainNumbers(sentence), markers: [], comments: [] };
  const take = (pattern: RegExp, use: (...groups: string[]) => string) => {
    reading.text = reading.text.replace(pattern, (_, ...groups) => use(...groups));
  };
  take(
    new RegExp(
      `^(?:the )?(${PART}) (?:of|from) (half(?: an?)?|an?|one|two|three|four|${QUANTITY}) (?!(?:to|or) )`,
      'i',
    ),
    (part, count = '') =>
      `${wordNumber(count.toLowerCase().replace(/ an?$/, '')) ?? count} ${part} of `,
  );
  take(
    /^(?:about|approx(?:imately|\.)?|around|roughly|circa|ca\.?|env\.?|environ|etwa|aprox\.?|ok\.|~)\s*(?=[\d¼-¾⅐-⅞]|(?:an?|one|two|three|four|half)\b)/i,
    () => {
      reading.markers.push('APPROXIMATE');
      return '';
    },
  );
  take(QUALIFIED, (how = '', isUnit) => {
    reading.comments.push(how);
    return isUnit ? '1 ' : '';
  });
  const inOrder = withHyphen(withNumberInFront(reading.text, language));
  Object.assign(reading, inEnglishUnits(inOrder, language));
  take(new RegExp(`^(${NUMBER} ?T)\\.`, 'i'), (spoon = '') => spoon);
  take(/^(\d+) ?lbs?\.? (\d+) ?oz\b\.?/i, (pounds, ounces) => {
    return `${Number(pounds) + Number(ounces) / 16} lb`;
  });
  take(/\(\(([^()]*)\)\)/g, (inside) => `(${inside})`);
  // "2 1/2-inch steaks" are two of half an inch, but a "2 1/2-inch piece" is one.
  take(
    /^(\d+) ((?:\d+ )?(?:\d+\/\d+|[¼-¾⅐-⅞])-(?:inch|in\.|pound|lb\.?|ounce|oz\.?)(?:-thick)?) (?=[^,(]*[^s]s\b)/i,
    (number = '', size = '') => {
      reading.comments.push(size);
      return `${number} `;
    },
  );
  // "1 (14 oz) can", "2 x 400 g tins", "1 14-ounce can", "4 (6-ounce) fillets"
  take(
    new RegExp(
      String.raw`^(${NUMBER})\s*(x|×)?\s*(?:\(([^)]*\d[^)]*)\)|(?<=\s|x|×)(\d+(?:\.\d+)?\s*-?\s*(?:${SIZE_UNIT})(?: ?/ ?${MEASURE})?)\b\.?)\s+(?=[a-z])`,
      'i',
    ),
    (number = '', times, inBrackets, bare) => {
      if (times) reading.markers.push('MULTIPLIER');
      reading.comments.push((inBrackets ?? bare ?? '').trim());
      return `${number} `;
    },
  );
  take(/^(\d+)\s*[x×]\s+/i, (number) => `${number} `);
  // "12 oz can", "1-inch piece of", "1 thumb-sized piece"
  take(
    new RegExp(
      String.raw`^(?:1 )?(${MEASURE}|thumb[- ]sized)[\s-]+(can|tin|jar|piece|knob)\b(?: of)?`,
      'i',
    ),
    (size = '', container = '') => {
      reading.comments.push(size.trim());
      return `1 ${container}`;
    },
  );
  take(
    /^(\S+(?: \d\/\d)?) (heaped|heaping|level|rounded|scant|generous|good|big|large|small) (?=(?:t|tsp|tbsp|teaspoon|tablespoon|cup|handful|pinch|bunch|knob|splash)s?\b)/i,
    (number = '', how = '') => {
      reading.comments.push(how);
      return `${number} `;
    },
  );
  take(
    new RegExp(String.raw`^(${MEASURE}|${STICKS})\s*(?:plus|\+|and)\s*(${MEASURE})`, 'i'),
    (first = '', second = '') => {
      const sum = add(first, second);
      if (sum) reading.markers.push('IS_COMPOSITE');
      else reading.comments.push(`plus ${second}`);
      return sum ?? first;
    },
  );
  // "2 tablespoons (30 ml) oil", "200 g/7 oz chocolate", "8 oz 225g leeks"
  take(
    new RegExp(
      String.raw`^(${MEASURE}|${STICKS})\s*(?:(?:[/|=]|or )?\s*(?<![\d.])((?:${POUNDS}|${MEASURE}|${STICKS})(?:\s*\/\s*${MEASURE})?)(?![\w-])|[([](${POUNDS}|${MEASURE})[)\]])`,
      'i',
    ),
    (first = '', beside, inBrackets) => {
      reading.comments.push(beside ?? inBrackets ?? '');
      return first;
    },
  );
  return reading;
}
