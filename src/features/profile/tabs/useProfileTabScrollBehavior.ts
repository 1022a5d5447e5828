import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type Animated from 'react-native-reanimated';

import { createTabScroll } from './tabScroll';

type ScrollEvent = Pick<NativeSyntheticEvent<NativeScrollEvent>, 'nativeEvent'>;

type Options = {
  /** Brings the tab bar to the top of the view, wherever that is now. */
  alignTabBarToTop?: boolean;
};

/** Where a page scrolls to when another of its tabs is chosen. */
export function useProfileTabScrollBehavior<Key extends string = string>({
  preserveScrollTabKeys,
}: {
  /** Tabs that come back to where they were left. */
  preserveScrollTabKeys: readonly Key[];
}) {
  const scrollViewRef = useRef<Animated.ScrollView>(null);
  const [scroll] = useState(() => createTabScroll<Key>(preserveScrollTabKeys));

  return {
    scrollViewRef,
    onScroll: ({ nativeEvent }: ScrollEvent) => scroll.moveTo(nativeEvent.contentOffset.y),
    setTabBarOffset: scroll.setTabBarTop,
    registerInitialTab: scroll.start,
    handleTabChange:
      (setActiveTab: (key: Key) => void, { alignTabBarToTop = false }: Options = {}) =>
      (key: Key) => {
        const y = scroll.change(key, alignTabBarToTop);
        setActiveTab(key);
        requestAnimationFrame(() =>
          scrollViewRef.current?.scrollTo({ y, animated: alignTabBarToTop }),
        );
      },
  };
}
