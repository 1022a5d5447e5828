import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { ACTION_MENU_ITEM_HEIGHT, type ActionMenuItem } from '#/ui/menus/ActionMenuListItem';
import { ACTION_MENU_DEFAULT_SEPARATOR_HEIGHT } from '#/ui/menus/ActionMenuSheet';
import { TEXT_MAX_FONT_MULTIPLIER_CONTENT } from '#/ui/text';
import { colors } from '#/ui/theme';

import { BarBackground } from './BarBackground';
import { type HeaderSizes, headerAt } from './headerScroll';
import { SheetSpawnButton } from './SheetSpawnButton';

export const RECIPE_HEADER_NAV_BAR_HEIGHT = 50;
export const MENU_THICK_SEPARATOR_HEIGHT = 6;

const APPEARS_AFTER_MS = 800;

type Props = {
  title: string;
  scrollY: SharedValue<number>;
  sizes: HeaderSizes;
  /** None, no menu. */
  menuOptions: ActionMenuItem[];
  onBackPress: () => void;
  /** Without it the recipe has nothing to translate. */
  onTranslatePress?: () => void;
  isTranslated: boolean;
};

/** Stays at the top of the screen and takes over the recipe's name when the header is gone. */
export function RecipeHeaderNavBar({
  title,
  scrollY,
  sizes,
  menuOptions,
  onBackPress,
  onTranslatePress,
  isTranslated,
}: Props) {
  const { width } = useWindowDimensions();
  const appearance = useSharedValue(0);
  useEffect(() => appearance.set(withDelay(APPEARS_AFTER_MS, withTiming(1))), [appearance]);
  const appearing = useAnimatedStyle(() => ({ opacity: appearance.get() }));
  const small = useAnimatedStyle(() => {
    const { smallTitleOpacity, smallTitleOffset } = headerAt(scrollY.get(), sizes);
    return { opacity: smallTitleOpacity, transform: [{ translateY: smallTitleOffset }] };
  });
  const menuHeight = menuOptions.reduce(
    (height, { customSeparator }) =>
      height +
      ACTION_MENU_ITEM_HEIGHT +
      (customSeparator ? MENU_THICK_SEPARATOR_HEIGHT : ACTION_MENU_DEFAULT_SEPARATOR_HEIGHT),
    0,
  );

  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.layer, { height: sizes.minHeight }, appearing]}
    >
      <BarBackground scrollY={scrollY} sizes={sizes} />
      <View pointerEvents="box-none" style={styles.bar}>
        <HeaderRoundIconButton name="ChevronLeft" onPress={onBackPress} />
        <Animated.Text
          // The header's large title is the one that is read out.
          aria-hidden
          numberOfLines={1}
          maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
          style={[styles.title, small]}
        >
          {title}
        </Animated.Text>
        <View pointerEvents="box-none" style={styles.buttons}>
          {onTranslatePress && (
            <HeaderRoundIconButton
              name="Translate"
              iconSize={36}
              iconColor={isTranslated ? '#007AFF' : undefined}
              onPress={onTranslatePress}
            />
          )}
          {menuOptions.length > 0 && (
            <SheetSpawnButton
              iconName="MoreMiddle"
              menuOptions={menuOptions}
              dimensions={{ width: Math.min(314, width), height: menuHeight }}
            />
          )}
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, paddingBottom: 8 },
  bar: {
    height: RECIPE_HEADER_NAV_BAR_HEIGHT,
    marginTop: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 18,
  },
  buttons: { flexDirection: 'row', gap: 18 },
  title: {
    flex: 1,
    paddingHorizontal: 12,
    pointerEvents: 'none',
    fontFamily: 'Satoshi-Bold',
    fontSize: 20,
    lineHeight: 24,
    color: colors.shade_2,
  },
});
