import type { ReactNode } from 'react';

import { getLanguage } from '#/i18n';

const READ_FROM_RIGHT = ['ar', 'fa', 'he'];
const THEIR_LETTERS = /[\u0591-\u07FF\uFB1D-\uFEFC]/;
const RIGHT_TO_LEFT_MARK = '\u200F';

/**
 * Phones and browsers lay out a text by its first letter. An Arabic sentence that begins with a name
 * in Latin letters would have its words in the wrong order.
 */
export function readFromRight(children: ReactNode): ReactNode {
  if (!READ_FROM_RIGHT.includes(getLanguage() ?? '')) return children;
  const parts = [children].flat();
  if (parts.some((part) => typeof part === 'object')) return children;
  const text = parts.join('');
  const [firstLetter = ''] = text.match(/\p{L}/u) ?? [];
  const isMixed = THEIR_LETTERS.test(text) && !THEIR_LETTERS.test(firstLetter);
  return isMixed ? RIGHT_TO_LEFT_MARK + text : children;
}

/** Browsers lay out the hint of an empty field from the left, which puts its full stop at its beginning. */
export const hintFromRight = (hint: string | undefined): string | undefined =>
  hint && THEIR_LETTERS.test(hint) ? RIGHT_TO_LEFT_MARK + hint + RIGHT_TO_LEFT_MARK : hint;
