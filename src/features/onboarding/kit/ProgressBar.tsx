/*
 * Draws a track and a fill whose width is the share that `progressFill` gives for a step. The fill
 * starts at the share of an earlier step, and an effect slides it to the current one, on mount and
 * whenever the target changes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { mainTheme } from '#/ui/theme';

import { progressFill } from './progressFill';

const SLIDE = { duration: 300, easing: Easing.inOut(Easing.ease) };

type Props = {
  currentStepIndex: number;
  stepsCount: number;
  /** The bar slides on from the fill of this step. */
  initialStepIndex?: number;
  /**
   * Serves as the corner radius too, which keeps the ends round at any height.
   */
  height?: number;
  backgroundColor?: string;
  progressColor?: string;
  /**
   * Drawn over `progressColor`, from the top left to the bottom right of the filled part.
   */
  progressGradientColors?: readonly [string, string];
};

/** How far the first-run pages have come. */
export function ProgressBar({
  currentStepIndex,
  stepsCount,
  initialStepIndex = 0,
  height = 6,
  backgroundColor = mainTheme.colors.neutral_2,
  progressColor = mainTheme.colors.shade_2,
  progressGradientColors,
}: Props) {
  // Step 1 of 4 gives (1 + 1) / 4 = 0.5.
  const target = progressFill(currentStepIndex, stepsCount);
  // The starting value is read on the first render only, so a later change of `initialStepIndex`
  // moves nothing. From step 0 to step 1 of 4, the bar slides from 25% to 50%.
  const fill = useSharedValue(progressFill(initialStepIndex, stepsCount));
  useEffect(() => fill.set(withTiming(target, SLIDE)), [fill, target]);
  const width = useAnimatedStyle(() => ({ width: `${fill.get() * 100}%` }));

  // Screen readers get the target and not the moving width, so the value is right while the bar
  // still slides. Step 1 of 4 reads "2 / 4" with a value of 50.
  return (
    <View
      accessible
      role="progressbar"
      aria-label={`${currentStepIndex + 1} / ${stepsCount}`}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(target * 100)}
      style={[styles.track, { height, borderRadius: height, backgroundColor }]}
    >
      <Animated.View
        style={[styles.fill, { borderRadius: height, backgroundColor: progressColor }, width]}
      >
        {progressGradientColors && (
          <LinearGradient
            colors={progressGradientColors}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Animated.View>
    </View>
  );
}

/**
 * `flex: 1` widens the track in a row, as in `BasePage`; in a column it would act on the height
 * instead. The hidden overflow cuts the gradient to the round ends.
 */
const styles = StyleSheet.create({
  track: { flex: 1, overflow: 'hidden' },
  fill: { height: '100%', overflow: 'hidden' },
});
