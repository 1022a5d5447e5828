/** The dots, boxes and arrows in front of a list's lines, for a pattern. Dashes may also be a minus. */
export const LIST_SIGNS = String.raw`•·・●○◦▪■►▶▷▸▹▢□☐☑☒✅✓✔⬜‣🔸🔹🔶🔷▫◽◾◻◼◆◇❖\u2190-\u21ff\u2794-\u27be`;

/** What nobody sees, but what a page or a chat has put there; the joiners of Persian and Hindi stay. */
export const INVISIBLE =
  /\u0332|\u0336|\ufe0e|[\u00ad\u200b\u200e\u200f\u202a-\u202e\u2060\u2066-\u2069\ufeff]/g;
