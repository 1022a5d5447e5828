import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { moveFocus } from '#/platform/screen/focus';

type Goal = { tab: number; y?: number; distance: number };

/** What is left of a goal once the page has moved: only who wants to be elsewhere gets farther from it. */
export function afterMove(goal: Goal | null, at: number): Goal | null {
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

  function approach() {
    const { current: tabs } = pager;
    if (!tabs || goal.get()?.tab !== shown) return;
    place.current?.measureLayout(tabs as unknown as View, (_x, below) => {
      const now = goal.get();
      if (!now) return;
      // The next press of the Tab key would lead back up.
      if (now.y === undefined) moveFocus(place.current);
      const y = collapsedAt + below;
      goal.set({ ...now, y, distance: Number.POSITIVE_INFINITY });
      page.current?.scrollTo({ y });
    });
  }

  // A tab that was turned to is there now, or the header has another height.
  const onMoved = useEffectEvent(approach);
  // biome-ignore lint/correctness/useExhaustiveDependencies: they move the place
  useEffect(() => onMoved(), [shown, collapsedAt]);

  const leave = () => goal.set(null);
  return {
    goal,
    aimAt(tab: number, wanted: View) {
      place.current = wanted;
      goal.set({ tab, distance: Number.POSITIVE_INFINITY });
      approach();
    },
    scrollProps: { onContentSizeChange: approach, onTouchStart: leave, onPointerDown: leave },
  };
}
