/** Compares dotted versions number by number; what is no number counts as 0. */
export function isVersionLess(a: string, b: string): boolean {
  const [left, right] = [a, b].map((version) =>
    version.split('.').map((part) => Number(part) || 0),
  ) as [number[], number[]];
  for (let index = 0; index < Math.max(left.length, right.length); index++) {
    const difference = (left[index] ?? 0) - (right[index] ?? 0);
    if (difference) return difference < 0;
  }
  return false;
}

type Build = { version?: string; build?: string };

/** An unreadable build number never blocks anybody. */
export function isTooOld(app: Build, required: Build): boolean {
  return (
    isVersionLess(app.version || '0.0.0', required.version || '0.0.0') ||
    Number.parseInt(app.build || '1', 10) < Number.parseInt(required.build || '1', 10)
  );
}
