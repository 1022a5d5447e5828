import pluralize from 'pluralize';

import { countedForms } from '#/core/measurement/countedName';
import { COUNTED, canBeSame, isDescriptorUnit, measureOf } from '#/core/measurement/units';
import type { IngredientAmount } from '#/core/recipes/records';
import { anyOf, fold, UNSPACED, WORD_END, WORD_START } from '../words';
import { isEnglishName, isFood } from './aisles';
import { beginsWithCountWord } from './countWords';
import { countsNothing, leadsToNoAmount } from './noAmounts';
import { QUANTITY, UNIT } from './numbers';
import { englishUnit } from './unitWords';

/** "And" may be written with it: "و2 صفار". */
const FIGURE = new RegExp(
  String.raw`(?<!(?!${UNSPACED}|(?<!\p{L})[וو])\p{L}|[\d.$#]|\d[ ,-])(${QUANTITY})(?:[ -]?(?:${UNIT}(?:(?<=\dlb| lb| lbs) \d+ ?oz)?|cm\b))?`,
  'gu',
);
const ROUGHLY = `
about, approx, approx., approximately, around, roughly, scant, generous, another, optional, ca, ca., cerca de, circa, etwa, env, env., environ, okolo, около, 约, 約, 약, כ-, ~`;
const before = (words: string) => new RegExp(`${words}\\s*(?:${anyOf(ROUGHLY)}\\s*)*$`, 'u');
const wholeWord = (table: string) => `${WORD_START}${anyOf(table)}${WORD_END}`;

/** "(5 oz/142 g)", "6 bananas, 350 g" */
const BEGINS = before('(?:^|[,;(，、；（،])');
const GOES_ON = before('(?:[/=|–-]|or)');
/** "2 EL Zucker, Saft von 1 Zitrone", "(from 2 lemons)" */
const TAKEN_FROM = before(
  `(?:^\\P{L}*|[,;(]|\\d )\\s*(?:\\p{L}+ ){0,3}${anyOf('from, of, von, de, di, van, av, af, fra, z, din')} `,
);
/** What comes on top or is taken instead is an amount, whatever is said behind it: "2 eggs and 3 yolks". */
const ON_TOP = before(
  `(?:[+&和与加と]|(?:^|[,;，、])\\s*(?:或者?|または|もしくは|또는|혹은)[^\\d,;，、切分]*|${wholeWord(`
plus, and, und, et, y, e, och, og, и, ve, dan, și, और, و, ו, ו-
or, oder, od., ou, o, oppure, eller, el., lub, albo, или, veya, ya da, atau, sau, या, או, أو, یا`)})`,
);
/** "(14 oz or 400 g)" */
const BESIDE_FIGURE = /\d[ -]?\p{L}*\.? \S+ $/u;
/** These may lead to a size as well, so a food has to follow: "dissolved in 3 tbsp water". */
const WITH = before(
  wholeWord('with, in, mit, avec, dans, con, com, em, en, met, med, i, z, w, с, cu, עם, مع'),
);
/** Nothing more is said of it: "(about 1 cup)", "(2 cups, sifted)", "(22 ounces total)". */
const ENDS = /^\.?(?: total| \p{L}+(?:ed|ly))*\s*(?:$|[,;)]|(?:[/=|+–-]|or )\s*[\d¼-¾⅐-⅞])/u;

const FOR_EACH = `
l, liter, litre, litro, litr, литр, kg, kilo, кг, person, pers., persona, personne, persoon, pessoa, osobę, человека, portion, porción, porzione, porção, porcję, porție, porsi, порцию`;
/** "1 cube to 500 ml" and "10 g per litre" stay as strong. */
const SHARE = new RegExp(
  `^[^,;()+/\\d]* (?:${anyOf('to, für, auf, pour, til, till')} \\d|${anyOf('per, pro, par, por, al, na, на')} (?:\\d|${anyOf(FOR_EACH)}${WORD_END}))`,
  'u',
);

/** Each is read by itself, and a broken page's line may hold hundreds. */
const MOST_FIGURES = 12;

type Line = {
  sentence: string;
  name: string;
  amount: IngredientAmount | undefined;
  /** What stands between number and name: "4 (6-ounce) fillets", "1 cup (5 oz) flour". */
  inFront: string[];
  /** What stands in brackets further back. */
  comments: string[];
  preparation?: string;
  purpose?: string;
  language: string;
};
/** Reads one as a line of its own. */
type Read = (line: string) => { amount: IngredientAmount | undefined };
type Further = IngredientAmount & { text: string };

