/*
 * Draws a pill with a text and a pointing finger at the place that tapHintPlace works out from the
 * anchor and the container. Its sizes come from tapHintSizes and the window's width. The outer
 * view holds the place and the fade, and the inner one only the rotation, so the shaking does not
 * disturb the position. If onPress is given the pill is a button; if not, it is a mere picture.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions } from 'react-native';
import Animated, {
  cancelAnimation,
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { fingerPointing } from '#/assets/images';
import { fittingText } from '#/platform/screen/fittingText';
import { FITTING_LINE, TEXT_MAX_FONT_MULTIPLIER_CHROME } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import type { TapHintAnchor } from './importTutorials';
import { tapHintPlace, tapHintSizes } from './tapHintBox';

const { colors, typography } = mainTheme;
const tilt = (degrees: number) => withTiming(degrees, { duration: 120 });

type Props = {
  text: string;
  anchor: TapHintAnchor;
  /**
   * Both are expected to be measured already: PictureArea renders the hint only once its width is
   * above zero.
   */
  containerWidth: number;
  containerHeight: number;
  /** Without it, touches go through to what lies below. */
  onPress?: () => void;
};

/** Points at the button to tap, and shakes itself now and then. */
export function TapHintOverlay({ text, anchor, containerWidth, containerHeight, onPress }: Props) {
  // Taken from the window and not from the container, so a narrowed picture area does not shrink
  // the pill. The hook also renders it again when the window changes.
  const sizes = tapHintSizes(useWindowDimensions().width);
  const { width, height, radius, fontSize, finger, gap } = sizes;
  const place = tapHintPlace(anchor, { width: containerWidth, height: containerHeight }, sizes);

  const angle = useSharedValue(0);
  useEffect(() => {
    // Five tilts of 120 ms make 600 ms of shaking. The last step waits 3000 ms and sets 0 again,
    // which changes nothing to see but puts the pause into the sequence, so one round takes about
    // 3.6 seconds.
    const shake = withSequence(
      tilt(1.5),
      tilt(-1.5),
      tilt(1.5),
      tilt(-1.5),
      tilt(0),
      withDelay(3000, withTiming(0, { duration: 0 })),
    );
    // The 900 ms are the 400 of delay and 500 of fading in below, so the first shake starts when
    // the pill is fully visible. -1 repeats without end.
    angle.set(withDelay(900, withRepeat(shake, -1)));
    // The repetition never ends by itself, so it has to be cancelled when the hint goes away.
    return () => cancelAnimation(angle);
  }, [angle]);
  // Reads the shared value on the UI thread, so shaking does not render the component again.
  const shaken = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));

  // A hint placed above turns the finger by a quarter, clockwise. For other placements the artwork
  // stays as it is.
  const turn = anchor.placement === 'above' ? '90deg' : '0deg';
  // Without onPress three things change together: the place lets touches through, the pill is
  // disabled, and it has no button role. The text may be as wide as the pill less finger, gap and
  // 8 to spare: with a width of 200, a finger of 40 and a gap of 8 that leaves 144.
  return (
    <Animated.View
      entering={FadeIn.duration(500).delay(400)}
      style={[styles.place, place, !onPress && styles.letsThrough]}
    >
      <Animated.View style={shaken}>
        <Pressable
          accessibilityRole={onPress && 'button'}
          disabled={!onPress}
          onPress={onPress}
          style={[styles.pill, { width, height, borderRadius: radius, gap }]}
        >
          <Text
            {...FITTING_LINE}
            {...fittingText(FITTING_LINE)}
            maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CHROME}
            style={[
              styles.text,
              { fontSize, lineHeight: 1.2 * fontSize, maxWidth: width - finger - gap - 8 },
            ]}
          >
            {text}
          </Text>
          <Image
            source={fingerPointing}
            contentFit="contain"
            style={{ width: finger, height: finger, transform: [{ rotate: turn }] }}
          />
        </Pressable>
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The zIndex of 2 keeps the hint above the hotspot in PictureArea, which has 1, so where they
 * overlap the hint takes the touch.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 2 },
  letsThrough: { pointerEvents: 'none' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade_1,
    elevation: 12,
    shadowColor: '#000000',
    shadowOpacity: 0.28,
    shadowRadius: 14,
    shadowOffset: { width: 0, height: 6 },
  },
  text: { fontFamily: typography.title2.fontFamily, color: colors.shade_2 },
});
