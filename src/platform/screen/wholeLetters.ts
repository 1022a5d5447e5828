import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** For a text that may take so many lines: what its letters have above and below them shows too. */
export const wholeLetters = (_lines: number | undefined, _text: ReactNode): TextStyle | undefined =>
  undefined;
