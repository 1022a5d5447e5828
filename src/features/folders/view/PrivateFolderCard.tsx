/*
 * Shows a lock, a title and a line of text in place of the recipes, for a person to whom
 * displayModeOf doesn't open the folder.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { Body3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

/**
 * FolderListEnd returns this card ahead of its other endings, so no retry, skeleton or share card
 * stands beside it.
 */
export function PrivateFolderCard() {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <Icon name="LockCircle" size={24} color={colors.neutral_8} />
        <Title2>{t('FolderPresenter.FriendAccess.title')}</Title2>
      </View>
      <Body3 style={styles.text}>{t('FolderPresenter.FriendAccess.subtitle')}</Body3>
    </View>
  );
}

/**
 * The shadow is spread first, so the card's own values win where both set the same property.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.containerLight,
    marginHorizontal: 18,
    marginTop: 8,
    padding: 24,
    gap: 12,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { textAlign: 'center', color: colors.neutral_7 },
});
