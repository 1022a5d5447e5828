import type { GestureResponderEvent, ViewProps } from 'react-native';

import { dropsTap } from './doubleTap';
import { endSystemWindow } from './windowTurn';

/** Props for the outermost view of each window. What they take never reaches a button. */
export const tapFilter: ViewProps = {
  onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
    endSystemWindow();
    return dropsTap({ time: nativeEvent.timestamp, x: nativeEvent.pageX, y: nativeEvent.pageY });
  },
};

/** A browser filters clicks. */
export function filterClicks(): void {}
