/*
 * Draws a pill-shaped button as wide as its container, with a label or, while loading, moving
 * dots. Disabled and loading both block presses, but only disabled fades the pill. The text stays
 * the accessibility label even when the dots have taken its place.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = { text: string; onPress: () => void; isDisabled?: boolean; isLoading?: boolean };

export function AnimatedLargePillButton({
  text,
  onPress,
  isDisabled = false,
  isLoading = false,
}: Props) {
  // Going from enabled to disabled runs the opacity from 1 down to 0.3 over time instead of
  // jumping.
  const fading = useAnimatedStyle(() => ({ opacity: withTiming(isDisabled ? 0.3 : 1) }));
  return (
    <ScaleButton
      accessibilityLabel={text}
      scaleAmount={0.95}
      disabled={isDisabled || isLoading}
      onPress={onPress}
      containerStyle={styles.place}
    >
      <Animated.View style={[styles.pill, fading]}>
        {isLoading ? (
          <LoadingDots loading color={colors.shade_1} dotSize={12} />
        ) : (
          <Title4 style={styles.label}>{text}</Title4>
        )}
      </Animated.View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%' },
  pill: {
    width: '100%',
    minHeight: 56,
    paddingVertical: 4,
    paddingHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 60,
    backgroundColor: colors.shade_2,
  },
  label: { color: colors.shade_1, textAlign: 'center' },
});
