/*
 * Lays out one onboarding page: the ratings artwork, a headline, a row of profile pictures and two
 * RatingCards scroll together, while the button sits below the scroll view and stays in place. The
 * component keeps no state. Its position comes in through props and goes on to BasePage with the
 * length of ONBOARDING_PAGES, and both ways out are callbacks of the caller. The button's text
 * uses a key of the ThankYouForTrustingUs page, so changing that translation changes this button
 * too.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  ratingAppStoreRatings,
  ratingUserProfileOne,
  ratingUserProfilesRow,
  ratingUserProfileTwo,
} from '#/assets/images';
import { useTranslation } from '#/i18n';
import { rWidth, StyledPadding } from '#/ui/layout';
import { Subtitle3, Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { RatingCard } from './RatingCard';

/**
 * Both indices are handed to BasePage unchanged. Nothing here checks that they lie within
 * ONBOARDING_PAGES.
 */
type Props = {
  pageIndex: number;
  previousPageIndex: number;
  onBackPress: () => void;
  /**
   * Runs when the bottom button is pressed. The component itself does not open the store's
   * question.
   */
  onNextPress: () => void;
};

/** Stands behind the app store's own question for a rating. */
export function PageRateUs({ pageIndex, previousPageIndex, onBackPress, onNextPress }: Props) {
  const { t } = useTranslation();
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={ONBOARDING_PAGES.length}
      title={t('AppOnboarding.Pages.RateUs.Title')}
      onBackPress={onBackPress}
    >
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <StyledPadding height={8} />
        <Image source={ratingAppStoreRatings} contentFit="contain" style={styles.stars} />
        <StyledPadding height={48} />
        <Title1 style={styles.headline}>{t('AppOnboarding.Pages.RateUs.Subtitle')}</Title1>
        <StyledPadding height={32} />
        <Image source={ratingUserProfilesRow} contentFit="contain" style={styles.people} />
        <StyledPadding height={20} />
        <Subtitle3 style={styles.community}>{t('AppOnboarding.Pages.RateUs.UsersCount')}</Subtitle3>
        <StyledPadding height={40} />
        <View style={styles.cards}>
          <RatingCard
            picture={ratingUserProfileOne}
            name={t('AppOnboarding.Pages.RateUs.RatingOneUserName')}
            text={t('AppOnboarding.Pages.RateUs.RatingOneReview')}
          />
          <RatingCard
            picture={ratingUserProfileTwo}
            name={t('AppOnboarding.Pages.RateUs.RatingTwoUserName')}
            text={t('AppOnboarding.Pages.RateUs.RatingTwoReview')}
          />
        </View>
        <StyledPadding height={32} />
      </ScrollView>
      <BottomButton
        text={t('AppOnboarding.Pages.ThankYouForTrustingUs.ButtonNext')}
        onPress={onNextPress}
      />
    </BasePage>
  );
}

/**
 * With flexGrow the content fills the scroll view when it is short and can still grow past it when
 * it is long. The two images have a fixed height and no width, so they take the width of the
 * column, and contain fits the artwork in without cropping it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  stars: { height: 84, marginHorizontal: 24 },
  headline: { textAlign: 'center', paddingHorizontal: rWidth(58) },
  people: { height: 72 },
  community: { textAlign: 'center', color: mainTheme.colors.shade_2 },
  cards: { gap: 12, paddingHorizontal: 18 },
});
