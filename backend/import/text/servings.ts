import { findTimes } from '#/core/measurement/times/findTimes';
import { meaningOf } from '#/core/measurement/times/timeWords';
import { UNIT } from '../../recipes/ingredients/numbers';
import { englishUnit } from '../../recipes/ingredients/unitWords';
import { anyOf, fold, WORD_END, WORD_START } from '../../recipes/words';
import { HEADING_WORDS } from './headingWords';

/** What recipes call those who eat, or what these get: "4 servings", "Portionen: 4". */
const SERVINGS = anyOf(`
serving, servings, serves, portion, portions, people, persons, guests, portionen, personen, personnes, pers, parts, convives, personas, porciones, raciones, comensales
persone, porzioni, dosi, pessoas, porções, doses, porties, portioner, porsjoner, personer, annosta, porcji, porcje, osoby, osób, osob, osoba, persoane, porții
kişilik, kişi, kişi sayısı, porsiyon, porsiyon sayısı, porce, adag, порции, порций, порція, персоны, персон, человека, человек, μερίδες, άτομα
porsi, orang, hidangan, sajian, katao, tao, מנות, נפש, נפשות, סועדים, אנשים, أشخاص, الأشخاص, اشخاص, الاشخاص, شخص, أفراد, الأفراد, افراد, الافراد, حصص, الحصص, نفر, نفرات
लोग, लोगों, व्यक्ति, व्यक्तियों, सर्विंग, सर्विंग्स, 人分, 人前, 人份, 人数, 份数, 份量, 分量, 인분, 인분 수`);
const MAKES = anyOf(
  'serves, feeds, makes, yield, yields, ergibt, rinde, rende, rendimento, rendement, opbrengst, يكفي, تكفي, يقدم',
);
const FOR = anyOf('fur, pour, para');
/** Too common to say it unless nothing else is there: "Voor 4", "Ingredients (for 4)". */
const ALONE = anyOf(
  'for, voor, per, til, till, dla, na, pentru, untuk, para sa, для, на, עבור, ל, ל-, לـ, ل, لـ, برای',
);

const TO = anyOf(
  '-, –, —, ~, 〜, ～, /, to, or, bis, oder, a, o, ou, u, tot, til, till, do, ila, sampai, до, إلى, تا, עד',
);
/** Machines write "Serves 4.0"; "140,000 people" are readers. */
const COUNT = String.raw`(?<!\d|\d[.,])\d+(?:[.,]00?(?!\d))?(?:\s?${TO}\s?\d+)?(?![.,/]?\d)`;
const LED = String.raw`\s*[:：=–—-]?\s*(?:(?:about|approx\.?|ca\.?|circa|من|لـ?)\s*)?${COUNT}(?:\s*${SERVINGS}${WORD_END})?`;
/** "Kcal per serving: 350" says nothing of how many there are. */
const OF_EACH = String.raw`(?<!(?:(?<!\p{L})(?:per|pro|par|por|pr\.?|je|al|na|на)\s|/)\s*)`;
const FIRST = String.raw`^[^\p{L}\p{N}]*(?:${anyOf(HEADING_WORDS.ingredients)}[^\p{L}\p{N}]*)?`;
const WAYS = new RegExp(
  [
    `${WORD_START}(${MAKES})${WORD_END}${LED}`,
    `${WORD_START}(?:(${FOR})|${OF_EACH}${SERVINGS})${WORD_END}${LED}`,
    String.raw`(?:${WORD_START}${ALONE}\s?)?${COUNT}\s*(?:(?:de|na)\s)?${SERVINGS}${WORD_END}`,
    String.raw`${FIRST}${ALONE}\s?${COUNT}[^\p{L}\p{N}]*$`,
  ].join('|'),
  'gu',
);

const IN_WORDS = new RegExp(
  String.raw`(${FIRST}(?:${MAKES}|${FOR}|${ALONE}|${SERVINGS})[\s:]+)([\p{L}\p{M}]+)`,
  'u',
);
/** "Serves four" with a 4. Only at the beginning: further on, stories tell how many came. */
function withFigure(line: string): string {
  const [, lead = '', word = ''] = IN_WORDS.exec(fold(line)) ?? [];
  const end = lead.length + word.length;
  const number = meaningOf(line.slice(lead.length, end).toLowerCase());
  // "A" and "one" are often no number.
  const isCount = number?.kind === 'number' && number.value > 1;
  return isCount ? `${line.slice(0, lead.length)}${number.value}${line.slice(end)}` : line;
}

