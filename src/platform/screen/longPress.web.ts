import type { MouseEvent } from 'react';

import type * as phone from './longPress';

export const longPressed: typeof phone.longPressed = (onLongPress) =>
  onLongPress
    ? {
        onLongPress() {
          dropClickOfRelease();
          onLongPress();
        },
        onContextMenu(event: MouseEvent) {
          // A finger that rests brings this event too, and the touchable has then dealt with it.
          if (event.defaultPrevented) return;
          event.preventDefault();
          onLongPress();
        },
      }
    : {};

/** Lifting the finger can count as a click on the menu that has meanwhile come up under it. */
function dropClickOfRelease() {
  const watch = new AbortController();
  const options = { capture: true, signal: watch.signal };
  window.addEventListener('click', (event) => event.stopPropagation(), options);
  for (const next of ['click', 'pointerdown', 'keydown']) {
    window.addEventListener(next, () => watch.abort(), options);
  }
}
