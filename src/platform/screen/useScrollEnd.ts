import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

type ScrollEndProps = Pick<
  ScrollViewProps,
  'onScroll' | 'onScrollEndDrag' | 'onMomentumScrollEnd' | 'onTouchStart' | 'onTouchEnd'
>;

/** Spread on a scroll view: tells its offset when the finger has left it, and when a fling has ended. */
export function useScrollEnd(onEnd: (offset: number) => void): ScrollEndProps {
  const report = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onEnd(nativeEvent.contentOffset.y);
  return { onScrollEndDrag: report, onMomentumScrollEnd: report };
}
