/*
 * Lays out an onboarding page with a centred heading and two TestimonialCards in a scroll view,
 * and a button below that does not scroll. It holds no state: the indices go through to BasePage,
 * and leaving is up to the two callbacks. No title is given to BasePage, because the heading is
 * part of the scrolling content. Its three texts sit in one accessible view, so a screen reader
 * meets them as a single header.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ratingUserProfileOne, ratingUserProfileTwo } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { StyledPadding } from '#/ui/layout';
import { Display5, Subtitle3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { TestimonialCard } from './TestimonialCard';

type Props = {
  pageIndex: number;
  previousPageIndex: number;
  /**
   * Goes straight to BasePage, which decides when it runs; onNextPress belongs to the button at
   * the bottom.
   */
  onBackPress: () => void;
  onNextPress: () => void;
};

/** Whom the app is made for. */
export function PageTestimonial({ pageIndex, previousPageIndex, onBackPress, onNextPress }: Props) {
  const { t } = useTranslation();
  // Builds the translation keys from the card's name, so searching the code for a full key finds
  // nothing. For example, card('TestimonialOne') looks up
  // AppOnboarding.Pages.Testimonial.TestimonialOne.UserName, and Title and Review beside it. The
  // result has the names of TestimonialCard's props, so it can be spread into the card, and only
  // the picture is given by hand.
  const card = (which: 'TestimonialOne' | 'TestimonialTwo') => ({
    name: t(`AppOnboarding.Pages.Testimonial.${which}.UserName`),
    title: t(`AppOnboarding.Pages.Testimonial.${which}.Title`),
    text: t(`AppOnboarding.Pages.Testimonial.${which}.Review`),
  });
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={ONBOARDING_PAGES.length}
      onBackPress={onBackPress}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <StyledPadding height={36} />
        <View accessible accessibilityRole="header" style={styles.heading}>
          <Title2 style={styles.centred}>{t('AppOnboarding.Pages.Testimonial.Title')}</Title2>
          <Display5 style={[styles.centred, styles.highlight]}>
            {t('AppOnboarding.Pages.Testimonial.TitleHighlight')}
          </Display5>
          <Subtitle3 style={styles.centred}>
            {t('AppOnboarding.Pages.Testimonial.Subtitle')}
          </Subtitle3>
        </View>
        <StyledPadding height={48} />
        <View style={styles.cards}>
          <TestimonialCard picture={ratingUserProfileTwo} {...card('TestimonialOne')} />
          <TestimonialCard picture={ratingUserProfileOne} {...card('TestimonialTwo')} />
        </View>
        <StyledPadding height={32} />
      </ScrollView>
      <BottomButton
        text={t('AppOnboarding.Pages.TimeCookPerWeek.ButtonNext')}
        backgroundColor={mainTheme.colors.primary_1}
        onPress={onNextPress}
      />
    </BasePage>
  );
}

/**
 * The texts share centred, and the highlight adds its colour after it in a style array, where
 * later entries win.
 */
const styles = StyleSheet.create({
  heading: { gap: 12, paddingHorizontal: 24 },
  centred: { textAlign: 'center' },
  highlight: { color: mainTheme.colors.primary_1 },
  cards: { gap: 16, paddingHorizontal: 18 },
});
