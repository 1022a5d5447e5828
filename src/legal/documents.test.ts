/*
 * Checks the reader of the documents and then the documents themselves. The first test feeds a
 * small made-up source through `readDocument` and compares kinds, distances and spans. The second
 * runs on the three real texts: it reads them the same way, collects the numbers of sections and
 * clauses from the result, and holds every reference it finds against them. The numbers are taken
 * from the words after the marks have been removed, so a clause counts the same whether its number
 * stands in bold, in a heading or in plain text.
 */
import { readDocument } from './blocks';
import { creatorContract } from './texts/creatorContract';
import { privacyPolicy } from './texts/privacyPolicy';
import { termsOfService } from './texts/termsOfService';

/**
 * Spans carry their own spaces and line breaks, so they are joined with nothing between them. The
 * parameter's type is derived from `readDocument` and follows it when the shape of a block
 * changes.
 */
const textOf = ({ spans }: ReturnType<typeof readDocument>[number]) =>
  spans.map(({ text }) => text).join('');

// Covers each kind of block at least once, along with the distances that follow from its neighbour
// above.
test('marks become blocks with their distances, and words that stand out', () => {
  // The source starts with a line break and has blank lines between its parts. Those make no
  // blocks of their own, because a body that is empty after trimming is dropped. The blank line
  // after `One.` is different: it lies inside a body and has to survive.
  const source = `
> A company
> Its rules

# The rules
One.

**Two** and [three](cookieNotice).

## 1. More
Four
* five
* six
## 2. End
Seven`;
  const blocks = readDocument(source);
  // The number in a row depends on the kind of the block above it. The first line has nothing
  // above and gets 0, the second follows a line and gets 8, and the title after a line gets 28. A
  // bullet gets 0 whatever precedes it, and `2. End` gets 32 because it follows a bullet. `One.`
  // and the paragraph after it form a single block, since no mark stands between them.
  expect(blocks.map((block) => [block.kind, block.spaceAbove, textOf(block)])).toEqual([
    ['line', 0, 'A company'],
    ['line', 8, 'Its rules'],
    ['title', 28, 'The rules'],
    ['text', 20, 'One.\n\nTwo and three.'],
    ['heading', 32, '1. More'],
    ['text', 8, 'Four'],
    ['bullet', 0, 'five'],
    ['bullet', 0, 'six'],
    ['heading', 32, '2. End'],
    ['text', 8, 'Seven'],
  ]);
  // Block 3 is the body under the title. The reader splits at `**Two**` and
  // `[three](cookieNotice)` and keeps those pieces, so the words around them come out as spans
  // with their spaces and line breaks intact, down to the lone full stop at the end.
  expect(blocks[3]?.spans).toEqual([
    { text: 'One.\n\n' },
    { text: 'Two', isBold: true },
    { text: ' and ' },
    { text: 'three', link: 'cookieNotice' },
    { text: '.' },
  ]);
});

// The number in each row is the count of main sections, entered by hand. Adding or removing a `##
// N. ` section in a text means changing it here as well.
test.each([
  ['privacy policy', privacyPolicy, 21],
  ['terms of service', termsOfService, 10],
  ['creator contract', creatorContract, 8],
])('the %s counts its sections right, and refers only to those it has', (_, source, sections) => {
  const blocks = readDocument(source);
  // Blocks are joined with line breaks so that each one begins a line, which the clause pattern
  // below relies on. The check finds marks that were not read, such as a `**` without its partner
  // on the same line, and the word `undefined`, which a template string writes for a setting that
  // has no value. The documents can therefore not use that word themselves.
  const text = blocks.map(textOf).join('\n');
  expect(text).not.toMatch(/\*\*|\]\(|undefined/);

  // A main section has a number, a full stop and a space, as in `1. Defined terms`. A heading such
  // as `6.2 Signing up` does not match, and its empty array vanishes in `flatMap`, so it is left
  // to the clauses below.
  const numbers = blocks
    .filter(({ kind }) => kind === 'heading')
    .flatMap((heading) => /^(\d+)\. /.exec(textOf(heading))?.[1] ?? []);
  // For 8 sections the expected list runs from `'1'` to `'8'`. Comparing whole lists finds a gap,
  // a repeated number and a wrong order as well as a wrong count.
  expect(numbers).toEqual(Array.from({ length: sections }, (_, place) => String(place + 1)));

  // With the `m` flag `^` matches at the start of every line, so clauses inside a body text are
  // found too. The parts become numbers because the next step adds 1 to them: 8.9 must be followed
  // by 8.10, which works with 9 + 1 = 10 but not with strings.
  const clauses = [...text.matchAll(/^(\d+)\.(\d+) /gm)].map(([, section, clause]) => ({
    section: Number(section),
    clause: Number(clause),
  }));
  // A text without clauses passes through this loop untouched, so numbered clauses are not
  // required.
  for (const [place, { section, clause }] of clauses.entries()) {
    // For the first clause this reads index -1, which gives `undefined`; the section comparison
    // then fails and 1 is expected.
    const before = clauses[place - 1];
    // Within a section the number goes up by one, and a change of section starts again at 1. After
    // 2.4 comes 2.5, and 3.1 may follow it, while 3.2 in that place would fail.
    const follows = before?.section === section ? before.clause + 1 : 1;
    // The section is the same on both sides. It is included so that a failure shows which clause
    // is meant and not just two bare numbers.
    expect({ section, clause }).toEqual({ section, clause: follows });
  }

  // References may name a whole section, such as `4`, or a clause, such as `2.3`, so both forms go
  // into one list of strings.
  const known = [...numbers, ...clauses.map(({ section, clause }) => `${section}.${clause}`)];
  // Takes the number directly after the word: `section 6.13` gives `6.13`, and `section 6.` at the
  // end of a sentence gives `6`, because a full stop counts only with a digit behind it. The `i`
  // flag is needed for references that begin a sentence, such as `Clauses 2.4`.
  const named = [...text.matchAll(/\b(?:sections?|clauses?) (\d+(?:\.\d+)?)/gi)].map(
    ([, number]) => number,
  );
  // Comparing the unknown references with an empty list makes a failure print the numbers that
  // lead nowhere.
  expect(named.filter((number) => !known.includes(number ?? ''))).toEqual([]);
  // Without this line a pattern that no longer matched anything would let the check above pass on
  // an empty list. It also means that each document must contain at least one reference.
  expect(named.length).toBeGreaterThan(0);
});
