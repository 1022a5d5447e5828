import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ReviewCountBadge } from '#/ui/avatars/ReviewCountBadge';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import type { MenuItem } from './SettingsMenuSection';

const { colors } = mainTheme;

/** These carry colours of their own. */
const COLOURED_ICONS = ['MiniLogo', 'Star'];

type Props = { item: MenuItem; onPress: () => void };

export function SettingsMenuRow({ item, onPress }: Props) {
  const { t } = useTranslation();
  const { title, iconName, reviewCount, trailingText } = item;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon
        name={iconName}
        size={24}
        fill={COLOURED_ICONS.includes(iconName) ? 'transparent' : colors.shade_2}
      />
      <View style={styles.texts}>
        <Subtitle2 style={styles.title}>{t(title)}</Subtitle2>
        {trailingText && <Subtitle2 style={styles.trailing}>{t(trailingText)}</Subtitle2>}
      </View>
      {reviewCount !== undefined && <ReviewCountBadge count={reviewCount} />}
      <Icon name="ChevronRight" size={24} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: colors.shade_1,
  },
  pressed: { backgroundColor: colors.neutral_1 },
  // Where both don't fit, the second goes below the first.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, marginLeft: 8 },
  title: { flexGrow: 1, flexShrink: 1 },
  trailing: { color: colors.neutral_7 },
});
