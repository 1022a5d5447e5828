export type Identified<Item> = Item & { id: string };

let last = 0;

/** The prefix and the time; two within one millisecond still differ. */
export function newId(prefix: string): string {
  last = Math.max(Date.now(), last + 1);
  return `${prefix}_${last}`;
}

/** Rows are edited, deleted and dragged by their ids, so each needs one of its own. */
export function withIds<Item extends { id?: string }>(
  items: readonly Item[] | null | undefined,
  prefix: string,
): Identified<Item>[] {
  const taken = new Set<string>();
  return (items ?? []).map((item, index) => {
    const wanted = item.id || `${prefix}_${index}`;
    const id = taken.has(wanted) ? newId(wanted) : wanted;
    taken.add(id);
    return { ...item, id };
  });
}
