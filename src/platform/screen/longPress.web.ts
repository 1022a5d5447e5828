import type { MouseEvent } from 'react';

import type * as phone from './longPress';

export const longPressed: typeof phone.longPressed = (onLongPress) => ({
  onLongPress,
  onContextMenu(event: MouseEvent) {
    // A finger that rests brings this event too, and the touchable has then dealt with it.
    if (!onLongPress || event.defaultPrevented) return;
    event.preventDefault();
    onLongPress();
  },
});
