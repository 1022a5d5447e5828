import { type ReactNode, type Ref, useEffect } from 'react';
import {
  type AccessibilityProps,
  type Insets,
  Pressable,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { pressedByKey } from '#/platform/screen/pressKey';
import { LoadingDots } from '#/ui/loading/LoadingDots';

import { usePressFeedback } from './usePressFeedback';

export type ScaleButtonProps = Pick<
  AccessibilityProps,
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'aria-busy'
  | 'aria-checked'
  | 'aria-disabled'
  | 'aria-expanded'
  | 'aria-selected'
> & {
  ref?: Ref<View>;
  onPress?: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  children?: ReactNode;
  /** Holds the content shrunk while true. */
  toggleScale?: boolean;
  /** Scale at full press. */
  scaleAmount?: number;
  hitSlop?: Insets | number;
  testID?: string;
  isLoading?: boolean;
};

/** A browser presses only buttons with the space bar. */
const TAKES_SPACE = ['checkbox', 'radio', 'switch'];

/** Any content, made pressable; it shrinks under the finger. */
export function ScaleButton({
  containerStyle,
  disabled = false,
  children,
  toggleScale = false,
  scaleAmount = 0.9,
  hitSlop,
  isLoading = false,
  accessibilityRole = 'button',
  // Android keeps a button that was disabled so until it hears otherwise: for its screen reader, and for keys.
  'aria-disabled': looksDisabled = false,
  onPress,
  ...pressable
}: ScaleButtonProps) {
  const { progress, gesture } = usePressFeedback({ disabled, hitSlop });
  useEffect(() => progress.set(withTiming(toggleScale ? 1 : 0)), [progress, toggleScale]);

  const { place, look } = splitPlace(containerStyle);
  const shrunk = useAnimatedStyle(() => ({
    transform: [{ scale: 1 - (1 - scaleAmount) * progress.get() }],
  }));
  const takesSpace = onPress && !disabled && TAKES_SPACE.includes(accessibilityRole);
  return (
    <GestureDetector gesture={gesture} touchAction="manipulation">
      <Pressable
        {...pressable}
        {...(takesSpace && pressedByKey(' ', onPress))}
        accessibilityRole={accessibilityRole}
        aria-disabled={looksDisabled}
        disabled={disabled || undefined}
        hitSlop={hitSlop}
        onPress={onPress}
        style={place}
      >
        <Animated.View style={[styles.centred, look, shrunk]}>
          {isLoading ? <LoadingDots loading color="white" dotSize={12} /> : children}
        </Animated.View>
      </Pressable>
    </GestureDetector>
  );
}

const PLACING =
  /^(width|flex(Grow|Shrink|Basis)?|alignSelf|margin\w*|position|top|right|bottom|left|zIndex)$/;

/**
 * The touchable keeps its size while the box inside shrinks, or a press near the edge would slip off.
 * So it is the touchable that takes the button's place in the layout.
 */
function splitPlace(style: StyleProp<ViewStyle>): Record<'place' | 'look', ViewStyle> {
  const rules = Object.entries(StyleSheet.flatten(style) || {});
  return {
    place: Object.fromEntries(rules.filter(([name]) => PLACING.test(name))),
    look: Object.fromEntries(rules.filter(([name]) => !PLACING.test(name))),
  };
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
