/*
 * Floats a back button, and a search button if wanted, over the top of the banner. The layer is
 * placed absolutely below the safe area, so it takes no room in the page.
 */
import { StyleSheet, View } from 'react-native';

import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { mainTheme } from '#/ui/theme';

import {
  PROFILE_BANNER_OVERLAY_BUTTON_SIZE,
  PROFILE_BANNER_OVERLAY_TOP_INSET,
  PROFILE_BANNER_ROUND_BUTTON_BORDER,
  PROFILE_BANNER_ROUND_BUTTON_SHADOW,
} from '../banner/bannerLook';

/**
 * Exported so that other layers can be ordered against this one.
 */
export const PROFILE_BANNER_VISITOR_OVERLAY_Z_INDEX = 10;

/**
 * Search needs both isSearchVisible and a handler; either one alone shows no button.
 */
type Props = {
  insetTop: number;
  onBackPress: () => void;
  onSearchPress?: () => void;
  isSearchVisible?: boolean;
};

/** A visitor's buttons over the banner, where the page has no header. */
export function ProfileBannerVisitorOverlayActions({
  insetTop,
  onBackPress,
  onSearchPress,
  isSearchVisible = false,
}: Props) {
  const button = {
    size: PROFILE_BANNER_OVERLAY_BUTTON_SIZE,
    iconColor: mainTheme.colors.shade_2,
    style: styles.button,
  };
  // With box-none the layer itself lets touches through to the banner, and only the buttons take
  // them. Without search the back button still sits on the left, as space-between puts a single
  // child at the start.
  return (
    <View
      pointerEvents="box-none"
      style={[styles.layer, { top: insetTop + PROFILE_BANNER_OVERLAY_TOP_INSET }]}
    >
      <HeaderRoundIconButton {...button} name="ChevronLeft" iconSize={24} onPress={onBackPress} />
      {isSearchVisible && onSearchPress && (
        <HeaderRoundIconButton {...button} name="Search" iconSize={20} onPress={onSearchPress} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: PROFILE_BANNER_VISITOR_OVERLAY_Z_INDEX,
    elevation: 1000,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  button: { ...PROFILE_BANNER_ROUND_BUTTON_BORDER, ...PROFILE_BANNER_ROUND_BUTTON_SHADOW },
});
