import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { moveFocus } from '#/platform/screen/focus';

type Goal = { tab: number; y?: number; distance: number };

/** What is left of a goal once the page has moved: nothing where that took it farther away. */
function afterMove(goal: Goal | null, at: number): Goal | null {
  'worklet';
  if (goal?.y === undefined) return goal;
  const distance = Math.abs(goal.y - at);
  if (distance > goal.distance + 1) return null;
  return distance < goal.distance ? { ...goal, distance } : goal;
}

type Scrollers = {
  page: RefObject<ScrollView | null>;
  pager: RefObject<ScrollView | null>;
  shown: number;
  collapsedAt: number;
};

/**
 * Brings a place of a tab under the bar, and again when the page has changed its size: what loads above
 * the place would push it away. A touch or another way of scrolling ends that.
 */
export function useGoal({ page, pager, shown, collapsedAt }: Scrollers) {
  const place = useRef<View>(null);
  const goal = useSharedValue<Goal | null>(null);

  const leave = () => goal.set(null);

  function approach(hasLeft = false) {
    const { current: tabs } = pager;
    if (!tabs || goal.get()?.tab !== shown) return;
    place.current?.measureLayout(tabs as unknown as View, (_x, below) => {
      const now = goal.get();
      if (!now) return;
      const y = collapsedAt + below;
      // A browser moves the page along with what grows above the place: nobody has left it then.
      if (hasLeft && now.y !== undefined && Math.abs(y - now.y) <= 1) return leave();
      // The next press of the Tab key would lead back up.
      if (now.y === undefined) moveFocus(place.current);
      goal.set({ ...now, y, distance: Number.POSITIVE_INFINITY });
      page.current?.scrollTo({ y });
    });
  }

  function onScrolled(at: number) {
    'worklet';
    const before = goal.get();
    const now = afterMove(before, at);
    if (now === before) return;
    if (now) goal.set(now);
    else scheduleOnRN(approach, true);
  }

  // A tab that was turned to is there now, or the header has another height.
  const onMoved = useEffectEvent(approach);
  // biome-ignore lint/correctness/useExhaustiveDependencies: they move the place
  useEffect(() => onMoved(), [shown, collapsedAt]);

  return {
    goal,
    onScrolled,
    aimAt(tab: number, wanted: View) {
      place.current = wanted;
      goal.set({ tab, distance: Number.POSITIVE_INFINITY });
      approach();
    },
    scrollProps: {
      onContentSizeChange: () => approach(),
      onTouchStart: leave,
      onPointerDown: leave,
    },
  };
}
