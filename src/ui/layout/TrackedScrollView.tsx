import type { Ref } from 'react';
import type { ScrollViewProps } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useScrollOffset,
} from 'react-native-reanimated';

type Props = ScrollViewProps & { ref?: Ref<Animated.ScrollView>; scrollY: SharedValue<number> };

/** Tells animations how far it is scrolled without the script thread. */
export function TrackedScrollView({ ref, scrollY, ...scrollView }: Props) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  useScrollOffset(scroller, scrollY);

  function attach(view: Animated.ScrollView | null) {
    scroller(view);
    if (typeof ref === 'function') ref(view);
    else if (ref) ref.current = view;
  }
  return <Animated.ScrollView {...scrollView} ref={attach} />;
}
