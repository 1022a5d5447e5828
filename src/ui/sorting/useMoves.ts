import { useContext } from 'react';
import type { ViewProps } from 'react-native';
import { useItemContext } from 'react-native-sortables';

import { useTranslation } from '#/i18n';
import { steppedByKeys } from '#/platform/screen/pressKey';

import { MoveContext } from './moveContext';

/** Props for a part of a `SortableList`'s item: arrow keys and a screen reader move the item by it. */
export function useMoves(name: string): ViewProps {
  const { t } = useTranslation();
  const { itemKey } = useItemContext();
  const move = useContext(MoveContext);
  return {
    accessible: true,
    accessibilityRole: 'button',
    accessibilityLabel: t('Sorting.Move', { name }),
    accessibilityActions: [
      { name: 'up', label: t('Sorting.Up') },
      { name: 'down', label: t('Sorting.Down') },
    ],
    onAccessibilityAction: ({ nativeEvent }) =>
      move(itemKey, nativeEvent.actionName === 'up' ? -1 : 1),
    ...steppedByKeys((places) => move(itemKey, places)),
  };
}
