import type { GestureResponderEvent } from 'react-native';

/** A row takes half a second to leave, and its neighbour has to be seen before somebody means it. */
const PAUSE_MS = 750;
const FINGER = 24;

let last = { time: 0, x: 0, y: 0 };

/**
 * For buttons that delete their own row: whether the finger is still tapping where a row has just
 * gone. It would hit the neighbour, which moves there.
 */
export function isTapTooMany(event: GestureResponderEvent | undefined): boolean {
  // Keys aim at no place: a browser then tells of its corner.
  const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {};
  if (!x && !y) return false;
  const time = Date.now();
  const isSoon = time - last.time < PAUSE_MS;
  if (isSoon && Math.hypot(x - last.x, y - last.y) < FINGER) return true;
  last = { time, x, y };
  return false;
}
