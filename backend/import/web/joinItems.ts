import { isBareAmount } from '../../recipes/ingredients/numbers';
import { wordCount } from '../../recipes/words';
import { speaksOfCooking } from '../text/kitchenWork';
import { hasAmount } from '../text/likeness';
import { endsSentence, NUMBERED, STEP_LABEL } from '../text/lineShapes';
import { servingsIn } from '../text/servings';
import { type Box, isControl, isListed, type Row } from './row';

/**
 * What belongs to one line is often spread over several boxes: amount, unit and name in cells, a
 * step in paragraphs. Gives the rows of a box with those joined; nothing where they stay apart.
 */
export function joinItem(box: Box, rows: Row[]): Row[] | undefined {
  if (box.tag === 'dl') return joinDefinitions(box, rows);
  const [first] = rows;
  if (!first || rows.length > 10) return undefined;
  const isItem = box.tag === 'li' || box.tag === 'tr';
  if (rows.length === 1) return isItem ? [{ ...first, box: asItem(box, first) }] : undefined;
  if (rows.some((row) => row.isPlainHeading && row.block !== 'notes')) return undefined;
  if (rows.some((row) => row.box !== box && isListed(row))) {
    // An item over a list of its own is that list's title.
    return box.tag === 'li' && first.box === box
      ? [{ ...first, isBold: true }, ...rows.slice(1)]
      : undefined;
  }

  const shown = rows.filter((row) => row.box.isHidden === box.isHidden);
  // "Servings" is there to be pressed, unless its number stands beside it.
  const isFact = shown.length === 2 && servingsIn(shown.map(({ text }) => text).join(' '));
  const parts = isFact ? shown : shown.filter((row) => isBareAmount(row.text) || !isControl(row));
  const texts = parts.map(({ text }) => text);
  const amounts = texts.filter(isBareAmount).length;
  if (texts.filter((text) => !isBareAmount(text) && hasAmount(text)).length > 1) return undefined;
  if (texts.filter((text) => NUMBERED.test(text)).length > 1) return undefined;
  const isShort = texts.join('').length < 160 && !texts.some(endsSentenceOfWords);
  // Cells of one line: lines that a break divides in one paragraph are none.
  const isCells =
    isShort &&
    amounts > 0 &&
    amounts < texts.length &&
    texts.length - amounts <= (isItem ? 3 : 2) &&
    rows.filter((row) => row.box === box).length < 2 &&
    texts.filter((text) => isBareAmount(text) && /\d/.test(text)).length <= (isItem ? 2 : 1) &&
    (isItem || parts.every((row) => !row.isJoined && (row.box.rank ?? 6) > 2));
  const [number = '', said = ''] = texts;
  const isStep =
    STEP_LABEL.test(number) &&
    box.mark !== 'ingredients' &&
    (!isBareAmount(number) || !/^[\p{Ll}(]/u.test(said)) &&
    !isBareAmount(said) &&
    (box.mark === 'directions' ||
      !isBareAmount(number) ||
      wordCount(said) > 4 ||
      (endsSentence(said) && (wordCount(said) > 2 || said.endsWith('!'))) ||
      speaksOfCooking(said));
  if (isCells && !isStep) return [joined(box, parts, texts)];
  if (box.tag !== 'li' && !(box.tag === 'tr' && texts.length <= 3)) return undefined;
  const words = isStep ? texts.slice(1) : texts;
  // A step's own title leads into it.
  const isTitled = !isShort && (parts[0]?.isBold || parts[0]?.box.rank) && words[0] === texts[0];
  if (isTitled && words.length > 1 && !/[:.!?]$/.test(words[0] ?? '')) words[0] += ':';
  return words.length > 0 ? [joined(box, parts, words)] : [];
}

const endsSentenceOfWords = (text: string) =>
  endsSentence(text) && !isBareAmount(text) && text.length > 12;

/** The item takes over what its only content is named and set as. */
function asItem(box: Box, { box: inner }: Row): Box {
  return Object.assign(box, {
    mark: inner.mark,
    marked: box.marked ?? inner.marked,
    isTitle: inner.isTitle || inner.rank !== undefined || inner.tag === 'th',
  });
}

const joined = (box: Box, parts: Row[], texts: string[]): Row => ({
  text: texts.join(' ').replace(/ ,/g, ','),
  box,
  slot: box,
  isBold: false,
  isLink: parts.every(({ isLink }) => isLink),
  isJoined: true,
});

function joinDefinitions(list: Box, rows: Row[]): Row[] {
  const lines: Row[] = [];
  for (const row of rows) {
    const term = lines.at(-1);
    const isPair =
      term?.box.tag === 'dt' && row.box.tag === 'dd' && !term.block && row.text.length < 100;
    const box = { ...list, outer: list, end: list.start };
    if (isPair) lines[lines.length - 1] = joined(box, [term, row], [term.text, row.text]);
    else lines.push(row);
  }
  return lines;
}
