import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import type { ShoppingPlatform } from './shopping';

/** This partner asks for these very words, in every language. */
const labelOf = ({ id, name }: ShoppingPlatform) =>
  id === 'instacart' ? 'Shop with Instacart' : name;

type Props = { platform: ShoppingPlatform; disabled: boolean; onPress: () => void };

export const PlatformRow = ({ platform, disabled, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={styles.row}
  >
    <Image source={platform.iconUrl} style={styles.icon} />
    <Title4 style={styles.label}>{labelOf(platform)}</Title4>
    <Icon name="ChevronRight" size={24} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: mainTheme.colors.neutral_3,
  },
  icon: { width: 40, height: 40, borderRadius: 10 },
  label: { flex: 1 },
});
