/*
 * Draws one answer as a row that can be pressed, with an optional badge, and animates its entrance
 * and its change of colour. Two shared values carry the motion from the effects to the animated
 * styles. The row keeps no choice of its own: a press only calls `onPress`, and the look follows
 * once the parent passes a new `isSelected`.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { fadingOut } from '#/platform/screen/fadingOut';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { StyledPadding } from '#/ui/layout';
import { TEXT_MAX_FONT_MULTIPLIER_CONTENT, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, typography } = mainTheme;
const CHANGE = { duration: 300, easing: Easing.inOut(Easing.ease) };

type Props = {
  text: string;
  /**
   * Drawn only when there is no `textIcon`.
   */
  svgImageIcon?: IconName;
  /**
   * The last choice, drawn only when the other two icons are missing.
   */
  pngImageIcon?: number;
  /** A figure or an emoji. It wins over the others. */
  textIcon?: string;
  isSelected?: boolean;
  /** Choosing it gives up the other answers. */
  isOnlyChoice?: boolean;
  /**
   * Holds back the fade and the growth alike, so they start together. Rising values let a list of
   * answers appear one after another.
   */
  enteringAnimationDelayMs?: number;
  onPress: () => void;
};

/** An answer to a question. Whether one or many may be chosen is the page's matter. */
export function CustomButton({
  text,
  isSelected = false,
  isOnlyChoice = false,
  enteringAnimationDelayMs = 0,
  onPress,
  ...icons
}: Props) {
  // Runs from 0, not chosen, to 1, chosen. It starts at the value that fits the first render, so
  // an answer chosen from the start has its colour at once.
  const chosen = useSharedValue(isSelected ? 1 : 0);
  useEffect(() => chosen.set(withTiming(isSelected ? 1 : 0, CHANGE)), [chosen, isSelected]);
  // The row enters at 70% of its size and grows to full once the delay is over.
  const size = useSharedValue(0.7);
  useEffect(
    () => size.set(withDelay(enteringAnimationDelayMs, withTiming(1, { duration: 300 }))),
    [size, enteringAnimationDelayMs],
  );

  // Background and label read the same `chosen` value, so they change in step. At 0.5 each is
  // halfway between its two colours.
  const body = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(chosen.get(), [0, 1], [colors.shade_6, colors.shade_2]),
    transform: [{ scale: size.get() }],
  }));
  // The label goes from `shade_2` to the background colour while the row behind it turns
  // `shade_2`. Changing one pair without the other could leave the text unreadable.
  const label = useAnimatedStyle(() => ({
    color: interpolateColor(chosen.get(), [0, 1], [colors.shade_2, colors.background]),
  }));
  return (
    <Animated.View
      entering={FadeIn.duration(300).delay(enteringAnimationDelayMs)}
      exiting={fadingOut(100)}
    >
      <ScaleButton
        accessibilityRole={isOnlyChoice ? 'radio' : 'checkbox'}
        accessibilityLabel={text}
        aria-checked={isSelected}
        containerStyle={styles.place}
        onPress={onPress}
      >
        <Animated.View style={[styles.body, body]}>
          <Badge {...icons} />
          <Animated.Text
            maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
            style={[typography.title5, styles.label, label]}
          >
            {text}
          </Animated.Text>
        </Animated.View>
      </ScaleButton>
    </Animated.View>
  );
}

function Badge({
  svgImageIcon,
  pngImageIcon,
  textIcon,
}: Pick<Props, 'svgImageIcon' | 'pngImageIcon' | 'textIcon'>) {
  // With no icon the gap of 16 goes too, so the label starts at the row's own padding.
  if (!textIcon && !svgImageIcon && !pngImageIcon) return null;
  return (
    <>
      <View style={[styles.badge, textIcon ? styles.wordBadge : styles.roundBadge]}>
        {textIcon ? (
          <Title5>{textIcon}</Title5>
        ) : svgImageIcon ? (
          <Icon name={svgImageIcon} size={24} />
        ) : (
          <Image source={pngImageIcon} contentFit="contain" style={styles.picture} />
        )}
      </View>
      <StyledPadding width={16} />
    </>
  );
}

/**
 * The row has a least height, not a fixed one, so a label that wraps can make it taller. A badge
 * needs 8 + 40 + 8 = 56, which fits in the 64. The round badge is as wide as it is high, while the
 * one with text widens with its content.
 */
const styles = StyleSheet.create({
  place: { width: '100%' },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 64,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 16,
  },
  label: { flexShrink: 1 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.background,
  },
  roundBadge: { width: 40 },
  wordBadge: { paddingHorizontal: 16 },
  picture: { width: 28, height: 28 },
});
