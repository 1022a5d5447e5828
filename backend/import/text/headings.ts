import { inOurDigits } from '#/core/measurement/numberWords';
import { anyOf, fold, tidyLine, WORD_END, WORD_START, wordCount } from '../../recipes/words';
import { DISH_PARTS, FOR_THE, HEADING_WORDS } from './headingWords';
import { AMOUNT, NUMBERED, VERBS } from './lineShapes';

/** What stands under a heading; "other" is what recipes have no place for. */
export type Block = keyof typeof HEADING_WORDS;

const patterns = (['ingredients', 'directions', 'notes', 'other'] as const).map((block) => ({
  block,
  begins: new RegExp(`^${anyOf(HEADING_WORDS[block])}${WORD_END}`, 'u'),
  ends: new RegExp(`${WORD_START}${anyOf(HEADING_WORDS[block])}$`, 'u'),
}));
const FOR = '(?:for|f[uüoö]r|pour|para|per|voor|till?|na|dla|для|pentru|на|για|untuk|برای)';
/** With what closes the heading in front: "【材料】（2人分）", "[재료] 2인분"; but "材料3つで簡単" boasts. */
const FOR_HOW_MANY = new RegExp(
  String.raw`^[\s\]】》〉＞>」≫☆*/|｜]*(?:[(（[【][^)）\]】]*[)）\]】]|作りやすい分?量|[^、，]{0,15}\d[人台個枚本皿]分|${FOR}:? \d+$|(?:${FOR}:?\s+(?:ca\.? )?)?\d+(?:[-–~〜～]\d+)?\s*(?!min|h\b|つ|種|가지|[种樣样])\p{L}[\p{L}.()]*)`,
  'iu',
);

const withoutSigns = (line: string) => line.replace(/^[^\p{L}\p{N}]+/u, '');

