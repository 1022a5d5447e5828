/** With what tells them apart, also where "Stir." is said twice. */
function withKeys<Line>(lines: readonly Line[], keyOf: (line: Line) => string) {
  const counts = new Map<string, number>();
  return lines.map((line) => {
    const text = keyOf(line);
    const count = (counts.get(text) ?? 0) + 1;
    counts.set(text, count);
    return { line, key: `${count} ${text}` };
  });
}

/**
 * What two sides have made of one list: the lines of both are in it, and none that either has taken
 * out. A line that both have is theirs, with whatever else they have changed in it.
 */
export function mergeLines<Line>(
  start: readonly Line[],
  mine: readonly Line[],
  theirs: readonly Line[],
  keyOf: (line: Line) => string,
): Line[] {
  const newest = withKeys(theirs, keyOf);
  const before = new Set(withKeys(start, keyOf).map(({ key }) => key));
  const left = new Set(newest.map(({ key }) => key));
  const lines = withKeys(mine, keyOf).filter(({ key }) => left.has(key) || !before.has(key));
  // A new line stands behind the one that it was written behind.
  let place = 0;
  for (const added of newest) {
    const known = lines.findIndex(({ key }) => key === added.key);
    if (known >= 0) {
      lines[known] = added;
      place = known + 1;
    } else if (!before.has(added.key)) lines.splice(place++, 0, added);
  }
  return lines.map(({ line }) => line);
}
