/*
 * Draws a pressable card with a blurred, whitened background, a title row and an optional
 * illustration. One shared value, owned by the caller, drives two nested movements, so the card
 * and its illustration arrive together but cover different distances. The whole card is a single
 * button named by its title.
 */
import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { rHeight, rWidth } from '#/ui/layout';
import { FITTING_LABEL, StyledText } from '#/ui/text';
import { colors } from '#/ui/theme';

type Props = {
  title: string;
  titleIcon: IconName;
  /** From 0, gone, to 1, open. */
  activeAnimationHandler: SharedValue<number>;
  onPress: () => void;
  /**
   * Goes to the outermost view, which is what a parent's row lays out. The animated opacity and
   * transform come after it and win over the same properties in it.
   */
  style?: StyleProp<ViewStyle>;
  /** The illustration; the card's lower edge cuts it off. */
  children?: ReactNode;
};

/** A frosted card that rises into place, and its illustration after it. */
export function AskKiroCard({
  title,
  titleIcon,
  activeAnimationHandler: appearance,
  onPress,
  style,
  children,
}: Props) {
  // Halfway, at 0.5, the card is half transparent and 15 below its place.
  const card = useAnimatedStyle(() => ({
    opacity: appearance.get(),
    transform: [{ translateY: 30 * (1 - appearance.get()) }],
  }));
  // This shift adds to the card's own, as the illustration lies inside it: at 0.5 it is 50 + 15 =
  // 65 below its place, at 1 both are 0.
  const body = useAnimatedStyle(() => ({
    transform: [{ translateY: 100 * (1 - appearance.get()) }],
  }));

  // The blur and the gradient come first so that the title is drawn over them. A false child
  // counts as no illustration: the card then gets no fixed height and is as high as its title row.
  // Touches pass through the illustration to the button.
  return (
    <Animated.View style={[style, card]}>
      <ScaleButton
        accessibilityLabel={title}
        scaleAmount={0.97}
        onPress={onPress}
        containerStyle={[styles.face, children ? styles.illustrated : undefined]}
      >
        <BlurView intensity={16} style={StyleSheet.absoluteFill} />
        <LinearGradient
          colors={['#FFFFFF', '#DCDCDC']}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={styles.frost}
        />
        <View style={styles.titleRow}>
          <Icon name={titleIcon} size={24} />
          <StyledText.Title_3 {...FITTING_LABEL} color={colors.neutral_7} style={styles.title}>
            {title}
          </StyledText.Title_3>
          <Icon name="ChevronRight" size={24} fill={colors.neutral_7} />
        </View>
        {children && (
          <Animated.View pointerEvents="none" style={[styles.body, body]}>
            {children}
          </Animated.View>
        )}
      </ScaleButton>
    </Animated.View>
  );
}

/**
 * Hiding the overflow cuts the illustration at the fixed height and keeps the blur within the
 * rounded corners.
 */
const styles = StyleSheet.create({
  face: {
    alignItems: 'stretch',
    justifyContent: 'flex-start',
    paddingVertical: rHeight(20),
    paddingHorizontal: rWidth(20),
    borderWidth: 3,
    borderColor: colors.shade_1,
    borderRadius: 12,
    overflow: 'hidden',
  },
  illustrated: { height: rHeight(144) },
  frost: { ...StyleSheet.absoluteFill, opacity: 0.8 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rWidth(12),
  },
  title: { flex: 1 },
  body: { alignItems: 'center', marginTop: rHeight(18) },
});
