import { useLayoutEffect, useRef, useState } from 'react';

/**
 * For the cells of a list that hands them on to other items. `itemAt` names the item at a place, as
 * long as the list has one there. The result has a key for what the cell holds, or props for the cell.
 *
 * A screen reader stays with a control, whatever this turns into. That of an item that is gone goes
 * too, and it moves on to what is nearest on the screen.
 */
export function useListCell(
  index: number,
  itemAt: (index: number) => string | undefined,
): { key?: number; dataSet?: object } {
  const shown = useRef({ index, item: itemAt(index) });
  const [key, setKey] = useState(0);
  useLayoutEffect(() => {
    const before = shown.current;
    shown.current = { index, item: itemAt(index) };
    const isOnlyScrolledAway = itemAt(before.index) === before.item;
    if (shown.current.item !== before.item && !isOnlyScrolledAway) setKey((last) => last + 1);
  });
  return { key };
}
