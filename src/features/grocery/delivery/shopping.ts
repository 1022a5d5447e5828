import { withTimeLimit } from '#/core/async/timeLimit';
import { callFunction } from '#/core/backend/services';
import type { GroceryItem } from '#/core/grocery/records';

export type ShoppingPlatform = { id: string; name: string; iconUrl: string };
export type ShoppingItem = { name: string; quantity: number; unit: string };

const call = <Answer>(name: string, data: Record<string, unknown>) =>
  withTimeLimit(callFunction<Partial<Answer>>(name, data));

export async function getSupportedShoppingPlatforms(timezone: string) {
  type Answer = { availablePlatforms: ShoppingPlatform[] };
  const answer = await call<Answer>('getSupportedShoppingPlatforms', { timezone });
  return { availablePlatforms: answer?.availablePlatforms ?? [] };
}

export async function generateShoppingUrl(
  platformId: string,
  items: ShoppingItem[],
  listName?: string,
) {
  const request = { platformId, items, ...(listName !== undefined && { listName }) };
  const answer = await call<{ url: string }>('generateShoppingUrl', request);
  if (!answer?.url) throw new Error('Failed to generate shopping URL');
  return { url: answer.url };
}

/** What is still to be bought, in the words that a shop understands. */
export const transformGroceryItems = (items: readonly GroceryItem[]): ShoppingItem[] =>
  items.flatMap(({ checked, english_name, name, amount }) => {
    const known = english_name || name;
    if (checked || !known) return [];
    // Older recipes hold some numbers as texts, for which the shop would refuse the whole list.
    const quantity = Number(amount?.[0]?.quantity) || 1;
    return { name: known, quantity, unit: amount?.[0]?.unit || 'each' };
  });
