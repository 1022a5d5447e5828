import { useEffect, useEffectEvent, useState } from 'react';

import { FeatureName } from '#/analytics/events';
import { keepUnsent, takeUnsent } from '#/core/backend/offline/unsentWork';
import { waitBriefly } from '#/core/grocery/kept';
import { useTranslation } from '#/i18n';

import { handleError } from '../handleError';
import { openSheet } from '../openSheet';
import { trackGroceryFeature } from '../tracking';
import { itemsForLines, storeLines } from './typedLines';
import { parseIngredientLines } from './typedText';
import { useIngredientToastManager } from './useIngredientToastManager';

type Options = {
  /** The list that shows; another may take its place while somebody types. */
  listId: string | undefined;
  lists: readonly { uid: string }[];
  userId: string;
  /** Lines have come back into the field, which may have been closed meanwhile. */
  onRestored: () => void;
};

const kindOf = (listId: string) => `groceries/${listId}`;

/** The field's text and its way to the list. What doesn't get there comes back into the field. */
export function useTypedItems({ listId: shownId, lists, userId, onRestored }: Options) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  /** The list for which the text was typed. */
  const [typedFor, setTypedFor] = useState(shownId);
  const listId = typedFor ?? shownId;
  const [isAdding, setIsAdding] = useState(false);
  const { addToast, setToastStatusToAdded, ...toasts } = useIngredientToastManager();

  function type(next: string) {
    if (!text) setTypedFor(shownId);
    setText(next);
  }

  function restore(lines: string[], of: string) {
    if (lines.length === 0) return;
    setTypedFor(of);
    setText((typedSince) => [...lines, typedSince].filter(Boolean).join('\n'));
    onRestored();
  }
  const restoreUnsent = useEffectEvent(restore);
  useEffect(() => {
    if (!shownId || !userId) return;
    void takeUnsent<string[]>(kindOf(shownId)).then((found) => {
      for (const { forget } of found) void forget();
      restoreUnsent(
        found.flatMap(({ work }) => work),
        shownId,
      );
    });
  }, [userId, shownId]);

  async function handleAddIngredient() {
    if (isAdding || !text.trim()) return;
    trackGroceryFeature(FeatureName.GROCERY_ITEM_ADDITION);
    if (!listId) return openSheet('ADD_NEW_SHAREABLE_ITEM');
    if (!lists.some(({ uid }) => uid === listId)) {
      // Having been told, the person can send the text to the list that shows now, or to a new one.
      setTypedFor(shownId);
      const message = t('GroceryListScreen.invitationError.resourceMissing');
      return handleError(new Error('selected Grocery ListId not found'), message);
    }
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
      restore(refused, listId);
      handleError(new Error('Failed to persist ingredients'));
    });
    // The document store keeps them from here on.
    void forget();
    await waitBriefly(storing);
    setToastStatusToAdded(toast);
    setIsAdding(false);
  }

  return { text, setText: type, isAdding, handleAddIngredient, ...toasts };
}
