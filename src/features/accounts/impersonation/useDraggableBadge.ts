import { useEffect, useRef, useState } from 'react';
import { PanResponder, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clampBadge, defaultBadgePosition, type Point } from './badgePosition';

/** A finger that moves less than this wants to press. */
const DRAG_THRESHOLD = 4;

/** Where the badge is, and what its view needs to be moved by hand. */
export function useDraggableBadge() {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const window = { width, height, top, bottom };
  const [dragged, setDragged] = useState<Point>();
  const position = dragged ? clampBadge(dragged, window) : defaultBadgePosition(window);

  const latest = useRef(position);
  useEffect(() => {
    latest.current = position;
  });
  const [{ panHandlers }] = useState(() => {
    let start = { x: 0, y: 0 };
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.max(Math.abs(dx), Math.abs(dy)) > DRAG_THRESHOLD,
      onPanResponderGrant: () => {
        start = latest.current;
      },
      onPanResponderMove: (_, { dx, dy }) => setDragged({ x: start.x + dx, y: start.y + dy }),
    });
  });
  return { position, panHandlers };
}
