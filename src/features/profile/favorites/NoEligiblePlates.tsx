/*
 * Draws the empty state of the plate choice: a picture with a title and an explanation, centred
 * from side to side.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { reviewRecipePhotos } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { Body3, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

/** Tells how a plate comes to have a recipe. */
export function NoEligiblePlates() {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Image source={reviewRecipePhotos} contentFit="contain" style={styles.picture} />
      <Title3 style={styles.text}>{t('ChooseFavoritePlate.EmptyTitle')}</Title3>
      <Body3 style={[styles.text, styles.faint]}>{t('ChooseFavoritePlate.EmptySubtitle')}</Body3>
    </View>
  );
}

/**
 * The picture fills the width up to 220 and is centred beyond that. The fixed top margin sets the
 * distance from the note that the screen draws above.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, marginTop: 150, paddingHorizontal: 32 },
  picture: { width: '100%', maxWidth: 220, height: 136 },
  text: { textAlign: 'center' },
  faint: { color: mainTheme.colors.neutral_7 },
});
