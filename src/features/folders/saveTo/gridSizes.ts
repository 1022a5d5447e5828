export const MARGIN_HORIZONTAL = 18;
export const COLUMN_GAP = 16;
export const ROW_GAP = 24;

export function getNumColumns(windowWidth: number): number {
  if (windowWidth < 360) return 2;
  return windowWidth > 520 ? 4 : 3;
}

/** Rounded down, or the last tile of a row would wrap. */
export function getItemSize(windowWidth: number): number {
  const columns = getNumColumns(windowWidth);
  return Math.floor((windowWidth - 2 * MARGIN_HORIZONTAL - COLUMN_GAP * (columns - 1)) / columns);
}
