import type { Insets } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

type Options = { disabled?: boolean; hitSlop?: Insets | number };

/**
 * How far a button is pressed, from 0 to 1. It follows the finger without the script thread, so a
 * busy script doesn't hold it up. The gesture only watches: the press itself stays with the touchable.
 * Its detector takes `touchAction="manipulation"`, or a browser can't scroll from the button.
 */
export function usePressFeedback({ disabled = false, hitSlop }: Options = {}) {
  const progress: SharedValue<number> = useSharedValue(0);
  const gesture = Gesture.Manual()
    .enabled(!disabled)
    .hitSlop(hitSlop)
    .onTouchesDown(() => progress.set(withTiming(1)))
    .onTouchesUp((_, state) => {
      progress.set(withTiming(0));
      state.fail();
    })
    .onTouchesCancelled((_, state) => {
      progress.set(withTiming(0));
      state.fail();
    });
  return { progress, gesture };
}
