import Fraction from 'fraction.js';
import { parseIngredient } from 'parse-ingredient';
import pluralize from 'pluralize';
import type {
  AmountMarker,
  Ingredient,
  IngredientAmount,
  IngredientMeasure,
  IngredientRemark,
} from '#/core/recipes/records';
import { findFood } from './foods';
import { MORE_UNITS, measuredUnit, type Unit } from './units';

const NUMBER = String.raw`(?:\d+(?:\.\d+)?(?:\s*[¼-¾⅐-⅞]|\s+\d+\/\d+|\/\d+)?|[¼-¾⅐-⅞])`;
const SIZE_UNIT =
  'kg|g|grams?|ml|cl|dl|l|litres?|liters?|fl\\.? ?oz|oz|ounces?|lbs?|pounds?|cm|inch(?:es)?|in|cups?|tbsp|tablespoons?|tsp|teaspoons?';
const MEASURE = String.raw`${NUMBER}\s*-?\s*(?:${SIZE_UNIT})\b\.?`;

const PART = '(?:finely )?(?:grated |pared )?(?:zest|juice|peel|rind)(?: and (?:zest|juice))?';

const WORD_NUMBERS: Record<string, string> = {
  half: '1/2',
  a: '1',
  an: '1',
  one: '1',
  two: '2',
  three: '3',
  four: '4',
  five: '5',
  six: '6',
  seven: '7',
  eight: '8',
  nine: '9',
  ten: '10',
  twelve: '12',
};

/** Words that say how something was treated and need a noun behind them. */
const ADJECTIVE = /^(?:\w+(?:less|ed|ly)|fresh|dry|dried|ripe|raw|large|small|medium|thick|lean)$/i;
const PURPOSE =
  /[\s,]+((?:or )?(?:to (?:taste|serve|garnish|finish|decorate|coat)|for (?:the )?\w+ing\b|for (?:the )?(?:garnish|pan|table|tin|water)\b|as needed|optional|plus (?:more|extra)|divided\b).*)$/i;

/** "2% milk", "00 flour", "5-spice powder", "half and half" */
const NUMBER_IN_NAME = /^(?:\d+\s*%|00 |\d-spice|half (?:and|&) half)/i;

type Reading = {
  text: string;
  markers: AmountMarker[];
  comments: string[];
  /** The same amount in other units, as the recipe itself gives it. */
  other?: string;
};

/** An ingredient as recipes store it, read from a line as people write it. */
export function readIngredient(line: string, section = '', language = 'en'): Ingredient {
  // Nobody's ingredient is longer, but a broken page's may be.
  const sentence = tidyLine(line.slice(0, 500));
  const reading = simplify(sentence);
  const [parsed] = parseIngredient(NUMBER_IN_NAME.test(sentence) ? [] : [reading.text], {
    round: false,
    additionalUOMs: MORE_UNITS,
    ignoreUOMs: ['small', 'medium', 'large'],
    rangeSeparators: ['to', 'or', 'bis', 'à'],
    groupHeaderPatterns: [],
  });
  const { name, remarks } = splitDescription(parsed?.description ?? sentence);
  const amount = parsed?.quantity ? amountOf(parsed, reading) : undefined;
  const measures = amount && measuresOf(parsed?.unitOfMeasureID ?? null, reading, amount, name);
  const food = findFood(name);
  const found = [...reading.comments, ...remarks.comments].join(', ');
  // Records write the fractions in remarks as "#1$2".
  const remark = (text: string | undefined): IngredientRemark | undefined =>
    text
      ? {
          text: text.replace(/(\d+)\/(\d+)/g, '#$1$$$2'),
          starting_index: Math.max(0, sentence.indexOf(text)),
        }
      : undefined;
  return defined({
    user_input: sentence,
    sentence,
    name,
    english_name: language === 'en' ? name.replace(/^(?:small|medium|large) /i, '') : undefined,
    section,
    aisle: food?.aisle,
    amount: amount ? [amount] : [],
    measures,
    preparation: remark(remarks.preparation),
    purpose: remark(remarks.purpose),
    comment: remark(found),
  });
}