const UNIT_BEHIND = new RegExp(`^ ?${UNIT}`, 'u');
const SIZE_BEHIND = /^[ -]?(?:[%°"″x×]|inch|in\b|[cm]m\b|см)/u;
const ENERGY_BEHIND =
  /^ ?(?:k?cal|kj|kalor|к?кал|кдж|[大千]?卡|キロ|カロリー|칼로리|קלור|سعر|کالری|कैलोरी)/u;
/** No portion has fewer, and few recipes more portions: "Servings: 4 Calories: 350". */
const FEWEST_CALORIES = 40;

const FILLED = /^(?:cup|tbsp|pint|quart|gallon|l)$/;
/** A weight or an energy is no count, though a sauce may make two cups, and a dough 2 x 450 g. */
function isMeasured(number: string, behind: string, isMade = false): boolean {
  const unit = englishUnit(UNIT_BEHIND.exec(behind)?.[1] ?? '');
  if (isMade && (FILLED.test(unit ?? '') || behind.startsWith(' x '))) return false;
  return (
    unit !== undefined ||
    SIZE_BEHIND.test(behind) ||
    (Number(number) > FEWEST_CALORIES && ENERGY_BEHIND.test(behind))
  );
}

/** "Für 30 Minuten"; what follows "Serves 4 - 30 minutes" is the next thing to say. */
const isTime = (number: string, behind: string) =>
  findTimes(`${number}${behind.slice(0, 20)}`).some(({ start }) => start === 0);

/** Nobody cooks for more, and a page may count its readers. */
const MOST = 200;

/** "四人份" with a 4, but not "十四人份" */
const withSignAsFigure = (line: string) =>
  line.replace(
    /(?<![一二两兩三四五六七八九十百])[二两兩三四五六七八九](?=\s?人[份分前])/g,
    (sign) => String(meaningOf(sign)?.value ?? sign),
  );

/** How many a recipe is for, or how many pieces it makes, and where the line says so. */
function findServings(line: string) {
  const text = fold(withFigure(withSignAsFigure(line)));
  for (const match of text.matchAll(WAYS)) {
    const [found, makes, forThese] = match;
    const number = /\d+/.exec(found)?.[0] ?? '';
    const behind = text.slice(match.index + found.length);
    // "1 portion = 300 kcal", "1人分あたり 300kcal"
    const [, of = '', rest = ''] = /^[\s:：=(]*(\d+)(.*)/u.exec(behind) ?? [];
    const isOne =
      number === '1' &&
      ((of !== '' && isMeasured(of, rest)) || /^\s?(?:あたり|当たり|当り|당)/.test(behind));
    // "4 servings" already says what is counted.
    const isOther =
      /\d$/.test(found) &&
      (isMeasured(number, behind, makes !== undefined || found.startsWith('servings')) ||
        (forThese !== undefined && isTime(number, behind)));
    const count = Number(number) * (/^ dozen/.test(behind) ? 12 : 1);
    if (count > 0 && count < MOST && !isOne && !isOther)
      return { count, found, before: text.slice(0, match.index), behind };
  }
  return undefined;
}

export const servingsIn = (line: string): number | undefined => findServings(line)?.count;

/** "Liczba porcji: 4" says nothing else, unlike "Soup for 4 people" and "2 servings rice". */
export function isOnlyServings(line: string): boolean {
  const said = findServings(line);
  if (!said || /\p{L}/u.test(said.behind)) return false;
  return !/\p{L}/u.test(said.before) || /^\P{N}+[:：]/u.test(said.found);
}

/** "Porcje" over "4" */
export const isServingsInTwoLines = (label: string, line: string) =>
  label.length < 40 &&
  !/\p{N}/u.test(label) &&
  /^\p{Nd}/u.test(line) &&
  isOnlyServings(`${label}: ${line}`);
