import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

/**
 * For the cells of a list that hands them on to other items. `itemAt` names the item at a place, as
 * long as the list has one there. The result is a key for what the cell holds.
 *
 * A screen reader stays with a control, whatever this turns into. That of an item that is gone goes
 * too, and it moves on to what is nearest on the screen.
 */
export function useListCell(
  _cell: RefObject<View | null>,
  index: number,
  itemAt: (index: number) => string | undefined,
): number {
  const shown = useRef({ index, item: itemAt(index) });
  const [key, setKey] = useState(0);
  useLayoutEffect(() => {
    const before = shown.current;
    shown.current = { index, item: itemAt(index) };
    const isOnlyScrolledAway = itemAt(before.index) === before.item;
    if (shown.current.item !== before.item && !isOnlyScrolledAway) setKey((last) => last + 1);
  });
  return key;
}
