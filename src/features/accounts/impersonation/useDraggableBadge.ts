import { useEffect, useRef, useState } from 'react';
import { PanResponder, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clampBadge, defaultBadgePosition, type Point } from './badgePosition';

/** A finger that moves no further than this wants to press. */
const DRAG_THRESHOLD = 4;

/** Where the badge is, and what its views need to be moved by hand or pressed. */
export function useDraggableBadge(onPress: () => void) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const window = { width, height, top, bottom };
  const [dragged, setDragged] = useState<Point>();
  const [isHeld, setIsHeld] = useState(false);
  const position = dragged ? clampBadge(dragged, window) : defaultBadgePosition(window);

  const latest = useRef({ position, onPress });
  useEffect(() => {
    latest.current = { position, onPress };
  });
  const [gesture] = useState(() => followTouches(latest, setDragged, setIsHeld));
  return { position, isHeld, ...gesture };
}

type Latest = { current: { position: Point; onPress: () => void } };

function followTouches(
  latest: Latest,
  moveTo: (place: Point) => void,
  setIsHeld: (isHeld: boolean) => void,
) {
  let start: Point = { x: 0, y: 0 };
  let isDrag = false;
  // Browsers also send a click after each touch, and assistive technology sends nothing else.
  const press = () => {
    if (!isDrag) latest.current.onPress();
  };
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => true,
    onPanResponderGrant: () => {
      start = latest.current.position;
      isDrag = false;
      setIsHeld(true);
    },
    onPanResponderMove: (_, { dx, dy }) => {
      isDrag ||= Math.max(Math.abs(dx), Math.abs(dy)) > DRAG_THRESHOLD;
      if (isDrag) moveTo({ x: start.x + dx, y: start.y + dy });
    },
    onPanResponderTerminate: () => setIsHeld(false),
    onPanResponderRelease: () => {
      setIsHeld(false);
      press();
      setTimeout(() => {
        isDrag = false;
      });
    },
  });
  return { panHandlers, press };
}
