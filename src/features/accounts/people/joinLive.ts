/**
 * Completes each report of a live list with further reads. When a newer report has come meanwhile,
 * what the older one led to is dropped, so that the last report wins.
 */
export function joinLive<Entry, Item>(
  complete: (entries: Entry[]) => Promise<Item[]>,
  onUpdate: (items: Item[]) => void,
  onError: (error: Error) => void,
) {
  let newest = 0;
  return {
    async take(entries: Entry[]) {
      const report = ++newest;
      if (!entries.length) {
        onUpdate([]);
        return;
      }
      try {
        const items = await complete(entries);
        if (report === newest) onUpdate(items);
      } catch (error) {
        if (report === newest) onError(error instanceof Error ? error : new Error(String(error)));
      }
    },
    /** Nothing is delivered any more. */
    drop() {
      newest++;
    },
  };
}
