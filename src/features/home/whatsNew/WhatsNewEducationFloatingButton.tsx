/*
 * Draws a gradient pill with an icon and a label that floats over its parent's bottom edge. It
 * keeps no state: the caller decides when it is mounted, how high it sits, how it moves and what a
 * press does.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, gradients, shadows } = mainTheme;

type Props = {
  /** Above the bottom of the screen. */
  bottomOffset: number;
  /**
   * Goes on the inner view, so its opacity and transform don't mix with the placing done by the
   * outer one.
   */
  animatedStyle: ComponentProps<typeof Animated.View>['style'];
  onPress: () => void;
};

export function WhatsNewEducationFloatingButton({ bottomOffset, animatedStyle, onPress }: Props) {
  const { t } = useTranslation();
  // Serves as both the visible text and the accessibility label, so the two can't drift apart.
  const label = t('WhatIsNewEducation.HomeButton');
  return (
    <View style={[styles.place, { bottom: bottomOffset }]}>
      <Animated.View style={animatedStyle}>
        <ScaleButton accessibilityLabel={label} onPress={onPress}>
          <LinearGradient
            colors={gradients.primary}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={styles.pill}
          >
            <Icon name="MagicWand" size={24} color={colors.shade_1} fill={colors.shade_1} />
            <Title5 style={styles.label}>{label}</Title5>
          </LinearGradient>
        </ScaleButton>
      </Animated.View>
    </View>
  );
}

/**
 * With box-none the outer view itself takes no touches, yet the pill inside still does. The radius
 * of 22 is half the minimum height of 44, which makes the ends fully round at that height.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', pointerEvents: 'box-none' },
  pill: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 14,
    paddingRight: 18,
    borderRadius: 22,
    ...shadows.container,
  },
  label: { color: colors.shade_1 },
});
