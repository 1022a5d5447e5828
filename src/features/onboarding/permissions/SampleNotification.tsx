/*
 * Draws a still card in the shape of a notification: sender and time, a title with a small plate
 * beside it, and a line below. It takes no props and answers no press. Its texts come from the
 * translations, apart from the wordmark, and the plate sign in the title gives way to an image.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { deliciousPlate, TavoLogo } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { StyledPadding } from '#/ui/layout';
import { Logo5, Subtitle4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;
/**
 * Kept out of the translations, so it reads the same in every language.
 */
const WORDMARK = 'tavo';
/** Ends the title in every language. Drawn, as some browsers have no such sign. */
const PLATE = '🍽️';

/** Looks like what the phone shows when a friend likes a plate. */
export function SampleNotification() {
  // The title loses its first plate sign, and `trim` takes the space left behind: "Dinner 🍽️"
  // becomes "Dinner", with the image 4 points after it. The match is exact. A translation without
  // the sign stays as it is and still gets the image.
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <View style={styles.sender}>
          <Image source={TavoLogo} contentFit="contain" style={styles.logo} />
          <Logo5 style={styles.wordmark}>{WORDMARK}</Logo5>
        </View>
        <Subtitle4 style={styles.quiet}>
          {t('AppOnboarding.Pages.NotificationsPermission.CardTimestamp')}
        </Subtitle4>
      </View>
      <StyledPadding height={17} />
      <View style={styles.title}>
        <Title5 style={styles.words}>
          {t('AppOnboarding.Pages.NotificationsPermission.CardTitle').replace(PLATE, '').trim()}
        </Title5>
        <Image source={deliciousPlate} style={styles.plate} />
      </View>
      <StyledPadding height={4} />
      <Subtitle4 style={styles.quiet}>
        {t('AppOnboarding.Pages.NotificationsPermission.CardSubtitle')}
      </Subtitle4>
    </View>
  );
}

/**
 * The title may shrink, so a long one wraps and leaves the plate its room. The card has no fixed
 * height and grows with its texts.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginHorizontal: 24,
    paddingTop: 16,
    paddingBottom: 20,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  sender: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: { width: 24, height: 24 },
  wordmark: { color: colors.primary },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flexShrink: 1 },
  plate: { width: 20, height: 20 },
  quiet: { color: colors.neutral_7 },
});