/** One line without its bullet, with plain spaces and slashes. */
export function tidyLine(line: string): string {
  return line
    .replace(/\s+/g, ' ')
    .replace(/⁄/g, '/')
    .replace(/^[\s\-–—*•·●▢□☐✓]+(?=\S)/u, '')
    .trim();
}

/** Takes out of the line what the parser can't read, and remembers it. */
function simplify(sentence: string): Reading {
  const reading: Reading = { text: sentence, markers: [], comments: [] };
  const take = (pattern: RegExp, use: (...groups: string[]) => string) => {
    reading.text = reading.text.replace(pattern, (_, ...groups) => use(...groups));
  };
  // Three digits behind the sign are thousands of something small, and a part of something large.
  take(
    /(?<![\d.,])([1-9]\d?)[.,](\d{3})(?=\s*(?:g|grams?|ml)\b)/gi,
    (many, rest) => `${many}${rest}`,
  );
  take(/(\d),(\d{1,3})(?!\d)/g, (whole, part) => `${whole}.${part}`);
  // "1-1/2" is no range, and "1 and 1/2" no list.
  take(/^(\d+)(?:-| and | & )(\d\/\d(?!\d)|[¼-¾⅐-⅞])/i, (whole, part) => `${whole} ${part}`);
  take(
    /\b(?:c\.?|cuill[eè]res?) ?[àa]\.? ?(?:(s)(?:oupe)?|c(?:af[ée])?)(?![\p{L}'’])\.?/iu,
    (soup) => (soup ? 'tbsp' : 'tsp'),
  );
  take(
    new RegExp(`^(${PART}) (?:of|from) (half(?: an?)?|${NUMBER}) `, 'i'),
    (part, count = '') => `${/^half/i.test(count) ? '1/2' : count} ${part} of `,
  );
  take(/^(?:about|approx(?:imately|\.)?|around|roughly|circa|ca\.?|~)\s*(?=[\d¼-¾⅐-⅞])/i, () => {
    reading.markers.push('APPROXIMATE');
    return '';
  });
  take(/^half (?:an?|of an?) /i, () => '1/2 ');
  take(/^(\w+) (?!few\b|little\b|couple\b|bit\b)/, (word = '') => {
    return `${WORD_NUMBERS[word.toLowerCase()] ?? word} `;
  });
  take(/^(?=(?:pinch|dash|splash|drizzle|knob|handful|bunch|sprig)\b)/i, () => '1 ');
  take(/\(\(([^()]*)\)\)/g, (inside) => `(${inside})`);
  // "1 (14 oz) can", "2 x 400 g tins", "1 14-ounce can", "4 (6-ounce) fillets"
  take(
    new RegExp(
      String.raw`^(${NUMBER})\s*(x|×)?\s*(?:\(([^)]*\d[^)]*)\)|(?<=\s|x|×)(\d+(?:\.\d+)?\s*-?\s*(?:${SIZE_UNIT}))\b)\s+(?=[a-z])`,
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
  // "2 tablespoons (30 ml) oil", "200 g/7 oz chocolate"
  take(
    new RegExp(String.raw`^(${MEASURE}|\S+ sticks?)\s*(?:\/\s*(${MEASURE})|\((${MEASURE})\))`, 'i'),
    (first = '', afterSlash, inBrackets) => {
      reading.other = afterSlash ?? inBrackets;
      return first;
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
    new RegExp(String.raw`^(${MEASURE})\s*(?:plus|\+|and)\s*(${MEASURE})`, 'i'),
    (first = '', second = '') => {
      const sum = add(first, second);
      if (sum) reading.markers.push('IS_COMPOSITE');
      return sum ?? `${first} plus ${second}`;
    },
  );
  return reading;
}

type Measured = { quantity: number; unit: Unit };

function readMeasure(text: string): Measured | undefined {
  const [parsed] = parseIngredient([`${text.replace('-', ' ')} x`], {
    round: false,
    additionalUOMs: MORE_UNITS,
  });
  const unit = measuredUnit(parsed?.unitOfMeasureID ?? null);
  return parsed?.quantity && unit ? { quantity: parsed.quantity, unit } : undefined;
}

/** "1 cup" and "2 tablespoons" make 1.125 cups; nothing where one is a weight and one is not. */
function add(first: string, second: string): string | undefined {
  const [a, b] = [readMeasure(first), readMeasure(second)];
  if (!a || !b) return undefined;
  const share = a.unit.grams
    ? (b.unit.grams ?? Number.NaN) / a.unit.grams
    : (b.unit.millilitres ?? Number.NaN) / (a.unit.millilitres ?? Number.NaN);
  if (!Number.isFinite(share)) return undefined;
  return `${+(a.quantity + b.quantity * share).toFixed(4)} ${a.unit.long}`;
}

function amountOf(
  parsed: ReturnType<typeof parseIngredient>[number],
  { markers }: Reading,
): IngredientAmount {
  const quantity = parsed.quantity ?? 0;
  const max = parsed.quantity2 ?? undefined;
  const known = measuredUnit(parsed.unitOfMeasureID);
  const counted = (parsed.unitOfMeasure ?? '').replace(/\.$/, '').toLowerCase();
  const many = (max ?? quantity) > 1;
  const unit = known?.word ?? (many ? pluralize.plural(counted) : pluralize.singular(counted));
  const write = (value: number) =>
    known?.system === 'metric'
      ? String(+value.toFixed(3))
      : new Fraction(value).simplify(0.001).toFraction(true);
  const numbers = max === undefined ? write(quantity) : `${write(quantity)}-${write(max)}`;
  const written = known && many && known.word === 'cup' ? 'cups' : unit.replace('-', ' ');
  return defined({
    quantity,
    quantity_max: max,
    unit,
    markers: max === undefined ? markers : [...markers, 'RANGE' as const],
    text: `${numbers} ${written}`.trim(),
  });
}

/**
 * The app converts units by itself, and better than a stored figure could: only what the recipe
 * says in so many words, and American sticks of butter, are worth storing.
 */
function measuresOf(
  unit: string | null,
  { other }: Reading,
  { quantity = 0 }: IngredientAmount,
  name: string,
): Ingredient['measures'] {
  const given = other === undefined ? undefined : readMeasure(other);
  if (given?.unit.system && given.unit.system !== measuredUnit(unit)?.system) {
    return { [given.unit.system]: measure(given.quantity, given.unit) };
  }
  const [cup, gram] = [measuredUnit('cup'), measuredUnit('gram')];
  const isButter = unit === 'stick' && /\b(?:butter|margarine)\b/i.test(name);
  if (!isButter || !cup || !gram) return undefined;
  return { us: measure(quantity / 2, cup), metric: measure(Math.round(quantity * 113.4), gram) };
}

const measure = (amount: number, { word, long }: Unit): IngredientMeasure => ({
  amount,
  unit_short: word,
  unit_long: long,
});

/** What it is, and apart from it how it is prepared and what it is for. */
function splitDescription(description: string) {
  const comments: string[] = [];
  let rest = description
    .replace(/\s*\(((?:[^()]|\([^()]*\))*)\)/g, (_, inside: string) => {
      // Blogs put brackets around whatever their author wrote: "(, minced (Note 1))".
      comments.push(inside.replace(/^[\s,]+/, '').trim());
      return '';
    })
    .replace(/^(?:of|from) (?:the )?/i, '')
    .trim();
  let preparation: string | undefined;
  const taken = new RegExp(`^(${PART}) (?:of|from) (?:an? )?(.+)$`, 'i').exec(rest);
  if (taken) [, preparation, rest = ''] = taken;

  const purpose = PURPOSE.exec(rest);
  if (purpose) rest = rest.slice(0, purpose.index);

  const pieces = rest.split(/\s*,\s+|\s+[–—-]\s+/);
  const noun = pieces.findIndex((piece) => !piece.split(' ').every((word) => ADJECTIVE.test(word)));
  const end = noun < 0 ? pieces.length : noun + 1;
  const after = rest.slice(pieces.slice(0, end).join(', ').length).replace(/^[\s,–—-]+/, '');
  const name = pieces
    .slice(0, end)
    .join(', ')
    .replace(/[\s,;.*]+$/, '');
  return {
    name: name || description,
    remarks: {
      comments,
      purpose: purpose?.[1],
      preparation: [preparation, after].filter(Boolean).join(', ') || undefined,
    },
  };
}

/** Documents hold no undefined fields. */
function defined<T extends object>(record: T): T {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;
}
