import type { GestureResponderEvent, ViewProps } from 'react-native';

import { dropsTap } from './doubleTap';
import { noticeTouch } from './systemWindow';

const filterTap = ({ nativeEvent }: GestureResponderEvent) =>
  dropsTap({ time: nativeEvent.timestamp, x: nativeEvent.pageX, y: nativeEvent.pageY });

/** Props for the outermost view of each window. What they take never reaches a button. */
export const tapFilter: ViewProps = {
  onStartShouldSetResponderCapture(event) {
    noticeTouch();
    return filterTap(event);
  },
};

/** For what may lie over the system's windows, too. */
export const topTapFilter: ViewProps = { onStartShouldSetResponderCapture: filterTap };

/** A browser filters clicks. */
export function filterClicks(): void {}