/** "Ingredients", "Ingredients:", "Ingredients: eggs, milk", but not "Instructions are easy" */
export function headingOf(
  line: string,
  isTranslated = false,
): { block: Block; rest: string } | undefined {
  const plain = withoutSigns(line);
  const folded = fold(plain.slice(0, 60));
  for (const { block, begins } of patterns) {
    const found = begins.exec(folded);
    if (!found) continue;
    const behind = plain.slice(found[0].length);
    // "Ingredients 材料:", "Zutaten / Ingredients", "コツ・ポイント"; but "Gather the ingredients" is a step.
    const isStep = found[0] === 'gather' && !/[:：]$/.test(behind);
    const isNamedAgain = /^[\s/|(・&]/.test(behind) && !isTranslated && !isStep;
    const again = isNamedAgain ? headingOf(behind, true) : undefined;
    if (again?.block === block) return again;
    // "Preparation 10 minutes" is a time.
    if (/^[\s:：\-–]*\d+\s*(?:m[in]|h|st|tim|мин|dak|分)/i.test(behind)) continue;
    // "步骤1把水煮开" is the first step, and "Tip 2 eggs into the bowl" one as well.
    const isCounted = /directions|notes/.test(block) && /^\s*\d/.test(behind);
    const forHowMany = isCounted ? null : FOR_HOW_MANY.exec(inOurDigits(behind));
    const rest = behind.slice(forHowMany?.[0].length ?? 0);
    if (!/[\p{L}\p{N}]/u.test(rest)) return { block, rest: '' };
    if (/^(?:\s*[:：]|\s*[-–]\s)/.test(rest)) return { block, rest: rest.replace(/^\s*\S\s*/, '') };
  }
  return undefined;
}

const RECIPE = anyOf(`
recipe, recette, receta, receita, ricetta, rezept, recept, receptet, opskrift, opskriften, oppskrift, oppskriften, przepis, rețeta, tarif, tarifi, рецепт, resep, resepi, מתכון, המתכון, الوصفة, وصفة, रेसिपी, レシピ, 레시피, 食谱, 食譜`);
const ONLY_RECIPE = new RegExp(`^${RECIPE}\\P{L}*$`, 'u');
const SPEAKS_OF_RECIPE = new RegExp(`${WORD_START}${RECIPE}${WORD_END}`, 'u');
/** "Here is the recipe you asked for:" stands over all of it, not over a group. */
export const speaksOfRecipe = (line: string) => SPEAKS_OF_RECIPE.test(fold(line));
/** Below the ingredients, "Recipe:" announces the steps; elsewhere all of it. */
export const saysRecipe = (line: string) => ONLY_RECIPE.test(fold(withoutSigns(line)));

const INLINE = new RegExp(
  String.raw`${WORD_START}(?:(${anyOf(HEADING_WORDS.ingredients)})|${anyOf(HEADING_WORDS.directions)})${WORD_END}(?:\s*[(（][^)）]{0,40}[)）])?\s*[:：]`,
  'gu',
);

/** "Feta pasta 🍝 Ingrédients : … Préparation : …" has lost its line breaks. */
export function splitAtHeadings(line: string): string[] {
  const found = [...fold(line).matchAll(INLINE)];
  const [first, next] = found;
  // A step may well end with "… the following ingredients:".
  if (!first?.[1] || found.slice(1).some(([, again]) => again)) return [line];
  const isBehindName = /(?:[.!?。！]|\p{Extended_Pictographic}\ufe0f?)\s*$/u.test(
    line.slice(0, first.index),
  );
  if (!next && !(isBehindName && /(?:[,，、،].*){2}/.test(line.slice(first.index)))) return [line];
  const starts = found.map(({ index }) => index).filter((index) => index > 0);
  return [0, ...starts].map((start, i) => line.slice(start, starts[i]));
}

/** What is set as a title may say more: "How to make lentil soup", "Lentil soup ingredients". */
export function blockOfTitle(title: string): Block | undefined {
  if (title.length > 90 || wordCount(title) > 12 || AMOUNT.test(title) || title.endsWith('.'))
    return undefined;
  const folded = fold(withoutSigns(title))
    .replace(/[(（].*/, '')
    .replace(/[^\p{L}\p{M}\p{N}]+$/u, '');
  if (/\d\s*(?:min|h\b)|\b(?:time|tijd|tid|temps|tiempo|tempo|czas)\b/.test(folded))
    return undefined;
  // "Mix the dry ingredients" is a step's own title.
  if (
    NUMBERED.test(title) ||
    (VERBS.test(folded.split(' ')[0] ?? '') && !/^(?:cook|let)'/.test(folded))
  )
    return undefined;
  const length = ({ begins }: (typeof patterns)[number]) => begins.exec(folded)?.[0].length ?? 0;
  const [found] = patterns.filter(length).sort((a, b) => length(b) - length(a));
  return (found ?? patterns.find(({ ends }) => ends.test(folded)))?.block;
}

const PART = new RegExp(`^(?:the )?${anyOf(DISH_PARTS)}$`, 'u');
const FOR_PART = new RegExp(String.raw`^(?:${anyOf(FOR_THE)} |pour l'|per l')[\p{L}\s'&-]+$`, 'u');
/** "Zutaten für den Teig", "Bahan A" */
const LIST_OF_PART = new RegExp(
  String.raw`^${anyOf(HEADING_WORDS.ingredients)}(?:(?:\s|(?<=[\u3040-\ud7af]))[a-e]|\s${FOR}\s[\p{L}\s'&-]+)(?:\s?\([^)]*\))?$`,
  'u',
);
/** Whether a line announces the ingredients of a part, whose title it is as well. */
export const announcesPart = (line: string) =>
  LIST_OF_PART.test(fold(tidyLine(line)).replace(/[\s:：]+$/, ''));
const FRAMED = /^(?:[-–—=*_~]{2}.*[-–—=*_~]{2}|\[.*\]|【.*】|[<＜].*[>＞])$/;

/** Whether the words alone show that a line stands over a group. */
export function isSectionTitle(line: string, block: Block): boolean {
  const plain = tidyLine(line);
  if (plain.length > 50 || AMOUNT.test(plain) || NUMBERED.test(plain)) return false;
  // "Heat the oil and add the following:" is a step.
  if (block === 'directions' && wordCount(plain) > 6 && VERBS.test(plain)) return false;
  if (/[:：]$/.test(plain) || /^#+ /.test(plain) || FRAMED.test(line)) return true;
  if (block !== 'ingredients') return false;
  const isPart = PART.test(fold(plain)) || FOR_PART.test(fold(plain)) || announcesPart(plain);
  return isPart || / (?:için|के लिए)$/.test(plain);
}

export const sectionTitle = (line: string) =>
  tidyLine(line.slice(0, 200)).replace(/^[#=_~[【<＜ ]+|[\s:：\-–—=*_~\]】>＞]+$/g, '');
