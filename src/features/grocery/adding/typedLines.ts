import { putOff, sendUnsent } from '#/core/backend/offline/unsentWork';
import { scaleAndConvertProcessedIngredientToGroceryItemIngredient as toItems } from '#/core/grocery/fromIngredients';
import {
  addIngredientGroceryList,
  addProcessedIngredientsToGroceryList,
  completeGroceryItem,
  withItemIds,
} from '#/core/grocery/items';
import { waitBriefly } from '#/core/grocery/kept';
import type { GroceryItem, NewGroceryItem } from '#/core/grocery/records';
import { isRetryableError } from '#/core/retry';
import { createLogger } from '#/platform/logger';

const WORKERS = 2;
const RETRY_DELAY_MS = 250;

const logger = createLogger({ screen: 'GroceryListScreen' });

/** One try; rejects with the back end's words. */
export async function readLine(line: string, userId: string): Promise<NewGroceryItem> {
  const { data } = await addIngredientGroceryList(line);
  const [item] = data ? toItems([data], 1, '', userId) : [];
  if (!item) throw new Error('Ingredient processing failed');
  return item;
}

const isTimeoutError = (error: Error) => /timed out/i.test(error.message);

const buildFallbackIngredient = (line: string): NewGroceryItem => ({
  name: line,
  user_input: line,
  checked: false,
  recipeId: '',
});

/** Never fails: a line that can't be read goes on the list as it was typed. */
const processSingleIngredient = (line: string, userId: string, onUnreachable: () => void) =>
  readLine(line, userId)
    .catch(async (error) => {
      if (!isTimeoutError(error)) throw error;
      await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY_MS));
      return readLine(line, userId);
    })
    .catch((error) => {
      logger.errorNoReport('Error processing ingredient, using fallback', { error, line });
      if (isRetryableError(error) || isTimeoutError(error)) onUnreachable();
      return buildFallbackIngredient(line);
    });

/**
 * One item for each line, in their order, whichever answer comes first. `onUnreachable` hears of the
 * lines that might be read another time.
 */
export async function processLines(
  lines: readonly string[],
  userId: string,
  onUnreachable: (index: number) => void = () => {},
) {
  const items: NewGroceryItem[] = [];
  // The workers take their lines from one iterator.
  const waiting = lines.entries();
  const work = async () => {
    for (const [index, line] of waiting) {
      items[index] = await processSingleIngredient(line, userId, () => onUnreachable(index));
    }
  };
  await Promise.all(Array.from({ length: WORKERS }, work));
  return items;
}

/**
 * The items to store for these lines, new ones unless their ids are given. When reading takes long,
 * they are the lines as typed, and get their amounts and aisles on the list.
 */
export async function itemsForLines(
  listId: string,
  lines: readonly string[],
  userId: string,
  ids: readonly string[] = [],
): Promise<GroceryItem[]> {
  const withIds = (items: readonly NewGroceryItem[]) =>
    withItemIds(items.map((item, index) => ({ ...item, uid: ids[index] })));
  const unreached: number[] = [];
  const reading = processLines(lines, userId, (index) => unreached.push(index));
  const read = await waitBriefly(reading);
  const items = withIds(read ?? lines.map(buildFallbackIngredient));
  void reading.then((late) => {
    for (const index of unreached) {
      putOff(UNREAD, { listId, typed: items[index] as GroceryItem, userId } satisfies UnreadLine);
    }
    if (read) return;
    for (const [index, item] of items.entries()) completeItem(listId, item, late[index]);
  });
  return items;
}

/** An item that was ticked meanwhile stays ticked, and one that was deleted stays away. */
function completeItem(listId: string, typed: GroceryItem, read: NewGroceryItem | undefined) {
  // Only a line that was understood has an adder.
  if (!read?.userId) return;
  completeGroceryItem(listId, typed, read).catch((error) =>
    logger.warn('An item stays as it was typed', { error }),
  );
}

const UNREAD = 'unread_groceries';

type UnreadLine = { listId: string; typed: GroceryItem; userId: string };

/** Reads what was typed while there was no connection. */
export const readUnreadLines = () =>
  sendUnsent<UnreadLine>(UNREAD, async ({ listId, typed, userId }) =>
    completeGroceryItem(listId, typed, await readLine(typed.user_input ?? '', userId)),
  );

/** Gives the lines whose items were refused, together and then one by one. */
export async function storeLines(
  listId: string,
  lines: readonly string[],
  items: readonly GroceryItem[],
): Promise<string[]> {
  const refuses = (some: readonly GroceryItem[]) =>
    addProcessedIngredientsToGroceryList(listId, some).then(
      () => false,
      () => true,
    );
  if (!(await refuses(items))) return [];
  const refused = await Promise.all(items.map((item) => refuses([item])));
  return lines.filter((_, index) => refused[index]);
}
