import { UNSENT_LINES } from '#/core/backend/offline';
import { getAllKeys, multiGet, removeItem, setItem } from '#/platform/device/keyValue';
import { uuid } from '#/platform/device/uuid';
import { createLogger } from '#/platform/logger';

// Reading a typed line takes a moment. Should the app be closed in it, the line is in the field again
// at the next start.

const logger = createLogger({ screen: 'GroceryListScreen' });
const warn = (error: unknown) => logger.warn('Unsent lines could not be kept', { error });

const prefixOf = (userId: string, listId: string) => `${UNSENT_LINES}${userId}/${listId}/`;

/** The keys that this run of the app looks after. */
const inHand = new Set<string>();

/** Gives the function that forgets them again. */
export function keepUnsentLines(userId: string, listId: string, lines: readonly string[]) {
  const key = prefixOf(userId, listId) + uuid();
  inHand.add(key);
  const kept = setItem(key, lines.join('\n'));
  kept.catch(warn);
  return () => kept.then(() => removeItem(key)).catch(warn);
}

/** What an earlier run of the app didn't get onto this list. Each line is handed out once. */
export async function takeUnsentLines(userId: string, listId: string): Promise<string[]> {
  try {
    const prefix = prefixOf(userId, listId);
    const keys = (await getAllKeys()).filter((key) => key.startsWith(prefix) && !inHand.has(key));
    if (keys.length === 0) return [];
    for (const key of keys) inHand.add(key);
    const lines = Object.values(await multiGet(keys)).flatMap((text) => text?.split('\n') ?? []);
    await Promise.all(keys.map(removeItem));
    return lines;
  } catch (error) {
    warn(error);
    return [];
  }
}