/**
 * The amounts in a line's name and remarks that surely belong to the whole, each with its text as it
 * stands there; `again` are those that only say the amount in front in another unit. A heat, a time, a size
 * or a strength is none of them: whatever isn't sure stays as it was written.
 */
export function furtherAmounts(line: Line, read: Read) {
  const sure: Further[] = [];
  const again: Further[] = [];
  const unsure: string[] = [];
  let wasSure = false;
  for (const figure of figuresOf(line).slice(0, MOST_FIGURES)) {
    const { text, lead, rest } = figure;
    const { amount } = read(`${text} x`);
    const begins: boolean = BEGINS.test(lead) || (wasSure && GOES_ON.test(lead));
    const owns = [figure.isOnTop ? undefined : line.amount, ...sure].flatMap((own) => own ?? []);
    const found: Found = amount?.quantity
      ? judge({ ...figure, amount, begins, isBehindAmount: wasSure, owns }, line)
      : undefined;
    wasSure = found !== undefined;
    if (!found) unsure.push(rest);
    else if (typeof found === 'object') {
      sure.push({ ...amount, ...found, text: `${text} ${found.unit}` });
    } else sure.push({ ...amount, text });
    if (found === 'again') again.push({ ...amount, text });
  }
  // They are found by their texts, so none may stand for a figure that has to stay.
  const further = sure.filter(
    ({ text }) =>
      !unsure.some((rest) => rest.startsWith(text) && !/^[.,/]?\d/.test(rest.slice(text.length))),
  );
  return { further, again };
}

type Found = 'more' | 'again' | { unit: string; unit_words: string[] } | undefined;
type Judged = Figure & {
  amount: IngredientAmount;
  begins: boolean;
  isBehindAmount: boolean;
  owns: IngredientAmount[];
};

/** What is counted, or whether it is more or the same again; nothing where neither is sure. */
function judge(figure: Judged, line: Line): Found {
  const { text, lead, rest, unit, amount, begins, owns } = figure;
  // What is said instead of a size is one, too.
  const isOnTop = ON_TOP.test(lead) && (figure.isBehindAmount || !BESIDE_FIGURE.test(lead));
  if ((figure.isSize && !isOnTop) || figure.isShare) return undefined;
  const behind = rest.slice(text.length);
  // "Salt and pepper, 1 tsp each" says how much, while "ramekins, 1 cup each" has a size.
  const isOfSeveral =
    !line.amount &&
    IN_SPOONS.test(amount.unit ?? '') &&
    /^ each\b/i.test(behind) &&
    / (?:and|&) /i.test(line.sentence.slice(0, line.sentence.indexOf(rest)));
  if (!isOfSeveral && countsNothing(behind, text, lead)) return undefined;
  const isOfAll = begins && !figure.isOfEach;
  const isWithFood = isOfAll || WITH.test(lead);
  const isSure = line.amount
    ? isOnTop && !figure.isAside && (figure.isBehindAmount || !/\d/.test(lead))
    : isHowMuch(figure, line);
  if (!unit && !figure.isCounted) {
    const isLed = isSure || isOnTop || isWithFood || TAKEN_FROM.test(lead);
    const thing = isLed ? countedThing(figure, line) : undefined;
    // "Chinese 5 spice", "Heinz 57 sauce"
    const isEnglish = line.language === 'en' && isEnglishName(line.name);
    return thing ?? (isSure && !isEnglish ? 'more' : undefined);
  }
  // "1勺生抽2勺醋"
  const isOfFood =
    (isWithFood || (IN_SPOONS.test(amount.unit ?? '') && !figure.isOfEach)) &&
    isFood(figure.food, line.language);
  if (isSure || isOnTop || isOfFood || (isOfAll && !unit)) return 'more';
  if (!unit || !begins || !ENDS.test(rest.slice(text.length))) return undefined;
  if (owns.some((own) => agree(own, figure, line.name))) return 'again';
  // "3 tbsp butter, 1 tbsp melted"
  return isOfAll && IN_SPOONS.test(amount.unit ?? '') ? 'more' : undefined;
}

type Figure = ReturnType<typeof figuresOf>[number];

/**
 * A line without an amount in front has it further back, whatever word is at it: "豆腐 1丁", "le jus de 2
 * citrons". A long note has none.
 */
const isHowMuch = ({ lead, unit, begins, isRemark }: Judged, { sentence, language }: Line) =>
  (!isRemark || begins || TAKEN_FROM.test(lead) || isFood(lead, language)) &&
  (!leadsToNoAmount(lead.trim()) || (!unit && TAKEN_FROM.test(lead))) &&
  !/^(?:\S+ ){15}.*\p{L}\.$/u.test(sentence);

