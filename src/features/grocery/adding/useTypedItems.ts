import { useEffect, useEffectEvent, useState } from 'react';

import { FeatureName } from '#/analytics/events';
import { keepUnsent, takeUnsent } from '#/core/backend/offline/unsentWork';
import { waitBriefly } from '#/core/grocery/kept';

import { handleError } from '../handleError';
import { trackGroceryFeature } from '../tracking';
import { itemsForLines, parseIngredientLines, storeLines } from './typedLines';
import { useIngredientToastManager } from './useIngredientToastManager';

type Options = {
  listId: string | undefined;
  userId: string;
  /** Lines have come back into the field, which may have been closed meanwhile. */
  onRestored: () => void;
};

const kindOf = (listId: string) => `groceries/${listId}`;

/** The field's text and its way to the list. What doesn't get there comes back into the field. */
export function useTypedItems({ listId, userId, onRestored }: Options) {
  const [text, setText] = useState('');
  const [isAdding, setIsAdding] = useState(false);
  const { addToast, setToastStatusToAdded, ...toasts } = useIngredientToastManager();

  function restore(lines: string[]) {
    if (lines.length === 0) return;
    setText((typedSince) => [...lines, typedSince].filter(Boolean).join('\n'));
    onRestored();
  }
  const restoreUnsent = useEffectEvent(restore);
  useEffect(() => {
    if (!listId || !userId) return;
    void takeUnsent<string[]>(kindOf(listId)).then((found) => {
      for (const { forget } of found) void forget();
      restoreUnsent(found.flatMap(({ work }) => work));
    });
  }, [userId, listId]);

  async function handleAddIngredient() {
    if (isAdding || !text.trim()) return;
    trackGroceryFeature(FeatureName.GROCERY_ITEM_ADDITION);
    if (!listId) return handleError(new Error('selected Grocery ListId not found'));
    const lines = parseIngredientLines(text);
    setText('');
    if (!lines[0]) return;

    const toast = addToast(lines[0], lines.length > 1);
    setIsAdding(true);
    const forget = keepUnsent(kindOf(listId), lines);
    const items = await itemsForLines(listId, lines, userId);
    const storing = storeLines(listId, lines, items).then((refused) => {
      if (refused.length === 0) return;
      toasts.removeToast(toast);
      restore(refused);
      handleError(new Error('Failed to persist ingredients'));
    });
    // The document store keeps them from here on.
    void forget();
    await waitBriefly(storing);
    setToastStatusToAdded(toast);
    setIsAdding(false);
  }

  return { text, setText, isAdding, handleAddIngredient, ...toasts };
}
