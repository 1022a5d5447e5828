/*
 * Shows a sample taste profile whose parts enter from top to bottom while its numbers count up
 * from zero. One flag starts the card and the bubbles together: both get zero until it turns true,
 * and their real values from then on. The title, card and bubbles shrink to fit their room, while
 * the button stays outside that area and in view.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';

import { getTasteBubbleConfing, TasteBubble, type TasteDimensionKey } from '#/features/plates';
import { useTranslation } from '#/i18n';
import { StyledPadding } from '#/ui/layout';
import { Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BasePage } from '../kit/BasePage';
import { ONBOARDING_PAGES } from '../pages';
import { FittedContent } from './FittedContent';
import { SampleProfileCard } from './SampleProfileCard';
import { TeaserButton } from './TeaserButton';

/**
 * The record type asks for a score for every dimension, so a new dimension does not compile until
 * it has one here.
 */
const SCORES: Record<TasteDimensionKey, number> = {
  umami: 34,
  sweetness: 65,
  aromatic: 41,
  spice: 23,
  acidity: 76,
  richness: 56,
};
/**
 * The sample card has its own constant of the same length. Change both together, or the bubbles
 * and the card stop counting at different times.
 */
const COUNT_MS = 1800;
const CASCADE_MS = 130;
/**
 * Positions run from 0 for the title to 4 for the button, which starts after 520 ms and is in
 * place after 870.
 */
const entering = (position: number) => FadeInUp.duration(350).delay(position * CASCADE_MS);

type Props = {
  pageIndex: number;
  previousPageIndex: number;
  pagesCount?: number;
  onBackPress?: () => void;
  onNextPress: () => void;
};

/** What Tavo will know of a taste one day, shown with a made-up cook. */
export function PageTasteProfileTeaser({
  pageIndex,
  previousPageIndex,
  pagesCount = ONBOARDING_PAGES.length,
  onBackPress,
  onNextPress,
}: Props) {
  const { t } = useTranslation();
  const [isCounting, setIsCounting] = useState(false);
  useEffect(() => {
    // Two steps are 260 ms, the moment the first row of bubbles starts to enter. Counting from the
    // first render would use up part of the animation before the bubbles can be seen.
    const timer = setTimeout(() => setIsCounting(true), 2 * CASCADE_MS);
    // Leaving the page early must not set state on it later.
    return () => clearTimeout(timer);
  }, []);

  // The first three bubbles make the upper row and the rest the lower one, so their order in the
  // configuration decides where each stands.
  const bubbles = getTasteBubbleConfing(mainTheme);
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={pagesCount}
      onBackPress={onBackPress}
    >
      <LinearGradient
        colors={['rgba(223,117,228,0)', 'rgba(255,80,89,0.4)']}
        style={styles.gradient}
      >
        <FittedContent>
          <Animated.View entering={entering(0)} style={styles.inset}>
            <Title1 accessibilityRole="header" style={styles.title}>
              {t('AppOnboarding.Pages.TasteProfileTeaser.Title')}
            </Title1>
          </Animated.View>
          <StyledPadding height={24} />
          <Animated.View entering={entering(1)} style={styles.inset}>
            <SampleProfileCard isCounting={isCounting} />
          </Animated.View>
          <StyledPadding height={28} />
          {[bubbles.slice(0, 3), bubbles.slice(3)].map((row, position) => (
            <Animated.View key={row[0]?.key} entering={entering(position + 2)} style={styles.row}>
              {row.map(({ key, labelKey, textColor, backgroundColor, icon }) => (
                <TasteBubble
                  key={key}
                  label={t(labelKey)}
                  value={isCounting ? SCORES[key] : 0}
                  textColor={textColor}
                  backgroundColor={backgroundColor}
                  icon={icon}
                  isAnimated
                  animationDuration={COUNT_MS}
                />
              ))}
            </Animated.View>
          ))}
        </FittedContent>
        <Animated.View entering={entering(4)}>
          <TeaserButton
            text={t('AppOnboarding.Pages.TasteProfileTeaser.ButtonNext')}
            onPress={onNextPress}
          />
        </Animated.View>
      </LinearGradient>
    </BasePage>
  );
}

const styles = StyleSheet.create({
  gradient: { flex: 1 },
  inset: { paddingHorizontal: 24 },
  title: { textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 24, paddingBottom: 12 },
});
