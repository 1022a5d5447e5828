import { wordCount } from '../../recipes/words';
import { withoutCruft } from '../text/cruft';
import { sectionTitle } from '../text/headings';
import { speaksOfCooking } from '../text/kitchenWork';
import { endsSentence, isNumbered, NUMBERED, withoutNumber } from '../text/lineShapes';
import { splitNumbered } from '../text/splitting';
import { groupOf, isAlike, isListed } from './row';
import type { Entry } from './stepSpan';

export type Step = { text: string; section: string; at: number };

const isSentence = (text: string) =>
  wordCount(text) > 5 || (endsSentence(text) && wordCount(text) > 2) || speaksOfCooking(text);
const FAREWELL =
  /\b(?:[ck]omm?ent(?:s|o|i|a[ir]\w*)?|instagram|pinterest|facebook|youtube|thanks for|thank you|posted (?:by|in|on)|adapted from|recipe (?:by|from|courtesy)|source:|copyright|i hope you|if you (?:like|love|try|tried|make|made|enjoy)\w* this)|©/i;

/** The steps of a span, which a page sets with numbers, as a list, or as paragraphs. */
export function stepsOf(entries: Entry[]): Step[] {
  const words = wordsOf(entries);
  // A sentence or two may lead in to the steps.
  const lead = words.slice(0, 3);
  const numbers = entries.filter(({ text }) => isNumbered(text));
  const [firstNumber] = numbers;
  const isCounted =
    firstNumber &&
    firstNumber.at <= (lead.at(-1)?.at ?? firstNumber.at) + 1 &&
    (numbers.length > 1 || firstNumber.at <= (lead[0]?.at ?? 0));
  const item = lead.find(({ row }, i) => isListed(row) && (i === 0 || row.box.outer?.tag === 'ol'));
  const kept = isCounted
    ? counted(entries, numbers)
    : item
      ? listed(entries, item)
      : paragraphs(entries, words);

  let section = '';
  return kept.flatMap(({ role, text, at }) => {
    if (role === 'title') section = sectionTitle(withoutNumber(text));
    const texts =
      role === 'title' ? [] : splitNumbered(text).map((part) => withoutCruft(withoutNumber(part)));
    return texts.filter(Boolean).map((part) => ({ text: part, section, at }));
  });
}

/** Sentences and the items in lists with them; a list without any has times and the like. */
function wordsOf(entries: Entry[]): Entry[] {
  const all = entries.filter(({ role }) => role === 'words');
  const told = new Set(all.filter(({ text }) => isSentence(text)).map(({ row }) => groupOf(row)));
  const isStepList = ({ row }: Entry) =>
    told.size === 0 || told.has(groupOf(row)) || row.box.outer?.tag === 'ol';
  return all.filter((entry) => (isListed(entry.row) ? isStepList(entry) : isSentence(entry.text)));
}

/** All that stands between two numbers is one step. */
function counted(entries: Entry[], numbers: Entry[]): Entry[] {
  const kept: Entry[] = [];
  const [from = 0, to = 0] = [numbers[0]?.at, numbers.at(-1)?.at];
  let open: Entry | undefined;
  for (const entry of entries) {
    const { role, text, at, row } = entry;
    if (role !== 'words' || NUMBERED.test(text)) open = undefined;
    if (role === 'title' && at > to + 1) break;
    if (role === 'title') kept.push(entry);
    if (role !== 'words' || at < from) continue;
    // No number says where the last step ends.
    const isApart =
      open && !(groupOf(row) === groupOf(open.row) && (groupOf(row)?.start ?? 0) > from);
    if (
      at > to &&
      isApart &&
      !(open && isAlike(row, open.row) && speaksOfCooking(text) && !FAREWELL.test(text))
    )
      break;
    if (open) open.text += ` ${text}`;
    else {
      open = { ...entry };
      kept.push(open);
    }
  }
  return kept;
}

/** The items of the first list, and of those like it that follow. */
function listed(entries: Entry[], first: Entry): Entry[] {
  const kept: Entry[] = [];
  let between: Entry[] = [];
  let last = first;
  for (const entry of entries) {
    const { row, text, at } = entry;
    const isSameList = [first, last].some((item) => at < (groupOf(item.row)?.end ?? 0));
    const isMarked = row.box.mark === 'directions';
    const isNextList =
      (isAlike(row, first.row) || isMarked) && between.length < 4 && isSentence(text);
    if (
      entry.role === 'words' &&
      (isListed(row) || row.box.item) &&
      at >= first.at &&
      (isSameList || isNextList)
    ) {
      kept.push(
        ...between.filter((other) => other.role === 'title' || speaksOfCooking(other.text)),
        entry,
      );
      [between, last] = [[], entry];
    } else if (entry.role !== 'number') between.push(entry);
  }
  return kept;
}

/** Paragraphs run on into what the author has to say after the last step. */
function paragraphs(entries: Entry[], words: Entry[]): Entry[] {
  // A credit or a hint may come first, and is set another way.
  const weight = ({ row }: Entry) =>
    words.slice(0, 6).filter((other) => isAlike(row, other.row) && speaksOfCooking(other.text))
      .length;
  const first = words.slice(0, 3).find(weight) ?? words[0];
  if (!first) return [];
  const kept: Entry[] = [];
  let misses = 0;
  for (const entry of entries) {
    const { row, text, role, at } = entry;
    const last = kept.at(-1);
    if (at > first.at && (misses > 3 || FAREWELL.test(text.slice(0, 200)))) break;
    const isBeside =
      isAlike(row, first.row) ||
      row.box.mark === 'directions' ||
      (isListed(row) &&
        row.box.outer?.outer === first.row.box.outer &&
        (speaksOfCooking(text) || row.box.outer?.tag === 'ol'));
    const isBroken =
      last?.role === 'words' &&
      last.row.box === row.box &&
      !endsSentence(last.text) &&
      /^\p{Ll}/u.test(text);
    if (isBroken) last.text += ` ${text}`;
    else if (role === 'title') kept.push(entry);
    else if (
      at >= first.at &&
      isBeside &&
      (isSentence(text) || (endsSentence(text) && last?.at === at - 1))
    ) {
      kept.push({ ...entry });
      misses = 0;
    } else if (at > first.at) misses++;
  }
  return kept;
}
