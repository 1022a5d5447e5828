/*
 * Keeps the back and menu buttons in place over the scrolling content and fades in a bar with the
 * folder's name behind them. The shared scroll offset drives two animated styles, first for the
 * bar and later for the name. The bar is hidden from screen readers, while the buttons remain
 * reachable.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { STACK_NAVI_HEADER_HEIGHT as HEIGHT } from '#/ui/layout';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { COVER_SIDE } from './headerSizes';

const { colors } = mainTheme;

/**
 * With a cover side of 264, the bar fades in from HEIGHT + 224 to HEIGHT + 274 and the name from
 * HEIGHT + 304 to HEIGHT + 354. The bar is thus opaque before the name begins to show.
 */
const BAR_APPEARS = COVER_SIDE + HEIGHT - 40;
const NAME_APPEARS = COVER_SIDE + HEIGHT + 40;

/**
 * The animated styles call this on the UI thread, which is why it has to be marked as a worklet.
 */
function shown(offset: number, from: number) {
  'worklet';
  // Clamping holds the result at 0 before the range and at 1 after it; 25 points into the range it
  // is 0.5.
  return interpolate(offset, [from, from + 50], [0, 1], 'clamp');
}

/** Lies over the list, and takes over the folder's name when the header has scrolled away. */
export function FolderTopBar({ name, scrollY }: { name: string; scrollY: SharedValue<number> }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // The offset is read inside the worklet, so scrolling updates the style without rendering the
  // component again.
  const bar = useAnimatedStyle(() => ({ opacity: shown(scrollY.get(), BAR_APPEARS) }));
  const title = useAnimatedStyle(() => {
    const opacity = shown(scrollY.get(), NAME_APPEARS);
    // The name rises while it fades in: 36 points low at opacity 0, 18 at 0.5, and in place at 1.
    return { opacity, transform: [{ translateY: 36 * (1 - opacity) }] };
  });

  return (
    <View style={styles.buttons}>
      <Animated.View aria-hidden style={[styles.bar, bar]}>
        <Animated.View style={[styles.name, title]}>
          <Title3 numberOfLines={1} style={styles.text}>
            {name}
          </Title3>
        </Animated.View>
      </Animated.View>
      <HeaderRoundIconButton name="ChevronLeft" onPress={() => navigation.goBack()} />
      <HeaderRoundIconButton
        name="MoreMiddle"
        accessibilityLabel={t('FolderActionsMenu.Title')}
        onPress={() => dispatch(setActiveSheet({ sheet: 'FOLDER_INFO_MODAL' }))}
      />
    </View>
  );
}

/**
 * The bar is positioned absolutely, so it takes no part in the spacing and the two buttons go to
 * the edges. It is rendered before them and so lies underneath.
 */
const styles = StyleSheet.create({
  buttons: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 18,
  },
  bar: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  name: { width: COVER_SIDE, maxWidth: '66%' },
  text: { textAlign: 'center' },
});
