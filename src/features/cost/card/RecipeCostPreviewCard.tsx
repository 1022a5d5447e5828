/*
 * Draws a card with a title, the two plates and, at the foot, either a notice or a coloured strip
 * with the call to action. The whole card is a single pressable, so the strip has no handler of
 * its own and only looks like a button. The amounts are passed on unchanged to the plates.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { triggerHaptic } from '#/platform/device/haptics';
import { Icon } from '#/ui/icon/Icon';
import { StyledLine } from '#/ui/layout';
import { Subtitle4, Title3, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { RecipeCostDualPlateOverview } from './RecipeCostDualPlateOverview';

const { colors, gradients } = mainTheme;

/**
 * Taking the props from the component itself keeps the card in step with what the plates need.
 */
type Props = ComponentProps<typeof RecipeCostDualPlateOverview> & {
  title: string;
  ctaLabel: string;
  /** Stands in place of the call: there is nothing to call for. */
  notice?: string;
  /**
   * Also called while a notice is shown, since the notice replaces the strip and not the press.
   */
  onPress: () => void;
};

/** The way into cooking a recipe cheaper. All of it is one button. */
export function RecipeCostPreviewCard({ title, ctaLabel, notice, onPress, ...amounts }: Props) {
  // The haptic is triggered first, so it doesn't wait for whatever onPress does.
  function press() {
    triggerHaptic('medium');
    onPress();
  }
  // An empty notice counts as none and leaves the strip in place.
  return (
    <Pressable accessibilityRole="button" onPress={press}>
      <View style={styles.header}>
        <Title3 style={styles.title}>{title}</Title3>
        <Icon name="ChevronRight" size={24} />
      </View>
      <StyledLine />
      <View style={styles.plates}>
        <RecipeCostDualPlateOverview {...amounts} />
      </View>
      {notice ? (
        <Subtitle4 style={styles.notice}>{notice}</Subtitle4>
      ) : (
        <LinearGradient
          colors={gradients.primary}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.strip}
        >
          <Icon name="DollarSignCircle" size={24} color={colors.shade_1} />
          <Title5 style={styles.callToAction}>{ctaLabel}</Title5>
        </LinearGradient>
      )}
    </Pressable>
  );
}

/**
 * The strip's radius is half its minimum height, which gives it round ends at 48 points; with
 * larger text it can still grow taller.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  title: { flex: 1 },
  plates: { paddingVertical: 20 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    borderRadius: 24,
  },
  notice: { textAlign: 'center' },
  callToAction: { color: colors.shade_1 },
});
