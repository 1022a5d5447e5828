import type { TextStyle } from 'react-native';

/** For a text that may take so many lines: what its letters have above and below them shows too. */
export const wholeLetters = (_lines: number | undefined): TextStyle | undefined => undefined;