function figuresOf({ name, amount, language, sentence, inFront, comments, ...remarks }: Line) {
  const isMeasured = measureOf(amount?.unit) !== undefined;
  const { preparation = '', purpose = '' } = remarks;
  const leadOf = (aside: string) =>
    sentence.slice(Math.max(0, sentence.indexOf(name)), Math.max(0, sentence.indexOf(aside)));
  return [name, ...inFront, ...comments, preparation, purpose].flatMap((whole) =>
    [...fold(whole).matchAll(FIGURE)].map(({ 0: all, 1: number = '', 2: word = '', index }) => {
      const unit =
        all.endsWith('cm') && measureOf(amount?.unit) === 'length' ? 'cm' : englishUnit(word);
      const rest = whole.slice(index);
      const text = rest.slice(0, unit || word ? all.length : number.length);
      const lead = fold(whole.slice(0, index));
      const food =
        /^\.? ?(?:(?:of|de|di|du|des) |d['’])?([^,;()+/\d]*)/
          .exec(rest.slice(text.length))?.[1]
          ?.trim() ?? '';
      return {
        text,
        rest,
        unit,
        /** "2 Zehen" are counted in something, "2 Zwiebeln" are not. */
        isCounted: (word !== '' && !unit) || beginsWithCountWord(food),
        food,
        // The Dutch "of" is an "or", and the Polish "i" and the Filipino "at" are an "and".
        lead: /nl|pl|fil/.test(language) ? lead.replace(/(?:^| )(?:of|en|i|at) $/, ' or ') : lead,
        isShare: SHARE.test(fold(rest.slice(number.length))),
        /** A name that begins with a figure has a size in front: "2 | 15-ounce canned pears". */
        isSize: whole === name && lead === '' && (amount ? true : sentence.startsWith(name)),
        /** What comes on top has a weight of its own: "1 cup flour, plus more to dust (20 g)". */
        isOnTop: comments.includes(whole) && /(?<!\p{L})plus(?!\p{L})|\+/iu.test(leadOf(whole)),
        isInFront: inFront.includes(whole),
        isRemark: whole !== name,
        isAside: whole === preparation,
        /** "1 packet (7 g yeast)" says how much is in each. */
        isOfEach:
          !isMeasured &&
          (inFront.includes(whole) || comments.includes(whole) || lead.includes('(')),
      };
    }),
  );
}

/** Nobody gives the size of a piece in cups or spoons. */
const IN_SPOONS = /^(?:cup|tbsp|tsp|勺)$/;

const measured = ({ quantity = 0, unit = '' }: IngredientAmount) => ({ amount: quantity, unit });

/** Whether the figure says the same again: 142 g of 5 oz, or the cup that 2 onions fill. */
function agree(own: IngredientAmount, { amount, food, isInFront }: Judged, name: string) {
  if (measureOf(own.unit)) return canBeSame(measured(own), measured(amount));
  // "4 salmon fillets (500 g)" may weigh that much each or together, which only the cook knows.
  if (food === 'total') return true;
  const isPiece = own.unit ? PIECE.test(own.unit) : !isInFront && isFood(name);
  return isPiece && IN_SPOONS.test(amount.unit ?? '');
}

/** "4 cloves garlic" fill a spoon together; "2 cans (1 cup)" may hold that much each. */
const PIECE = /^(?:clove|stalk|rib|head|bunch|sprig|leaf|bulb|ear|handful|stick|slice)/;

/** "2 small onions", "3 cloves": a food that is counted, or what one counts it in. */
function countedThing({ food, lead }: Figure, { amount, language }: Line) {
  const isEnglish = language === 'en';
  const [first = ''] = food.split(' ');
  const [phrase = ''] =
    /^(?:\S+ ){0,2}?\S+(?= (?:(?:or|and|plus|with|from|in|for)\b|[–-])|$)/.exec(food) ?? [];
  const unit = COUNTED.has(pluralize.singular(first)) ? first : phrase;
  if (!unit || measureOf(unit)) return undefined;
  const things = unit.split(' ').filter((word) => !isDescriptorUnit(word));
  // "1 kg potatoes (5 large)", but of "3 cloves, 1 whole" one is a part.
  if (things.length === 0 && !measureOf(amount?.unit) && !ON_TOP.test(lead)) return undefined;
  const forms = isEnglish && things.length > 0 ? countedForms(unit) : [unit];
  // "With 2 egg yolks", but "in 2 pieces".
  const isKnown =
    (isFood(unit, language) && !/^[a-z]{1,2}$/.test(unit)) ||
    (things.length < 2 && isEnglish && !WITH.test(lead));
  return forms && isKnown ? { unit, unit_words: forms } : undefined;
}
