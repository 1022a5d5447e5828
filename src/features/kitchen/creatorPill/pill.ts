/*
 * A bar 44 points high, rounded and shadowed, that lays its children in a row and centres them.
 */
import { StyleSheet } from 'react-native';

import { mainTheme } from '#/ui/theme';

export const CREATOR_PILL_BUTTON_HEIGHT = 44;
/**
 * Leaves 44 - 2 * 4 = 36 points of height for the content.
 */
export const PILL_MARGIN = 4;

export const pillStyles = StyleSheet.create({
  pill: {
    height: CREATOR_PILL_BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    padding: PILL_MARGIN,
    borderRadius: 32,
    backgroundColor: mainTheme.colors.shade_1,
    boxShadow: '0px 4px 18px rgba(0, 0, 0, 0.17)',
  },
});
