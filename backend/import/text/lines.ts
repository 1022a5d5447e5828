import { hasMeasure } from '../../recipes/ingredients/numbers';
import { joinCells, joinLabels, withoutBorders, withoutTabs } from './copied';
import { headingOf, isSectionTitle } from './headings';
import { splitNamedList, splitRun, splitText, withLineBreaks } from './lostLines';
import { withoutMailHead } from './mail';
import { withListAnnounced } from './paragraphs';
import { plainLine } from './signs';

/** The lines of a text, each with one thing to say. */
export function linesOf(text: string): string[] {
  const whole = /[\r\n]/.test(text) ? withListAnnounced(text) : withLineBreaks(text);
  const lines = withoutChapters(withoutBorders(splitText(whole)).map(plainLine));
  const [first = '', ...more] = withoutMailHead(lines.filter((line) => /[\p{L}\p{N}]/u.test(line)));
  const begin = splitNamedList(first, more[0]);
  // Such a list may stand below the name, and "Tzatziki: 1 cucumber, … Mix it." above the next one.
  const isToldInOne = begin.length > 1 || splitNamedList(more.find(hasMeasure) ?? '').length > 1;
  const rest = isToldInOne ? more.flatMap((line) => splitNamedList(line)) : more;
  const told = [...begin, ...rest].flatMap((line) => (headingOf(line) ? [line] : splitRun(line)));
  return joinCells(withoutTabs(joinLabels(withoutHeadingNumbers(told))));
}

const COUNTER = /^\d[.)] ?/;
/** "1. 재료", "2. 양념" and "3. 만드는 법" count the parts of the recipe. */
function withoutHeadingNumbers(lines: string[]): string[] {
  const isCounted = (line: string) =>
    COUNTER.test(line) && headingOf(line.replace(COUNTER, ''))?.rest === '';
  if (lines.filter(isCounted).length < 2) return lines;
  return lines.map((line) => {
    const plain = line.replace(COUNTER, '');
    return isCounted(line) || isSectionTitle(plain, 'ingredients') ? plain : line;
  });
}

const STAMP = /^[([]?\d{1,2}:\d{2}(?::\d{2})?[)\]]?[\s:–-]+(?=\D|\d{1,2}[.)])/;
/**
 * "0:35 Ingredients" leads to a place in a video, whose steps may have such times, too. Dough that is folded at
 * 8:30 and at 9:00 keeps them, and so does a plan: "0:00 Mix 500 g flour".
 */
function withoutChapters(lines: string[]): string[] {
  const stamped = lines.filter((line) => STAMP.test(line));
  const isPlan = stamped.some((line) => hasMeasure(line.replace(STAMP, '')));
  if (isPlan || !/^\W?0?0:/.test(stamped[0] ?? '')) return lines;
  let isAmongSteps = false;
  return lines.flatMap((line) => {
    if (!STAMP.test(line)) {
      isAmongSteps = headingOf(line)?.block === 'directions';
      return [line];
    }
    return isAmongSteps ? [line.replace(STAMP, '')] : [];
  });
}
