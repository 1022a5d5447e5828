type Heights = {
  /** What the caller shows above the sections. */
  header: number;
  /** Folds away before the recipes scroll under the titles; 0 without folders. */
  carousel: number;
  row: number;
};

/** Where a fling comes to rest: at the sections' starts and at every row of recipes. */
export function snapOffsets({ header, carousel, row }: Heights, rowCount: number): number[] {
  const firstRow = header + carousel;
  return [0, header, ...Array.from({ length: rowCount + 1 }, (_, i) => firstRow + i * row)];
}
