/*
 * Plays a plate's entrance, wait and exit as one async sequence over Reanimated shared values. The
 * mount effect calls play, which starts each timing and then sleeps for the same duration, so
 * JavaScript timers rather than animation callbacks keep the steps in order. Between steps play
 * reads the newest props through latest: a failed save or an unmount ends it, and a confirmed save
 * lets it go on to the exit. The two animated styles only mirror the shared values, while fixed
 * positions come from getLayoutMetrics.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { reduceRecipeCostAnimation as REDUCE_RECIPE_COST_ANIMATION_SOURCE } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { Title2 } from '#/ui/text';

import { getLayoutMetrics } from './crunchingLayout';

const OUT = Easing.out(Easing.cubic);
const ROLL_IN = { duration: 2000, easing: Easing.inOut(Easing.cubic) };
const LABEL_IN = { duration: 720, easing: OUT };
const LABEL_OUT = { duration: 320, easing: OUT };
const DIP = { duration: 460, easing: OUT };
const EXIT = { duration: 840, easing: Easing.inOut(Easing.cubic) };
/**
 * With a save confirmed in time the sequence takes 2000 + 720 + 800 + 320 + 460 + 840 = 5140 ms,
 * plus timer delays.
 */
const HOLD_MS = 800;
const LOOK_MS = 50;

/**
 * The promise can't be cancelled, so whoever awaits it has to check afterwards whether to go on.
 */
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

type Props = { isSaveConfirmed: boolean; isSaveFailed: boolean; onAnimationComplete: () => void };

/** A plate rolls in, rests until the save has been confirmed, and leaves over the top. */
export function ReduceRecipeCostCrunchingAnimation(props: Props) {
  const { t } = useTranslation();
  const label = t('ReduceRecipeCost.LoadingAnimationLabel');
  useAnnouncement(label);
  // Worked out again on each render, so the placed views follow a resized window, but play keeps
  // the distances from the render in which it was started.
  const layout = getLayoutMetrics(useWindowDimensions());
  const x = useSharedValue(layout.rollInStartTranslateX);
  const y = useSharedValue(0);
  // One and a half turns back; it shares ROLL_IN with x, so the plate stands upright just as it
  // arrives.
  const rotation = useSharedValue(-540);
  const textOpacity = useSharedValue(0);
  const textY = useSharedValue(layout.textSlideDistance);
  const latest = useEffectEvent(() => props);

  const play = useEffectEvent(async (isGone: () => boolean) => {
    const isOver = () => isGone() || latest().isSaveFailed;
    x.set(withTiming(0, ROLL_IN));
    rotation.set(withTiming(0, ROLL_IN));
    await pause(ROLL_IN.duration);
    if (isOver()) return;
    textOpacity.set(withTiming(1, LABEL_IN));
    textY.set(withTiming(0, LABEL_IN));
    await pause(LABEL_IN.duration);
    // New props don't wake a sleeping play, so it looks again every LOOK_MS; a confirmation is
    // noticed about 50 ms late at worst.
    while (!isOver() && !latest().isSaveConfirmed) await pause(LOOK_MS);
    if (isOver()) return;
    await pause(HOLD_MS);
    if (isOver()) return;
    textOpacity.set(withTiming(0, LABEL_OUT));
    await pause(LABEL_OUT.duration);
    if (isOver()) return;
    y.set(withTiming(layout.imageDipDownDistance, DIP));
    await pause(DIP.duration);
    if (isOver()) return;
    // Counted from the resting place and not from the dip, as y is replaced and not added to.
    y.set(withTiming(layout.imageExitTranslateY, EXIT));
    await pause(EXIT.duration);
    if (!isOver()) latest().onAnimationComplete();
  });
  useEffect(() => {
    let isGone = false;
    void play(() => isGone);
    return () => {
      // Both are needed: the flag stops play at its next check, and cancelAnimation stops the
      // timings already under way.
      isGone = true;
      for (const value of [x, y, rotation, textOpacity, textY]) cancelAnimation(value);
    };
  }, [x, y, rotation, textOpacity, textY]);

  const rolling = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: y.get() },
      { rotate: `${rotation.get()}deg` },
    ],
  }));
  const sliding = useAnimatedStyle(() => ({
    opacity: textOpacity.get(),
    transform: [{ translateY: textY.get() }],
  }));
  const { imageSize: size, imageTop: top, imageLeft: left, textTop } = layout;
  return (
    <View style={styles.stage}>
      <Animated.View style={[styles.placed, { top, left, width: size, height: size }, rolling]}>
        <Image
          source={REDUCE_RECIPE_COST_ANIMATION_SOURCE}
          contentFit="contain"
          cachePolicy="memory-disk"
          priority="high"
          recyclingKey="reduce-recipe-cost-animation"
          transition={0}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View style={[styles.placed, styles.label, { top: textTop }, sliding]}>
        <Title2 accessibilityRole="header" style={styles.text}>
          {label}
        </Title2>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden', pointerEvents: 'none' },
  placed: { position: 'absolute' },
  label: { insetInline: 0 },
  text: { textAlign: 'center' },
});
