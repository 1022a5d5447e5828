/*
 * Draws a slide-to-confirm button and ties its look to the knob's offset. useSlide supplies the
 * offset, the gesture, the half-way flag and complete; the animated styles turn the offset into
 * the knob's movement and the label's fading. Assistive technology can't be expected to slide, so
 * the track also gets handlers from pressedWithoutSliding, which are given the same complete. When
 * disabled, a plain track without gesture or handlers is drawn instead.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { pressedWithoutSliding } from '#/platform/screen/slidPress';
import { Icon } from '#/ui/icon/Icon';
import { FITTING_LINE, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useSlide } from './useSlide';

const { colors, gradients } = mainTheme;
const KNOB = 48;
/**
 * The gap beside the knob at either end of the track.
 */
const REST = 6;
const HEIGHT = 56;

type Props = { label: string; isEnabled: boolean; onSlideComplete: () => void };

/** Saves when its knob is slid to the right: nobody does that by accident. */
export function SlideToSaveButton({ label, isEnabled, onSlideComplete }: Props) {
  const width = useWindowDimensions().width - 36;
  // How far the knob can go: a window 390 wide gives a track of 354 and a travel of 354 - 48 - 12
  // = 294.
  const travel = width - KNOB - 2 * REST;
  const { offset, gesture, isPastHalf, complete } = useSlide(travel, isEnabled, onSlideComplete);

  const knob = useAnimatedStyle(() => {
    const moved = offset.get();
    const scale = interpolate(moved, [0, travel / 2, travel], [1, 1.03, 0.98], Extrapolation.CLAMP);
    // The move comes before the scale, so that the scale doesn't stretch the distance. With a
    // travel of 294 the knob is largest, 1.03, at 147 and shrinks to 0.98 at the end.
    return { transform: [{ translateX: moved }, { scale }] };
  });
  const text = useAnimatedStyle(() => {
    // A window too narrow for any travel would otherwise divide by zero. At a travel of 294 the
    // label is down to 0.6 opacity at about 103 and gone at about 212, well before the knob
    // arrives.
    const share = travel > 0 ? offset.get() / travel : 0;
    return {
      opacity: interpolate(share, [0, 0.35, 0.72], [1, 0.6, 0], Extrapolation.CLAMP),
      transform: [{ translateX: interpolate(share, [0, 0.7], [0, 18], Extrapolation.CLAMP) }],
    };
  });

  // Stands after the hooks, so that switching between enabled and disabled keeps their order. The
  // role and label stay, and a screen reader still finds the button and hears that it is disabled.
  if (!isEnabled) {
    return (
      <View
        accessible
        accessibilityRole="button"
        aria-disabled
        accessibilityLabel={label}
        style={[styles.track, styles.disabled, { width }]}
      >
        <Title4 {...FITTING_LINE} style={styles.disabledLabel}>
          {label}
        </Title4>
      </View>
    );
  }
  // On the web, touchAction none keeps the browser from taking the drag as a scroll.
  return (
    <GestureDetector gesture={gesture} touchAction="none">
      <View
        {...pressedWithoutSliding(complete)}
        accessibilityLabel={label}
        style={[styles.track, { width }]}
      >
        <LinearGradient
          colors={gradients.primary}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
        <Animated.View style={[styles.band, text]}>
          <Title4 {...FITTING_LINE} style={styles.label}>
            {label}
          </Title4>
        </Animated.View>
        <Animated.View style={[styles.knob, knob]}>
          {isPastHalf ? (
            <Icon name="CheckCircleGradient" size={32} />
          ) : (
            <Icon name="ArrowForward" size={32} fill={colors.primary_1} />
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

/**
 * The band's side padding of 48 + 12 = 60 keeps the label clear of the resting knob, which reaches
 * from 6 to 54. The track hides whatever passes its rounded ends.
 */
const styles = StyleSheet.create({
  track: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    userSelect: 'none',
  },
  disabled: { paddingHorizontal: 16, backgroundColor: colors.neutral_2 },
  disabledLabel: { textAlign: 'center', color: colors.neutral_6 },
  band: { paddingHorizontal: KNOB + 2 * REST, alignSelf: 'stretch' },
  label: { textAlign: 'center', color: colors.shade_1 },
  knob: {
    position: 'absolute',
    left: REST,
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade_1,
  },
});
