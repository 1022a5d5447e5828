import type { Line } from '../../recipes/draft';
import { anyOf, fold, phrasesOf, tidyLine, wordCount } from '../../recipes/words';
import { STEP_WORDS } from './headingWords';

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);
export const STEP = `(?:${phrasesOf(`${STEP_WORDS}, etape`)
  .flatMap((word) => [word, capital(word), word.toUpperCase()])
  .join('|')})`;
/** "Step 2", "Step 2 of 5" */
const STEP_NUMBER = String.raw`${STEP}\s*(?:[#№]|n°)?\s*\d{1,2}(?!\d)(?:\s*(?:\/|of|von|sur|de)\s*\d{1,2}\b)?`;
/** "2. Schritt" */
const NUMBER_STEP = String.raw`\d{1,2}\.?\s*${STEP}(?!\p{L})`;

/**
 * The word for a step may be what to do: "1. Steg løgene" fries onions, "2. Pas op" takes care.
 * It only counts the steps before a sign or a new sentence.
 */
const NAMED_STEP = String.raw`(?:${STEP_NUMBER}|${NUMBER_STEP})\s*(?:[.):：]|[-–](?!\s*\d))\s*|${STEP_NUMBER}\s*(?![\p{Ll}–-])|${NUMBER_STEP}\s*(?![\p{Ll}\d–-])`;

export const NUMBERED = new RegExp(
  String.raw`^(?:(?:${NAMED_STEP})(?=\S)|第[一二三四五六七八九十\d]{1,3}步\s*[：:，、]?\s*|\(?\p{Nd}{1,2}\s*(?:[.):]-?\s+|[.):、．]-?(?=\P{Nd})|[-–]\s+(?=\P{Nd}))|\d{1,2}\/\s+(?=\p{L})|[①-⑳](?![をへが]|に(?![んら])|の(?!り)|と(?![うりろま])|は(?![ちんく]))\s*)`,
  'u',
);
/** A step's number on a line of its own. */
export const STEP_LABEL = new RegExp(
  String.raw`^(?:${STEP_NUMBER}|${NUMBER_STEP}|${STEP} (?:one|two|three|four|five|six|seven|eight|nine|ten)|\d{1,2}(?:\/\d{1,2})?)\s*[.):：]?$`,
  'iu',
);
export const isNumbered = (text: string) => STEP_LABEL.test(text) || NUMBERED.test(text);
export const AMOUNT =
  /^(?:(?:about|approx\.?|ca\.?|~)\s*)?(?:[\p{Nd}¼-¾⅐-⅞]|(?:one|two|three|half|an?|pinch|handful)\s)/iu;
export const VERBS =
  /\b(?:add|bake|beat|blend|boil|bring|chill|chop|combine|cook|cool|cover|drain|fold|fry|grill|heat|knead|let|marinate|mash|melt|microwave|mix|place|pour|preheat|put|reduce|roast|roll|season|serve|shake|shred|simmer|slice|soak|sprinkle|stir|strain|toss|transfer|turn|whisk)\b/i;

export const withoutNumber = (line: string) => tidyLine(tidyLine(line).replace(NUMBERED, ''));

/** Without bare numbers in front, where they count the steps: "2 minutes later, …" keeps its own. */
export function withoutCounting(steps: Line[]): Line[] {
  const counts =
    steps.length > 1 && steps.every(({ text }, i) => Number.parseInt(text, 10) === i + 1);
  return counts
    ? steps.map((step) => ({ ...step, text: step.text.replace(/^\d+[\s.:)-]*/, '') }))
    : steps;
}

export const endsSentence = (text: string) => /[.!?。！।…][)"”']?$/.test(text);
/** "sale e pepe q.b.", "сахар - 1 ст. л.", "Чеснок - 2 зуб.": the point ends a word. */
const SHORTENED = /(?:\.\s?\p{L}{1,2}|\d\s?(?!min|sec|sek|st|h)\p{L}{1,4})\.$/iu;
/** "cheese (feta is great too.)" is none: only its brackets hold one. */
export function tellsSentence(text: string): boolean {
  const plain = text.slice(-250).replace(/(?: ?\([^()]*\))+$/, '');
  return endsSentence(plain) && !SHORTENED.test(plain);
}

/** What joins the words of a sentence, and ends no ingredient. */
const JOINS = new RegExp(
  ` ${anyOf(`
and, plus, about, then, or, soit, with, for, to, of, de, di, da, du, von, dari, in, at, on, the, und, oder, mit, für, bei, auf, et, ou, avec, pour, à, dans, y, o, con, por, en, a, e, com, para, em, per, met, voor, op, og, med, i, på, och, eller, z, do, na, lub, cu, la, sau, ve, ile, veya, и, с, на, или, dan, atau, dengan, sa`)}$`,
  'u',
);
/** Whether the text can't end here. */
export const joinsOn = (text: string) => text.endsWith(',') || JOINS.test(fold(text));

/** The last of several sentences may end with a picture where its full stop would be. */
const isParagraph = (line: string) =>
  wordCount(line) > 12 && /\p{L}{3}(?:[)"”’]?[.!] (?=\P{Ll})|[。！])./u.test(line);

/** Whether a line behind ingredients tells what to do with them. */
export function isStep(line: string): boolean {
  const plain = withoutNumber(line);
  if (AMOUNT.test(plain) || plain.endsWith(':')) return false;
  const words = wordCount(plain);
  return (
    (words > 5 && tellsSentence(plain)) ||
    (words > 3 && VERBS.test(plain.split(' ')[0] ?? '')) ||
    isParagraph(plain)
  );
}
