import { Children, type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { useNearestIndex } from '#/features/recipe';
import { outOfReach } from '#/platform/screen/outOfReach';

/** Turns the pages, and tells where between them the content stands. */
export function useSideBySide() {
  const { width } = useWindowDimensions();
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const position = useSharedValue(0);
  const turnTo = (index: number) => scroller.current?.scrollTo({ x: index * width });
  return { width, scroller, position, turnTo };
}

type Props = { pager: ReturnType<typeof useSideBySide>; children: ReactNode };

/** Each child fills the window; a swipe leads from one to the next. */
export function SideBySide({ pager, children }: Props) {
  const { width, scroller, position } = pager;
  const shown = useNearestIndex(position);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) =>
    position.set(contentOffset.x / width),
  );

  // A window that is resized leaves the content between two pages.
  useEffect(() => {
    scroller.current?.scrollTo({ x: Math.round(position.get()) * width, animated: false });
  }, [scroller, position, width]);

  return (
    <Animated.ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      bounces={false}
      onScroll={onScroll}
      scrollEventThrottle={1}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.pages}
    >
      {Children.map(children, (child, index) => (
        <View {...outOfReach(index !== shown)} style={[styles.page, { width }]}>
          {child}
        </View>
      ))}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  pages: { height: '100%' },
  // A browser puts another box around each page, in which a long list would grow and never scroll.
  page: { height: '100%' },
});
