import type * as phone from './wholeLetters';

/** A browser cuts such a text on all sides, and with it the dots that tell Arabic letters apart. */
const ofOne = { overflowX: 'clip', overflowY: 'visible' } as object;
/** Below may stand a line too many. */
const ofMore = { overflow: 'clip', overflowClipMargin: '0.4em' } as object;

export const wholeLetters: typeof phone.wholeLetters = (lines) =>
  lines ? (lines > 1 ? ofMore : ofOne) : undefined;
