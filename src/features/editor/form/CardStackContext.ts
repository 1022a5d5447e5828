import { type ComponentProps, createContext } from 'react';

import type { SortableList } from '#/ui/sorting/SortableList';

/** Spread on a sortable list: while it drags, the stack moves with the row and not with the finger. */
export const CardStackContext = createContext<
  Pick<ComponentProps<typeof SortableList>, 'scrollRef' | 'onDraggingChange'>
>({});
