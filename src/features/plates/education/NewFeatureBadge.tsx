/*
 * Draws the small pill, an icon beside a translated label, that the education modal sets above its
 * title; it takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

export function NewFeatureBadge() {
  const { t } = useTranslation();
  return (
    <View style={styles.pill}>
      <Icon name="MiniLogo" size={24} />
      <Subtitle4>{t('RecipePreviewScreen.PlatesEducation.NewFeatureBadge')}</Subtitle4>
    </View>
  );
}

/**
 * In a column `alignSelf` keeps the pill as wide as its content; without it the parent could
 * stretch it.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingStart: 8,
    paddingEnd: 14,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
