/** The dots, boxes and arrows in front of a list's lines, for a pattern. Dashes may also be a minus. */
export const LIST_SIGNS = String.raw`•·・●○◦▪■►▶▷▸▹▢□☐☑☒✅✓✔⬜‣\u2190-\u21ff\u2794-\u27be`;
