import { tidyLine, wordCount } from '../../recipes/words';
import { blockOfTitle, headingOf } from '../text/headings';
import { hasAmount } from '../text/likeness';
import { endsSentence, isNumbered } from '../text/lineShapes';
import { isFact } from './ingredientRows';
import { type Box, isListed, type Row } from './row';

/** A line's text, and how many of its letters are bold, link to other pages, or within this one. */
export const emptyLine = () => ({ text: '', letters: 0, bold: 0, away: 0, within: 0 });

export const lettersIn = (text: string) => text.replace(/[^\p{L}\p{N}]+/gu, '').length;

export function rowOf(line: ReturnType<typeof emptyLine>, box: Box): Row {
  const { letters, bold, away, within } = line;
  const text = tidyLine(line.text.replace(/\s+/g, ' ').slice(0, 5000)).normalize();
  const isBold = bold === letters || Boolean(box.isTitle);
  // A menu has "Ingredients" too, and the page's own name may begin with "How to make".
  const leadsAway = away > letters / 2;
  const heading = leadsAway ? undefined : headingOf(text);
  const isTitle =
    box.rank !== 1 && !leadsAway && (box.rank !== undefined || isBold || text.endsWith(':'));
  return {
    text,
    box,
    slot: box,
    isBold,
    boldShare: bold / letters,
    isLink: away + within >= letters * 0.9,
    block: heading?.block ?? (isTitle ? blockOfTitle(text) : undefined),
    isPlainHeading: heading?.rest === '',
    // What a heading says behind its colon is still heading.
    rest: box.rank && text.length < 90 ? undefined : heading?.rest,
  };
}

export function withAmounts(rows: Row[]): Row[] {
  for (const row of rows) row.hasAmount = hasAmount(row.text) && !isFact(row.text);
  // Where lines with amounts are set in bold or like titles, "salt" set the same way is no title.
  const look = ({ box }: Row) => `${box.path} ${box.names}`;
  const set = rows.filter(
    (row) => row.hasAmount && (row.box.isTitle || (row.boldShare ?? 0) > (isListed(row) ? 0 : 0.4)),
  );
  const usual = set.filter((row, i) => row.box.isTitle || set[i + 1]?.box.path === row.box.path);
  const looks = new Set(usual.map(look));
  const bold = rows.map(({ isBold }) => isBold);
  for (const [i, row] of rows.entries()) {
    // An item stands over others only if those are not bold themselves.
    const next = rows[i + 1];
    const isOver = !isListed(row) || row.box.isTitle || (next && isListed(next) && !bold[i + 1]);
    row.isBold &&= Boolean(isOver) && !looks.has(look(row));
  }
  return rows;
}

/** Where styles alone make a title, what stands under it tells: "Ingredients for lentil soup". */
export function withLooseHeadings(rows: Row[]): Row[] {
  for (const [i, row] of rows.entries()) {
    const next = rows[i + 1];
    if (!next || row.block || row.box.rank || row.hasAmount || row.isLink) continue;
    if (isListed(row) || wordCount(row.text) > 7 || /[:：]/.test(row.text)) continue;
    const block = blockOfTitle(row.text);
    const isOverSteps = isNumbered(next.text) || endsSentence(next.text);
    const isOverAmounts = next.hasAmount && !rows[i - 1]?.hasAmount;
    if (block === 'directions' ? isOverSteps : block === 'ingredients' && isOverAmounts) {
      row.block = block;
    }
  }
  return rows;
}
