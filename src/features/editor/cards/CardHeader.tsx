import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { fittingText } from '#/platform/screen/fittingText';
import { Icon } from '#/ui/icon/Icon';
import { FITTING_LINE, Subtitle2, TEXT_MAX_FONT_MULTIPLIER_CONTENT } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, typography } = mainTheme;

export const COLLAPSED_HEIGHT = 72;
const [HEADING_TOP, HEADING_ROW] = [24, 32];
export const HEADING_HEIGHT = HEADING_TOP + HEADING_ROW;
/** A question may be twice as long as its card is wide, and has this one line. */
const FITTING_HEADING = { ...FITTING_LINE, minimumFontScale: 0.5 };

export type CardTitles = {
  titleCollapsed?: string;
  titleExpanded?: string;
  /** What the card holds, in a word or two. */
  titleInsightCollapsed?: string;
  icon?: ReactNode;
};

type Props = CardTitles & {
  isExpanded: boolean;
  /** From 0, collapsed, to 1. */
  progress: SharedValue<number>;
  marginBottom: number;
  disabled: boolean;
  onPress: () => void;
};

function between(progress: SharedValue<number>, collapsed: number, expanded: number) {
  'worklet';
  return interpolate(progress.get(), [0, 1], [collapsed, expanded]);
}

export function CardHeader({ isExpanded, progress, marginBottom, icon, ...props }: Props) {
  const { titleCollapsed, titleExpanded, titleInsightCollapsed, disabled, onPress } = props;
  const { width } = useWindowDimensions();
  const left = icon ? 68 : 32;

  const iconPlace = useAnimatedStyle(() => ({
    opacity: 1 - progress.get(),
    left: between(progress, 28, -6),
  }));
  const strip = useAnimatedStyle(() => ({
    opacity: 1 - progress.get(),
    left: between(progress, left, 24),
    right: between(progress, 65, 68),
  }));
  const largePlace = useAnimatedStyle(() => ({
    opacity: progress.get(),
    left: between(progress, left, 24),
  }));
  const largeTitle = useAnimatedStyle(() => ({
    color: interpolateColor(progress.get(), [0, 1], [colors.neutral_7, colors.shade_2]),
  }));
  const chevron = useAnimatedStyle(() => ({
    right: between(progress, 32, 28),
    transform: [{ rotate: `${90 * progress.get()}deg` }],
  }));

  const collapsedName = [titleCollapsed, titleInsightCollapsed].filter(Boolean).join(', ');
  return (
    <View accessibilityRole="header">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isExpanded ? titleExpanded : collapsedName}
        aria-expanded={isExpanded}
        disabled={disabled}
        onPress={onPress}
        style={[
          styles.touch,
          isExpanded && { paddingTop: HEADING_TOP, paddingBottom: marginBottom },
        ]}
      >
        <View
          aria-hidden
          style={[styles.row, { height: isExpanded ? HEADING_ROW : COLLAPSED_HEIGHT - 2 }]}
        >
          <Animated.View style={[styles.placed, iconPlace]}>{icon}</Animated.View>
          <Animated.View style={[styles.placed, styles.strip, strip]}>
            <Subtitle2>{titleCollapsed}</Subtitle2>
            <Subtitle2 numberOfLines={1} style={[styles.summary, { maxWidth: width / 3 }]}>
              {titleInsightCollapsed}
            </Subtitle2>
          </Animated.View>
          <Animated.View style={[styles.placed, styles.large, largePlace]}>
            <Animated.Text
              {...FITTING_HEADING}
              {...fittingText(FITTING_HEADING)}
              maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
              style={[styles.largeText, typography.title1, largeTitle]}
            >
              {titleExpanded}
            </Animated.Text>
          </Animated.View>
          <Animated.View style={[styles.placed, chevron]}>
            <Icon name="ChevronRight" size={24} />
          </Animated.View>
        </View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  // The card clips its content, and would clip the focus ring with it.
  touch: { borderRadius: 18, outlineOffset: -2 },
  row: { justifyContent: 'center' },
  placed: { position: 'absolute' },
  large: { right: 60 },
  largeText: { textAlign: 'left' },
  strip: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  summary: { flexShrink: 1, color: colors.primary_1 },
});
