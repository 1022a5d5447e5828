/*
 * Offers to share a recipe that has just been reviewed, showing how many reviews the person has
 * written, the recipe, the stars and the text. Sharing and skipping both end in onContinue, which
 * the parent uses to move on. Each way sends its own analytics event with the review count, as
 * does showing the screen. The three animated styles from useEntrance go to the headline, the card
 * and the bar.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { trackEvent } from '#/analytics/track';
import type { WriteReviewParams } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { Body3, Display5, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ReviewStars } from '../stars/ReviewStars';
import { getEnglishOrdinal } from './englishOrdinal';
import { ReviewedRecipe } from './ReviewedRecipe';
import { StepTitle } from './StepTitle';
import { shareReviewedRecipe } from './shareReviewedRecipe';
import { useEntrance } from './useEntrance';

const { colors } = mainTheme;
/**
 * Further presses on the share button within this many milliseconds of an accepted one are
 * ignored.
 */
const LOCK_MS = 2000;

type Props = WriteReviewParams & {
  stars: number;
  reviewText: string;
  reviewCount: number;
  onContinue: () => void;
};

/** After a good rating: how many the person has reviewed by now, and the way to pass the recipe on. */
export function ReviewShareCTA({ stars, reviewText, reviewCount, onContinue, ...recipe }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // A ref and not state, because a second press must see the new time at once, without waiting for
  // a render. Starting at 0 lets the first press through.
  const lastPress = useRef(0);
  const { headline, card, bar } = useEntrance();
  // Stays an empty string for an empty text, hence the `!!` where it is drawn: a bare string
  // outside a text element is an error in React Native.
  const quote = reviewText && `"${reviewText}"`;

  // Sent on mounting, and again should the count change while the screen is open.
  useEffect(
    () => trackEvent('review_share_cta_shown', { review_count: reviewCount }),
    [reviewCount],
  );

  // The time is noted before the await, so the lock already holds while sharing starts. With a
  // press accepted at 10,000 ms, one at 11,500 is dropped and one at 12,000 counts again.
  // onContinue waits until shareReviewedRecipe has resolved.
  async function share() {
    if (Date.now() - lastPress.current < LOCK_MS) return;
    lastPress.current = Date.now();
    trackEvent('review_share_cta_shared', { review_count: reviewCount });
    await shareReviewedRecipe({ ...recipe, stars, reviewText });
    onContinue();
  }

  function skip() {
    trackEvent('review_share_cta_skipped', { review_count: reviewCount });
    onContinue();
  }

  // The bar lies outside the scroll view and stays visible however tall the card grows. Its bottom
  // padding is at least 16: an inset of 34 gives 34, an inset of 0 gives 16.
  return (
    <View style={styles.screen}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <StepTitle>
          <Animated.View style={[styles.centred, headline]}>
            <Display5>
              {t('Reviews.ShareCTA.ReviewCount', { ordinalCount: getEnglishOrdinal(reviewCount) })}
            </Display5>
            <Title2>{t('Reviews.ShareCTA.Title')}</Title2>
          </Animated.View>
        </StepTitle>
        <Animated.View style={[styles.centred, styles.about, card]}>
          <ReviewedRecipe {...recipe} />
          <ReviewStars rating={stars} size={22} gap={4} />
          {!!quote && (
            <Body3 numberOfLines={3} style={styles.quote}>
              {quote}
            </Body3>
          )}
        </Animated.View>
      </ScrollView>
      <Animated.View style={[styles.bar, { paddingBottom: Math.max(16, bottom) }, bar]}>
        <LinearGradientActionButton
          text={t('Reviews.ShareCTA.ShareButton')}
          borderRadius={28}
          iconName="Share"
          iconSize={20}
          iconColor={colors.shade_1}
          onPress={() => void share()}
        />
        <UnderLineTextButton title={t('Reviews.ShareCTA.MaybeLater')} onPress={skip} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', gap: 24, padding: 28 },
  centred: { alignItems: 'center' },
  about: { gap: 20 },
  quote: { textAlign: 'center' },
  bar: {
    alignItems: 'center',
    gap: 16,
    paddingTop: 16,
    paddingHorizontal: 18,
    borderTopWidth: 1,
    borderTopColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
