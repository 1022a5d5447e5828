import type { TextStyle } from 'react-native';

/**
 * What a browser has to be told: the cursor shows the focus, a cut text ends in an ellipsis, and
 * Arabic stays on the left as well.
 */
export const inputLook: TextStyle & { textOverflow: string } = {
  outlineStyle: 'solid',
  outlineWidth: 0,
  textOverflow: 'ellipsis',
  textAlign: 'left',
};

/** A phone's text box grows by itself, a browser's has to be told. */
export const growing = { fieldSizing: 'content' } as TextStyle;
