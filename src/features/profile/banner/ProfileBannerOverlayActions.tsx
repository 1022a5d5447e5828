/*
 * Draws the share and settings buttons over the banner and turns the bar behind them into a solid
 * header as the page scrolls. Everything follows `scrollY` over the same range, `SCROLL`: the bar
 * gains its fill, line and shadow while the name fades in and slides into place. The animated
 * styles read the shared value directly, so scrolling needs no new render.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { Title4 } from '#/ui/text';
import { mainTheme, colors as palette } from '#/ui/theme';

import {
  PROFILE_BANNER_HEADER_TITLE_TRAVEL,
  PROFILE_BANNER_OVERLAY_BOTTOM_PADDING,
  PROFILE_BANNER_OVERLAY_BUTTON_SIZE,
  PROFILE_BANNER_OVERLAY_TOP_INSET,
  PROFILE_BANNER_ROUND_BUTTON_BORDER,
  PROFILE_BANNER_ROUND_BUTTON_SHADOW,
  PROFILE_BANNER_STICKY_HEADER_ANIMATION_END,
} from './bannerLook';

const { colors, shadows } = mainTheme;
const SIDE = 18;
const TITLE_GAP = 12;
/**
 * From the top of the page to where the header is complete; the pairs below give the look at these
 * two ends.
 */
const SCROLL = [0, PROFILE_BANNER_STICKY_HEADER_ANIMATION_END];
const FILL = [palette.shade_1_transparent, colors.shade_1];
const LINE = ['rgba(235, 235, 235, 0)', colors.neutral_2];

type Props = {
  insetTop: number;
  displayName: string;
  /** How far the page is scrolled; never below 0. */
  scrollY: SharedValue<number>;
  onSharePress: () => void;
  onSettingsPress: () => void;
};

/** Clear over the banner; scrolled away from it, a header with the person's name. */
export function ProfileBannerOverlayActions({
  insetTop,
  displayName,
  scrollY,
  onSharePress,
  onSettingsPress,
}: Props) {
  // The numbers need 'clamp', or shadow and elevation would go on growing with the scroll.
  // `interpolateColor` stops at the ends by itself.
  const bar = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrollY.get(), SCROLL, FILL),
    borderBottomColor: interpolateColor(scrollY.get(), SCROLL, LINE),
    shadowOpacity: interpolate(
      scrollY.get(),
      SCROLL,
      [0, shadows.containerLight.shadowOpacity],
      'clamp',
    ),
    elevation: interpolate(scrollY.get(), SCROLL, [0, shadows.containerLight.elevation], 'clamp'),
  }));
  // Halfway through the range the name is half opaque and has half of its travel left.
  const title = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), SCROLL, [0, 1], 'clamp'),
    transform: [
      {
        translateY: interpolate(
          scrollY.get(),
          SCROLL,
          [PROFILE_BANNER_HEADER_TITLE_TRAVEL, 0],
          'clamp',
        ),
      },
    ],
  }));
  const button = {
    size: PROFILE_BANNER_OVERLAY_BUTTON_SIZE,
    iconColor: colors.shade_2,
    style: styles.button,
  };

  // With "box-none" the bar and its row take no touches themselves, and the name takes none
  // either, so a touch between the buttons reaches what lies beneath.
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.bar, { paddingTop: insetTop + PROFILE_BANNER_OVERLAY_TOP_INSET }, bar]}
    >
      <View pointerEvents="box-none" style={styles.row}>
        <HeaderRoundIconButton {...button} name="Share" iconSize={22} onPress={onSharePress} />
        <Animated.View pointerEvents="none" style={[styles.title, title]}>
          <Title4 numberOfLines={1} ellipsizeMode="tail">
            {displayName}
          </Title4>
        </Animated.View>
        <HeaderRoundIconButton
          {...button}
          name="GearShape"
          iconSize={24}
          onPress={onSettingsPress}
        />
      </View>
    </Animated.View>
  );
}

/**
 * `containerLight` brings the full shadow; the animated style must come after this one in the list
 * to hold it at 0 at the top of the page.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    paddingHorizontal: SIDE,
    paddingBottom: PROFILE_BANNER_OVERLAY_BOTTOM_PADDING,
    borderBottomWidth: 1,
    ...shadows.containerLight,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1, alignItems: 'center', marginHorizontal: TITLE_GAP },
  button: { ...PROFILE_BANNER_ROUND_BUTTON_BORDER, ...PROFILE_BANNER_ROUND_BUTTON_SHADOW },
});
