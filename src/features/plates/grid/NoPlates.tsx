/*
 * Fills the place of an empty plates grid with a picture, a title and a subtitle. The wording
 * depends on whether the viewer looks at their own profile, and only there can a button for adding
 * a plate appear.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { reviewRecipePhotos } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { Body3, Title3 } from '#/ui/text';
import { colors } from '#/ui/theme';

/**
 * `as const` keeps the keys as literal types instead of widening them to `string`. Both entries
 * need the same two fields, as the component reads them without knowing which entry it got.
 */
const texts = {
  own: {
    title: 'Settings.ProfileCard.ProfileTabs.PlatesTab.EmptyOwnTitle',
    subtitle: 'Settings.ProfileCard.ProfileTabs.PlatesTab.EmptyOwnSubtitle',
  },
  other: {
    title: 'Settings.ProfileCard.ProfileTabs.PlatesTab.EmptyOtherTitle',
    subtitle: 'Settings.ProfileCard.ProfileTabs.PlatesTab.EmptyOtherSubtitle',
  },
} as const;

/**
 * Without `onAddPlate` even one's own profile shows the texts alone.
 */
type Props = { isOwnProfile: boolean; onAddPlate?: () => void };

/** In the place of a profile's plates. */
export function NoPlates({ isOwnProfile, onAddPlate }: Props) {
  const { t } = useTranslation();
  const { title, subtitle } = texts[isOwnProfile ? 'own' : 'other'];
  return (
    <View style={styles.box}>
      <Image source={reviewRecipePhotos} contentFit="contain" style={styles.picture} />
      <Title3 style={styles.text}>{t(title)}</Title3>
      <Body3 style={[styles.text, styles.faint]}>{t(subtitle)}</Body3>
      {isOwnProfile && onAddPlate && (
        <LinearGradientActionButton
          text={t('Settings.ProfileCard.ProfileTabs.PlatesTab.AddFirstPlate')}
          onPress={onAddPlate}
        />
      )}
    </View>
  );
}

/**
 * `contain` fits the whole picture into this box, 136 points high and at most 220 wide, without
 * cropping it.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, paddingTop: 24, paddingHorizontal: 32, paddingBottom: 64 },
  picture: { width: '100%', maxWidth: 220, height: 136 },
  text: { textAlign: 'center' },
  faint: { color: colors.neutral_7 },
});
