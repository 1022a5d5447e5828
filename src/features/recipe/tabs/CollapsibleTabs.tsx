import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  type SharedValue,
  scrollTo,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { outOfReach } from '#/platform/screen/outOfReach';
import { mainTheme } from '#/ui/theme';

import { StickyBar } from './StickyBar';
import { ShowPlaceContext } from './TabPlace';
import { TABS_BAR_HEIGHT, TabsBar } from './TabsBar';
import { useGoal } from './useGoal';
import { useNearestIndex } from './useNearestIndex';

const TABS_HEIGHT = TABS_BAR_HEIGHT + 12;

/** A tab that begins at its top stands exactly there, give or take a screen's rounding. */
function isCollapsed(beyond: number) {
  'worklet';
  return beyond > -1;
}

type Tab = { title: string; content: ReactNode };

type Props = {
  header: ReactNode;
  onHeaderHeight: (height: number) => void;
  /** What stays free above the tabs when the header has scrolled away. */
  topHeight: number;
  tabs: Tab[];
  scrollY: SharedValue<number>;
};

/**
 * A header that scrolls away above tabs that stay. There is one scroll view for all of it, so that the
 * page also moves when the finger or the wheel is on the header. Each tab keeps its own place.
 */
export function CollapsibleTabs({ header, onHeaderHeight, topHeight, tabs, scrollY }: Props) {
  const { width, height } = useWindowDimensions();
  const [headerHeight, setHeaderHeight] = useState(0);
  const page = useAnimatedRef<Animated.ScrollView>();
  const pager = useAnimatedRef<Animated.ScrollView>();
  const position = useSharedValue(0);
  const shown = useNearestIndex(position);
  const active = useSharedValue(0);
  const heights = useSharedValue(tabs.map(() => 0));
  /** How far each tab has been scrolled beyond the collapsed header. */
  const places = useSharedValue(tabs.map(() => 0));
  const collapsedAt = Math.max(0, headerHeight - topHeight);

  const { goal, aimAt, onScrolled, scrollProps } = useGoal({ page, pager, shown, collapsedAt });

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    scrollY.set(y);
    onScrolled(y);
  });

  const onPagerScroll = useAnimatedScrollHandler((event) => {
    const now = event.contentOffset.x / width;
    position.set(now);
    const nearest = Math.round(now);
    if (nearest === active.get() || Math.abs(now - nearest) > 0.01) return;
    const beyond = scrollY.get() - collapsedAt;
    const kept = places.get().map((place, index) => {
      if (!isCollapsed(beyond)) return 0;
      return index === active.get() ? Math.max(0, beyond) : place;
    });
    places.set(kept);
    active.set(nearest);
    const isGoal = goal.get()?.tab === nearest;
    if (!isGoal) goal.set(null);
    if (isGoal || !isCollapsed(beyond)) return;
    const restore = () => scrollTo(page, 0, collapsedAt + (kept[nearest] ?? 0), false);
    restore();
    // When the pager got here in a single frame, the page is still as short as the last tab.
    requestAnimationFrame(restore);
  });

  // The pages lie side by side: a tall neighbour must not leave room to scroll below a short one.
  const lowest = height - topHeight - TABS_HEIGHT;
  const fitted = useAnimatedStyle(() => {
    const isResting = Math.abs(position.get() - active.get()) < 0.01;
    const own = heights.get()[active.get()] ?? 0;
    return { height: Math.max(lowest, isResting ? own : Math.max(...heights.get())) };
  });

  const turnTo = (index: number) => pager.current?.scrollTo({ x: index * width });

  function showPlace(tab: number, place: View) {
    const isAway = tab !== Math.round(position.get());
    if (isAway) pager.current?.scrollTo({ x: tab * width, animated: false });
    aimAt(tab, place);
  }

  // A window that is resized leaves the pager between two pages.
  useEffect(() => {
    pager.current?.scrollTo({ x: Math.round(position.get()) * width, animated: false });
  }, [pager, position, width]);

  return (
    <Animated.ScrollView
      ref={page}
      {...scrollProps}
      onScroll={onScroll}
      scrollEventThrottle={1}
      showsVerticalScrollIndicator={false}
      style={styles.page}
    >
      <View
        onLayout={({ nativeEvent }) => {
          const measured = Math.round(nativeEvent.layout.height);
          // Text that is still settling would move everything that hangs on this height.
          if (headerHeight && Math.abs(measured - headerHeight) <= 2) return;
          setHeaderHeight(measured);
          onHeaderHeight(measured);
        }}
      >
        {header}
      </View>
      <StickyBar scrollY={scrollY} collapsedAt={collapsedAt} topHeight={topHeight}>
        <View style={styles.bar}>
          <TabsBar
            texts={tabs.map(({ title }) => title)}
            interpolatesInput={position}
            onTabPress={turnTo}
            marginHorizontal={18}
          />
        </View>
      </StickyBar>
      <Animated.View style={fitted}>
        <Animated.ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          bounces={false}
          onScroll={onPagerScroll}
          scrollEventThrottle={1}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.pages}
        >
          {tabs.map(({ title, content }, index) => (
            <TabPage
              key={title}
              width={width}
              index={index}
              isShown={index === shown}
              collapsedAt={collapsedAt}
              scroll={{ scrollY, active, places, heights }}
            >
              <ShowPlaceContext value={(place) => showPlace(index, place)}>
                {content}
              </ShowPlaceContext>
            </TabPage>
          ))}
        </Animated.ScrollView>
      </Animated.View>
    </Animated.ScrollView>
  );
}

type TabPageProps = {
  children: ReactNode;
  width: number;
  index: number;
  isShown: boolean;
  collapsedAt: number;
  scroll: {
    scrollY: SharedValue<number>;
    active: SharedValue<number>;
    places: SharedValue<number[]>;
    heights: SharedValue<number[]>;
  };
};

/** While its neighbour is scrolled, a page moves along, so that it comes in at its own place. */
function TabPage({ children, width, index, isShown, collapsedAt, scroll }: TabPageProps) {
  const { scrollY, active, places, heights } = scroll;
  const moved = useAnimatedStyle(() => {
    const beyond = scrollY.get() - collapsedAt;
    const isWaiting = index !== active.get() && isCollapsed(beyond);
    return { transform: [{ translateY: isWaiting ? beyond - (places.get()[index] ?? 0) : 0 }] };
  });
  return (
    <Animated.View
      {...outOfReach(!isShown)}
      onLayout={({ nativeEvent: { layout } }) =>
        heights.set((all) => all.map((one, at) => (at === index ? layout.height : one)))
      }
      style={[{ width }, moved]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { paddingBottom: 12, backgroundColor: mainTheme.colors.shade_1 },
  pages: { alignItems: 'flex-start' },
});
