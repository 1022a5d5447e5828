import type { KeyboardEvent } from 'react';

import type * as phone from './dragging';

/** Nobody waits with a mouse. */
export const HANDLE_HOLD_MS: typeof phone.HANDLE_HOLD_MS = 0;

const PLACES: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 };

export const gripProps: typeof phone.gripProps = (moveBy) => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const places = PLACES[event.key];
    if (!places) return;
    event.preventDefault();
    moveBy(places);
  },
});
