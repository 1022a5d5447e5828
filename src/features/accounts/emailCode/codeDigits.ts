/** The code as it is now, and the box to go on with; past the last one the keyboard closes. */
export type CodeEdit = { code: string; nextBox: number };

/**
 * A box reports its whole new text. The code is one text of which each box shows a digit, so what is
 * emptied closes up, and a pasted or autofilled code spreads over the boxes after its own.
 */
export function editBox(
  { code, box, text }: { code: string; box: number; text: string },
  length: number,
): CodeEdit | undefined {
  if (!text) return { code: withDigits(code, box, ['']), nextBox: box };
  const shown = code[box];
  // A second character beside the digit that was there replaces it.
  const added = shown && text.length === 2 ? text.replace(shown, '') : text;
  const digits = added.match(/[0-9]/g)?.slice(0, length - box);
  if (!digits) return undefined;
  return { code: withDigits(code, box, digits), nextBox: box + digits.length };
}

/**
 * The keys that leave a box's text as it is, so that it reports nothing: the digit that it shows
 * already, which leads on, and backspace in an empty one, which takes the digit before it.
 */
export function pressKey({
  code,
  box,
  key,
}: {
  code: string;
  box: number;
  key: string;
}): CodeEdit | undefined {
  if (key === code[box]) return { code, nextBox: box + 1 };
  if (key !== 'Backspace' || box === 0 || code[box]) return undefined;
  return { code: withDigits(code, box - 1, ['']), nextBox: box - 1 };
}

function withDigits(code: string, box: number, digits: string[]) {
  const boxes = Array.from({ length: Math.max(code.length, box + digits.length) }, (_, index) =>
    index >= box && index < box + digits.length ? digits[index - box] : code[index],
  );
  return boxes.join('');
}
