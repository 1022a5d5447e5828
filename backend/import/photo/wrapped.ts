import { headingOf } from '../text/headings';
import { countsNoFood } from '../text/likeness';
import { endsSentence, NUMBERED } from '../text/lineShapes';
import { isCounted, isItem } from './items';
import { heightOf, type Line, medianOf, middleOf, textOf, widthOf } from './scan';

/** What was too wide for its column goes on in the next line, or at the top of the next column. */
export function wholeLinesOf(columns: Line[][]): string[] {
  const whole: string[] = [];
  for (const column of columns) {
    let isInList = false;
    for (const [i, line] of column.entries()) {
      const text = textOf(line);
      const begun = whole.at(-1) ?? '';
      const above = column[i - 1];
      const isSameLine = above
        ? isBelow(above, line, column) &&
          goesOn(begun, text, isInList, () => isApart(above, line, column))
        : /^\p{Ll}/u.test(text) && isSentence(begun) && !endsSentence(begun);
      const heading = headingOf(text);
      const isTitleToo = above && !heading && isTitle(above, column) && isTitle(line, column);
      if (isSameLine || isTitleToo) whole[whole.length - 1] = `${begun} ${text}`;
      else whole.push(text);
      if (heading) isInList = heading.block === 'ingredients';
      else if (isItem(text)) isInList = true;
      else if (NUMBERED.test(text) || endsSentence(text)) isInList = false;
    }
  }
  return whole;
}

const isSentence = (text: string) =>
  isCounted(text) || (!isItem(text) && /\p{L}{2}[.!?] /u.test(text));

function goesOn(
  begun: string,
  text: string,
  isInList: boolean,
  isSetApart: () => boolean,
): boolean {
  if (headingOf(text) || headingOf(begun) || isCounted(text)) return false;
  const isSmall = /^[\p{Ll}(]/u.test(text);
  // "1 Bund glatte Petersilie, sehr fein gehackt" is no step there.
  if (isInList || isItem(begun)) return isSmall && !isItem(text) && isSetApart();
  if (isCounted(begun)) return true;
  if (isSentence(begun)) return !endsSentence(begun);
  return (isSmall || countsNoFood(text)) && begun.split(' ').length > 5 && !endsSentence(begun);
}

const isTitle = (line: Line, column: Line[]) =>
  heightOf(line) > 1.5 * medianOf(column.map(heightOf));

const distance = (above: Line, line: Line) => middleOf(line) - middleOf(above);

/** Whether the first word of this line had no place in the one above. */
function isBelow(above: Line, line: Line, column: Line[]): boolean {
  const edge = Math.max(...column.map(({ bbox }) => bbox.x1));
  const [word] = line.words;
  const height = heightOf(line);
  if (!word || distance(above, line) > 2.2 * height) return false;
  return above.bbox.x1 + widthOf(word) + height / 2 > edge;
}

/** Whether the line is set in, or closer to the one above than a list's items to each other. */
function isApart(above: Line, line: Line, column: Line[]): boolean {
  const between = column.flatMap((other, i) => {
    const before = column[i - 1];
    return before && isItem(textOf(other)) ? [distance(before, other)] : [];
  });
  return (
    line.bbox.x0 > above.bbox.x0 + heightOf(line) / 2 ||
    distance(above, line) < 0.93 * medianOf(between)
  );
}
