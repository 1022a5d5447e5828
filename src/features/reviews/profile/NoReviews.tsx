import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Subtitle3, Title3, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ReviewPicture } from './ReviewPicture';

/** On the own profile it invites to write the first one. */
export function NoReviews({ isOwnProfile }: { isOwnProfile: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <ReviewPicture />
      <Title3 style={styles.text}>
        {t(`Reviews.YourReviews.${isOwnProfile ? 'EmptyFirstTitle' : 'EmptyTitle'}`)}
      </Title3>
      {isOwnProfile && (
        <>
          <Subtitle3 style={styles.text}>{t('Reviews.YourReviews.EmptyTasteLine')}</Subtitle3>
          <ScaleButton
            containerStyle={styles.button}
            onPress={() => navigate(SCREENS.ROOT.MAIN_TABS, { screen: SCREENS.MAIN_TABS.HOME })}
          >
            <LinearGradient
              colors={mainTheme.gradients.primary}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={StyleSheet.absoluteFill}
            />
            <Title5 style={styles.label}>{t('Reviews.YourReviews.EmptyCta')}</Title5>
          </ScaleButton>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, paddingBottom: 24 },
  text: { textAlign: 'center' },
  button: {
    marginTop: 12,
    minHeight: 48,
    paddingVertical: 4,
    paddingHorizontal: 32,
    borderRadius: 24,
    overflow: 'hidden',
  },
  label: { color: mainTheme.colors.shade_1, textAlign: 'center' },
});
