/** Three dots with their gaps take 4.6 times their size, and a round button needs a margin. */
export const dotSizeInside = (diameter: number) => Math.round(diameter / 7);
