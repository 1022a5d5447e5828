/*
 * Shows a button that turns from a filled shape into an underlined text as a shared value goes
 * from 0 to 1. Two animated styles read that value, one for the body and one for the label, so
 * both change in step and without a render.
 */
import { Pressable } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { triggerHaptic } from '#/platform/device/haptics';
import { getFontStyleFromDesignKey, TEXT_MAX_FONT_MULTIPLIER_CONTENT } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/**
 * The two colours trade places between body and label, which keeps them in contrast at both ends.
 */
const { shade_1: light, shade_2: dark } = mainTheme.colors;
const PADDING_HORIZONTAL = 27;
const PADDING_VERTICAL = 16;
const RADIUS = 7;

type Props = {
  title: string;
  onPress: () => void;
  /** From a dark button at 0 to an underlined text at 1. */
  interpolatesValue: SharedValue<number>;
};

export function TransitionButton({ title, onPress, interpolatesValue }: Props) {
  // Padding and corners shrink with the rest of the way to 1: at 0.5 the sides are 13.5, the ends
  // 8 and the radius 3.5, and at 1 nothing is left around the text.
  const body = useAnimatedStyle(() => {
    const value = interpolatesValue.get();
    const sides = PADDING_HORIZONTAL * (1 - value);
    const ends = PADDING_VERTICAL * (1 - value);
    return {
      backgroundColor: interpolateColor(value, [0, 1], [dark, light]),
      // A browser doesn't follow `paddingHorizontal` and `paddingVertical` while they change.
      paddingLeft: sides,
      paddingRight: sides,
      paddingTop: ends,
      paddingBottom: ends,
      borderRadius: RADIUS * (1 - value),
    };
  });
  // An underline can't be blended like a colour, so it switches on once the value is past the
  // middle.
  const label = useAnimatedStyle(() => ({
    color: interpolateColor(interpolatesValue.get(), [0, 1], [light, dark]),
    textDecorationLine: interpolatesValue.get() > 0.5 ? 'underline' : 'none',
  }));
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      hitSlop={8}
      onPress={() => {
        triggerHaptic('medium');
        onPress();
      }}
    >
      <Animated.View style={body}>
        <Animated.Text
          maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
          style={[getFontStyleFromDesignKey('Underline_1'), label]}
        >
          {title}
        </Animated.Text>
      </Animated.View>
    </Pressable>
  );
}
