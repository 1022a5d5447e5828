/*
 * Lays out the card for an unfinished import: a pulsing square, a progress ring with its words
 * over it, and two bars where the texts will be. It keeps no progress or age of its own; both come
 * in as props, and the variant decides only how large the placeholders are. When the caller can
 * remove the entry, RemoveImport is laid on top and takes care of the asking and of failures.
 */
import { StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { exhaustiveCheck } from '#/core/exhaustiveCheck';
import { usePulse } from '#/ui/loading/usePulse';
import { TEXT_MAX_FONT_MULTIPLIER_CHROME } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { CircleProgressBar } from './CircleProgressBar';
import { RemoveImport } from './RemoveImport';

const { colors, typography } = mainTheme;

/**
 * Changes the pill and the two bars; the square follows size alone.
 */
export type LoadingMediaGridItemVariant = 'compact' | 'default' | 'detailed';

export type LoadingMediaGridItemProps = {
  /** Side of the square that stands for the picture. */
  size: number;
  /** Shows where name and creator will be. */
  showText?: boolean;
  /**
   * The pill lies inside the square, so it pulses along with it.
   */
  showCreatorPill?: boolean;
  /** Milliseconds before the card begins to pulse. */
  animationDelay?: number;
  variant?: LoadingMediaGridItemVariant;
  /**
   * Stands under the ring and is also the name that the ring has for screen readers.
   */
  processingText: string;
  /** From 0 to 100. */
  progress: number;
  showProgressPercentage?: boolean;
  /**
   * Offers the removal even without showCancelButton, and makes it a deletion instead of a
   * cancellation. Has no effect without onDelete.
   */
  isStuckProcessing?: boolean;
  /** Offers to cancel an import that isn't stuck. */
  showCancelButton?: boolean;
  /** Removes the entry; rejects when it couldn't. */
  onDelete?: () => Promise<void>;
};

/** A pulsing place for a recipe that is on its way. */
export function LoadingMediaGridItem({
  size,
  showText = true,
  showCreatorPill = true,
  animationDelay = 0,
  variant = 'default',
  processingText,
  progress,
  showProgressPercentage = true,
  isStuckProcessing = false,
  showCancelButton = false,
  onDelete,
}: LoadingMediaGridItemProps) {
  // One style for the square and the bars, so that they fade in step.
  const pulse = usePulse(true, animationDelay);
  // The layer with the ring takes the same measures as the square, which centres the ring on the
  // picture's place and not on the whole card. The ring is half as wide as the card, but at most
  // 60: a card of 100 gets 50, one of 160 gets 60.
  const square = { width: size, height: size };
  const { title, creator, pill } = placeholderSizes(variant);
  return (
    <View>
      <Animated.View style={[styles.square, square, pulse]}>
        {showCreatorPill && <View style={[styles.pill, pill]} />}
      </Animated.View>
      {/* Outside the pulse, which would fade it until nobody can read it. */}
      <View style={[styles.progress, square]}>
        <CircleProgressBar
          accessibilityLabel={processingText}
          progress={progress}
          size={Math.min(60, size * 0.5)}
          strokeWidth={3}
          backgroundColor={colors.shade_1}
          progressColor={colors.neutral_8}
          textColor={colors.shade_2}
          showPercentage={showProgressPercentage}
          fontSize={12}
        />
        <Text maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CHROME} style={styles.label}>
          {processingText}
        </Text>
      </View>
      {showText && (
        <Animated.View style={[styles.texts, pulse]}>
          <View style={[styles.title, { width: size * title }]} />
          <View style={[styles.creator, { width: size * creator }]} />
        </Animated.View>
      )}
      {onDelete && (
        <RemoveImport
          isOffered={isStuckProcessing || showCancelButton}
          isStuck={isStuckProcessing}
          onRemove={onDelete}
        />
      )}
    </View>
  );
}

/** The bars' widths are shares of the card's. */
function placeholderSizes(variant: LoadingMediaGridItemVariant) {
  // For a card of 180 the default variant gives a title bar of 144 and a creator bar of 108. The
  // pill has fixed measures whatever the card's size.
  switch (variant) {
    case 'compact':
      return { title: 0.7, creator: 0.5, pill: { width: 50, height: 16 } };
    case 'default':
      return { title: 0.8, creator: 0.6, pill: { width: 60, height: 20 } };
    case 'detailed':
      return { title: 0.9, creator: 0.7, pill: { width: 80, height: 24 } };
    default:
      // The cases above cover the whole union, so variant has the type never here. A name that is
      // added to the union needs a case of its own.
      return exhaustiveCheck(variant, `Unsupported variant: ${variant}`);
  }
}

/**
 * The progress layer is absolute and takes no room, so the bars follow right below the square.
 */
const styles = StyleSheet.create({
  square: { borderRadius: 10, backgroundColor: colors.neutral_5 },
  progress: { position: 'absolute', alignItems: 'center', justifyContent: 'center', gap: 8 },
  label: {
    color: colors.shade_2,
    fontFamily: typography.title5.fontFamily,
    fontSize: 10,
    textAlign: 'center',
  },
  pill: {
    position: 'absolute',
    left: 12,
    bottom: 12,
    borderRadius: 10,
    backgroundColor: colors.neutral_3,
  },
  texts: { gap: 6, marginTop: 8 },
  title: { height: 16, borderRadius: 4, backgroundColor: colors.neutral_2 },
  creator: { height: 12, borderRadius: 4, backgroundColor: colors.neutral_3 },
});
