import type * as phone from './wholeLetters';

/** A browser cuts such a text on all sides, and with it the dots that tell Arabic letters apart. */
const ofOne = { overflowX: 'clip', overflowY: 'visible' } as object;
/** Below may stand a line too many. */
const ofMore = { overflow: 'clip', overflowClipMargin: '0.4em' } as object;

const ARABIC = /[\u0600-\u07ff]/;

/** Others keep within their lines. A box that shows more than that could be scrolled by it. */
export const wholeLetters: typeof phone.wholeLetters = (lines, text) =>
  lines && ARABIC.test([text].flat().join('')) ? (lines > 1 ? ofMore : ofOne) : undefined;
