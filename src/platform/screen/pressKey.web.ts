import type { KeyboardEvent } from 'react';

import type * as phone from './pressKey';

export const pressedByKey: typeof phone.pressedByKey = (key, onPress) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== key || event.target !== event.currentTarget) return;
    event.preventDefault();
    event.stopPropagation();
    if (!event.repeat) onPress();
  },
});
