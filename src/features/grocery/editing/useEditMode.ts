import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

import { FeatureName } from '#/analytics/events';
import { eventBus } from '#/app/events';
import type { GroceryItem } from '#/core/grocery/records';
import { useTranslation } from '#/i18n';
import { afterPause, useErrand } from '#/platform/device/appState';

import { trackGroceryFeature } from '../tracking';
import { editQueue } from './editQueue';

/** The keyboard hands over its last word as it goes, and "Edit" can still take "Done" back. */
const APPLY_DELAY_MS = 300;

/** Texts are changed in place, and all changes are applied together when the mode ends. */
export function useEditMode(listId: string | undefined, userId: string, items: GroceryItem[]) {
  const { t } = useTranslation();
  const [mode, setMode] = useState<'off' | 'on' | 'ending'>('off');
  const [edits] = useState(editQueue);
  useErrand(mode !== 'off');

  const applyEditedIngredients = useEffectEvent(async () => {
    setMode('off');
    const edited = edits.edited(items);
    if (!listId || edited.length === 0) return;
    trackGroceryFeature(FeatureName.GROCERY_ITEM_EDIT);
    eventBus.publishEventLoadingScreenShown({ title: t('GroceryListScreen.Loading.title') });
    await edits.apply(listId, userId, edited);
    eventBus.publishEventLoadingScreenDismissed();
  });

  useEffect(() => {
    if (mode !== 'ending') return;
    Keyboard.dismiss();
    return afterPause(APPLY_DELAY_MS, () => applyEditedIngredients());
  }, [mode]);

  return {
    /** The rows keep their fields until the edits are applied. */
    areRowsEditable: mode !== 'off',
    isEditMode: mode === 'on',
    edits,
    handleSetEditMode: (isOn: boolean) => setMode(isOn ? 'on' : 'ending'),
    leaveWithoutApplying: () => setMode('off'),
  };
}
