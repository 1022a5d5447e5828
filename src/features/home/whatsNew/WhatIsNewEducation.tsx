/*
 * Lays out the presentation of the profiles as one scrolling page: a gradient band with a badge, a
 * header with a picture, a section for each entry of WHAT_IS_NEW_EDUCATION_STANDARD_FEATURES, and
 * a footer with a button. Both the footer button and the close button go through the function from
 * useLeaveWhatsNew, which releases the screen and records it as seen before it navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { tavoProfileHero } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { CloseIconButton } from '#/ui/headers/CloseIconButton';
import { Subtitle3, Title1, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { useLeaveWhatsNew } from './useLeaveWhatsNew';
import { WhatIsNewEducationFeature, WhatIsNewEducationPicture } from './WhatIsNewEducationFeature';
import { WHAT_IS_NEW_EDUCATION_STANDARD_FEATURES } from './whatsNewFeatures';

/**
 * The band's gradient appends 00 to shade_5 to get the same colour at zero opacity, which needs
 * shade_5 to be a six-digit hex value.
 */
const { colors } = mainTheme;
/**
 * Space between the top inset and both the badge and the close button, so the two start at the
 * same height until the page is scrolled. With an inset of 47 both begin at 85.
 */
const TOP = 38;

/** Presents the profiles. */
export function WhatIsNewEducation() {
  const { t } = useTranslation();
  // The insets are added by hand: top moves the badge and the close button down, and bottom adds
  // to the 56 points under the footer. With a bottom inset of 34 the page ends in 90 points of
  // space.
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  // The screen is held in place, so a button here has to hand its navigation to this function
  // instead of calling it directly. If the release is denied, nothing is stored and the navigation
  // doesn't run.
  const leave = useLeaveWhatsNew();
  // The last section has no line beneath it. With four features this is 3.
  const lastFeature = WHAT_IS_NEW_EDUCATION_STANDARD_FEATURES.length - 1;

  return (
    <View style={styles.screen}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 56 }}
      >
        <LinearGradient
          colors={[colors.shade_5, `${colors.shade_5}00`]}
          style={[styles.band, { paddingTop: top + TOP }]}
        >
          <View style={styles.badge}>
            <Title6 style={styles.badgeText}>{t('WhatIsNewEducation.Badge.SummerRelease')}</Title6>
          </View>
        </LinearGradient>
        <View style={styles.header}>
          <Title1 accessibilityRole="header" style={styles.centred}>
            {t('WhatIsNewEducation.Header.Title')}
          </Title1>
          <Subtitle3 style={[styles.centred, styles.subtitle]}>
            {t('WhatIsNewEducation.Header.Subtitle')}
          </Subtitle3>
          <WhatIsNewEducationPicture image={tavoProfileHero} />
        </View>
        {WHAT_IS_NEW_EDUCATION_STANDARD_FEATURES.map(({ titleKey, subtitleKey, image }, place) => (
          <WhatIsNewEducationFeature
            key={titleKey}
            title={t(titleKey)}
            subtitle={t(subtitleKey)}
            image={image}
            isLast={place === lastFeature}
          />
        ))}
        <View style={styles.footer}>
          <WhatIsNewEducationPicture image={tavoProfileHero} />
          <View style={styles.call}>
            <Title1 style={styles.centred}>{t('WhatIsNewEducation.Footer.Title')}</Title1>
            <LinearGradientActionButton
              text={t('WhatIsNewEducation.Footer.Button')}
              type="full"
              borderRadius={28}
              onPress={() =>
                leave(() => navigate(SCREENS.ROOT.MAIN_TABS, { screen: SCREENS.MAIN_TABS.PROFILE }))
              }
            />
          </View>
        </View>
      </ScrollView>
      <View style={[styles.close, { top: top + TOP }]}>
        <CloseIconButton onPress={() => leave(navigation.goBack)} />
      </View>
    </View>
  );
}

/**
 * The close button lies outside the scroll view at a fixed place, so the page moves beneath it and
 * the way out stays in reach. The band's height of 158 includes its top padding: with an inset of
 * 47, 158 - 85 = 73 points are left for the badge, which needs at least 36.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.shade_1 },
  band: { height: 158, alignItems: 'center' },
  badge: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 18,
    backgroundColor: colors.shade_1,
  },
  badgeText: { color: colors.primary_1 },
  header: { alignItems: 'center', paddingBottom: 28 },
  centred: { paddingHorizontal: 24, textAlign: 'center' },
  subtitle: { marginTop: 12, marginBottom: 16 },
  footer: { alignItems: 'center', marginTop: 64 },
  call: { alignSelf: 'stretch', gap: 40, marginTop: 28, paddingHorizontal: 24 },
  close: { position: 'absolute', left: 24 },
});
