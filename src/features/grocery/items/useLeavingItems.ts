import { useState } from 'react';

import type { GroceryItem } from '#/core/grocery/records';
import { afterPause } from '#/platform/device/appState';

/**
 * The items that were tapped and whose rows are on their way out. They are held as records, not by
 * id: an item that changes is another record and so stops leaving, whatever happens to other rows
 * and however long the back end takes.
 */
export function useLeavingItems() {
  const [leaving, setLeaving] = useState<readonly GroceryItem[]>([]);

  function leave(item: GroceryItem, delayMs: number, report: () => Promise<void>) {
    setLeaving((now) => [...now, item]);
    afterPause(delayMs, async () => {
      await report();
      setLeaving((now) => now.filter((other) => other !== item));
    });
  }

  return { leaving, leave };
}
