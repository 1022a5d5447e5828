import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { Icon, type IconProps } from '#/ui/icon/Icon';
import { Subtitle2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

export const ACTION_MENU_ITEM_HEIGHT = 64;

export type ActionMenuItem = {
  text: string;
  textColor?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  icon?: IconProps;
  /** Drawn below the row of an `ActionMenuSheet` instead of the thin line. */
  customSeparator?: ReactNode;
};

/** A row of an action menu: an icon and a label. */
export const ActionMenuListItem = ({ text, textColor, onPress, style, icon }: ActionMenuItem) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={text}
    onPress={onPress}
    style={[styles.row, style]}
  >
    <View style={styles.icon}>{icon && <Icon {...icon} />}</View>
    <Subtitle2 numberOfLines={2} style={[styles.text, textColor ? { color: textColor } : null]}>
      {text}
    </Subtitle2>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    height: ACTION_MENU_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingLeft: 24,
    backgroundColor: mainTheme.colors.shade_1,
  },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1, paddingRight: 12 },
});
