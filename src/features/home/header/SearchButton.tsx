/*
 * Draws a pressable that resembles a search field but takes no text. It shows the same
 * `SearchPlaceholder.title` text as the real input in `HomeLayout`, so the two read alike.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { FITTING_LINE, Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** Looks like the search field of the screen that it opens. */
export function SearchButton({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.field}>
      <Icon name="SearchGrey" size={24} fill="transparent" />
      <Subtitle3 {...FITTING_LINE}>{t('SearchPlaceholder.title')}</Subtitle3>
    </Pressable>
  );
}

/**
 * The radius of 27 is more than half the height of 48, so both ends are full half circles.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 48,
    paddingHorizontal: 18,
    borderRadius: 27,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    boxShadow: '0px 4px 9px rgba(34, 34, 34, 0.05)',
  },
});
