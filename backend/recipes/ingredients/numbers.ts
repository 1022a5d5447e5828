import { inOurDigits, NUMBER_WORDS } from '#/core/measurement/numberWords';
import { anyOf, fold, phrasesOf, UNSPACED, WORD_END } from '../words';
import { aisleOf, isFood } from './aisles';
import { belongsToName, countsNothing } from './noAmounts';
import { englishUnit, ownWords, UNIT_WORD } from './unitWords';

export const NUMBER = String.raw`(?:\d+(?:[.,]\d+)?(?:\s*[¼-¾⅐-⅞]|\s+\d+\/\d+|\/\d+)?|[¼-¾⅐-⅞])`;
/** What stands between the two numbers of a range. */
const TO = `(?:\\s?[-–—~〜到至或]\\s?|\\s${anyOf(`
to, or, bis, oder, a, ou, o, tot, of, till, til, eller, do, lub, до, или, până la, sau, ila, veya
sampai, hingga, atau, hanggang, से, या, עד, או, إلى, الى, أو, تا, یا`)}\\s)`;
export const QUANTITY = `${NUMBER}(?:${TO}${NUMBER})?`;
const RANGE = new RegExp(`^(${NUMBER})${TO}(?=[\\d¼-¾⅐-⅞])`, 'u');
/**
 * With what pages add to be right for one and for many: "tablespoon(s)", "Prise/n". Scripts without spaces
 * say something there: "淀粉 10g（可选）" is optional, and "卵 1個（M）" a medium one.
 */
export const UNIT = String.raw`(${UNIT_WORD})(?:(?<!${UNSPACED})\((?!${UNSPACED})\p{L}{1,2}\)|\/e?n\b)?${WORD_END}(?!['-]\p{L})\.?`;

const WORD_NUMBERS = new Map(
  Object.entries(NUMBER_WORDS).flatMap(([number, words]) =>
    phrasesOf(fold(words)).map((word) => [word, number] as const),
  ),
);
/** "Two" and "half" in figures. */
export const wordNumber = (word: string) => WORD_NUMBERS.get(word);

/**
 * "A few" are no one, the A of "A 醤油" is what its steps call it, "o suco de 2 limões" has an article, and
 * the Turkish "un 3 bardak" is flour.
 */
