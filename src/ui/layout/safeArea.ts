export function getSafeAreaTop(inset: number): number {
  return inset < 25 ? inset + 12 : inset;
}

export function getSafeAreaBottom(inset: number): number {
  return inset === 0 ? 30 : inset + 37;
}
