import { useEffect, useEffectEvent, useState } from 'react';

import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'GroceryListScreen' });

/**
 * The records of these ids, in their order, as they arrive. Those that are known stay when the ids
 * change; one that can't be read is left out, and asked for again then.
 */
export function useRecordsOf<Item>(ids: string[], read: (id: string) => Promise<Item | null>) {
  const [known, setKnown] = useState<Record<string, Item>>({});
  // As text, the same ids are the same value from one drawing to the next. No id holds a slash.
  const key = ids.join('/');

  const readMissing = useEffectEvent((wanted: string[]) => {
    for (const id of wanted.filter((id) => id && !known[id])) {
      read(id).then(
        (record) => record && setKnown((now) => ({ ...now, [id]: record })),
        (error) => logger.warn('A record of the list could not be read', { error, id }),
      );
    }
  });
  useEffect(() => readMissing(key.split('/')), [key]);

  return key.split('/').flatMap((id) => known[id] ?? []);
}
