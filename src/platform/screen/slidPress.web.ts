import type { MouseEvent } from 'react';

import { pressedByKey } from './pressKey';
import type * as phone from './slidPress';

export const pressedWithoutSliding: typeof phone.pressedWithoutSliding = (onPress) => ({
  role: 'button',
  tabIndex: 0,
  ...pressedByKey('Enter', onPress),
  onClick(event: MouseEvent) {
    // Only a click that no pointer made comes without a count: it is a screen reader's.
    if (event.detail === 0) onPress();
  },
});