const NO_NUMBER =
  /^(?:few|little|couple|bit|peu|poco|po'|pouco|paar|wenig|beetje|gusto|gosto|spice)\b|^[\u3040-\ud7af]|^\p{L}+ d[ei] \d+ (?!gram|litr)\p{L}{4}/u;

const HALF = anyOf(`
half, a half, media, medio, mezza, mezzo, demi, demie, meia, meio, pół, половиной, en halv, en halvt, een half
een halve, jumătate, kalahati, kalahating, نیم, نصف, חצי, आधा`);
const PART = `(${HALF}|\\d\\/\\d(?!\\d)|[¼-¾⅐-⅞])`;
const COUNT = '^([\\p{L}\\p{M}]+|\\d+)';
const AND = anyOf('and, &, y, e, et, und, i, и, с, ve, og, och, en, și, dan, at, و, ו, और');
/**
 * "1-1/2" is no range, and "1 and 1/2" no list, but "one-half" is half of one; "2 i pół szklanki", "bir
 * buçuk bardak"
 */
const PART_BEHIND = new RegExp(
  `${COUNT}(?:(?:- ?(?!\\p{L})| ${AND}[ -])${PART}| (?:bucuk|setengah))(?= ?\\p{L})`,
  'u',
);
/** "2 tazas y media de harina", "un cucchiaio e mezzo di olio", "1 cebolla y media" */
const PART_BEHIND_UNIT = new RegExp(
  `${COUNT} (?!half )(\\p{L}+(?: (?:a|de|da) \\p{L}+)?)\\.? ${AND} ${PART}(?=( (?:of |d[ei] |d'|[\\u0590-\\u06ff]))|$|,| \\()`,
  'u',
);
const figure = (word = 'half') => (/^\p{L}/u.test(word) ? '1/2' : word);
const countOf = (word: string) => /^\d+$/.exec(wordNumber(fold(word)) ?? word)?.[0];

/** "2 and a half cups" as "2 1/2 cups". */
function withPartBehind(text: string): string {
  const folded = fold(text);
  const [behind = '', count = '', part] = PART_BEHIND.exec(folded) ?? [];
  if (countOf(count)) return `${countOf(count)} ${figure(part)}${text.slice(behind.length)}`;
  const [all = '', own = '', unit = '', more, of] = PART_BEHIND_UNIT.exec(folded) ?? [];
  if (!countOf(own) || (of && LONE_UNIT.exec(`${unit} `)?.[1] !== unit)) return text;
  const written = text.slice(own.length, own.length + 1 + unit.length);
  return `${countOf(own)} ${figure(more)}${written}${text.slice(all.length)}`;
}

type Spelling = [written: RegExp, plain: string | ((...found: string[]) => string)];

/** The ways to write a number, each with the one that the parser reads. */
const SPELLINGS: Spelling[] = [
  // "２００ｇ"
  [/[\uff01-\uff5e]/g, (wide) => wide.normalize('NFKC')],
  // "1.500 g": three digits are thousands of something small, and a part of something large.
  [/(?<![\d.,])([1-9]\d?)[.,](\d{3})(?=\s*(?:gr?|gram\p{L}*|ml)(?!\p{L}))/giu, '$1$2'],
  // "0,5 dl"
  [/(\d),(\d{1,3})(?!\d)/g, '$1.$2'],
  // ".5 cup"
  [/^\.(?=\d)/, '0.'],
  // "2~3個", "200/250 g"
  [/(?<=\d)[~〜](?=\d)|(?<=^\d{2,3})\/(?=\d{2,3} ?(?:gr?|ml)\b)/gi, '-'],
  // "8/10 gamberi" are eight to ten; "5/8 cup" is a part.
  [/^(?![57]\/8|\d+\/(?:16|32|5 cup))([4-9]|[12]\d)\/(?=\d\d? \p{L})/u, '$1-'],
  // "بصلة واحدة" is an onion, and "كوبان" are two cups.
  [/^([\u0590-\u06ff ]+?) (?:واحدة?|אחת|אחד)(?!\p{L})/u, '1 $1'],
  [
    /^(\p{L}{2,}?)(ت?)[اي]ن(?: (\p{L}+?)ت[اي]ن)?(?!\p{L})/u,
    (written, stem = '', t, how) => {
      const one = stem + (t && 'ة') + (how ? ` ${how}ة` : '');
      return isFood(one) || LONE_UNIT.test(`${fold(one)} `) ? `2 ${one}` : written;
    },
  ],
  // "½1 כוסות", as pages write it whose lines begin on the right
  [/^([¼-¾⅐-⅞]|\d\/\d) ?(\d) (?=[\u0590-\u06ff])/u, '$2 $1 '],
  // "כוס וחצי קמח" is a cup and a half, "2 וחצי כוסות" are two and a half.
  [
    /^(\d*) ?(?:(\S+(?: \S+)??) )??(?:ו|و ?)(חצי|רבע|نصف|نیم|ربع)(?= |$)/u,
    (written, count, unit = '', part = '') =>
      (unit ? englishUnit(fold(unit)) : count)
        ? `${count || 1} ${wordNumber(part)} ${unit}`.trimEnd()
        : written,
  ],
  // "1/4th cup"
  [/(\d\/\d)(?:th|rd)s?\b/, '$1'],
  // "大さじ1と1/2", "大さじ1・1/2", "1又1/2杯"
  [/(\d) ?[と又과・] ?(?=\d\/\d)/, '$1 '],
  // "大さじ1杯"
  [/(?<=(?:さじ|カップ) ?[\d./ -]*\d)杯/g, ''],
  [/^.+/, withPartBehind],
  // "1/2 an onion"
  [/^(1\/2|½) an? /i, '$1 '],
  // "1 colher (sopa)"
  [/(?<=colher|colheres|x[íi]caras?) \((?:de )?(sopa|ch[áa])\)/i, ' de $1'],
];

export const plainNumbers = (line: string): string =>
  SPELLINGS.reduce(
    (text, [written, plain]) =>
      // The compiler sees the two kinds of replacement apart.
      typeof plain === 'string' ? text.replace(written, plain) : text.replace(written, plain),
    inOurDigits(line),
  );

const LONE_UNIT = new RegExp(`^${UNIT} `, 'u');
const AMOUNT_BEHIND = new RegExp(
  String.raw`(?:[\s:…–—-]|(?<=[\u3040-\ud7af)])(?<![大中小]))(?:x ?)?(?:${QUANTITY} ?(?:${UNIT})?|${UNIT} ?${QUANTITY}|(?<=[:–—-] )${QUANTITY}(?<word> \p{L}{1,15}))(?= ?(?:\([^()]*\))?$)`,
  'u',
);

const PARTS: Record<string, number> = { half: 2, third: 3, quarter: 4, fourth: 4, eighth: 8 };
const PART_IN_WORDS = new RegExp(
  `^(?:(\\w+) and )?(?:(an?|one|two|three|[1-3])[ -])?(${Object.keys(PARTS).join('|')})s?[ -](?:of )?(?:an? )?(?!(?:and|&)[ -])`,
  'i',
);

/** "Two-thirds cup", "one and a half cups", "half an onion" */
const withPartInFigures = (line: string) =>
  line.replace(PART_IN_WORDS, (written, whole = '', count = 'a', part = '') =>
    whole && !countOf(whole)
      ? written
      : `${countOf(whole) ?? ''} ${countOf(count)}/${PARTS[part.toLowerCase()]} `.trimStart(),
  );

/** "سیر 3 حبه پیاز 1 عدد" has two foods, each with its own; "Gouda 48% 200 g" has one. */
const holdsAmount = (name: string) =>
  MEASURED.test(fold(name)) ||
  /\d,/.test(name) ||
  !countsNothing(/[\d¼-¾⅐-⅞]( ?\p{L}.*)$/u.exec(name)?.[1] ?? '', '');

/** "Zitrone, Saft von 1/2"; a size has its unit: "Karotten, Stücke von 100 g". */
const PART_OF =
  /^([^,\d]+), (\p{L}[^\d]*) (?:of|from|von|de|di|van|av|af|fra|z|din) ([\d¼-¾⅐-⅞/ –-]+?)(?= ?\(|$)/iu;

/** "3 - leeks", "2 - 15 oz cans" */
const COUNT_APART =
  /^(\d+) [-–:] (?=\p{L}|\d[\d.]*[ -]?(?:oz|ounces?|lbs?|g|ml)\.? (?:can|tin|jar|box|bag|pack|pkg|bottle|carton|container)\p{L}*(?!\p{L}))/iu;

/** "half a lemon", "pinch of salt", "Farina 200 g" and "砂糖 大さじ2" all begin with a number then. */
export function withNumberInFront(line: string, language = 'en'): string {
  const text = withPartInFigures(line)
    .replace(/^([^\d¼-¾⅐-⅞(]+) \(([^()]+)\)$/, (written, name, inside) =>
      hasMeasure(inside) && isBareAmount(inside) ? `${inside} ${name}` : written,
    )
    .replace(PART_OF, (written, whole, part, count) =>
      aisleOf(whole) === 'Produce' || isFood(part, language)
        ? `${count} ${whole}, ${part}`
        : written,
    );
  if (/^[\d¼-¾⅐-⅞]/.test(text)) return text.replace(COUNT_APART, '$1 ');
  const folded = fold(text);
  const [first = ''] = folded.split(' ');
  // In Turkish "un" is flour.
  const number = /^un[ -]+\d/.test(folded) ? undefined : WORD_NUMBERS.get(first);
  const [range = '', to = ''] = /^\S+ (?:to|or|bis|oder|à|ou|tot|of) (\S+)(?= )/.exec(folded) ?? [];
  if (number && WORD_NUMBERS.has(to)) {
    return `${number}-${WORD_NUMBERS.get(to)}${text.slice(range.length)}`;
  }
  const second = folded.split(/[ -]/)[1] ?? '';
  if (number === '1' && WORD_NUMBERS.get(second) === '1/2') {
    return `1/2 ${text.slice(first.length + second.length + 2)}`;
  }
  if (number && text !== first && !NO_NUMBER.test(folded.slice(first.length + 1))) {
    return number + text.slice(first.length);
  }
  const { index = 0, 0: found = '', groups } = AMOUNT_BEHIND.exec(folded) ?? {};
  const name = text.slice(0, index).replace(/[\s:…・–—.,-]+$/, '');
  const amount = text.slice(index, index + found.length).replace(/^[\s:…–—-]*(?:x ?)?/, '');
  const isSize = groups?.word && countsNothing(groups.word, '1', name);
  if (name && amount && !isSize && !belongsToName(name, amount, language) && !holdsAmount(name)) {
    const inOrder = amount.replace(/^([^\d¼-¾⅐-⅞]+)(.+)$/, '$2 $1');
    return `${inOrder} ${name}${text.slice(index + found.length)}`.replace(/ +/g, ' ');
  }
  const lone = text.slice(0, LONE_UNIT.exec(folded)?.[1]?.length ?? 0);
  const isOne =
    // Arabic and Hebrew have no article: "כוס קמח" is one cup.
    (/^[\u0590-\u06ff]/.test(folded) && ownWords(lone)?.[0] === lone) ||
    /^(?:dash|splash|drizzle|knob|handful|bunch|sprig)\b/.test(folded) ||
    englishUnit(fold(lone)) === 'pinch';
  return isOne ? `1 ${text}` : text;
}

/** "2 of 3 uien" as "2-3 uien", while "1 o 1/2" would be one and a half then. */
export function withHyphen(text: string): string {
  const [range = '', from = ''] = RANGE.exec(fold(text)) ?? [];
  const next = text.slice(range.length);
  const isSmaller = /^\d+$/.test(from) && /^(?:\d+\/|[¼-¾⅐-⅞])/.test(next);
  return range && !isSmaller ? `${from}-${next}` : text;
}

const LEVELLED = '(?:(?:gestr|geh|gehaufter?|gestrichener?|grosses?|petites?|plaskie?j?)\\.? )?';
/** Elsewhere "St." is short for pieces. */
const SAINT =
  /\bst\.? (?:louis|germain|george|john|andr[eé]|agur|jacques|m[oô]ret|nectaire|marcellin)/i;
/** What begins with a unit's word and isn't measured in it. */
const NAMED_AFTER_UNIT = anyOf(`
cube steak, fillet steak, rib steak, rib eye, rib roast, strip steak, strip loin, link sausage, roll mop, bottle gourd
loaf tin, loaf pan, loaf cake, sheet pan, sheet cake, shot glass, can opener, tin opener, bottle opener, jar lid, bar stool
serving bowl, serving dish, serving spoon, m.-groß, m.-große, m.-großer`);
/** What a German cook counts: of these "1 gr." is a large one. */
const LARGE = anyOf(`
Dose, Flasche, Glas, Gläser, Kopf, Köpfe, Packung, Scheibe, Stück, Bund
Apfel, Äpfel, Aubergine, Ei, Eier, Gurke, Karotte, Kartoffel, Möhre, Paprika, Tomate, Zitrone, Zucchini, Zwiebel`);
/** "2 fillet steaks", "1 gr. Dose/n Tomaten" */
const NAME_NEXT = new RegExp(
  `^(?:${QUANTITY} ${NAMED_AFTER_UNIT}|(?!\\d\\d)${QUANTITY} gr\\. ${LARGE})(?:e?[ns])?${WORD_END}`,
  'u',
);
export const isNameNext = (text: string) => NAME_NEXT.test(fold(text));

const AMOUNT_IN_FRONT = new RegExp(`^(${QUANTITY}) ?(?:d[ei] )?${LEVELLED}${UNIT}`, 'du');

type Translated = {
  text: string;
  /** The unit as the line has it. */
  written?: string;
  /** The same for one that counts, which is taken out of the text. */
  counted?: string;
};

/** "2 EL Öl" as "2 tbsp Öl". */
export function inEnglishUnits(text: string, language = 'en'): Translated {
  const found = AMOUNT_IN_FRONT.exec(fold(text));
  if (!found || SAINT.test(text) || isNameNext(text)) return { text };
  const quantity = text.slice(0, found[1]?.length);
  const rest = text
    .slice(found[0].length)
    .replace(/^, (?:gestr\.|gehäuft) /, '')
    .trim();
  // "2 cc de levure" are coffee spoons; a short French recipe may pass for a Spanish one.
  const isSpoon = found[2] === 'cc' && language !== 'en' && Number.parseFloat(quantity) < 10;
  // A cup in Chinese; in Japanese a spoon or ladle has as many, too: "おたま 2杯".
  const isFilled = found[2] === '杯' && language === 'ja';
  const unit = isSpoon || isFilled ? undefined : englishUnit(found[2] ?? '');
  if (unit === found[2] && unit !== 'pinch' && text.includes(` ${unit}. `)) return { text };
  const [, end = 0] = found.indices?.[2] ?? [];
  // "1 boîte 4/4 de tomates" is a large one.
  if (/^(\d)\/\1/.test(rest)) return { text };
  // "1 gestrichener TL" stays one.
  const word = text.slice(quantity.length, end).replace(/^ ?(?:d[ei] )?/, '');
  const written = text.charAt(end) === '.' ? `${word}.` : word;
  // "2 tazas" may be all there is to say.
  if (!rest) return { text };
  if (unit) return { text: `${quantity} ${unit} ${rest}`, written };
  return { text: `${quantity} ${rest}`, written, counted: word };
}

const ENGLISH_UNIT =
  '(?:c|t|cans?|tins?|jars?|cloves?|sticks?|bunch(?:es)?|sprigs?|slices?|handfuls?|dash(?:es)?|packages?|packets?|pkg|heads?|stalks?|parts?|pieces?|pcs?|units?)\\b(?!-\\p{L})';
const ANY_UNIT = `(?:${UNIT}|${ENGLISH_UNIT})`;
const MEASURED = new RegExp(`[\\d¼-¾⅐-⅞][ -]?${ANY_UNIT}|(?:さじ|カップ) ?\\d`, 'u');
const BARE_AMOUNT = new RegExp(
  `^(?:(?:ca\\.? )?${QUANTITY} ?${ANY_UNIT}?|${ANY_UNIT}(?: ?${QUANTITY})?|q\\.? ?b\\.?|to taste|по вкусу|適量|少々|适量|少许|약간)$`,
  'u',
);

/** Whether a number with a kitchen's unit stands anywhere in the line. */
export const hasMeasure = (line: string) => MEASURED.test(fold(plainNumbers(line)));

/** "200 g", "2" or "tbsp": a cell that needs the one beside it. */
export const isBareAmount = (text: string) =>
  text.length < 30 && BARE_AMOUNT.test(fold(plainNumbers(text)));

/** Whether an amount's name is in the next line. "4 cloves" may be all there is to say. */
export const needsName = (text: string, next = '') =>
  /[\d¼-¾]/.test(text) && isBareAmount(text) && (!/cloves?$/i.test(text) || /^garlic/i.test(next));
